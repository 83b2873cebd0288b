import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth, thick } from '#workshop/drawing/path';
import { move } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { basket } from '#workshop/scenery/furniture';
import { vessel } from '../../couplesBase/pictures/vessel.ts';

/**
 * Height of the rim. y points down, so -140 lies 140 above the foot of the basket at y 0, and
 * `basket` gets the positive height -RIM.
 */
const RIM = -140;
/**
 * Half the basket's width. The front is 2 * 124 = 248 wide, and the flaps are anchored at x -124
 * and 124.
 */
const HALF = 124;
const WICKER = '#eab66e';
const LINE = 6;

/**
 * Both ends sit on the rim. The control points at -312 only pull the curve upwards: its middle
 * line peaks at about y -269, which is 129 above the rim.
 */
export const handle: Shape[] = [{ d: thick(`M-104 ${RIM}C-112 -312 112 -312 104 ${RIM}`, 20), fill: WICKER, line: LINE, shade: 0.4 }];

/** The scallops of the cloth's lower edge. */
const SCALLOPS = [-90, -54, -18, 18, 54, 90];

const { front } = basket({ w: 2 * HALF, h: -RIM, wicker: WICKER });

/** The edge of a dotted cloth that hangs over the rim. */
const cloth = (fill: string): Shape[] => [
  {
    d: join(box(0, RIM + 12, 216, 38, 8), ...SCALLOPS.map((x) => ellipse(x, RIM + 30, 18))),
    fill,
    line: LINE,
    shade: 0.5,
    inside: SCALLOPS.map((x) => ({
      d: ellipse(x, RIM + 24, 8),
      fill: '#ffffff',
      line: 0,
    })),
  },
];

/** The front of the basket with its cloth. */
export const body = (color: string): Shape[] => [...front, ...cloth(color)];

/** The inside of the basket, behind the character. */
const hollow: Shape[] = [
  {
    d: ellipse(0, RIM - 2, HALF - 8, 28),
    fade: ['#9a6230', '#6a3f1e'],
    line: LINE,
    inside: [-22, -12].map((dy) => ({
      d: `M-130 ${RIM + dy + 10}Q0 ${RIM + dy - 12} 130 ${RIM + dy + 10}`,
      line: 4,
      lineColor: '#c98a4a',
      alpha: 0.6,
    })),
  },
];

/** An open flap, which stands up behind the character. */
const openFlap = (side: number): Shape => ({
  d: smooth(
    `${side * 5} ${RIM}!, ${side * 9} ${RIM - 96}, ${side * 26} ${RIM - 122}, ${side * 118} ${RIM - 112}, ${side * 142} ${RIM - 90}, ${side * 116} ${RIM}!`,
  ),
  fill: '@light',
  line: LINE,
  shade: 0.4,
  inside: [0.28, 0.56, 0.84].map((share) => ({
    d: `M${side * 130 * share} ${RIM}L${side * 150 * share} ${RIM - 140}`,
    line: 5,
    lineColor: '#ffffff',
    alpha: 0.7,
  })),
});

/**
 * Returns one closed flap, mirrored by `side`: -1 is left and 1 is right. Both flaps start at x 0,
 * so they meet in the middle, and each reaches x 130, 6 past the basket's edge. The small grip
 * comes first in the list so that the flap covers its lower end.
 */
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

/**
 * Each key gets the prefix BASKET_ to form a skin name, and draft.ts builds the same eight names.
 * A colour added here appears in the game only if it is listed there too.
 */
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

/** A picnic basket with two flaps. */
export const hamper = vessel({
  name: 'couples_basket',
  skins: Object.fromEntries(Object.entries(COLORS).map(([name, paint]) => [`BASKET_${name}`, { paint, light: lighter(paint, 0.5) }])),
  behind: [
    { name: 'open', at: [0, RIM], shapes: [-1, 1].map(openFlap) },
    { name: 'handle', at: [0, RIM], shapes: handle },
    { name: 'hollow', at: [0, RIM], shapes: hollow },
    { name: 'flaps', at: [0, RIM] },
    ...[flap('left', -1), flap('right', 1)].map((part) => ({ ...part, on: 'flaps' })),
  ],
  before: [
    { name: 'body', at: [0, 0], shapes: front },
    { name: 'cloth', at: [0, 0], shapes: cloth('@paint') },
  ],
  foot: 88,
  lift: 128,
  lid: { 'left.high': [1, 0, 0, 0.5], 'right.high': [1, 0, 0, 0.5], 'open.high': [0, 1, 0.4, 1] },
  rattle: move({ 'flaps.high': '0 1, 0.12 1.5, 0.24 1, 0.36 1.4, 0.48 1, 0.6 1.5, 0.75 1' }),
});
