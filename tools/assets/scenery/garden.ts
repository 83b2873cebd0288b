/** Things in a vegetable garden. They stand on (0, 0) and have no outlines, so that figures in front of them stand out. */

import type { Shape } from '../drawing/paint.ts';
import { box, ellipse, leaf, smooth, softStar } from '../drawing/path.ts';
import { placed } from '../figures/pose.ts';
import { groundShadow, soft } from './plain.ts';
import { stroke } from './setting.ts';

const GREEN = '#62b872';

/** A sunflower, whose head is `x` to the right of its foot. */
export const sunflower = (x: number, height: number): Shape[] => [
  stroke(`M${x / 2} 0Q${x} ${-height / 2} ${x} ${-height}`, 8, GREEN),
  ...[-1, 1].map((side) => soft(leaf([x * 0.85, -height * 0.4], [x + side * 46, -height * 0.56], 13), GREEN)),
  ...placed([soft(softStar(11, 46, 30), '#ffd95c'), soft(ellipse(0, 0, 20), '#b9825a')], { x, y: -height }),
];

/** A sleeping scarecrow with a bird on its arm. It is 330 high. */
export const scarecrow: Shape[] = [
  groundShadow(0, 0, 130, '#3f7f3a'),
  stroke('M0 0V-200M-112 -178H112', 14, '#b98a5c'),
  ...[-1, 1].flatMap((side) => [-16, 0, 16].map((turn) => stroke(`M${side * 104} -178l${side * 30} ${turn}`, 8, '#f2cf74'))),
  soft(smooth('-104 -200!, 104 -200!, 108 -158!, 50 -152!, 58 -62!, -58 -62!, -50 -152!, -108 -158!'), '#7fb0e0'),
  soft(box(24, -94, 36, 36, 6), '#ffb39c'),
  stroke('M-34 -196L0 -170L34 -196', 10, '#f2cf74'),
  soft(ellipse(0, -236, 46, 44), '#f3d9a4'),
  ...[-18, 18].map((x) => stroke(`M${x - 8} -238q8 9 16 0`, 5, '#8a6248')),
  ...[-30, 30].map((x): Shape => ({ d: ellipse(x, -222, 9, 6), fill: '#ffab96', line: 0 })),
  stroke('M-12 -218q12 12 24 0', 5, '#8a6248'),
  soft(smooth('-40 -268!, -30 -318, 0 -330, 30 -318, 40 -268!'), '#e2a45c'),
  soft(ellipse(0, -266, 74, 14), '#e2a45c'),
  stroke('M-37 -282Q0 -272 37 -282', 10, '#f0776a'),
  soft(smooth('62 -202, 66 -222, 84 -226, 96 -212, 118 -214!, 102 -194, 78 -188'), '#fff6e6'),
  { d: ellipse(74, -214, 3), fill: '#4b3a5a', line: 0 },
  soft(smooth('64 -214!, 52 -208!, 64 -204!'), '#ffb63d'),
];

/** A row of cabbages on a strip of earth that is `w` long. */
export const cabbages = (w: number): Shape[] => [
  soft(ellipse(0, 2, w / 2, 17), '#c9a377'),
  ...Array.from({ length: Math.round(w / 62) - 1 }, (_, i) => (i + 1) * 62 - w / 2).flatMap((x) => [
    soft(ellipse(x, -12, 29, 20), '#7cc467'),
    soft(ellipse(x, -20, 19, 18), '#b2e29c'),
  ]),
];

export const tulip = (height: number, petals: string): Shape[] => [
  stroke(`M0 0V${14 - height}`, 5, GREEN),
  ...[-18, 18].map((x) => soft(leaf([0, 0], [x, -height * 0.56], 5), GREEN)),
  ...placed([soft(smooth('-15 0!, -7 9!, 0 -4!, 7 9!, 15 0!, 14 22, 0 31, -14 22'), petals)], { y: -height }),
];
