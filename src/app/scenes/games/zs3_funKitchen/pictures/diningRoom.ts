/** The room below the kitchen, where the guest sits on a sofa at a laid table. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, leaf, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { heart } from '#workshop/scenery/emblems';
import { gingham } from '#workshop/scenery/furniture';
import { flower } from '#workshop/scenery/land';
import { area, cutOut, flat, groundShadow, soft } from '#workshop/scenery/plain';
import { bunting } from '#workshop/scenery/room';
import { patch, stroke, thing } from '#workshop/scenery/setting';

/**
 * Both strips fit against copies of themselves. The hearts stand at x = 30 and 150 in even rows
 * and at 90 and 210 in odd ones, so they stay 120 apart across the edge of a 240 wide strip. The
 * scallops of the tablecloth have a radius of 20 and centres at 20, 60 and 100, which fills 120
 * exactly. Areas reach 4 past the edges. Keep these sums when a width changes.
 */
export const diningBands: Sheet = {
  Dining_Wall: cutOut(0, 0, 240, 720, [
    area(-4, -4, 244, 724, '#ffe6dc', '#fff1e6'),
    ...[0, 1, 2, 3].flatMap((row) => [60, 180].map((x) => patch(heart(x + (row % 2 ? 30 : -30), 130 + row * 96, 13), '#ffd6cb'))),
    area(-4, 500, 244, 724, '#fffaf2', '#f3e2d2'),
    ...[60, 180].map((x) => stroke(box(x, 640, 88, 200, 12), 4, '#ecd9c6')),
    flat(120, 500, 250, 18, '#ffffff'),
    ...placed(bunting(240, ['#ff9db4', '#ffd966', '#8fd9b6', '#9cc8f7']), { y: 10 }),
    flat(120, 4, 250, 16, '#ffffff'),
  ]),
  Table_2: cutOut(0, 0, 120, 390, [
    ...[0, 1, 2].flatMap((row) => placed(gingham(120, '#fffaf4', '#ffb3ad'), { y: row * 120 })),
    area(-4, 330, 124, 394, '#f3908a', '#ee807c'),
    ...[20, 60, 100].map((x) => patch(ellipse(x, 330, 20, 22), '#ffffff')),
    flat(60, 320, 130, 22, '#ffffff'),
    flat(60, 2, 130, 8, '#e99a9a'),
  ]),
};

const VELVET = '#8fd0dc';
const upholstered = (d: string, fill: string): Shape => thing(d, fill, { lineColor: '#5aa0b4', shade: 0.3, gloss: 0.5 });

/**
 * The seams start lower towards the sides, at -90 in the middle and at 300 * 0.2 - 90 = -30 on the
 * outside, because the back is highest in the middle. The armrests come last and cover the ends of
 * the body: they start at 440 - 55 = 385, while the body reaches 430.
 */
const sofa: Shape[] = [
  upholstered(join(box(0, 80, 860, 320, 90), ellipse(0, -50, 330, 120)), VELVET),
  ...[-300, -150, 0, 150, 300].flatMap((x) => [
    stroke(`M${x} ${Math.abs(x) * 0.2 - 90}V180`, 4, '#7bbfce'),
    soft(ellipse(x, 0, 9), '#6ab0c2'),
  ]),
  ...placed([thing(box(0, 0, 150, 150, 40), '#ffdf80', { lineColor: '#d9a94a', shade: 0.3 }), patch(heart(0, -6, 30), '#ffffff')], {
    x: -320,
    y: 130,
    turn: -12,
  }),
  ...[-1, 1].map((side) => upholstered(box(side * 440, 170, 110, 220, 52), '#a3dce6')),
];

/**
 * Stems and leaves start at y = -100 and -104, below the vase's rim at -116. The vase is therefore
 * drawn after them and hides where they begin.
 */
const bouquet: Shape[] = [
  groundShadow(0, 0, 130),
  ...(
    [
      [-52, -196, '#ff9db4'],
      [4, -246, '#ffffff'],
      [56, -190, '#c3a6f5'],
    ] as const
  ).flatMap(([x, y, petals]) => [stroke(`M0 -100Q${x / 3} ${y * 0.8} ${x} ${y}`, 7, '#62b872'), ...flower(x, y, 36, petals)]),
  ...[-1, 1].map((side) => soft(leaf([0, -104], [side * 66, -142], 14), '#74c67c')),
  thing(smooth('-28 -116!, 28 -116!, 22 -92, 50 -44, 32 0!, -32 0!, -50 -44, -22 -92'), '#9cc8f7', { line: 4, shine: 0.6 }),
];

/**
 * The motif is drawn around (0, 0), on a mount of 148 by 178. The frame is 32 larger both ways,
 * which leaves a border of 16.
 */
const picture = (...motif: Shape[]): Sheet[string] => ({
  size: [190, 220],
  shapes: [soft(box(0, 0, 180, 210, 16), '#f0c68a'), flat(0, 0, 148, 178, '#fffdf6', 8), ...motif],
});

/**
 * The stalks of the cherries end inside the fruit, which is drawn over them. The second cherry
 * hangs 8 lower.
 */
export const diningThings: Sheet = {
  Sofa: cutOut(-505, -180, 1010, 390, sofa),
  Vase: cutOut(-100, -290, 200, 320, bouquet),
  Pear: picture(
    soft(leaf([2, -48], [42, -66], 11), '#8fd5a4'),
    soft(smooth('0 -52, 22 -36, 28 -6, 46 30, 30 60, -30 60, -46 30, -28 -6, -22 -36'), '#e3ea8f'),
  ),
  Cherries: picture(
    stroke('M-28 20Q-20 -30 10 -56Q30 -20 30 26', 5, '#8fd5a4'),
    ...[-28, 30].map((x, i) => soft(ellipse(x, 30 + i * 8, 26), '#ff9d9d')),
  ),
};
