/** Things at the seaside. */

import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, leaf, type Point, polygon, smooth, softStar, thick } from '../drawing/path.ts';
import { around } from '../figures/arranged.ts';
import { placed } from '../figures/pose.ts';
import { flat, soft } from './plain.ts';
import { patch, stroke } from './setting.ts';

/** A starfish. `r` is the distance of its tips from (x, y). */
export const starfish = (x: number, y: number, r: number, fill: string, turn = 0): Shape[] =>
  placed([soft(softStar(5, 54, 23), fill), ...around(5, () => [patch(ellipse(0, -24, 4), lighter(fill, 0.7))])], {
    x,
    y,
    turn,
    scale: r / 54,
  });

/** A boat that sails to the right, 180 long. The middle of its waterline is at (0, 0). */
export const sailingBoat = (hull: string, sail: string): Shape[] => [
  flat(0, -80, 8, 140, '#c79a6a', 3),
  soft(smooth('7 -150!, 58 -94, 80 -28!, 7 -28!'), '#ffffff', 0.25),
  soft(smooth('-7 -126!, -44 -80, -58 -30!, -7 -30!'), sail, 0.25),
  soft(smooth('-84 -18!, 0 -10, 96 -20!, 60 20, -54 20'), hull, 0.55),
];

/** A lighthouse that stands on (0, 0) and is 294 high. Its lamp is at y = -236. */
export const lighthouse = (stripes: string, lamp: string, gallery: string): Shape[] => [
  { ...soft(polygon([-50, 0], [-30, -214], [30, -214], [50, 0]), '#fffaf2'), inside: [-54, -150].map((y) => flat(0, y, 120, 46, stripes)) },
  soft(box(0, -238, 50, 48, 7), lamp),
  soft(box(0, -214, 86, 13, 6), gallery),
  soft(polygon([-39, -258], [0, -294], [39, -258]), stripes),
];

/** Long leaves that fan out from (0, 0). `spread` is the largest angle between a leaf and the vertical, in degrees. */
export const fronds = (count: number, length: number, spread: number, green: string): Shape[] =>
  Array.from({ length: count }, (_, i) => (i % 2 ? count - 1 - (i - 1) / 2 : i / 2)).flatMap((i) =>
    placed(
      [
        soft(leaf([0, 0], [0, -length], length * 0.17), i % 2 ? green : darker(green, 0.06)),
        stroke(`M0 -10V${-length * 0.8}`, 4, darker(green, 0.16)),
      ],
      {
        turn: spread * ((2 * i) / (count - 1) - 1),
      },
    ),
  );

/** A palm tree that stands on (0, 0). Its leaves grow from `top`. */
export function palm({ top: [x, y] = [40, -360] as Point, reach = 140, bark = '#c39568', green = '#74c47c', nuts = false } = {}): Shape[] {
  const rings = Array.from({ length: Math.floor(-y / 50) - 1 }, (_, i) =>
    stroke(`M-70 ${-60 - i * 50}q70 24 140 0`, 5, darker(bark, 0.12)),
  );
  return [
    { ...soft(thick(`M0 -22Q-30 ${y * 0.55} ${x} ${y}`, 48), bark), inside: rings },
    ...placed(fronds(7, reach, 118, green), { x, y }),
    ...(nuts ? [-17, 17].map((dx) => soft(ellipse(x + dx, y + 16, 19), darker(bark, 0.22))) : []),
  ];
}
