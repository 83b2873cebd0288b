/**
 * A laid table, seen from above: cloths with the light of a window, and things that lie beside the food. The things are pale, without outlines, centred
 * on (0, 0) and about 190 wide.
 */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, leaf, polygon } from '../drawing/path.ts';
import type { Scene } from '../drawing/scene.ts';
import type { Sheet } from '../drawing/sheet.ts';
import { around } from '../figures/arranged.ts';
import { clip, move } from '../figures/motion.ts';
import { placed } from '../figures/pose.ts';
import type { Prop } from '../figures/prop.ts';
import { tableTop } from './furniture.ts';
import { centred, flat, soft } from './plain.ts';
import { patch, setFrame, stroke } from './setting.ts';

/** The shadow under a thing that lies on the cloth. It is softer than that of the things in the game. */
const shade = (d: string): Shape => placed([{ ...patch(d, '#5a4468', 0.26), blur: 9 }], { x: 9, y: 13 })[0]!;

const [WIDE, HIGH] = [2800, 1080];

/**
 * A table in the light of two windows. `top` is its cloth or its wood, drawn by one of the functions below. The picture is wider than any screen, because
 * tables move aside, and the game enlarges it by a third.
 */
export const litTable = (top: Shape[], shadow: string): Scene => {
  const lights = [-640, 760].flatMap((x) => placed(windowLight, { x, y: -430 }));
  return centred(WIDE * 0.75, HIGH * 0.75, placed([...top, ...lights, dimEdges(shadow)], { scale: 0.75 }));
};

/** Sunlight that falls through a window with six panes, 760 wide. The middle of its upper edge is at (0, 0). */
const windowLight = [0, 1, 2].flatMap((column) =>
  [0, 1].map((row): Shape => {
    const corner = (x: number, y: number) => [(column + x - 1.5) * 253 - (row + y) * 270, (row + y) * 450] as const;
    const d = polygon(corner(0.05, 0.04), corner(0.95, 0.04), corner(0.95, 0.96), corner(0.05, 0.96));
    return { d, fill: '#fffdf4', line: 0, alpha: 0.5, blur: 7 };
  }),
);

/** Soft shadow along the edges of the screen. */
const dimEdges = (color: string): Shape => ({
  d: `${box(0, 0, 3000, 1700, 0)}M-1060 0a1060 560 0 0 0 2120 0a1060 560 0 0 0 -2120 0Z`,
  fill: color,
  line: 0,
  alpha: 0.4,
  blur: 130,
});

/** Creases of an ironed cloth. */
const creases = (dark: string): Shape[] =>
  [...[-1090, -470, 150, 770].map((x) => `M${x} -540v1080`), 'M-1400 -65h2800'].flatMap((d) => [
    { ...stroke(d, 26, dark), alpha: 0.22, blur: 9 },
    ...placed([{ ...stroke(d, 9, '#ffffff'), alpha: 0.6, blur: 3 }], { x: -11, y: -11 }),
  ]);

/** A woven cloth with a wide band and a thin stripe `every` so many units, in both directions. */
export function wovenCloth(ground: string, band: string, every = 150): Shape[] {
  const stripes = (length: number, stripe: (at: number, width: number) => Shape): Shape[] => {
    const half = Math.ceil(length / every / 2);
    return Array.from({ length: 2 * half + 1 }, (_, i) => (i - half) * every).flatMap((at) => [
      { ...stripe(at, every * 0.46), alpha: 0.36 },
      { ...stripe(at + every / 2, 5), alpha: 0.4 },
    ]);
  };
  return [
    flat(0, 0, WIDE, HIGH, ground),
    ...stripes(WIDE, (x, width) => flat(x, 0, width, HIGH, band)),
    ...stripes(HIGH, (y, width) => flat(0, y, WIDE, width, band)),
    ...creases(darker(band, 0.3)),
  ];
}

/** A cloth with large and small dots. */
export function dottedCloth(ground: string, large: string, small: string): Shape[] {
  const dots = (radius: number, row: number) =>
    Array.from({ length: 22 * 9 }, (_, i) =>
      ellipse(((i % 22) - 10.5) * 128, (Math.floor(i / 22) - 4.5 + ((i + row) % 2) / 2) * 128, radius),
    ).join('');
  return [flat(0, 0, WIDE, HIGH, ground), patch(dots(24, 0), large), patch(dots(8, 1), small)];
}

/** Painted planks. */
export const planks = (wood: string): Shape[] => placed(tableTop({ w: WIDE, h: HIGH, wood }).shapes, { x: -WIDE / 2, y: -HIGH / 2 });

