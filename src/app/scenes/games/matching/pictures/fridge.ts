import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { heart, shinyStar } from '#workshop/scenery/emblems';
import { flower } from '#workshop/scenery/land';
import { area, cutOut, flat } from '#workshop/scenery/plain';
import { sun } from '#workshop/scenery/sky';
import { snowflake } from '#workshop/scenery/snow';
import { glowingStar } from '#workshop/scenery/space';

/** As wide as the fridge is on the widest screen. */
const W = 1290;
export const DARK = '#191a3c';

const inside: Shape[] = [
  area(0, 0, W, 1080, '#f2fcff', '#cfecf8'),
  { d: polygon([0, 0], [70, 40], [70, 1040], [0, 1080]), fill: '#b5dcee', line: 0 },
  ...[180, 250, 320, 390, 640, 710, 780, 850].map((y) => flat(W / 2 + 90, y, W, 10, '#c5e4f3', 5)),
  { d: ellipse(450, 50, 260, 110), fill: '#fff8c8', line: 0, alpha: 0.9, blur: 30 },
  { d: box(450, 20, 220, 90, 40), fill: '#fffbe0', line: 6, lineColor: '#9cc4dc', shade: 0.3 },
];

const door: Shape[] = [
  { d: box(W / 2 + 40, 540, W + 70, 1160, 0), fill: '#a4e6dc', line: 10, lineColor: '#3f8f92', shade: 0.3, gloss: 0.4 },
  flat(W / 2, 300, W, 14, '#5fb3b0'),
  flat(34, 540, 16, 1080, '#d8faf4'),
];

const magnet = (x: number, y: number, fill: string): Shape => ({ d: ellipse(x, y, 20), fill, line: 5, shine: 1 });
const handle = (y: number, h: number): Shape => ({ d: box(-250, y, 40, h, 20), fill: '#f4f7fc', line: 7, lineColor: '#5a7f94', shine: 1 });

/** Two handles, a snowflake, and a child's drawing under a magnet. */
const doorItems: Shape[] = [
  handle(-370, 170),
  handle(-10, 330),
  ...snowflake(60, -380, 64),
  ...placed(
    [
      { d: box(0, 0, 260, 300, 8), fill: '#fffdf4', line: 5, lineColor: '#8fb8b4', shade: 0.2 },
      ...sun(-64, -66, 30),
      { d: 'M30 120V20M-100 122H100', line: 10, lineColor: '#7cc66a' },
      ...flower(30, 10, 30, '#ff8fb0'),
      magnet(0, -140, '#ff6b7a'),
    ],
    { x: 50, y: 20, turn: 6 },
  ),
  ...placed(shinyStar(0, 0, 50, { line: 6 }), { x: -70, y: 290, turn: -12 }),
  { d: heart(170, 296, 58), fill: '#ff8fb0', line: 6, shine: 1 },
];

export const fridge: Sheet = {
  matching_right_bg: { ...cutOut(0, 0, W, 1080, inside), scale: 0.5 },
  matching_board: {
    size: [W, 110],
    scale: 0.6,
    shapes: [
      { d: polygon([-W / 2 + 60, -54], [W / 2, -54], [W / 2, 0], [-W / 2, 0]), fade: ['#b9e2f2', '#e6f8ff'], line: 0 },
      { d: box(10, 10, W + 20, 26, 8), fill: '#ffffff', line: 5, lineColor: '#7fb4d0', shade: 0.4 },
    ],
  },
  // They are stretched, and reach beyond the screen, where their edges do not show.
  matching_shadow_0: { size: [300, 740], scale: 0.5, shapes: [flat(0, 0, 304, 744, DARK)] },
  matching_shadow_1: { size: [90, 740], shapes: [flat(0, 0, 94, 744, DARK)] },
  matching_door: { ...cutOut(0, 0, W, 1080, door), scale: 0.5 },
  matching_door_items: { size: [560, 940], shapes: doorItems },
  matching_light_0: {
    size: [460, 640],
    scale: 0.6,
    shapes: [
      { d: ellipse(0, -80, 170, 180), fill: '#ffe9a0', line: 0, alpha: 0.75, blur: 22 },
      { d: ellipse(0, -80, 125, 140), fill: '#fffbe0', line: 0, alpha: 0.8, blur: 20 },
      { d: ellipse(0, 52, 165, 26), fill: '#e6f8ff', line: 0, blur: 4 },
    ],
  },
  matching_particle_star: { size: [72, 72], shapes: glowingStar(20, '#ffe478') },
};
