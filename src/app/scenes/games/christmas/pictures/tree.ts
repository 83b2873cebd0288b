import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, sym } from '#workshop/drawing/path';
import { clip, type Moves, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { pulse } from '#workshop/figures/tracks';
import { shinyStar } from '#workshop/scenery/emblems';
import { groundShadow } from '#workshop/scenery/plain';
import { twinkle } from '#workshop/scenery/sky';
import { SCALE, SLOT } from '../scales.ts';

const GOLD = '#ffd23f';
const COLORS = ['#ff6b7a', '#ffc53d', '#5fb8f0', '#c08cf5'];

const tier = (top: number, bottom: number, w: number, fill: string): Shape => ({
  d: sym(
    `0 ${top}!, ${w * 0.42} ${top + (bottom - top) * 0.4}, ${w * 0.78} ${bottom - 90}, ${w} ${bottom - 26}!, ${w * 0.84} ${bottom - 2}, ${w * 0.66} ${bottom - 16}!, ${w * 0.44} ${bottom + 12}, ${w * 0.22} ${bottom - 8}!, 0 ${bottom + 16}`,
  ),
  fill,
  line: 7,
  shade: 0.5,
});

/** The tree without its decorations, in screen pixels, with its centre at (0, 0). */
export const fir: Shape[] = [
  groundShadow(0, 290, 760, '#6f8fc4'),
  { d: box(0, 270, 110, 90, 14), fill: '#a8764e', line: 7 },
  tier(-230, 250, 470, '#2f9e68'),
  tier(-370, 66, 380, '#39ad70'),
  tier(-450, -124, 280, '#46bc79'),
];
export const topStar: Shape[] = shinyStar(0, 0, 62, { line: 6 });

/** Centres of the pale baubles. One character hangs in front of each. */
const DISCS: Point[] = [
  ...[-90, 90].map((x): Point => [x, -216]),
  ...[-180, 0, 180].map((x): Point => [x, -32]),
  ...[-270, -90, 90, 270].map((x): Point => [x, 152]),
];
const RADIUS = 82;

const disc = (color: string): Shape[] => [
  { d: ellipse(0, -RADIUS - 12, 8), line: 4, lineColor: GOLD },
  { d: box(0, -RADIUS - 1, 28, 14, 4), fill: GOLD, line: 4 },
  { d: ellipse(0, 0, RADIUS), fill: lighter(color, 0.84), line: 7, lineColor: color, shade: 0.25 },
];

const BULBS: Point[] = [
  [0, -392],
  [-56, -346],
  [56, -346],
  [0, -310],
  [-208, -170],
  [208, -170],
  [-124, -116],
  [124, -116],
  [0, -142],
  [-306, 22],
  [306, 22],
  [-90, 36],
  [90, 36],
  [-396, 204],
  [396, 204],
  [-180, 226],
  [180, 226],
  [0, 226],
];
const bulb = (color: string): Shape[] => [{ d: ellipse(0, 0, 11), fill: color, line: 3, shade: 0.6 }];
const litBulb = (color: string): Shape[] => [
  { d: ellipse(0, 0, 26), fill: lighter(color, 0.6), line: 0, alpha: 0.85, blur: 8 },
  { d: ellipse(0, 0, 13), fill: '#fffdf0', line: 4, lineColor: color, shade: 0 },
];
const SPARKS: Point[] = [
  [-190, -400],
  [210, -380],
  [-340, -220],
  [350, -200],
  [-450, -10],
  [460, 10],
];

const K = 1 / SCALE.tree;
const at = (shapes: Shape[], [x, y]: Point) => placed(shapes, { x: x * K, y: y * K, scale: K });
const part = (name: string, point: Point, shapes?: Shape[]): Part => ({
  name,
  at: [point[0] * K, point[1] * K],
  shapes: shapes && at(shapes, point),
});
const colorOf = (i: number) => COLORS[i % COLORS.length]!;

/** Lets one light flash. Lights with even and with odd indexes `i` flash alternately. */
const flash = (name: string, i: number, lit: string, dark: string | null): Moves =>
  i % 2 ? show(name, 0, 0.55, lit, dark) : show(name, 0, 0.55, dark, lit);

export const christmasTree: Prop = {
  name: 'christmas_tree',
  scale: SCALE.tree,
  parts: [
    part('fir', [0, 0], fir),
    part('star', [0, -456], topStar),
    ...DISCS.map((point, i) => part(`disc_${i}`, point, disc(colorOf(i)))),
    ...BULBS.map((point, i) => ({ ...part(`bulb_${i}`, point, bulb(colorOf(i))), more: { lit: at(litBulb(colorOf(i)), point) } })),
    ...SPARKS.map((point, i) => ({ ...part(`spark_${i}`, point, twinkle(0, 0, 26)), hidden: true })),
    ...DISCS.map(([x, y], i) => part(`pers${i + 1}`, [x, y + SLOT])),
  ],
  clips: {
    christmas_tree_lights_off: clip(0.1),
    christmas_tree_dance_vfx: clip(
      1.1,
      swing('star.turn', 0, 1.1, 1, 14),
      pulse('star', 0, 1.1, 2, 1.2),
      ...BULBS.map((_, i) => flash(`bulb_${i}`, i, 'lit', `bulb_${i}`)),
      ...SPARKS.flatMap((_, i) => [flash(`spark_${i}`, i + (i >> 1), `spark_${i}`, null), swing(`spark_${i}.turn`, 0, 1.1, 1, 30)]),
    ),
  },
};
