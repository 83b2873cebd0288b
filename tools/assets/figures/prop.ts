/** Props (vehicles, vessels, machines): a record of parts, sockets, colours and clips becomes a skeleton. */

import type { Shape } from '../drawing/paint.ts';
import type { Point } from '../drawing/path.ts';
import type { Clip, Moves } from './motion.ts';
import type { Rig } from './rig.ts';

/** One movable part, listed from back to front: its bone, its slot and, by default, its picture bear its name. */
export interface Part {
  name: string;
  /** The point it turns and grows about. */
  at: Point;
  /** The part that carries it; absent: the root. */
  on?: string;
  /** What it shows; absent: nothing, a socket that games fill. */
  shapes?: Shape[];
  /** Further pictures for clips to show. */
  more?: Record<string, Shape[]>;
  hidden?: boolean;
  /** Its size at rest, and that of what games put into a socket. */
  scale?: number;
  /** How a socket lies at rest, in degrees clockwise. */
  turn?: number;
}

export interface Prop {
  name: string;
  ink?: string;
  parts: Part[];
  /** Skins: colours for the fills "@name". */
  skins?: Record<string, Record<string, string>>;
  clips: Record<string, Clip>;
  /** Picture pixels per unit: as large as it is shown. */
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

/** Shows parts that are hidden at rest: the half of a vehicle behind its guests, for instance, or the one before them. */
export const reveal = (parts: readonly Part[]): Moves => ({ show: Object.fromEntries(parts.map(({ name }) => [name, [[0, name]]])) });

/** Grows out of nothing with a little overshoot. */
export const pop = (part: string, from: number, to: number): Moves => {
  const keys = (rest: number): [number, number][] => [
    [from, 0],
    [from + (to - from) * 0.6, rest * 1.15],
    [from + (to - from) * 0.8, rest * 0.94],
    [to, rest],
  ];
  return { move: { [`${part}.wide`]: keys(1), [`${part}.high`]: keys(1) } };
};
