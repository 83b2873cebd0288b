/** Converts props, such as vehicles and machines, to skeletons. */

import type { Shape } from '../drawing/paint.ts';
import type { Point } from '../drawing/path.ts';
import type { Clip, Moves } from './motion.ts';
import type { Rig } from './rig.ts';

/** A movable part. Its bone, its slot and its default picture have the same name as the part. */
export interface Part {
  name: string;
  /** Pivot about which the part turns and scales, in the coordinates of the prop. */
  at: Point;
  /** Name of the parent part, by default the root. */
  on?: string;
  /** Shapes to draw, in the coordinates of the prop. Leave out for an empty socket that the game fills. */
  shapes?: Shape[];
  /** Other pictures of the part, which clips can show instead of the default one. */
  more?: Record<string, Shape[]>;
  hidden?: boolean;
  /** Scale at rest. In a socket, it also applies to what the game puts there. */
  scale?: number;
  /** Angle of a socket at rest, in degrees clockwise. */
  turn?: number;
}

export interface Prop {
  name: string;
  ink?: string;
  /** Movable parts, from back to front. */
  parts: Part[];
  /** Colours of each skin, by name. A fill such as "@body" stands for the colour "body" of the current skin. */
  skins?: Record<string, Record<string, string>>;
  clips: Record<string, Clip>;
  /** Number of pixels per unit, 0.6 by default. It should be the largest scale at which the prop is shown. */
  scale?: number;
}

export function propRig(prop: Prop): Rig {
  const depth = ({ name, on }: Part): number => {
    const carrier = prop.parts.find((part) => part.name === on);
    if (on && !carrier) throw new Error(`the part "${name}" is on "${on}", but the prop "${prop.name}" has no such part`);
    return carrier ? 1 + depth(carrier) : 0;
  };
  const carriersFirst = prop.parts.toSorted((a, b) => depth(a) - depth(b));
  return {
    scale: prop.scale ?? 0.6,
    ink: prop.ink,
    skins: prop.skins,
    clips: prop.clips,
    bones: [
      { name: 'root', x: 0, y: 0 },
      ...carriersFirst.map((p) => ({ name: p.name, parent: p.on ?? 'root', x: p.at[0], y: p.at[1], scale: p.scale, turn: p.turn })),
    ],
    slots: prop.parts.map((p) => ({
      name: p.name,
      bone: p.name,
      pictures: { [p.name]: p.shapes ?? [], ...p.more },
      ...(p.hidden && { show: null }),
    })),
  };
}

/** Shows parts that are hidden at rest, for example the half of a vehicle that is in front of its passengers. */
export const reveal = (parts: readonly Part[]): Moves => ({ show: Object.fromEntries(parts.map(({ name }) => [name, [[0, name]]])) });

/** Scales a part up from 0, with a slight overshoot. */
export const pop = (part: string, from: number, to: number): Moves => {
  const keys = (rest: number): [number, number][] => [
    [from, 0],
    [from + (to - from) * 0.6, rest * 1.15],
    [from + (to - from) * 0.8, rest * 0.94],
    [to, rest],
  ];
  return { move: { [`${part}.wide`]: keys(1), [`${part}.high`]: keys(1) } };
};
