/**
 * Pictures of a cake and the things around it. The shapes are drawn in the size that they have on the screen. The game scales its sprites,
 * and `shownAt` compensates for that.
 */

import { darker, extent, inkOf, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, smooth, softStar } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { around } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { centred } from '#workshop/scenery/plain';
import { biscuits, sugarBowl, tablewareFrames } from '#workshop/scenery/tableware';
import { groove } from '../../tracing/pictures/groove.ts';
import { compartments, creamKey, FLAME, STANDING_CANDLE } from '../config.ts';
import { HINTS, ICING, NumberCakePaths } from '../digits.ts';
import type { Variant } from '../variant.ts';
import { cream, SPRINKLES, sugarFlowers } from './toppings.ts';

export interface CakeLook {
  /** The dish under the cake. It is part of the cake's picture. */
  dish: Shape[];
  sponge: string;
  icing: string;
  piping: string;
  /** Glaze that runs down from the rim. */
  glaze?: string;
  /** Colours of the berries on the rim. */
  berries: readonly string[];
  /** Colours of the rim and the bottom of the groove that forms the number in the icing. */
  digit: [rim: string, bed: string];
  tube: string;
  tray: string;
  /** Colour of the sugar bowl and of the rim of the saucer. */
  crockery: string;
  box: string;
  candle: string;
  /** The two decorations that are not flowers. */
  fruits: [Shape[], Shape[]];
  /** Half the width of a decoration's picture, with and without its transparent margin. */
  topping: [frame: number, drawn: number];
}

/**
 * Returns a frame for a sprite with this scale. The frame compensates for the scale, so that the shapes appear as large as they are drawn. Its centre
 * is (0, 0).
 */
export function shownAt(scale: number, shapes: Shape[], sharpness = 1): Frame {
  const { x, y, w, h } = extent(shapes);
  const side = (from: number, length: number) => Math.ceil((2 * Math.max(-from, from + length)) / scale);
  return { size: [side(x - 4, w + 8), side(y - 4, h + 8)], scale: scale * sharpness, shapes: placed(shapes, { scale: 1 / scale }) };
}

export const shadowUnder = (d: string): Shape => placed([{ d, fill: '#4b2a3f', line: 0, alpha: 0.25, blur: 5 }], { x: 5, y: 8 })[0]!;

/** A dot of cream on the rim of the cake. */
const dollop = (fill: string): Shape[] => [
  { d: softStar(7, 29, 26), fill: darker(fill, 0.4), line: 0, alpha: 0.4, blur: 3 },
  { d: softStar(7, 27, 24), fill, line: 0, shade: 0.8, gloss: 1 },
  { d: 'M-3 2a6 6 0 0 1 10 3a12 12 0 0 1 -23 -4', line: 4, lineColor: darker(fill, 0.16), alpha: 0.7, blur: 1 },
];

/** Glaze that has run from the rim towards the middle. The drops have different lengths. */
const drip = (fill: string): Shape => {
  const edge = Array.from({ length: 96 }, (_, i): Point => {
    const angle = (2 * Math.PI * i) / 96;
    const far = ICING - 4 - (i % 4 < 2 ? 25 + 13 * Math.sin(Math.floor(i / 4) * 2.3) : 0);
    return [Math.cos(angle) * far, Math.sin(angle) * far - 4];
  });
  return { d: ellipse(0, -4, ICING + 41) + smooth(edge.reverse()), fill, line: 4, lineColor: darker(fill, 0.25), shade: 0.5, gloss: 0.8 };
};

/** Sugar sprinkles near the rim. */
const sprinkles = around(40, (i) =>
  placed([{ d: 'M-6 0h12', line: 7, lineColor: SPRINKLES[i % SPRINKLES.length] }], {
    y: -ICING + 52 + 14 * Math.sin(i * 2.7),
    turn: i * 67,
  }),
);

const berry = (fill: string): Shape[] => [
  { d: ellipse(0, 0, 19), fill, line: 4, lineColor: darker(fill, 0.5), shine: 1 },
  { d: ellipse(-6, -7, 5, 4), fill: '#ffffff', line: 0, alpha: 0.9 },
];

