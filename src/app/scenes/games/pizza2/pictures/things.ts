/*
 * Draws the objects of the space pizza game: a saucer, a sun-like hot plate, dishes with lamps and
 * rocket bottles. They end up in two sheets, one for cooking and one for serving, on top of the
 * frames that the shared sheet functions build from the variant. The frames keep plain names such
 * as `pizza2_box` and `pizza2_tube_0`, because the draft asks for them by those names.
 */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, softStar, sym } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { around, bothSides } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { SAUCES } from '#workshop/scenery/pizza';
import { flat } from '#workshop/scenery/plain';
import { patch, stroke } from '#workshop/scenery/setting';
import { jetFlame } from '#workshop/scenery/space';
import { sauceBadges } from '#workshop/scenery/toppings';
import { BOARD_RADIUS } from '../../fractionsBase/config.ts';
import { cookingSheet, servingSheet } from '../../fractionsBase/pictures.ts';
import { variant } from '../config.ts';
import { guests } from './guests.ts';

const INK = '#2f2c6e';
const LIGHTS = ['#ffe066', '#ff8fb8', '#ffffff'];

/**
 * The index picks the colour, and the remainder makes the three colours repeat. On the saucer 24
 * lamps make eight full rounds, so the colours also alternate where the ring closes.
 */
const lamp = (x: number, y: number, r: number, i: number): Shape => ({
  d: ellipse(x, y, r),
  fill: LIGHTS[i % LIGHTS.length],
  line: 3,
  lineColor: INK,
  shade: 0.3,
});

/** A round tray with a ring of lamps. */
const saucer: Shape[] = [
  { d: ellipse(0, 0, BOARD_RADIUS), fade: ['#8ceee6', '#3dbfd0'], line: 8, lineColor: INK, shade: 0 },
  { d: ellipse(0, 0, 436), fill: '#fffdf6', line: 5, lineColor: '#2b8ca8', shade: 0 },
  ...around(24, (i) => [lamp(0, -454, 11, i)]),
];

/** The hot plate on which the pizza is baked. It looks like a small sun. */
const hotPlate: Shape[] = [
  { d: softStar(20, 530, 462), fill: '#ff8a3d', line: 7, lineColor: '#a8382c', shade: 0 },
  ...placed([patch(softStar(20, 496, 450), '#ffc23d')], { turn: 9 }),
  { d: ellipse(0, 0, 446), fill: '#ffe98a', line: 6, lineColor: '#f08a2c', shade: 0 },
  ...[120, 230, 340].map((r) => stroke(ellipse(0, 0, r), 26, '#ffc95a')),
];

function dish(fill: string): Frame {
  // Five lamps for the right end. The rounded end of the dish has its centre at x 62, which is 200
  // - 138. A lamp 124 from there sits at x 186, halfway between the inner edge at 172 and the
  // outer edge at 200. `bothSides` adds the left end.
  const ends = [-50, -25, 0, 25, 50].flatMap((turn, i) => placed([lamp(124, 0, 7, i)], { x: 62, turn }));
  const shapes = [
    { d: box(0, 0, 400, 276, 138), fill, line: 7, lineColor: INK, shade: 0.3 },
    { d: box(0, 0, 344, 236, 118), fill: lighter(fill, 0.9), line: 4, lineColor: darker(fill, 0.2), shade: 0 },
    ...bothSides(ends),
  ];
  // The shift leaves 20 free on the left of the frame and 50 on the right.
  return { size: [470, 296], shapes: placed(shapes, { x: -15 }) };
}

/** Returns a bottle of sauce that looks like a rocket with fins and a flame. Its nozzle is on the left. */
function rocket(fill: string, badge: Shape[]): Frame {
  // The rocket is drawn with its nose up, which keeps it symmetrical about x 0, and is turned
  // afterwards.
  const upright: Shape[] = [
    ...jetFlame(126, 36, 70),
    ...bothSides([{ d: smooth('60 40!, 100 76, 108 150!, 56 120!'), fill: '#ffd23f', line: 7, shade: 0.5 }]),
    { d: sym('0 -190, 9 -186, 20 -130!, 0 -130!'), fill: '#fffaf0', line: 7, lineColor: INK, shade: 0.4 },
    {
      d: sym('0 -112!, 40 -112!, 72 -70, 82 0, 76 80, 58 130!, 0 130!'),
      fill,
      line: 8,
      shade: 0.6,
      inside: [flat(0, 98, 180, 18, '#fffaf0')],
    },
    { d: box(0, -122, 92, 36, 12), fill: '#fffaf0', line: 7, lineColor: INK, shade: 0.4 },
  ];
  // Turning by -90 takes the tip from (0, -190) to (-190, 0), just inside a frame that is 400
  // wide. The badge is added after the turn, so it stays upright on the lying rocket.
  return {
    size: [400, 236],
    shapes: [...placed(upright, { turn: -90 }), patch(ellipse(4, 0, 62), '#fffaf0'), ...placed(badge, { x: 4, scale: 0.72 })],
  };
}

/**
 * The saucer takes the place of the box on which the pizza lies, so it has that frame name.
 */
export const serving: Sheet = {
  ...servingSheet(variant, '#ffc23d', guests),
  pizza2_box: { size: [960, 960], shapes: saucer },
};

/**
 * The order of the sauces matches the numbers of the bottles: tomato is 0, orange 1 and pesto 2. A
 * change in one place needs the same change in the other.
 */
export const cooking: Sheet = {
  ...cookingSheet(variant, [SAUCES.tomato, SAUCES.orange, SAUCES.pesto], 138),
  pizza2_tray: { size: [1080, 1080], scale: 0.8, shapes: hotPlate },
  pizza2_plate_0: dish('#ff8fa8'),
  pizza2_plate_1: dish('#ffc23d'),
  pizza2_plate_2: dish('#6fdcb0'),
  pizza2_tube_0: rocket(SAUCES.tomato, sauceBadges.tomato),
  pizza2_tube_1: rocket(SAUCES.orange, sauceBadges.carrot),
  pizza2_tube_2: rocket(SAUCES.pesto, sauceBadges.basil),
};
