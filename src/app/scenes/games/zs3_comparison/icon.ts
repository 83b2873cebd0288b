import { foodPortrait } from '#components/pers/portrait';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { numeral } from '#workshop/scenery/digits';
import { actor, cheer, icon, miniature, partsOf } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { stroke } from '#workshop/scenery/setting';
import { balance, INK, weight } from './pictures/balance.ts';

const SCALE = 0.285;
/** Returns parts of the lift, scaled and placed for the icon. They are lowered by `drop`. */
const lift = (names: string[], drop = 0) => miniature(partsOf(balance, names), { scale: SCALE, y: drop - 103 });

const weights = [-30, 0, 30].flatMap((x) =>
  placed(
    weight.map((shape) => ({ lineColor: INK, ...shape })),
    { x: x - 63, y: 98, scale: 0.5 },
  ),
);

/** Three weights, "more than", one orange. */
const result = [
  stroke('M-7 -88L8 -79L-7 -70', 6, '#2fa84a'),
  ...[-63, 63].flatMap((x) => placed(numeral(x < 0 ? 3 : 1, 20, { fill: '#7a2fb0', line: 0 }), { x, y: -79 })),
];

/** The game's icon: the heavy cabin of the lift sinks, and lifts the other cabin, in which an orange stands. */
export const comparisonIcon = icon({
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [area(-150, 52, 150, 90, '#45b8e8', '#8fe0f0'), area(-150, 88, 150, 200, '#fdeec0', '#f7dc9c'), ...lift(['mast'])],
  parts: [
    { name: 'ropes', at: [0, 0], shapes: [...lift(['rope', 'rope_L', 'rope_R', 'beam', 'board_L', 'board_R', 'CHARHOLDER']), ...result] },
    { name: 'low', at: [0, 0], shapes: [...lift(['pan_L'], -14), ...weights] },
    { name: 'high', at: [0, 0], shapes: lift(['pan_R'], -70) },
    ...actor('guest', { x: 63, y: 42, scale: 0.125 }, foodPortrait('orange'), 'high'),
  ],
  play: clip(
    1.8,
    {
      move: {
        'low.y': [
          [0, 0],
          [0.3, -36],
          [1, 4],
          [1.2, 0],
        ],
        'high.y': [
          [0, 0],
          [0.3, 36],
          [1, -4],
          [1.2, 0],
        ],
      },
    },
    cheer('guest', 1, 1.7, 10),
  ),
});