const cake = ({ dish, sponge, icing, piping, glaze, berries }: CakeLook): Shape[] => [
  ...dish,
  shadowUnder(ellipse(0, 6, ICING + 49)),
  { d: ellipse(0, 6, ICING + 49), fill: sponge, line: 5, lineColor: darker(sponge, 0.35), shade: 0.4 },
  { d: ellipse(0, -2, ICING + 43), fill: darker(icing, 0.1), line: 0 },
  {
    d: ellipse(0, -4, ICING + 41),
    fill: icing,
    line: 0,
    shade: 0.16,
    gloss: 0.5,
    inside: [{ d: ellipse(0, -4, ICING), line: 22, lineColor: darker(icing, 0.12), alpha: 0.5, blur: 9 }],
  },
  { d: 'M-318 -182A366 366 0 0 1 -92 -356', line: 30, lineColor: '#ffffff', alpha: 0.55, blur: 9 },
  ...sprinkles,
  ...(glaze ? [drip(glaze)] : []),
  ...placed(
    around(36, (i) =>
      placed([...placed(dollop(piping), { scale: 1.3 }), ...(i % 3 ? [] : berry(berries[i % berries.length]!))], { y: -ICING - 26 }),
    ),
    { y: -4 },
  ),
];

/** A tube with its nozzle on the left and its label at `x`. */
function tube(fill: string, x: number): Shape[] {
  const body = smooth('-146 -34!, -120 -66, -60 -74, 104 -80!, 104 80!, -60 74, -120 66, -146 34!');
  const stripes = [48, 78].map((at) => ({ d: `M${at} -90V90`, line: 14, lineColor: lighter(fill, 0.7) }));
  return [
    shadowUnder(body),
    { d: smooth('-204 -8!, -160 -27!, -160 27!, -204 8!'), fill: '#e6ebf5', line: 6 },
    { d: box(-154, 0, 22, 72, 7), fill: '#ffd24a', line: 6 },
    { d: body, fill, line: 7, shade: 0.7, inside: stripes },
    { d: box(112, 0, 24, 168, 8), fill: darker(fill, 0.1), line: 6 },
    { d: ellipse(x, 0, 54), fill: '#ffffff', line: 4, lineColor: darker(fill, 0.25), shade: 0.15 },
  ];
}

/** The game makes the tray as high as it needs it, by stretching its middle. */
const tray = (fill: string, h: number): Shape[] => [
  shadowUnder(box(0, 0, 350, h, 110)),
  { d: box(0, 0, 350, h, 110), fill, line: 6, shade: 0.4 },
  {
    d: box(0, 0, 304, h - 46, 90),
    fill: lighter(fill, 0.74),
    line: 4,
    lineColor: darker(fill, 0.12),
    shade: 0.2,
    inside: [{ d: box(0, 0, 262, h - 88, 70), line: 9, lineColor: '#ffffff' }],
  },
];

const openBox = (fill: string): Shape[] => [
  shadowUnder(box(0, 0, 352, 280, 24)),
  { d: box(0, 0, 352, 280, 24), fill, line: 6, shade: 0.5 },
  { d: box(0, 0, 324, 252, 14), fill: '#fffaee', line: 4, lineColor: darker(fill, 0.25), shade: 0.15 },
  {
    d: compartments.map(({ x, y }) => box(x, y, 50, 112, 12)).join(''),
    fill: lighter(fill, 0.82),
    line: 3,
    lineColor: lighter(fill, 0.35),
    shade: 0,
  },
];

/** A candle that stands on (0, 0). The height includes the wick. */
export function candle(fill: string, w: number, h: number): Shape[] {
  const wax = h * 0.87;
  const stripe = (i: number): Shape => ({ d: `M${-w} ${(-i * wax) / 4}l${2 * w} ${-w}`, line: wax / 11, lineColor: '#ffffff' });
  return [
    { d: `M0 ${-wax}V${-h}`, line: w / 6, lineColor: '#4b2a3f' },
    { d: box(0, -wax / 2, w, wax, w / 4), fill, line: w / 8, shade: 0.6, inside: [0, 1, 2, 3].map(stripe) },
  ];
}