/** A wreath of leaves and small flowers, embroidered on a cloth. */
export const wreath = (radius: number, green: string, petals: readonly string[]): Shape[] => [
  { ...stroke(ellipse(0, 0, radius), 6, green), alpha: 0.8 },
  ...around(36, (i) => {
    const side = i % 2 ? 1 : -1;
    return [patch(leaf([0, -radius], [30, -radius - side * 34], 11), green, 0.9)];
  }),
  ...around(12, (i) =>
    placed([...around(5, () => [patch(ellipse(0, -13, 9, 12), petals[i % petals.length]!)]), patch(ellipse(0, 0, 7), '#fff3b8')], {
      y: -radius,
      scale: i % 2 ? 0.9 : 1.3,
    }),
  ),
];

const saucer = (r: number, rim: string): Shape[] => [
  shade(ellipse(0, 0, r)),
  soft(ellipse(0, 0, r), '#fffaf2', 0.3),
  { ...stroke(ellipse(0, 0, r - 9), 6, rim), alpha: 0.8 },
  { d: ellipse(0, 0, r * 0.66), fill: '#f4ebe2', line: 0, blur: 3 },
];

/** Three biscuits on a saucer. */
export const biscuits = (rim = '#b9d8ee'): Shape[] => [
  ...saucer(94, rim),
  ...[0, 1, 2].flatMap((i) =>
    placed(
      [
        { ...patch(box(5, 7, 74, 50, 12), '#8a5c3c', 0.25), blur: 4 },
        soft(box(0, 0, 74, 50, 12), '#efcb98', 0.5),
        ...[-20, 0, 20].flatMap((x) => [-9, 9].map((y) => patch(ellipse(x, y, 3.5), '#c99a63'))),
      ],
      { x: [-20, 24, -6][i]!, y: [-30, -4, 30][i]!, turn: [-18, 62, 8][i]! },
    ),
  ),
];

/** A bowl of sugar cubes. */
export const sugarBowl = (color = '#cfe0f4'): Shape[] => [
  shade(ellipse(0, 0, 80)),
  ...[-1, 1].map((side) => stroke(ellipse(side * 78, 0, 15, 19), 10, darker(color, 0.06))),
  soft(ellipse(0, 0, 78), color, 0.5),
  soft(ellipse(0, 0, 66), lighter(color, 0.5), 0.2),
  { ...patch(ellipse(0, 3, 60), darker(color, 0.2), 0.5), blur: 5 },
  ...[0, 1, 2, 3, 4, 5].flatMap((i) => {
    const [x, y] = [Math.round(Math.cos(i * 1.257) * 33), Math.round(Math.sin(i * 1.257) * 33)];
    const cube = [{ ...patch(box(4, 6, 34, 34, 6), '#5a4468', 0.25), blur: 4 }, soft(box(0, 0, 34, 34, 6), '#fffdf8', 0.4)];
    return placed(cube, { x: i < 5 ? x : 0, y: i < 5 ? y : 0, turn: i * 37 });
  }),
];

const WISPS = [-24, 0, 24];

/** Steam that rises in the loop "rise", 130 high. Its lower end is at (0, 0). */
export const steam: Prop = {
  name: 'steam',
  scale: 0.6,
  parts: WISPS.map((x, i) => ({
    name: `wisp_${i}`,
    at: [x, 0],
    shapes: [{ ...stroke(`M${x} 0q-22 -20 0 -40t0 -40`, 14, '#ffffff'), alpha: 0.8, blur: 5 }],
  })),
  clips: {
    rise: {
      ...clip(6, ...WISPS.map((_, i) => move({ [`wisp_${i}.y`]: `0 0, 6 -50`, [`wisp_${i}.wide`]: '0 0.6, 3 -1, 6 0.8' }))),
      tint: Object.fromEntries(
        WISPS.map((_, i) => [
          `wisp_${i}`,
          [
            [0, 'ffffff00'],
            [1.5 + i * 0.7, 'ffffffff'],
            [4.2 + i * 0.6, 'ffffff00'],
            [6, 'ffffff00'],
          ],
        ]),
      ),
    },
  },
};

/** Returns a frame for each of these drawings, with its middle at the picture's position. */
export const tablewareFrames = (things: Record<string, Shape[]>): Sheet =>
  Object.fromEntries(Object.entries(things).map(([name, shapes]) => [name, setFrame({ pos: [0, 0] }, [0, 0], shapes)]));
