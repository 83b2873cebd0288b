/** The beach and the hills behind it. */

import type { Shape } from '#workshop/drawing/paint';
import { leaf, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { hazy } from '#workshop/scenery/haze';
import { bush, castle, flower, house, tree } from '#workshop/scenery/land';
import { soft } from '#workshop/scenery/plain';
import { cloudFrame, rainbow } from '#workshop/scenery/sky';

/**
 * The colours change only from top to bottom, so a strip 16 wide holds the whole picture. The
 * heights of the sky and the beach add up to 1080.
 */
export const sky: Scene = { w: 16, h: 876, sky: ['#6cc6f7', '#b5e6fc', '#f1fbfd'], shapes: [] };
export const beach: Scene = { w: 16, h: 204, sky: ['#fdf0c6', '#f6d998'], shapes: [] };

const hill = (outline: string, ...fade: string[]): Shape[] => [{ d: smooth(outline), fade, line: 0 }];
/**
 * Slopes down to the right. Hill_R uses the same shapes mirrored, so a change here alters both
 * sides.
 */
const sideHill = hill('-430 -160!, -160 -150, 130 -90, 310 40, 400 150!, 100 163, -430 163!', '#a5dd7c', '#7cc765');

/**
 * Five blades, the outer ones first so that the middle one lies in front. The tips get lower
 * towards the sides: y is -40 at x = 0, -20.8 at 24 and -3.2 at 46. The roots are drawn together
 * to a quarter of that spread.
 */
const tuft = (fill: string, ...more: Shape[]): Frame => ({
  size: [110, 90],
  shapes: [...[-46, 46, -24, 24, 0].map((x) => soft(leaf([x / 4 + 1, 44], [x, -40 + Math.abs(x) * 0.8], 8), fill)), ...more],
});
/**
 * `k` scales the frame and the bush together, so the bush keeps its place in the frame: 0.45 gives
 * 162 by 90. The shapes in `more` are not scaled and need coordinates that fit the final size.
 */
const shrub = (k: number, fill: string, ...more: Shape[]): Frame => ({
  size: [Math.round(360 * k), Math.round(200 * k)],
  shapes: [bush(0, 68 * k, k, fill), ...more],
});

/**
 * Coordinates count from the centre of each frame. The rainbow is therefore placed at y = 375, the
 * lower edge of its frame of 750. The village and the castle are blended with the same pale green,
 * which makes them look far away.
 */
export const shore: Sheet = {
  CLOUD1: cloudFrame(340, 200, 0.95),
  Mountain: {
    size: [640, 300],
    scale: 1.2,
    shapes: [
      {
        ...soft(smooth('-318 152!, -190 10, -80 -126, -40 -126, 50 -20!, 110 -64, 140 -60, 318 152!'), '#b4c6ee', 0.3),
        inside: [{ d: smooth('-170 -160!, 40 -160!, 10 -66, -26 -44, -56 -70, -92 -42, -140 -66'), fill: '#ffffff', line: 0 }],
      },
    ],
  },
  Hill_Middle: {
    size: [1000, 260],
    scale: 0.7,
    shapes: hill('-500 134!, -250 10, 100 -90, 400 -124, 520 -125!, 520 134!', '#cdefa6', '#aadf8a'),
  },
  Hill_L: { size: [820, 330], scale: 0.7, shapes: sideHill },
  Hill_R: { size: [820, 330], scale: 0.7, shapes: placed(sideHill, { mirrored: true }) },
  Village: {
    size: [460, 170],
    shapes: hazy(
      [
        ...tree(-160, 72, 0.3, '#86cf84'),
        ...house(-70, 66, 0.62, '#f4a48c'),
        ...house(40, 78, 0.74, '#f2c078'),
        ...tree(128, 74, 0.34, '#8fd37a'),
        ...tree(170, 78, 0.24, '#86cf84'),
      ],
      '#dcf3d2',
      0.4,
    ),
  },
  Castle: { size: [330, 400], shapes: hazy(castle(0, 190, 1, '#f2a0b4'), '#dcf3d2', 0.35) },
  Rainbow: { size: [1500, 750], scale: 0.5, shapes: rainbow(0, 375, 710, 26) },
  Bush_1: shrub(0.8, '#86cf84'),
  Bush_2: shrub(1, '#6fc07e'),
  Bush_3: shrub(0.45, '#66bb68'),
  Bush_4: shrub(0.45, '#79c65f', ...flower(-30, 0, 11, '#ffffff'), ...flower(26, -8, 11, '#ffc2d6')),
  Grass_1: tuft('#5cb85a'),
  Grass_2: tuft('#74c25c'),
  Grass_3: tuft('#68bd62', ...flower(0, -20, 15, '#fff6c9')),
};
