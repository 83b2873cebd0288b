import { driversSeat } from '#components/friend/driversSeat';
import type { Shape } from '#workshop/drawing/paint';
import { box } from '#workshop/drawing/path';
import { clip, event } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { tractorParts } from '#workshop/scenery/tractor';
import { lurch, rattle, roll, wheel } from '#workshop/scenery/vehicle';

const [RED, WOOD, STEEL] = ['#f2503f', '#f3c27c', '#8f97ab'];
/** The y of the wagons' upper edge, and that on which the fruits stand, behind the board. */
const EDGE = -128;
const FLOOR = EDGE + 14;
const [CART, TRAILER] = [-195, -520];
const TRACTOR = { x: 220, scale: 0.74 };

/** Returns a flat wagon with a drawbar on its right. */
const wagon = (x: number, w: number): Shape[] => [
  { d: box(x + w / 2 + 25, -84, 90, 14, 6), fill: STEEL, line: 6 },
  ...[-1, 1].map((side): Shape => ({ d: box(x + (side * (w - 16)) / 2, EDGE - 4, 16, 56, 6), fill: '#dc9d55', line: 6 })),
  {
    d: box(x, EDGE + 30, w, 62, 10),
    fill: WOOD,
    line: 7,
    inside: [{ d: `M${x - w} ${EDGE + 30}h${2 * w}`, line: 4, lineColor: '#c98a48' }],
  },
];

const places = (count: number, ...xs: number[]): Part[] => xs.map((x, i) => ({ name: `${count}_FOOD_${i + 1}`, at: [x, FLOOR] }));

/** The tractor of other games faces left, so it is mirrored here. Its driver's right sleeve is shown where the left one would be. */
const tractor = tractorParts({
  at: [0, 0],
  paint: RED,
  hand: 0.5,
  driver: (neck, scale) => [driversSeat(neck, scale)('HEAD', undefined, 'body'), driversSeat(neck, scale)('SLEEVE', 'RUKAV_L', 'body')],
})
  .filter(({ name }) => name !== 'smoke')
  .map((part): Part => {
    const { x, scale } = TRACTOR;
    return {
      ...part,
      at: [x - part.at[0] * scale, part.at[1] * scale],
      shapes: part.shapes && placed(part.shapes, { x, scale, mirrored: true }),
      scale: part.scale && part.scale * scale,
    };
  });

const parts: Part[] = [
  { name: 'TEN_PRICEP', at: [TRAILER, 0], shapes: [ovalShadow(TRAILER, -4, 90, 15)] },
  { name: 'cart_shadow', at: [0, 0], shapes: [ovalShadow(CART, -4, 200, 15)] },
  ...places(1, CART),
  ...places(2, CART - 80, CART + 80),
  ...places(3, CART - 122, CART, CART + 122),
  ...places(4, TRAILER, CART - 122, CART, CART + 122),
  { name: 'PRICEP', at: [TRAILER, EDGE], shapes: wagon(TRAILER, 170) },
  { name: 'cart', at: [CART, EDGE], shapes: wagon(CART, 410) },
  ...tractor,
  wheel('KOLESO_3', [TRAILER, -42], 40),
  wheel('KOLESO_4', [CART - 115, -42], 40),
  wheel('KOLESO_5', [CART + 115, -42], 40),
];

const WHEELS = parts.map(({ name }) => name).filter((name) => /^(KOLESO|wheel)_/.test(name));

/** A farm tractor that drives to the right, with a wagon for three fruits and a trailer for a fourth. */
export const car: Prop = {
  name: 'car',
  ink: '#4b2a3f',
  scale: 1.1,
  parts,
  clips: {
    MASHINA_EDET: clip(0.5, roll(0, 0.5, 1, ...WHEELS), rattle('body', 0, 0.5, 4)),
    MASHINA_STOP: clip(0.5, lurch('frame', 0, 0.5, 4), event(0.5, 'MASHINA_STOP_END')),
    MASHINA_STOIT: clip(1, rattle('body', 0, 1, 2)),
    MASHINA_START: clip(0.5, lurch('frame', 0, 0.5, -5), roll(0, 0.5, 1, ...WHEELS), event(0.5, 'MASHINA_START_END')),
  },
};
