/** The meadow on which the phone stands. */

import type { Scene } from '#workshop/drawing/scene';
import { bush, hills, house, tree, wildflowers } from '#workshop/scenery/land';

export const sky: Scene = { w: 16, h: 949, sky: ['#8fd0f8', '#d3ecfd', '#fff1e2'], shapes: [] };

const [w, h] = [2112, 348];

export const meadow: Scene = {
  w,
  h,
  shapes: [
    hills(w, h, 110, 70, 4, '#c6e9b4'),
    ...house(190, 112, 0.3, '#f7a8a0'),
    ...tree(310, 134, 0.22, '#9bd694'),
    ...tree(1900, 134, 0.22, '#9bd694'),
    hills(w, h, 140, 40, 3, '#a5dc7e'),
    bush(90, 170, 0.45, '#7cc873'),
    bush(1720, 176, 0.5, '#7cc873'),
    ...wildflowers(44, 0, 195, w, 140, 11),
  ],
};
