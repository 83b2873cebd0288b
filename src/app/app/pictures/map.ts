/** The games map: a calm land with a road that winds from plate to plate. All places are counted from the middle of the surface. */

import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, pointsOf, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bush, castle, fir, flower, house, sails, tree, windmill } from '#workshop/scenery/land';
import { cloud, rainbow } from '#workshop/scenery/sky';
import { menu } from './menu.ts';

const WIDTH = 2566,
  HEIGHT = 1233;

/** A swell of the meadow that reaches down to the lower edge; `tops` is its upper outline. */
function swell(fill: string, tops: string): Shape {
  const outline = pointsOf(tops),
    sunny = smooth(
      outline.map(([x, y]): Point => [x, y + 16]),
      false,
    );
  return {
    d: smooth([...pointsOf('-1400 700!'), ...outline, ...pointsOf('1400 700!')]),
    fill,
    line: 0,
    inside: [{ d: sunny, line: 34, lineColor: lighter(fill, 0.35), blur: 12, alpha: 0.7 }],
  };
}

const sun: Shape[] = [
  { d: ellipse(0, 0, 126), fill: '#fff6c4', line: 0, alpha: 0.75, blur: 36 },
  { d: ellipse(0, 0, 62), fill: '#ffe373', line: 0, shade: 0.3, gloss: 0 },
  { d: 'M-28 -6q9 -11 18 0M10 -6q9 -11 18 0M-14 14q14 16 28 0', line: 5, lineColor: '#e39a4a' },
];

const lake: Shape[] = [
  {
    d: smooth('-1400 60, -1100 30, -940 60, -860 130, -890 210, -980 250, -1080 300, -1400 330'),
    fade: ['#a6e2f7', '#6cc3ec'],
    line: 16,
    lineColor: '#f4e7b8',
  },
  ...pointsOf('-1190 110, -1000 130, -1110 226, -950 190').map(
    ([x, y]): Shape => ({ d: `M${x - 26} ${y}q13 -9 26 0t26 0`, line: 6, lineColor: '#ffffff', alpha: 0.6 }),
  ),
];

const boat: Shape[] = [
  { d: smooth('-52 -12!, 0 -4, 56 -14!, 34 18, -30 18'), fill: '#e9785c', line: 0, shade: 0.6 },
  { d: box(0, -60, 6, 104, 2), fill: '#c79a6a', line: 0 },
  { d: smooth('6 -112!, 40 -70, 52 -24!, 6 -24!'), fill: '#ffffff', line: 0, shade: 0.3 },
  { d: smooth('-6 -94!, -30 -60, -36 -26!, -6 -26!'), fill: '#ffe08a', line: 0, shade: 0.3 },
];

/** From the little house past all fifteen plates up to the castle. */
const ROAD = smooth(
  '-830 470, -700 500, -568 440, -568 131, -568 -150, -540 -290, -422 -350, -304 -290, -276 -176, -276 92, -276 380, -240 486, -135 512, -30 486, ' +
    '6 396, 6 131, 6 -150, 34 -290, 146 -350, 258 -290, 286 -176, 286 92, 286 380, 322 486, 434 512, 546 486, 583 396, 583 131, 583 -150, 590 -240, 640 -300, 704 -318',
  false,
);

const FLOWERS = {
  '#ffffff': '-700 250, -424 -40, 146 262, 436 -30, 724 10, 820 430, -1010 400',
  '#ffd1e3': '-420 262, -134 -30, 434 250, -770 340, 1010 540',
  '#ffe9a8': '-130 250, 150 -36, 730 270, -716 -10',
};

const land: Shape[] = [
  { d: box(0, -426, WIDTH, 400, 0), fade: ['#7fcdf6', '#bfe9fd', '#eefaff'], line: 0 },
  ...rainbow(120, -300, 250, 17),
  ...placed(sun, { x: -470, y: -478 }),
  cloud(-1130, -430, 0.8),
  swell('#bfe6c4', '-1400 -380, -1000 -430, -700 -370, -400 -400, -100 -360, 250 -410, 560 -370, 900 -420, 1400 -370'),
  ...castle(704, -338, 0.5, '#ee8fb0'),
  swell('#b2e09a', '-1400 -300, -950 -360, -560 -310, -160 -340, 240 -300, 640 -350, 1000 -330, 1400 -300'),
  ...fir(-1010, -318, 0.5, '#7cc27d'),
  ...fir(-950, -306, 0.62, '#74bd74'),
  ...fir(1110, -290, 0.56, '#7cc27d'),
  ...fir(1170, -276, 0.7, '#74bd74'),
  swell('#a5da83', '-1400 -150, -900 -220, -420 -170, 100 -210, 560 -160, 950 -200, 1400 -160'),
  ...lake,
  ...placed(boat, { x: -1050, y: 176 }),
  swell('#9ad676', '-1400 380, -900 330, -400 370, 100 330, 600 380, 950 340, 1400 380'),
  { d: ROAD, line: 84, lineColor: '#d9bd84', alpha: 0.9 },
  { d: ROAD, line: 70, lineColor: '#f6e2b0' },
  ...house(-850, -90, 0.9, '#f08a5d'),
  ...windmill(960, -40, 1, '#e9785c'),
  ...house(1060, 290, 0.86, '#f2b13c'),
  ...house(880, 330, 1, '#5aa9dd'),
  ...house(-900, 470, 1, '#c583d6'),
  ...tree(-1180, -60, 0.46, '#7cc95c'),
  ...tree(-780, 200, 0.36, '#7cc95c'),
  ...tree(1190, 160, 0.5, '#7cc95c'),
  ...tree(790, 120, 0.36, '#86d066'),
  bush(-1100, 560, 0.7, '#79c759'),
  bush(-740, 600, 0.46, '#79c759'),
  bush(760, 590, 0.5, '#79c759'),
  bush(1180, 560, 0.8, '#79c759'),
  ...Object.entries(FLOWERS).flatMap(([petals, places]) => pointsOf(places).flatMap(([x, y]) => flower(x, y, 17, petals))),
];

const RIM = '#b0683a';
/** The land has no fine lines: a smaller picture looks the same and is there sooner. */
const SOFT = 0.7;

export const map: Sheet = {
  zestrel_map_background: { size: [WIDTH, HEIGHT], scale: SOFT, shapes: land },
  zestrel_map_cloud: { size: [256, 138], scale: SOFT, shapes: [cloud(0, 28, 0.74)] },
  zestrel_map_sails: { size: [316, 316], scale: SOFT, shapes: sails('#e9785c') },
  /** A game's plate: a pale rim around the window that its icon fills. */
  zestrel_map_cross: {
    size: [233, 227],
    shapes: [
      { d: box(0, 0, 227, 221, 96), fill: '#fffaf0', line: 6, lineColor: RIM, shade: 0 },
      { d: box(0, 0, 207, 201, 84), fill: '#ffe9c2', line: 0 },
    ],
  },
  zestrel_map_label_1: { size: [263, 52], shapes: [{ d: box(0, 0, 255, 44, 22), fill: '#ffe27a', line: 6, lineColor: RIM, shade: 0.5 }] },
  zs2_btn_exit: menu.zs2_btn_exit!,
  zs2_btn_settings: menu.zs2_btn_settings!,
};
