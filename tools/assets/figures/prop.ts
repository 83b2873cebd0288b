/** Props (vehicles, vessels, machines): a record of parts, sockets, colours and clips becomes a skeleton. */

import type { Shape } from '../drawing/paint.ts';
import { ellipse, type Point } from '../drawing/path.ts';
import { type Clip, type Moves, swing, together } from './motion.ts';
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
  const depth = ({ on }: Part): number => (on ? 1 + depth(prop.parts.find(({ name }) => name === on)!) : 0);
  const carriersFirst = prop.parts.toSorted((a, b) => depth(a) - depth(b));
  return {
    scale: prop.scale ?? 0.6,
    ink: prop.ink,
    skins: prop.skins,
    clips: prop.clips,
    bones: [
      { name: 'root', x: 0, y: 0 },
      ...carriersFirst.map((p) => ({ name: p.name, parent: p.on ?? 'root', x: p.at[0], y: p.at[1], scale: p.scale })),
    ],
    slots: prop.parts.map((p) => ({
      name: p.name,
      bone: p.name,
      pictures: { [p.name]: p.shapes ?? [], ...p.more },
      ...(p.hidden && { show: null }),
    })),
  };
}

/** A wheel with bolts, by which one sees it turn. */
export const wheel = (name: string, [x, y]: Point, r: number, hub = '#fff0cf', bolts = '#e08a3c'): Part => ({
  name,
  at: [x, y],
  shapes: [
    { d: ellipse(x, y, r), fill: '#4d465b', line: 5 + r / 16, shine: 0.7 },
    { d: ellipse(x, y, r * 0.53), fill: hub, line: 4 + r / 16 },
    ...[0, 1, 2, 3, 4].map((i): Shape => {
      const angle = (i / 5) * 2 * Math.PI;
      return { d: ellipse(x + Math.cos(angle) * r * 0.3, y + Math.sin(angle) * r * 0.3, r * 0.1), fill: bolts, line: 0 };
    }),
  ],
});

/** Turns wheels evenly; whole turns, so that it loops. */
export const roll = (from: number, to: number, turns: number, ...wheels: string[]): Moves => ({
  move: Object.fromEntries(
    wheels.map((w) => [
      `${w}.turn`,
      [
        [from, 0, 'line'],
        [to, 360 * turns, 'line'],
      ],
    ]),
  ),
});

/** Shows parts that are hidden at rest: the half of a vehicle behind its guests, for instance, or the one before them. */
export const reveal = (parts: readonly Part[]): Moves => ({ show: Object.fromEntries(parts.map(({ name }) => [name, [[0, name]]])) });

/** The small bounce of a running engine. */
export const rattle = (part: string, from: number, to: number, amount = 5): Moves =>
  together(
    swing(`${part}.y`, from, to, Math.round((to - from) * 4), -amount, 0),
    swing(`${part}.turn`, from, to, Math.round((to - from) * 2), 0.6),
  );

/** Leans back or forward and settles: braking, starting. */
export const lurch = (part: string, from: number, to: number, angle: number): Moves => {
  const t = (k: number) => from + (to - from) * k;
  return {
    move: {
      [`${part}.turn`]: [
        [t(0), 0],
        [t(0.3), angle],
        [t(0.6), -angle * 0.4],
        [t(0.8), angle * 0.15],
        [t(1), 0],
      ],
    },
  };
};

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
