/** A beach seen from above, with the sea at its top and sides, a picnic blanket, and the plates on it. */

import { darker, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, polygon, smooth, softStar } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { around } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { centred, soft, strewn } from '#workshop/scenery/plain';
import { fronds, starfish } from '#workshop/scenery/seaside';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { fish } from '#workshop/scenery/water';

const [W, H] = [2400, 1080];

/** Returns the sea. It reaches down to about `reach` in the middle, and much further at both sides. */
function sea(reach: number, fill: string): Shape {
  const shore = Array.from({ length: 33 }, (_, i): Point => {
    const x = i * 75;
    return [x, reach + 560 * Math.max(0, (Math.abs(x - W / 2) - 660) / 540) ** 1.6 + (i % 2 ? 6 : -6)];
  });
  return { d: `${smooth(shore, false)}V0H0Z`, fill, line: 0 };
}

const shell = (fill: string): Shape[] => [
  soft(box(0, 26, 36, 18, 6), darker(fill, 0.06)),
  {
    ...soft(smooth('0 32!, -44 -4, -34 -28, 0 -40, 34 -28, 44 -4'), fill),
    inside: [-34, -12, 12, 34].map((x) => ({ d: `M0 30L${x} -40`, line: 4, lineColor: darker(fill, 0.1) })),
  },
];

const shade = (d: string): Shape => ({ d, fill: '#8a5a2a', line: 0, alpha: 0.25, blur: 5 });

/** Returns a disc that is divided into coloured wedges. */
const wedges = (r: number, colors: readonly string[]): Shape[] =>
  colors.flatMap((fill, i) => {
    const half = r * 1.2 * Math.tan(Math.PI / colors.length);
    return placed([patch(polygon([0, 0], [-half, -r * 1.2], [half, -r * 1.2]), fill)], { turn: (360 * i) / colors.length });
  });
const byTurns = (count: number, fill: string) => Array.from({ length: count }, (_, i) => (i % 2 ? '#fffaf0' : fill));

const swimRing: Shape[] = [
  stroke(ellipse(0, 0, 100), 5, '#ffffff80'),
  thing(ellipse(0, 0, 80), '#fffaf0', { lineColor: '#b8566a', inside: wedges(80, byTurns(8, '#ff8a84')) }),
  thing(ellipse(0, 0, 38), '#5fbfe6', { lineColor: '#b8566a', shade: 0 }),
];

const ball: Shape[] = [
  shade(ellipse(9, 13, 62)),
  thing(ellipse(0, 0, 62), '#fffaf0', {
    lineColor: '#8a6a7a',
    shine: 0.8,
    inside: placed(
      [...wedges(90, ['#ff8a84', '#fffaf0', '#6cc4f0', '#fffaf0', '#ffd45e', '#fffaf0']), patch(ellipse(0, 0, 12), '#ffffff')],
      { x: -12, y: -14 },
    ),
  }),
];

const canopy = polygon(
  ...Array.from({ length: 12 }, (_, i): Point => [190 * Math.sin((i + 0.5) * (Math.PI / 6)), 190 * Math.cos((i + 0.5) * (Math.PI / 6))]),
);
const parasol: Shape[] = [
  ...placed([shade(canopy)], { x: 22, y: 34 }),
  thing(canopy, '#fffaf0', { lineColor: '#3f8f9a', inside: wedges(190, byTurns(12, '#6fd3cf')) }),
  thing(ellipse(0, 0, 15), '#ffb84d'),
];

const sandal: Shape[] = [
  soft(smooth('0 -62, 28 -40, 22 10, 20 50, 0 62, -20 50, -18 10, -26 -36'), '#ffb0c8'),
  stroke('M-20 6Q-14 -24 0 -36Q16 -24 22 6', 8, '#fffaf0'),
];

const spade: Shape[] = [
  soft(box(0, -44, 16, 110, 8), '#ffb84d'),
  soft(box(0, -100, 48, 18, 9), '#ffb84d'),
  soft(smooth('-34 0!, 34 0!, 32 48, 0 78, -32 48'), '#8f9cf5'),
];

/** A line that a finger has drawn in the sand. It is pale, so that the pieces on top of it stand out. */
const furrow = (d: string): Shape[] => [
  ...placed([{ ...stroke(d, 17, '#fff3d6'), alpha: 0.9 }], { y: 6 }),
  { ...stroke(d, 13, '#e9c48a'), alpha: 0.85 },
];

/** What children have drawn in the sand: a boat on the waves, a laughing sun, and a fish with bubbles. */
const sandDrawings: Shape[] = [
  ...placed(furrow('M-120 30H120L74 92H-74ZM0 30V-130L92 -6H0M-16 -104L-84 -6H-16M-170 128q42 -34 85 0t85 0t85 0t85 0'), {
    x: 850,
    y: 790,
    turn: -4,
  }),
  ...placed([...furrow(`${ellipse(0, 0, 92)}M-40 18Q0 66 40 18M-32 -26V-12M32 -26V-12`), ...around(12, () => furrow('M0 -118V-160'))], {
    x: 1215,
    y: 800,
    turn: 8,
  }),
  ...placed(
    furrow(
      'M-110 0Q-20 -96 92 0Q-20 96 -110 0ZM92 0L150 -52V52ZM-56 -16v8M-14 -42Q16 0 -14 42M-150 -40a13 13 0 1 0 .1 0M-176 -92a18 18 0 1 0 .1 0',
    ),
    { x: 1580, y: 740, turn: 6 },
  ),
];

