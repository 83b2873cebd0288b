import type { Shape } from '#workshop/drawing/paint';
import { ellipse, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { soft } from '#workshop/scenery/plain';
import { patch } from '#workshop/scenery/setting';
import { moon, stars } from '#workshop/scenery/sky';
import { crater, ringedPlanet } from '#workshop/scenery/space';
import { ASIDE } from '../../fractionsBase/config.ts';

/** Width of the background. The background moves to either side together with the pizza, so it has to be wider than the widest screen. */
const W = 2400 + 2 * ASIDE;

const milkyWay = (half: number): Shape =>
  patch(
    smooth(
      `-100 ${620 - half}!, 600 ${330 - half}, 1400 ${520 - half}, 2200 ${560 - half}, 2900 ${250 - half}!, 2900 ${250 + half}!, 2200 ${560 + half}, 1400 ${520 + half}, 600 ${330 + half}, -100 ${620 + half}!`,
    ),
    '#c9b2ff',
    0.1,
  );

const CRATERS = [
  [330, 1050, 70],
  [640, 1010, 90],
  [930, 1046, 56],
  [1900, 1036, 80],
  [2200, 1004, 54],
  [2460, 1052, 76],
] as const;

/** A violet sky above the curve of a pink planet. The game enlarges the picture by a third. */
export const space: Scene = {
  w: 0.75 * W,
  h: 0.75 * 1080,
  sky: ['#3d3a9c', '#5c4fbd', '#8d68d2', '#d28fd8'],
  shapes: placed(
    [
      milkyWay(210),
      milkyWay(110),
      ...stars(W, 940, 130),
      ...placed(ringedPlanet('#f7a9c4', '#ffe0c2'), { x: 370, y: 250, scale: 1.5, turn: -18 }),
      soft(ellipse(310, 690, 44), '#8fd8ec'),
      ...placed(ringedPlanet('#9c9cf0', '#c9b8f8'), { x: 830, y: 190, scale: 0.8, turn: 16 }),
      soft(ellipse(1990, 770, 36), '#e6a4e0'),
      ...moon(2480, 300, 84),
      soft(ellipse(2530, 720, 34), '#a9e6b8'),
      patch(ellipse(W / 2, 1330, 2100, 440), '#ffd9f0', 0.25),
      { d: ellipse(W / 2, 1340, 2050, 425), fade: ['#f3b9e0', '#d590d2', '#b678c8', '#b678c8'], line: 0 },
      ...CRATERS.flatMap(([x, y, r]) => crater(x, y, r, '#f5c6e6', '#cf8ccc')),
    ],
    { scale: 0.75 },
  ),
};
