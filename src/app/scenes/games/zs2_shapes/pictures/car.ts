import { driversSeat } from '#components/friend/driversSeat';
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, event } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { rod } from '#workshop/scenery/setting';
import { lurch, rattle, roll, wheel } from '#workshop/scenery/vehicle';

const [RED, WOOD, STEEL] = ['#f2503f', '#f3c27c', '#8f97ab'];
/** The y on which the fruits stand. */
const FLOOR = -128;
const [CART, TRAILER] = [-195, -520];

/** Returns a flat wagon with a drawbar on its right. */
const wagon = (x: number, w: number): Shape[] => [
  { d: box(x + w / 2 + 25, -84, 90, 14, 6), fill: STEEL, line: 6 },
  ...[-1, 1].map((side): Shape => ({ d: box(x + (side * (w - 16)) / 2, FLOOR - 4, 16, 56, 6), fill: '#dc9d55', line: 6 })),
  {
    d: box(x, FLOOR + 30, w, 62, 10),
    fill: WOOD,
    line: 7,
    inside: [{ d: `M${x - w} ${FLOOR + 30}h${2 * w}`, line: 4, lineColor: '#c98a48' }],
  },
];

const places = (count: number, ...xs: number[]): Part[] => xs.map((x, i) => ({ name: `${count}_FOOD_${i + 1}`, at: [x, FLOOR] }));

const parts: Part[] = [
  { name: 'TEN_PRICEP', at: [TRAILER, 0], shapes: [ovalShadow(TRAILER, -4, 90, 15)] },
  { name: 'shadow', at: [0, 0], shapes: [ovalShadow(CART, -4, 200, 15), ovalShadow(230, -4, 195, 15)] },
  ...places(1, CART),
  ...places(2, CART - 80, CART + 80),
  ...places(3, CART - 122, CART, CART + 122),
  ...places(4, TRAILER, CART - 122, CART, CART + 122),
  { name: 'PRICEP', at: [TRAILER, FLOOR], shapes: wagon(TRAILER, 170) },
  { name: 'cart', at: [CART, FLOOR], shapes: wagon(CART, 410) },
  {
    name: 'seat',
    at: [130, -200],
    on: 'body',
    shapes: [
      { d: box(78, -225, 30, 100, 14), fill: '#7d6a86', line: 7 },
      { d: box(140, -212, 104, 90, 40), fill: '#45a5ee', line: 7 },
      ...rod(smooth('338 -190!, 338 -262, 346 -288, 368 -294', false), 13, '#c9cfdd', 6.5),
    ],
  },
  driversSeat([140, -222], 0.31)('HEAD', undefined, 'body'),
  {
    name: 'body',
    at: [200, -90],
    shapes: [
      { d: 'M262 -180L232 -226', line: 12 },
      { d: 'M216 -210L250 -244', line: 16 },
      {
        d: smooth('60 -150!, 226 -150!, 246 -200!, 380 -194, 408 -170, 410 -74!, 60 -74!'),
        fill: RED,
        line: 8,
        shine: 1,
        inside: [300, 324, 348].map((x) => ({ d: `M${x} -168v40`, line: 8, lineColor: '#a8322f' })),
      },
      { d: ellipse(404, -158, 12, 17), fill: '#ffe566', line: 6 },
      { d: 'M30 -96A102 102 0 0 1 234 -96H216A84 84 0 0 0 48 -96Z', fill: '#ffc233', line: 7 },
    ],
  },
  wheel('KOLESO_1', [132, -86], 84, '#ffc233', '#c9552f'),
  wheel('KOLESO_2', [346, -52], 50, '#ffc233', '#c9552f'),
  wheel('KOLESO_3', [TRAILER, -42], 40),
  wheel('KOLESO_4', [CART - 115, -42], 40),
  wheel('KOLESO_5', [CART + 115, -42], 40),
];

const WHEELS = parts.map(({ name }) => name).filter((name) => name.startsWith('KOLESO'));

/** A farm tractor that drives to the right, with a wagon for three fruits and a trailer for a fourth. */
export const car: Prop = {
  name: 'car',
  ink: '#4b2a3f',
  scale: 1.1,
  parts,
  clips: {
    MASHINA_EDET: clip(0.5, roll(0, 0.5, 1, ...WHEELS), rattle('body', 0, 0.5, 4)),
    MASHINA_STOP: clip(0.5, lurch('body', 0, 0.5, 4), event(0.5, 'MASHINA_STOP_END')),
    MASHINA_STOIT: clip(1, rattle('body', 0, 1, 2)),
    MASHINA_START: clip(0.5, lurch('body', 0, 0.5, -5), roll(0, 0.5, 1, ...WHEELS), event(0.5, 'MASHINA_START_END')),
  },
};
