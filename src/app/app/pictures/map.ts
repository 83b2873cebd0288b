/** The games map: a calm landscape with a road that winds from plate to plate. Positions are relative to the centre of the picture. */

import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, pointsOf, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { arrow, button } from '#workshop/scenery/button';
import { bush, castle, fir, flower, house, sails, tree, windmill } from '#workshop/scenery/land';
import { sailingBoat } from '#workshop/scenery/seaside';
import { cloud, rainbow } from '#workshop/scenery/sky';
import { wavelet } from '#workshop/scenery/water';
import { LAND, STRETCH } from '../mapLayout.ts';
import { menu } from './menu.ts';

const { width: WIDTH, height: HEIGHT } = LAND;

/** Returns a hill that reaches down to the lower edge of the picture. `tops` is its upper outline. */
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
    ([x, y]): Shape => ({ ...wavelet(x - 26, y, 52, '#ffffff', 6), alpha: 0.6 }),
  ),
];

/** The road leads from the little house past all fifteen plates up to the castle. */
const ROAD = smooth(
  '-830 470, -700 500, -568 440, -568 131, -568 -150, -540 -290, -422 -350, -304 -290, -276 -176, -276 92, -276 380, -240 486, -135 512, -30 486, ' +
    '6 396, 6 131, 6 -150, 34 -290, 146 -350, 258 -290, 286 -176, 286 92, 286 380, 322 486, 434 512, 546 486, 583 396, 583 131, 583 -150, 590 -240, 640 -300, 704 -306',
  false,
);

const FLOWERS = {
  '#ffffff': '-700 250, -424 -40, 146 262, 724 10, 820 430, -1010 400',
  '#ffd1e3': '-420 262, -134 -30, -770 340, 1010 540',
  '#ffe9a8': '-130 250, 150 -36, 730 270, -716 -10',
};

const sky: Shape = { d: box(0, -426, WIDTH, 400, 0), fade: ['#7fcdf6', '#bfe9fd', '#eefaff'], line: 0 };

const road = (d: string): Shape[] => [
  { d, line: 84, lineColor: '#d9bd84', alpha: 0.9 },
  { d, line: 70, lineColor: '#f6e2b0' },
];

/**
 * Hills from back to front. `y` is the top of the hill at the place where a long map has additional landscape. It is level there, so that the
 * pictures join without a step.
 */
const SWELLS = [
  {
    fill: '#bfe6c4',
    y: -372,
    before: '-1400 -380, -1000 -430, -700 -370, -400 -400, -100 -360, 170 -400',
    after: '700 -400, 950 -420, 1400 -370',
    rise: 40,
  },
  {
    fill: '#b2e09a',
    y: -346,
    before: '-1400 -300, -950 -360, -560 -310, -160 -340, 170 -318',
    after: '700 -318, 1000 -330, 1400 -300',
    rise: -34,
  },
  { fill: '#a5da83', y: -162, before: '-1400 -150, -900 -220, -420 -170, 130 -200', after: '740 -200, 1000 -190, 1400 -160', rise: 40 },
  { fill: '#9ad676', y: 378, before: '-1400 380, -900 330, -400 370, 100 340', after: '770 340, 1050 350, 1400 380', rise: 40 },
].map(({ fill, y, before, after, rise }) => ({
  onLand: swell(fill, `${before}, ${STRETCH.x} ${y}, ${after}`),
  onStretch: swell(fill, [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => `${(i * STRETCH.width) / 2} ${i % 2 ? y : y - rise}`).join(', ')),
}));

/**
 * One stretch of a long map, with room for two columns of plates. Its centre is (0, 0). The road enters at the bottom left, goes up, turns, and
 * leaves at the bottom right.
 */
const stretch: Shape[] = [
  sky,
  ...SWELLS.map(({ onStretch }) => onStretch),
  ...road(
    smooth(
      '-404 486, -292 512, -180 486, -138 396, -136 131, -136 -150, -106 -290, 10 -350, 122 -290, 152 -176, 152 92, 148 380, 180 486, 292 512, 404 486',
      false,
    ),
  ),
  ...flower(14, 256, 17, '#ffffff'),
  ...flower(14, -36, 17, '#ffd1e3'),
  bush(10, 606, 0.4, '#79c759'),
];

const land: Shape[] = [
  sky,
  ...rainbow(120, -300, 250, 17),
  ...placed(sun, { x: -470, y: -478 }),
  cloud(-1130, -430, 0.8),
  SWELLS[0]!.onLand,
  ...castle(704, -326, 0.5, '#ee8fb0'),
  SWELLS[1]!.onLand,
  ...fir(-1010, -318, 0.5, '#7cc27d'),
  ...fir(-950, -306, 0.62, '#74bd74'),
  ...fir(1110, -290, 0.56, '#7cc27d'),
  ...fir(1170, -276, 0.7, '#74bd74'),
  SWELLS[2]!.onLand,
  ...lake,
  ...placed(sailingBoat('#e9785c', '#ffe08a'), { x: -1050, y: 180, scale: 0.7 }),
  SWELLS[3]!.onLand,
  ...road(ROAD),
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
/** Scale at which pictures without fine lines are stored. They look the same on the screen, but load faster. */
const SOFT = 0.7;

export const map: Sheet = {
  zestrel_map_background: { size: [WIDTH, HEIGHT], scale: SOFT, shapes: land },
  // The picture is a little wider than a stretch, so that there is no gap between two of them.
  zestrel_map_stretch: { size: [STRETCH.width + 4, HEIGHT], scale: SOFT, shapes: stretch },
  zestrel_map_on: { size: [136, 136], shapes: button(130, 130, '#5cc84c', arrow) },
  zestrel_map_back: { size: [136, 136], shapes: button(130, 130, '#5cc84c', (ink) => placed(arrow(ink), { mirrored: true })) },
  zestrel_map_cloud: { size: [256, 138], scale: SOFT, shapes: [cloud(0, 28, 0.74)] },
  zestrel_map_sails: { size: [316, 316], scale: SOFT, shapes: sails('#e9785c') },
  /** The plate of a game: a pale rim around the window with its icon. */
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
