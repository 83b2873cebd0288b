import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth, thick } from '#workshop/drawing/path';
import { move } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { basket } from '#workshop/scenery/furniture';
import { vessel } from '../../couplesBase/pictures/vessel.ts';

const RIM = -140;
const HALF = 124;
const WICKER = '#eab66e';
const LINE = 6;

export const handle: Shape[] = [{ d: thick(`M-104 ${RIM}C-112 -312 112 -312 104 ${RIM}`, 20), fill: WICKER, line: LINE, shade: 0.4 }];

/** The scallops of the cloth's lower edge. */
const SCALLOPS = [-90, -54, -18, 18, 54, 90];

/** The front of the basket, with the edge of a dotted cloth that hangs over its rim. */
export const body = (cloth: string): Shape[] => [
  ...basket({ w: 2 * HALF, h: -RIM, wicker: WICKER }).front,
  {
    d: join(box(0, RIM + 12, 216, 38, 8), ...SCALLOPS.map((x) => ellipse(x, RIM + 30, 18))),
    fill: cloth,
    line: LINE,
    shade: 0.5,
    inside: SCALLOPS.map((x) => ({
      d: ellipse(x, RIM + 24, 8),
      fill: '#ffffff',
      line: 0,
    })),
  },
];

const flap = (name: string, side: number): Part => ({
  name,
  at: [side * HALF, RIM - 4],
  shapes: [
    { d: box(side * 24, RIM - 46, 26, 24, 10), fill: WICKER, line: LINE, shade: 0.4 },
    {
      d: smooth(`0 ${RIM + 12}!, 0 ${RIM - 42}!, ${side * 70} ${RIM - 36}, ${side * (HALF + 6)} ${RIM - 12}, ${side * HALF} ${RIM + 2}!`),
      fill: '@paint',
      line: LINE,
      shade: 0.6,
    },
  ],
});

const COLORS = {
  BLUE: '#4fa5f2',
  BROWN: '#a86a44',
  CIAN: '#3fd2d0',
  GREEN: '#55c060',
  PINK: '#ff9fd0',
  RED: '#f2504d',
  VIOLET: '#a878e8',
  YELLOW: '#ffd23d',
};

/** A picnic basket whose two flaps open outwards. */
export const hamper = vessel({
  name: 'couples_basket',
  skins: Object.fromEntries(Object.entries(COLORS).map(([name, paint]) => [`BASKET_${name}`, { paint }])),
  behind: [
    { name: 'handle', at: [0, RIM], shapes: handle },
    { name: 'flaps', at: [0, RIM] },
    ...[flap('left', -1), flap('right', 1)].map((part) => ({ ...part, on: 'flaps' })),
  ],
  before: [{ name: 'body', at: [0, 0], shapes: body('@paint') }],
  lift: 128,
  // An open flap is drawn at half its height, as if seen from the side, so that it does not touch the next basket.
  lid: { 'left.turn': [0, -82], 'right.turn': [0, 82], 'left.high': [1, 0.5], 'right.high': [1, 0.5] },
  rattle: move({ 'flaps.high': '0 1, 0.12 1.5, 0.24 1, 0.36 1.4, 0.48 1, 0.6 1.5, 0.75 1' }),
});