/** A candle that stands on (0, 0), seen from above at an angle. Therefore it looks short, and its top is visible. */
const standingCandle = (fill: string): Shape[] => {
  const [w, h, top] = [82, STANDING_CANDLE, 26];
  const body = `M${-w / 2} ${-h}V${-top}A${w / 2} ${top} 0 0 0 ${w / 2} ${-top}V${-h}Z`;
  const stripes = [0, 1, 2, 3].map((i): Shape => ({ d: `M-60 ${10 - i * 52}l120 -50`, line: 20, lineColor: '#ffffff' }));
  return [
    { d: ellipse(10, -14, w * 0.6, 26), fill: '#4b2a3f', line: 0, alpha: 0.25, blur: 6 },
    { d: body, fill, line: 8, shade: 0.6, inside: stripes },
    { d: ellipse(0, -h, w / 2, top), fill: lighter(fill, 0.5), line: 7, lineColor: inkOf(fill), shade: 0.3 },
    { d: ellipse(0, -h + 2, 20, 11), fill: '#fff3c0', line: 0, blur: 3 },
    { d: `M0 ${-h}v-26`, line: 11, lineColor: '#4b2a3f' },
  ];
};

/** The flame of a candle, with a soft glow around it. */
const flame: Shape[] = [
  { d: ellipse(0, 0, 120), fill: '#ffe27a', line: 0, alpha: 0.75, blur: 38 },
  { d: ellipse(0, 8, 44, 56), fill: '#ffdf70', line: 0, alpha: 0.45, blur: 12 },
  {
    d: smooth('4 -74!, 14 -38, 36 2, 30 42, 0 62, -30 42, -35 4, -12 -34'),
    fade: ['#ff8a2a', '#ffb32e', '#ffd23e'],
    line: 7,
    lineColor: '#ee6c1c',
  },
  { d: smooth('1 -18!, 15 14, 14 36, 0 48, -14 36, -14 14'), fill: '#fff6c4', line: 0 },
];
const FLAME_SIZE = [FLAME.size, FLAME.size] as const;
export const flamePicture = centred(...FLAME_SIZE, flame);
export const flameFrame: Frame = { size: [...FLAME_SIZE], scale: 0.75, shapes: flame };

/** Returns a sheet for each number, because a play needs only one of them. */
export function numberSheets({ digit: [rim, bed] }: CakeLook): Record<string, Sheet> {
  const sheets = Object.entries(NumberCakePaths).map(([number, path]) => {
    const { pos, scale } = HINTS[+number]!;
    const shapes = groove([path], { width: 2 * path.outlineThickness, rim, bed });
    return [`number_${number}`, { [`nc_${number}`]: shownAt(scale, placed(shapes, { x: -pos[0], y: -pos[1] }), 0.85) }];
  });
  return Object.fromEntries(sheets);
}

export function cakeSheet(variant: Variant, look: CakeLook): Sheet {
  const [frame, drawn] = look.topping;
  const topping = (shapes: Shape[]): Frame => ({
    size: [2 * frame, 2 * frame],
    scale: 80 / drawn,
    shapes: placed(shapes, { scale: drawn / 100 }),
  });
  const shown = ({ key, scale }: { key: string; scale: number }, shapes: Shape[]): Sheet => ({ [key]: shownAt(scale, shapes) });
  return {
    ...shown(variant.cake, cake(look)),
    ...shown(variant.tube, tube(look.tube, variant.tube.label[0] * variant.tube.scale)),
    [variant.plate.key]: { ...shownAt(variant.plate.scale, tray(look.tray, 5 * variant.pieces.row + 180)), stretched: true },
    ...shown(variant.box, openBox(look.box)),
    [variant.box.candle]: shownAt(1, placed(candle(look.candle, 32, 102), { y: 51 })),
    [variant.candle.key]: { size: [104, 320], scale: 0.75, shapes: placed(standingCandle(look.candle), { y: 128 }) },
    [variant.candle.holder]: shownAt(1, [
      { d: softStar(8, 82, 68), fill: '#ffd24a', line: 8, shine: 1 },
      { d: ellipse(0, 0, 38), fill: '#c98a2a', line: 6 },
    ]),
    ...Object.fromEntries(variant.creams.flat().map((i) => [creamKey(i), topping(cream(i))])),
    ...tablewareFrames({ nc_biscuits: biscuits(look.crockery), nc_sugar: sugarBowl(look.crockery) }),
    ...Object.fromEntries([...look.fruits, ...sugarFlowers].map((shapes, i) => [`nc_piece_${i}`, topping(shapes)])),
  };
}
