/** Everything in the valley that does not move. */

import type { Shape } from '#workshop/drawing/paint';
import { ellipse, polygon, smooth, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { grassTuft, hills } from '#workshop/scenery/land';
import { groundShadow, soft, strewn } from '#workshop/scenery/plain';
import { fronds, palm } from '#workshop/scenery/seaside';
import { patch, stroke } from '#workshop/scenery/setting';
import { cloud } from '#workshop/scenery/sky';
import { stone } from '#workshop/scenery/water';

/** The y at which the flying dinosaur stands, on either branch. */
export const PERCH = 196;
export const BARK = '#c39568';

export const sky: Scene = {
  w: 2400,
  h: 480,
  sky: ['#9fdcf5', '#dcf5f0', '#fff3cf'],
  shapes: [
    ...[cloud(300, 110, 0.7), cloud(1120, 90, 0.6), cloud(2120, 130, 0.75)],
    ...[160, 470, 1130, 1400, 1790, 2180].map((x, i) => {
      const top = 210 + (i % 3) * 36;
      return soft(smooth(`${x - 280} 480!, ${x - 50} ${top + 20}, ${x} ${top}, ${x + 56} ${top + 26}, ${x + 290} 480!`), '#c3c6ea', 0.25);
    }),
    hills(2400, 480, 400, 50, 7, '#aedbb4'),
  ],
};

/** The ground, from the horizon down. */
export const ground: Scene = {
  w: 2400,
  h: 670,
  shapes: [
    {
      d: smooth('-10 680!, -10 26!, 400 10, 900 24, 1400 8, 1900 22, 2410 10!, 2410 680!'),
      fade: ['#c9e8a0', '#b2dd85', '#9fd276'],
      line: 0,
    },
    soft(smooth('380 690!, 560 520, 900 470, 1500 468, 1900 500, 2060 690!'), '#efdcaa', 0.15),
    ...strewn(46, 2400, 400).map(({ x, y }) => grassTuft(x, y + 60, '#93c96c')),
  ],
};

const standing = (w: number, h: number, shapes: Shape[], below = 20): Frame => ({
  size: [w, h],
  shapes: placed(shapes, { y: h / 2 - below }),
});

export const scenery: Sheet = {
  /** A branch on which the flying dinosaur stands. It belongs to one of the palms (`tree_1`), and is shown at the same position as this palm. */
  branch: standing(480, 310, [
    soft(thick(`M-60 -190Q20 ${PERCH - 444} 200 ${PERCH - 442}`, 22), BARK),
    ...placed(fronds(3, 44, 50, '#74c47c'), { x: 192, y: PERCH - 442, turn: 110 }),
  ]),
  tree_1: standing(480, 500, [groundShadow(-50, 0, 150), ...placed(palm({ top: [-28, -330], bark: BARK }), { x: -50 })]),
  bush_4: standing(260, 170, [groundShadow(0, 0, 170), ...fronds(7, 130, 70, '#7cc98a')]),
  bush_5: standing(340, 200, fronds(7, 170, 72, '#4fae72')),
  stones_1: standing(280, 150, [groundShadow(0, 0, 230), stone(-30, 0, 80, '#bfb8d6'), stone(70, 4, 46, '#cfc9e0')], 34),
  nest: {
    size: [170, 76],
    shapes: [
      soft(ellipse(0, 4, 76, 26), '#e6c07a'),
      patch(ellipse(0, 0, 56, 14), '#b98f52'),
      stroke('M-80 2l26 12M-44 24l34 2M14 26l36 -6M56 14l26 -14M-60 -12l-14 -8M62 -12l14 -8', 4, '#c99c58'),
    ],
  },
  sun_rays: {
    size: [900, 640],
    scale: 0.25,
    shapes: [-200, -20, 170].map((x) => ({
      d: polygon([x + 130, -300], [x + 180, -300], [x - 70, 290], [x - 210, 290]),
      fade: ['#fffbd070', '#fffbd000'],
      line: 0,
      blur: 8,
    })),
  },
};
