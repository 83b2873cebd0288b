import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, star } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { clip, event, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { area, flat, ovalShadow, soft, strewn } from '#workshop/scenery/plain';
import { floorBoards } from '#workshop/scenery/room';
import { patch } from '#workshop/scenery/setting';

const [W, H] = [2400, 1080];
const MIDDLE = W / 2;

/** A lit bulb with its halo. */
const bulb = (x: number, y: number): Shape[] => [
  { d: ellipse(x, y, 20), fill: '#fff0a0', line: 0, alpha: 0.8, blur: 8 },
  { d: ellipse(x, y, 9), fill: '#ffffff', line: 0 },
];

/** Returns a step on which a row of hats stands at `y`, with small lamps along its edge. */
const step = (y: number): Shape[] => [
  { d: polygon([MIDDLE - 650, y - 30], [MIDDLE + 650, y - 30], [MIDDLE + 680, y + 18], [MIDDLE - 680, y + 18]), fill: '#ffe3b0', line: 0 },
  soft(box(MIDDLE, y + 32, 1368, 30, 10), '#f4b45e'),
  ...Array.from({ length: 17 }, (_, i) => bulb(MIDDLE + (i - 8) * 80, y + 32)).flat(),
];

const beam = (from: number, to: number): Shape => ({
  d: polygon([from - 40, -40], [from + 40, -40], [to + 310, 930], [to - 310, 930]),
  fill: '#ffb45c',
  line: 0,
  alpha: 0.36,
  blur: 12,
});

/** A star on a thread, which hangs from the ceiling. */
const hangingStar = (x: number, y: number, size: number): Shape[] => [
  { d: `M${x} 0V${y}`, line: 4, lineColor: '#b9a5ee', alpha: 0.7 },
  { d: ellipse(x, y, size * 1.5), fill: '#ffe27a', line: 0, alpha: 0.7, blur: 22 },
  { d: star(x, y, size), fill: '#ffdc55', line: 5, lineColor: '#fff6c8', shade: 0.3 },
];

/** A magician's stage with two steps, in spotlights in front of a starry background. */
export const stage: Scene = {
  w: W,
  h: H,
  sky: ['#35267f', '#7a2f96', '#c0407f'],
  shapes: [
    // The stars end before the curtains, which would cut them in half.
    ...strewn(40, 1240, 800).map(({ x, y, size }) => patch(ellipse(MIDDLE - 620 + x, y, 2 + size * 3), '#ffffff', 0.4)),
    beam(MIDDLE - 620, MIDDLE - 300),
    beam(MIDDLE + 620, MIDDLE + 300),
    // The light on the wall behind both rows.
    ...[400, 820].map((y): Shape => ({ d: ellipse(MIDDLE, y, 600, 130), fill: '#ff8a4a', line: 0, alpha: 0.6, blur: 70 })),
    ...[
      [-585, 215, 34],
      [-320, 215, 46],
      [0, 270, 58],
      [320, 215, 46],
      [585, 215, 34],
    ].flatMap(([x, y, size]) => hangingStar(MIDDLE + x!, y!, size!)),
    ...placed(floorBoards(W, 120, { wood: '#e9b98a', joints: '#d29e6e' }), { y: 970 }),
    ...[-1, 1].map((side) => soft(box(MIDDLE + side * 652, 700, 26, 420, 6), '#f4b45e')),
    ovalShadow(MIDDLE + 14, 1050, 720, 22, '#5a3060'),
    area(MIDDLE - 668, 950, MIDDLE + 668, 1050, '#d8608f', '#ee86ae'),
    ...Array.from({ length: 8 }, (_, i): Shape => ({ d: star(MIDDLE + (i - 3.5) * 160, 1006, 26), fill: '#ffd9a0', line: 0 })),
    ...step(490),
    ...step(915),
  ],
};

const FOLD = 152;
const FOLDS = 8;
const EDGE = FOLD * FOLDS;

const fold = (x: number): Shape[] => [
  {
    d: box(x, -20, FOLD + 6, 1160, 40),
    fill: '#e23f55',
    line: 0,
    inside: [
      { ...flat(x - 24, 0, 44, 1300, '#ff7d80'), blur: 14, alpha: 0.8 },
      { ...flat(x + FOLD / 2, 0, 50, 1300, '#9c1f48'), blur: 14, alpha: 0.8 },
      flat(x, 500, FOLD + 6, 22, '#ffcb55'),
    ],
  },
];

const swag = (x: number): Shape[] => [{ d: ellipse(x, -548, 158, 84), fill: '#d3344f', line: 12, lineColor: '#ffcb55', shade: 0.6 }];

/** Returns one half of the curtains, which opens towards its side of the stage. All folds share one picture. */
const half = (name: string, side: number): Part[] => [
  { name, at: [side * EDGE, 0] },
  ...Array.from({ length: FOLDS }, (_, i): Part => {
    const x = side * (i + 0.5) * FOLD;
    return { name: `${name}_${i}`, at: [x, 0], on: name, shapes: fold(x) };
  }),
];

const GATHER = '0 1, 0.12 1.01, 0.85 0.4, 1.05 0.43, 1.2 0.42';

/** Closed curtains. They open once, and then frame the stage. */
export const curtains: Prop = {
  name: 'couples_crumbix_fg',
  scale: 0.7,
  parts: [
    ...half('left', -1),
    ...half('right', 1),
    ...Array.from({ length: 9 }, (_, i): Part => ({ name: `swag_${i}`, at: [(i - 4) * 290, -548], shapes: swag((i - 4) * 290) })),
  ],
  clips: { appear: clip(1.2, move({ 'left.wide': GATHER, 'right.wide': GATHER }), event(0.1, 'audio_curtains')) },
};
