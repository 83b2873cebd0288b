import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, pointsOf, smooth, softStar } from '#workshop/drawing/path';
import { clip, event, type Moves, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { heart } from '#workshop/scenery/emblems';
import { cloud } from '#workshop/scenery/sky';
import { ENAMEL, SEAL, SIDE } from './fridge.ts';

/** Converts shapes from screen coordinates to coordinates of the skeleton. The skeleton is at (480, 1100) on the screen, and has a scale of 0.8. */
const onScreen = (shapes: Shape[]): Shape[] => placed(shapes, { x: -480 / 0.8, y: -1100 / 0.8, scale: 1 / 0.8 });
const [HINGE, CORNER] = pointsOf(`${(80 - 480) / 0.8} 0, ${(132 - 480) / 0.8} 0`);

const magnet = (d: string, fill: string, x: number, y: number, turn = 0): Shape[] =>
  placed([{ d, fill, line: 6, shine: 0.8 }], { x, y, turn });

/** A child's drawing on the door. It shows a house in the sun. */
const drawing: Shape[] = placed(
  [
    { d: box(0, 0, 210, 170, 4), fill: '#fffdf4', line: 0, shade: 0.15 },
    { d: ellipse(66, -44, 19), line: 7, lineColor: '#ffc23d' },
    { d: 'M66 -76v-8M38 -62l-7 -5M98 -44h8M36 -40h-8', line: 6, lineColor: '#ffc23d' },
    { d: 'M-62 50V-4L-22 -42L18 -4V50Z', line: 7, lineColor: '#ff7f70' },
    { d: 'M-32 50V18h20V50', line: 6, lineColor: '#7aa5ef' },
    { d: 'M-88 56q22 -8 44 0t44 0t44 0t40 -2', line: 7, lineColor: '#76c56a' },
  ],
  { x: 430, y: 400, turn: -4 },
);

const front: Shape[] = [
  { d: box(515, 540, 870, 1200, 46), fill: ENAMEL, line: 8, lineColor: '#2f7f83', shade: 0.5, gloss: 0.7 },
  { d: 'M150 -20V1100', line: 16, lineColor: '#a5e6e0', alpha: 0.7 },
  { d: 'M178 -20V1100', line: 6, lineColor: '#a5e6e0', alpha: 0.6 },
  { d: box(852, 560, 34, 300, 17), fill: '#2f7f83', line: 0, alpha: 0.25, blur: 6 },
  { d: box(844, 550, 34, 300, 17), fill: '#eef4fa', line: 7, lineColor: '#4d6f8c', shine: 0.8 },
  { d: box(844, 432, 50, 40, 14), fill: '#d7e2ee', line: 7, lineColor: '#4d6f8c' },
  { d: box(844, 668, 50, 40, 14), fill: '#d7e2ee', line: 7, lineColor: '#4d6f8c' },
  ...drawing,
  ...magnet(softStar(5, 30, 17), '#ffd04f', 432, 318, 8),
  ...magnet(heart(0, 0, 35), '#ff7f8f', 640, 300, 10),
  ...magnet(smooth('-38 0, -10 -22, 20 -12, 30 0!, 48 -18!, 44 0, 48 18!, 30 0!, 20 12, -10 22'), '#ff9d5c', 290, 640, -8),
  ...magnet(cloud(0, 0, 0.3).d!, '#ffffff', 610, 690),
];

const GLASS = '#7fb4d0';

/** Things in the racks of the door. They stand on y = 0, and their middle is at about x = 66. */
const eggs: Shape[] = [38, 66, 94].map((x) => ({ d: ellipse(x, -46, 18, 24), fill: '#fff4e2', line: 4, lineColor: '#d8b48c', shade: 0.4 }));
const milk: Shape[] = [
  {
    d: smooth('30 0!, 30 -92, 44 -128, 44 -150!, 72 -150!, 72 -128, 86 -92, 86 0!'),
    fill: '#ffffff',
    line: 4,
    lineColor: GLASS,
    shade: 0.3,
  },
  { d: box(58, -154, 36, 18, 6), fill: '#8fc0ee', line: 4, lineColor: '#5f92c4' },
  { d: ellipse(58, -62, 15), fill: '#bfe0f7', line: 0 },
  { d: box(104, -50, 26, 100, 8), fill: '#f6c9a4', line: 4, lineColor: '#cf9a70', shade: 0.3 },
];
const juice: Shape[] = [
  { d: smooth('26 0!, 26 -104!, 40 -130!, 74 -130!, 88 -104!, 88 0!'), fill: '#ffe2a0', line: 4, lineColor: '#d3a95c', shade: 0.3 },
  { d: ellipse(57, -58, 17), fill: '#ffc27a', line: 0 },
  { d: box(106, -42, 26, 84, 8), fill: '#c3e6bd', line: 4, lineColor: '#8dbb86', shade: 0.3 },
];

/** The inner side of the door, half turned towards the viewer: racks with eggs and bottles on a white lining. */
const back: Shape[] = [
  { d: box(62, 540, 146, 1200, 14), fill: SEAL, line: 5, lineColor: '#b9d6e4' },
  { d: box(66, 540, 104, 1200, 0), fill: '#e1f0f8', line: 0 },
  ...[eggs, milk, juice].flatMap((things, i): Shape[] => {
    const y = [330, 640, 930][i]!;
    return [
      ...placed(things, { y }),
      { d: box(66, y - 8, 116, 52, 10), fill: '#bfe2f2', line: 4, lineColor: GLASS, shade: 0.3, alpha: 0.92 },
      { d: box(66, y - 32, 116, 9, 4), fill: '#ffffff', line: 0 },
    ];
  }),
  { d: box(-6, 540, 24, 1200, 0), fill: SIDE, line: 0 },
];

/** Tint of the door when it is turned away from the light. */
const SHADE = 'a9c4c6ff';

/** Shows the part `first` of the door, and replaces it with the part `then` after `turned` seconds. */
const swing = (first: string, then: string, turned: number): Moves => ({
  show: {
    [first]: [
      [0, first],
      [turned, null],
    ],
    [then]: [
      [0, null],
      [turned, then],
    ],
  },
  tint: {
    [first]: [
      [0, 'ffffffff'],
      [turned, SHADE],
    ],
    [then]: [
      [turned, SHADE],
      [turned + 0.25, 'ffffffff'],
    ],
  },
});

export const door: Prop = {
  name: 'door',
  scale: 0.8,
  parts: [
    { name: 'front', at: HINGE!, shapes: onScreen(front) },
    { name: 'back', at: CORNER!, shapes: onScreen(back), hidden: true },
  ],
  clips: {
    door_open: clip(
      0.8,
      swing('front', 'back', 0.36),
      move({ 'front.wide': '0 1, 0.1 0.985, 0.36 0.02', 'back.wide': '0.36 0.02, 0.5 1.2, 0.64 0.94, 0.8 1' }),
      event(0.1333, 'mech'),
      event(0.5, 'open'),
    ),
    door_close: clip(
      0.7,
      swing('back', 'front', 0.16),
      move({ 'back.wide': '0 1, 0.16 0.02', 'front.wide': '0.16 0.02 rise, 0.5 1, 0.58 0.985, 0.7 1' }),
      event(0.3333, 'mech'),
      event(0.5, 'close'),
    ),
  },
};
