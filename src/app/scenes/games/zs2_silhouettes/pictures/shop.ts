/*
 * Draws the still scenery of the shop: the shelves of goods, the vending machine, the door with a
 * street behind it, a plant, the awning, the floor and the counter. Small functions build the
 * repeated pieces, and `shopSheet` gathers the finished pictures under the keys that the scene's
 * draft uses. Sizes and positions here are tied to the draft, which scales and places the pictures
 * and puts live characters on the machine's shelves.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { shopCounter } from '#workshop/scenery/furniture';
import { bottle, jar, tin } from '#workshop/scenery/kitchenware';
import { flower, house, tree } from '#workshop/scenery/land';
import { flat, groundShadow, standingFrame } from '#workshop/scenery/plain';
import { housePlant } from '#workshop/scenery/playroom';
import { awningStripe, chequered, glassDoor, tiles } from '#workshop/scenery/room';
import { cloud } from '#workshop/scenery/sky';

/** Things on the shelves behind the counter. They are pale, because the shopkeeper stands in front of them. */
const goods = [
  jar('#ffc2cf', '#f59db2'),
  bottle('#a8dcc0'),
  bottle('#f7d58e'),
  tin('#b9c8f0'),
  jar('#f9dc8c', '#eebd5c'),
  tin('#f3b8a2'),
  bottle('#c7b8ea'),
  jar('#b5e3a4', '#86c97e'),
];
/**
 * Draws one shelf whose upper edge is at y. Stepping through the eight goods by 3 uses each of
 * them once, since 3 and 8 share no divisor: from 0 the order is 0, 3, 6, 1, 4, 7, 2, 5. Another
 * `first` shifts this order, so the two shelves differ. The boards are 620 wide in a picture of
 * 600, so they run past both edges and join up when the picture is repeated 600 further on.
 */
const shelf = (y: number, first: number): Shape[] => [
  ...goods.flatMap((_, i) => placed(goods[(first + i * 3) % goods.length]!, { x: (i - 3.5) * 75, y })),
  flat(0, y + 8, 620, 16, '#f3d9ae'),
  flat(0, y + 19, 620, 6, '#a9d3c6'),
];

/** The y of the shelves in the machine, where the game puts the characters. */
const BOARDS = [-119, 61, 242];
/**
 * The darker strip comes first, so the white board covers its upper edge. The values in `BOARDS`
 * must agree with the shelves in the config. The draft enlarges the machine by 1.3 and sets its
 * lower edge at 407, which puts its middle at 407 - 320 * 1.3 = -9. The first board is then at
 * -119 * 1.3 - 9, about -164, next to the -163 where the first row of characters stands.
 */
const board = (y: number): Shape[] => [
  flat(0, y + 13, 480, 10, '#3f9c97'),
  { d: box(0, y + 4, 486, 12, 4), fill: '#ffffff', line: 0, shade: 0.3 },
];
const BODY = '#ff9a6e';
/**
 * The body is 508 by 630 with a line of 6, which just fits the frame of 516 by 640 in the sheet.
 * The light streaks and the glow reach beyond the glass, for example from y -300 to 260 against
 * its -288 to 252, so they belong in its `inside` list. The boards come last there and stay in
 * front of the light.
 */
const machine: Shape[] = [
  { d: box(0, 1, 508, 630, 34), fill: BODY, line: 6, shade: 0.45, shine: 0.5 },
  {
    d: box(0, -18, 482, 540, 18),
    fade: ['#8fded4', '#62c2bb'],
    line: 5,
    shade: 0.35,
    gloss: 0,
    inside: [
      ...[-200, 40].map((x): Shape => ({ d: `M${x} 260L${x + 170} -300H${x + 230}L${x + 60} 260Z`, fill: '#ffffff', line: 0, alpha: 0.2 })),
      { d: polygon([-90, -290], [90, -290], [270, 250], [-270, 250]), fade: ['#fff2b4d0', '#fff2b400'], line: 0, blur: 10 },
      { d: box(0, -278, 190, 18, 9), fill: '#fffbe0', line: 4, lineColor: '#e8b04a' },
      ...BOARDS.flatMap(board),
    ],
  },
  { d: box(-70, 285, 260, 36, 14), fill: '#7b3f4e', line: 5, shade: 0.5, gloss: 0 },
  { d: ellipse(110, 285, 14), fill: '#ffd34d', line: 5 },
  { d: ellipse(152, 285, 14), fill: '#7ddc8c', line: 5 },
  { d: box(200, 285, 30, 32, 8), fill: '#d8e4f2', line: 5, inside: [flat(200, 285, 6, 20, '#4a3a58', 3)] },
];

/** The street, as seen through the glass of the door. */
const street: Shape = {
  d: box(0, -40, 135, 415, 14),
  fade: ['#9fdcf8', '#dcf5ff'],
  line: 0,
  inside: [
    cloud(-26, -170, 0.32),
    { d: smooth('-100 50, -30 10, 40 40, 100 0, 120 240!, -120 240!'), fill: '#c9ebb6', line: 0 },
    ...house(20, 86, 0.62, '#f7a898'),
    { d: smooth('-100 96, -20 70, 40 88, 100 74, 120 240!, -120 240!'), fill: '#b0e098', line: 0 },
    ...tree(-34, 128, 0.46, '#9cd68a'),
    ...flower(16, 138, 10, '#ffffff'),
    ...flower(46, 116, 10, '#ffc2d6'),
    { d: 'M-80 160L50 -260H90L-40 160Z', fill: '#ffffff', line: 0, alpha: 0.3 },
  ],
};

/**
 * The keys are the names that the draft asks for. An awning stripe is 190 wide and shown at 0.65,
 * so it measures 123.5; the draft sets one every 123, and the slight overlap leaves no gap. The
 * machine measures 516 * 1.3 = 670.8, and the door begins at 670, right beside it.
 */
export const shopSheet: Sheet = {
  // The game shows this picture twice, side by side.
  Bottles: { size: [600, 390], shapes: [...shelf(30, 0), ...shelf(168, 5)] },
  Cupboard: { size: [516, 640], shapes: machine },
  Door: { size: [204, 620], shapes: [...glassDoor(), street] },
  Plant: standingFrame([groundShadow(0, 0, 150), ...housePlant('#a3d9ae', '#ffc3a6')]),
  Roof_Yellow: { size: [190, 218], scale: 0.65, shapes: awningStripe('#fff0c9') },
  Roof_Red: { size: [190, 218], scale: 0.65, shapes: awningStripe('#ff7a6b') },
};

/** The floor and the counter. The game repeats each of these pictures from left to right. */
export const floor: Scene = {
  w: 240,
  h: 160,
  shapes: [
    flat(120, 80, 244, 164, '#f7e6c8'),
    ...tiles(2, 2, { w: 120, h: 80, color: chequered('#fbefd8', '#f3dcb6') }),
    { d: box(120, 4, 244, 12, 0), fill: '#d9bd92', line: 0, alpha: 0.6 },
  ],
};
/**
 * The counter is drawn exactly as wide as its tile, so that repeats meet at the edges. The draft
 * makes it h / 2 - 160 high, which is 380 on a screen 1080 high, and so one tile fills it from top
 * to bottom.
 */
export const counter: Scene = { w: 200, h: 380, shapes: shopCounter(200) };
