/**
 * Three kinds of planet. What is white takes the planet's colour in the game. Each has a pale cap and a ledge around it for the two rows
 * of its group, and air in which dark characters stand out from the night.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, type Point, smooth } from '#workshop/drawing/path';
import { type Clip, clip, event, move, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { patch, stroke } from '#workshop/scenery/setting';
import { INK } from './saucer.ts';

/** The globe, and how far below the planet's origin its middle is. */
const [RX, RY, MIDDLE] = [226, 192, 12];
const GLOBE = ellipse(0, MIDDLE, RX, RY);
const LINE = 6;

const globe = (...inside: Shape[]): Shape[] => [{ d: GLOBE, fill: '#ffffff', line: LINE, shade: 0.45, gloss: 0, inside }];
const crater = (x: number, y: number, r: number): Shape[] => [
  patch(ellipse(x, y + 2, r + 5, r * 0.72 + 5), '#ffffff'),
  { ...patch(ellipse(x, y, r, r * 0.72), '#bfb2cf'), inside: [patch(ellipse(x + 3, y + r * 0.28, r, r * 0.66), '#e0d6e8')] },
];
const stripe = (y: number, width: number): Shape => stroke(`M-240 ${y}q60 -4 120 22t120 14t120 -8t120 -34`, width, '#e6dcec');

/** From back to front. */
const painted = (...pieces: Shape[][]): Part[] => pieces.map((shapes, i) => ({ name: `PLANETA_PART_${i + 1}`, at: [0, 0], shapes }));
const part = (name: string, shapes: Shape[]): Part => ({ name, at: [0, 0], shapes });

const air = part('air', [patch(ellipse(0, -48, 272, 268), '#bfe4ff', 0.14), patch(ellipse(0, -46, 254, 252), '#d8efff', 0.2)]);

/** It ends in scallops, as icing does. */
const CAP = join(
  'M-240 -200H240V-70H200L0 -112L-200 -70H-240Z',
  ...[-3, -2, -1, 0, 1, 2, 3].map((i) => ellipse(i * 64, -112 + i * i * 4.5, 40, 34)),
);
const cap = part('cap', [{ d: GLOBE, fill: '#ffffff00', line: LINE, shade: 0, inside: [patch(CAP, '#fffaf0', 0.72)] }]);
const ground: Part = { name: 'FOOD_CONTAINER', at: [0, 0] };

/** A point of the ledge's middle line: from -1 at its left end over 0 in front to 1 at its right end. */
const onLedge = (at: number): Point => [238 * Math.sin((at * Math.PI) / 2), 24 + 66 * Math.cos((at * Math.PI) / 2)];
const along = (count: number, reach: number): Point[] =>
  Array.from({ length: count }, (_, i) => onLedge(reach * ((2 * i) / (count - 1) - 1)));

/** A flat ring, of which the far side is behind the globe. */
const RING = 'M-224 -18C-300 10 -300 122 0 122C300 122 300 10 224 -18C236 30 130 52 0 52C-130 52 -236 30 -224 -18Z';
const ring: Shape[] = [
  ...placed([{ d: RING, fill: '#a99be8', line: LINE, shade: 0 }], { y: 12 }),
  { d: RING, fill: '#f1ecff', line: LINE, shade: 0.25, inside: [stroke(smooth(along(13, 1.4), false), 9, '#d9cffa')] },
];

const clouds: Shape[] = [
  {
    d: join(...along(15, 1.12).map(([x, y], i) => ellipse(x * 0.98, y + 10 + (i % 2) * 5, i % 2 ? 34 : 42, i % 2 ? 26 : 35))),
    fill: '#ffffff',
    line: LINE,
    shade: 0.35,
  },
];

/** A shelf of rock with a jagged underside. */
const shelf: Shape[] = [
  {
    d: smooth(
      '-256 40!, 0 90!, 256 40!, 244 84!, 206 92!, 180 126!, 128 120!, 92 146!, 30 134!, -20 152!, -80 132!, -134 138!, -168 108!, -222 104!',
    ),
    fill: '#8f9bd0',
    line: LINE,
    shade: 0.5,
  },
  {
    d: smooth(
      '-224 0!, -260 36, -226 76, -160 92, -96 112, -10 112, 80 114, 150 94, 222 78, 260 36, 224 0!, 180 32, 96 48, 0 56, -96 48, -180 32',
    ),
    fill: '#dbe4fb',
    line: LINE,
    shade: 0.25,
  },
];

