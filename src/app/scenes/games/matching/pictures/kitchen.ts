/*
 * Draws the kitchen behind the fridge as one frame of 2400 by 1080. Shapes are listed from back to
 * front: the wall, the units, the window and smaller things, then the floor. The helpers return
 * shapes that are moved into place here. The shadow on the floor follows the shared measures of
 * the fridge, with its centre at 1200 + 80 = 1280 and 556 + 470 + 14 = 1040.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Frame } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { kitchenUnits, wallShelf } from '#workshop/scenery/furniture';
import { bottle, jar, jug, pottedPlant, tin, utensils } from '#workshop/scenery/kitchenware';
import { area, cutOut, ovalShadow, soft } from '#workshop/scenery/plain';
import { archedWindow, chequered, stripedWall, tiles } from '#workshop/scenery/room';
import { patch, stroke } from '#workshop/scenery/setting';
import { moon, twinkle } from '#workshop/scenery/sky';
import { FRIDGE } from '../measures.ts';

const W = 2400;
const FLOOR = 940;
/**
 * Height of the worktop, 610. The things on it are placed at `TOP + 2`, so they move along with
 * it.
 */
const TOP = FLOOR - 330;
/**
 * The coordinates are relative to the window, which takes these shapes as its view and scales them
 * with itself.
 */
const night = [...moon(-70, -290, 46), ...twinkle(80, -300, 14), ...twinkle(60, -110, 11), ...twinkle(-100, -90, 9)];

/**
 * `x` is the left end. The two rows of tiles, each 70 high, fill the 140 above the worktop. The
 * number of columns is rounded up so that no gap remains at the right: a width of 2400 needs 30.
 */
const units = (x: number, w: number): Shape[] => [
  area(x, TOP - 140, x + w, TOP, '#d8ccf0'),
  ...placed(tiles(Math.ceil(w / 80), 2, { w: 80, h: 70, color: () => '#efe8fc' }), { x, y: TOP - 140 }),
  ...placed(kitchenUnits(w, { body: '#e6bcb4', door: '#fbe4da', panel: '#f6d4c8' }), { x, y: TOP }),
];

/**
 * The cord hangs from the top of the picture down to `y`. The shade is drawn last and covers the
 * upper part of the bulb: with y = 190, the bulb is centred on 264 and the shade ends at 262.
 */
const lamp = (x: number, y: number): Shape[] => [
  stroke(`M${x} 0V${y}`, 6, '#8f80c4'),
  { ...patch(ellipse(x, y + 90, 130, 110), '#fff3c0', 0.6), blur: 36 },
  patch(ellipse(x, y + 74, 28), '#fffbe0'),
  ...placed([soft(smooth('-80 72!, -56 18, 0 -4, 56 18, 80 72!'), '#ffb0a0')], { x, y }),
];

/**
 * The spout and the handle come first, so that the body hides their ends.
 */
const teapot: Shape[] = [
  stroke('M44 -70q50 0 6 48M-40 -34q-30 -6 -38 -44', 13, '#f2a0b4'),
  soft(ellipse(0, -46, 56, 48), '#f8b4c4'),
  soft(box(0, -94, 50, 14, 7), '#fff4f6'),
  soft(ellipse(0, -106, 9), '#f2a0b4'),
  patch(ellipse(-22, -52, 8) + ellipse(10, -34, 8) + ellipse(22, -64, 8), '#fff4f6'),
];

/** A kitchen in the evening, as wide as the widest screen, with room for the fridge. */
export const kitchen: Frame = cutOut(0, 0, W, 1080, [
  ...stripedWall(W, FLOOR, { colors: ['#c9c2f2', '#c1b9ee'] }),
  ...units(0, 2400),
  ...placed(archedWindow({ sky: ['#3c4498', '#7f7fd0'], view: night }), { x: 670, y: 425, scale: 0.7 }),
  ...placed(wallShelf(330), { x: 270, y: 300 }),
  ...[jar(), tin('#ffe2a8'), bottle()].flatMap((thing, i) => placed(thing, { x: 170 + i * 100, y: 272, scale: 1.2 })),
  ...placed(pottedPlant(), { x: 110, y: TOP + 2, scale: 1.3 }),
  ...placed(jug('#ffe2a8', '#f5cf88'), { x: 290, y: TOP + 2, scale: 1.2 }),
  ...lamp(2060, 190),
  ...placed(utensils('#f3d0c4'), { x: 2170, y: 290, scale: 0.56 }),
  ...placed(teapot, { x: 2060, y: TOP + 2, scale: 1.2 }),
  ...placed(jar('#ffd98a', '#f5b860'), { x: 2260, y: TOP + 2, scale: 1.3 }),
  area(0, FLOOR, W, 1080, '#b4a8dc'),
  ...placed(tiles(18, 2, { w: 140, h: 70, color: chequered('#ece4fa', '#cfc4ee') }), { y: FLOOR }),
  ovalShadow(W / 2 + FRIDGE.x, FRIDGE.y + FRIDGE.h / 2 + 14, FRIDGE.w / 2 + 30, 30),
]);
