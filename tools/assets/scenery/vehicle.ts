/** Wheels, rotor blades, and movements of vehicles. */

import type { Shape } from '../drawing/paint.ts';
import { box, ellipse, type Point } from '../drawing/path.ts';
import { type Moves, swing, together } from '../figures/motion.ts';
import type { Part } from '../figures/prop.ts';

/** A wheel with bolts, which make its rotation visible. */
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

/** Turns wheels at constant speed. For a loop, `turns` must be a whole number. */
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

/** Shakes a part like a running engine does. */
export const rattle = (part: string, from: number, to: number, amount = 5): Moves =>
  together(
    swing(`${part}.y`, from, to, Math.round((to - from) * 4), -amount, 0),
    swing(`${part}.turn`, from, to, Math.round((to - from) * 2), 0.6),
  );

/** Tilts a part and lets it swing back, for braking and starting. */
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

/** A rotor seen from the side, centred on (x, y). */
export const rotorBlades = (
  x: number,
  y: number,
  reach: number,
  { wide = 28, fill = '#fff6e4', tips = '#ff6f61', line = 8 } = {},
): Shape[] => [
  { d: box(x, y, 2 * reach, wide, wide / 2), fill, line },
  ...[-1, 1].map((side): Shape => ({ d: box(x + side * reach * 0.86, y, reach * 0.28, wide, wide / 2), fill: tips, line })),
];