const eye = (x: number): Shape[] => [
  { d: ellipse(x, -96, 30), fill: '#ffffff', line: 8 },
  { d: ellipse(x, -96, 13), fill: INK, line: 0 },
];
const worm: Shape[] = [
  { d: box(0, 0, 120, 220, 60), fill: '#a6e35a', shine: 0.6 },
  { d: 'M-26 -44q26 28 52 0', line: 8 },
];
const lids = [-32, 32].flatMap((x): Shape[] => [
  { d: ellipse(x, -96, 30), fill: '#a6e35a', line: 8 },
  { d: `M${x - 18} -96h36`, line: 7 },
]);

const small = (shapes: Shape[]) => placed(shapes, { scale: 0.55 });

/** A worm hides behind the globe. */
const lodger: Part[] = [
  { name: 'hole', at: [0, 0] },
  { name: 'bug', at: [0, 0], on: 'hole', shapes: small(worm) },
  { name: 'eyes', at: [0, -53], on: 'bug', shapes: small([...eye(-32), ...eye(32)]), more: { shut: small(lids) } },
];

/** It looks out at so many places around the lower half, far from those who are counted. */
function peeps(name: string, count: number): Record<string, Clip> {
  const places = Array.from({ length: count }, (_, i) => {
    const turn = 130 + (100 * i) / (count - 1);
    const [x, y] = [RX * Math.sin((turn * Math.PI) / 180), MIDDLE - RY * Math.cos((turn * Math.PI) / 180)];
    const out = (to: number) => `0 ${Math.round(to * 0.55)}, 0.6 ${Math.round(to)}`;
    return [`${name}${i + 1}`, clip(0.6, move({ 'hole.x': out(x), 'hole.y': out(y), 'hole.turn': `0 ${turn}, 0.6 ${turn}` }))];
  });
  return {
    ...Object.fromEntries(places),
    Pers_In: clip(1.6, swing('bug.turn', 0.5, 1.6, 1, 16), event(1.55, 'bug_out')),
    Pers_Blink: clip(1.2, show('eyes', 0.1, 0.25, 'shut', 'eyes'), show('eyes', 0.55, 0.7, 'shut', 'eyes'), event(1.15, 'bug_hide')),
  };
}

const planet = (name: string, parts: Part[], clips: Prop['clips']): Prop => ({
  name,
  ink: INK,
  scale: 1,
  parts: [air, ...parts, ground],
  clips,
});

export const ringPlanet = planet(
  'ringPlanet',
  [
    ...painted(globe(stripe(-50, 22), stripe(132, 20)), crater(-60, 166, 17), crater(70, 160, 13)),
    cap,
    part('ring', ring),
    { name: 'moon', at: [0, 132], shapes: [{ d: ellipse(0, 132, 17), fill: '#ff9ec4', line: 5, shine: 0.7 }] },
  ],
  {
    Planeta_1: clip(6, swing('PLANETA_PART_2.x', 0, 6, 1, 14), swing('PLANETA_PART_3.x', 0, 6, 1, 10)),
    Orbita: clip(8, move({ 'moon.x': '0 -190, 4 190, 8 -190', 'moon.y': '0 -22, 2 0, 4 -22, 6 0, 8 -22' })),
  },
);

export const stripedPlanet = planet(
  'stripedPlanet',
  [
    ...lodger,
    ...painted(
      globe(stripe(-58, 26), stripe(-6, 18), stripe(134, 22)),
      crater(-130, -8, 20),
      crater(20, 172, 18),
      crater(120, -14, 26),
      crater(-60, 164, 12),
    ),
    cap,
    part('clouds', clouds),
  ],
  { Planeta_2: clip(5, swing('PLANETA_PART_3.x', 0, 5, 1, 20), swing('PLANETA_PART_5.x', 0, 5, 1, -14)), ...peeps('Pers_', 4) },
);

// biome-ignore format: a table
const CRATERS = [
  [-170, -10, 20], [-112, -40, 12], [-80, 14, 32], [-14, -42, 17], [26, 26, 14], [84, -22, 30], [156, 8, 18],
  [150, -40, 9], [-22, 10, 8], [-84, 156, 16], [0, 168, 24], [76, 160, 13], [120, 144, 9], [-126, 142, 8],
] as const;

export const craterPlanet = planet(
  'craterPlanet',
  [...lodger, ...painted(globe(), ...CRATERS.map(([x, y, r]) => crater(x, y, r))), cap, part('shelf', shelf)],
  peeps('3Pers_', 9),
);