/** A bucket full of sand, and a cake that was made with it. */
const sandBucket: Shape[] = [
  shade(ellipse(14, 66, 62, 22)),
  thing('M-66 -40L-48 62Q0 80 48 62L66 -40Z', '#8f9cf5', { lineColor: '#5d68b8' }),
  thing(ellipse(0, -40, 66, 19), '#f6d59a', { lineColor: '#5d68b8', shade: 0.3 }),
  stroke('M-64 -38Q-46 18 0 18T64 -38', 7, '#fffaf0'),
];
const sandCake: Shape[] = [
  ...placed([shade(softStar(5, 66, 40))], { x: 7, y: 11 }),
  soft(softStar(5, 66, 40), '#f3cc8c'),
  soft(softStar(5, 50, 30), '#fde3ac'),
];

/** A chequered blanket with fringes at both ends. */
const blanket: Shape[] = [
  shade(box(6, 10, 1420, 474, 26)),
  ...Array.from({ length: 22 }, (_, i) => stroke(`M-726 ${-210 + i * 20}H726`, 7, '#fffaf0')),
  {
    d: box(0, 0, 1420, 474, 26),
    fill: '#fffaf0',
    line: 5,
    lineColor: '#e08a80',
    shade: 0.15,
    inside: [
      ...Array.from({ length: 16 }, (_, i) => patch(box(-690 + i * 92, 0, 46, 500, 0), '#ff7a70', 0.5)),
      ...Array.from({ length: 6 }, (_, i) => patch(box(0, -215 + i * 86, 1440, 43, 0), '#ff7a70', 0.5)),
    ],
  },
];

/** Returns the water in the lower right corner, where the crab lives. A higher `reach` moves the shore up and to the left. */
const cove = (reach: number, fill: string): Shape => ({
  d: `${smooth(
    [
      [1600, 1130],
      [1690, 1060],
      [1810, 1030],
      [1930, 950],
      [2090, 930],
      [2240, 850],
      [2480, 820],
    ].map(([x, y]): Point => [x! - reach, y! - reach]),
    false,
  )}V1200H1600Z`,
  fill,
  line: 0,
});

export const beach: Scene = {
  w: W,
  h: H,
  sky: ['#fce7b8', '#f8d9a0'],
  shapes: [
    ...strewn(300, W, H).map(({ x, y, size }) => patch(ellipse(W - x, y, 2 + size * 2.5), size > 0.5 ? '#ebc383' : '#fff5d8')),
    sea(70, '#efcf98'),
    sea(52, '#ffffff'),
    sea(38, '#9fe6ec'),
    sea(2, '#74d0e8'),
    sea(-110, '#5fbfe6'),
    cove(44, '#efcf98'),
    cove(20, '#ffffff'),
    cove(6, '#9fe6ec'),
    cove(-60, '#74d0e8'),
    ...placed(fish('#ffd45e', '#5fbfe6'), { x: 130, y: 170, turn: 150, scale: 0.9 }),
    ...placed(fish('#ffab8f', '#5fbfe6'), { x: 60, y: 270, turn: 140, scale: 0.7 }),
    ...placed(swimRing, { x: 2290, y: 200 }),
    ...placed(blanket, { x: W / 2, y: 308 }),
    ...[966, 1434].flatMap((x, i) => [
      ...starfish(x, i ? 106 : 512, 32, i ? '#c79af0' : '#ffb057', 14),
      ...placed(shell('#ffd45e'), { x, y: i ? 514 : 108, turn: i ? 16 : -16, scale: 0.62 }),
    ]),
    ...placed(sandal, { x: 392, y: 590, turn: -16 }),
    ...placed(sandal, { x: 456, y: 604, turn: 6, mirrored: true }),
    ...placed(fronds(7, 230, 80, '#74c47c'), { x: -10, y: 1090, turn: 45 }),
    ...placed(parasol, { x: 250, y: 830, turn: 8 }),
    ...sandDrawings,
    ...placed(sandBucket, { x: 560, y: 960 }),
    ...placed(sandCake, { x: 646, y: 1018, turn: 10, scale: 0.72 }),
    ...placed(ball, { x: 1982, y: 600 }),
    ...placed(spade, { x: 2250, y: 720, turn: 50 }),
    ...starfish(1990, 800, 50, '#ff9a84', -12),
    ...placed(shell('#ffc4d2'), { x: 2260, y: 990, turn: 20, scale: 0.9 }),
  ],
};

/** Returns a plate seen from above. `rim` is the colour of its dotted rim. */
export const dish = (rim: string): Shape[] => [
  { d: ellipse(5, 9, 184), fill: '#8a5a2a', line: 0, alpha: 0.3, blur: 4 },
  { d: ellipse(0, 0, 184), fill: rim, line: 5, lineColor: darker(rim, 0.42), shade: 0.35 },
  ...around(18, () => [soft(ellipse(0, -171, 5), '#ffffff', 0)]),
  { d: ellipse(0, 0, 158), fade: ['#f3ead9', '#fff9ec', '#fffcf4'], line: 3, lineColor: darker(rim, 0.15), shade: 0 },
];

export const plate = (rim: string): Scene => centred(480, 480, placed(dish(rim), { scale: 1.24 }));
