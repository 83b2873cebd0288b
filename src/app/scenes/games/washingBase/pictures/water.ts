import type { Shape } from '#workshop/drawing/paint';
import { ellipse, join, puffs, smooth, thick } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { strewn } from '#workshop/scenery/plain';
import { waterDrop } from '#workshop/scenery/water';

/** A drop of 16 by 24, with its centre at (0, 0). */
export const drop: Shape[] = [
  { d: waterDrop(11), fade: ['#e9fbff', '#8fdcff', '#4dbaf8'], line: 1.2, lineColor: '#3ea4ea' },
  { d: ellipse(-2, 2.5, 1.9, 3.2), fill: '#ffffff', line: 0 },
];

/** A shower head with its holes around (0, 0). */
export const showerHead = (half: number, fill: string, lineColor: string): Shape[] => [
  {
    d: smooth(`-20 -84!, 20 -84!, 34 -62, ${half * 0.75} -42, ${half} -4!, ${-half} -4!, ${-half * 0.75} -42, -34 -62`),
    fill,
    line: 7,
    lineColor,
    shine: 1,
  },
  {
    d: ellipse(0, 0, half + 4, 20),
    fill: '#eef5fb',
    line: 7,
    lineColor,
    shade: 0.4,
    inside: [-3, -2, -1, 0, 1, 2, 3].map((i) => ({ d: ellipse(i * half * 0.27, i % 2 ? 6 : -4, 6, 4), fill: '#4aa6e6', line: 0 })),
  },
];

/** A small bubble in the foam, with a reflection. */
const foamBubble = (x: number, y: number, r: number, fill: string): Shape => ({
  d: ellipse(x, y, r),
  fill,
  line: r / 7,
  lineColor: '#ffffff',
  shade: 0.2,
  inside: [{ d: ellipse(x - r * 0.35, y - r * 0.35, r * 0.26), fill: '#ffffff', line: 0 }],
});

export const foam = (x: number, y: number, k: number): Shape => ({
  d: puffs(x, y, k, [-52, 6, 24], [-22, -12, 32], [18, -6, 28], [48, 8, 21], [0, 12, 24]),
  fill: '#ffffff',
  line: 0,
  shade: 0.25,
  inside: [
    foamBubble(x - 30 * k, y - 18 * k, 13 * k, '#d9f1ff'),
    foamBubble(x + 20 * k, y - 14 * k, 10 * k, '#ffe0ef'),
    foamBubble(x + 48 * k, y + 4 * k, 8 * k, '#d9f1ff'),
    foamBubble(x - 4 * k, y + 2 * k, 7 * k, '#e6e0ff'),
  ],
});

/** Size of the picture of the falling water. */
export const STREAM = { w: 400, h: 300 };

/** A broad fan of water that falls from the shower, at (0, 0), into the tub. */
export const stream: Shape[] = [
  {
    d: smooth('-104 0!, 104 0!, 128 150, 152 290!, 0 300, -152 290!, -128 150'),
    fade: ['#d9f4ff', '#9fdcfb', '#c9efff'],
    line: 0,
    alpha: 0.62,
    blur: 3,
  },
  ...[-92, -66, -40, -14, 14, 40, 66, 92].flatMap((x, i): Shape[] => [
    { d: `M${x} 4Q${x * 1.2} 140 ${x * 1.44} 284`, line: i % 2 ? 13 : 8, lineColor: '#ffffff', alpha: i % 2 ? 0.5 : 0.8 },
    { d: `M${x + 9} 20Q${x * 1.2 + 10} 140 ${x * 1.44 + 12} 270`, line: 5, lineColor: '#58bdf2', alpha: 0.5 },
  ]),
];

/** Foam on the head of a character, in a picture of 170 by 110. */
export const suds: Shape[] = [{ ...foam(0, 8, 1), line: 4, lineColor: '#b4d4ee' }];

/** A blot of mud that runs down a little. */
export const splash = (x: number, y: number, r: number, fill = '#5e3d24'): Shape => ({
  d: join(
    puffs(x, y, r / 30, [0, 0, 24], [-22, -8, 14], [20, -14, 13], [18, 12, 15], [-12, 18, 12]),
    thick(`M${x + r * 0.1} ${y}v${r * 1.3}`, r * 0.36),
  ),
  fill,
  line: 0,
  shade: 0.5,
  gloss: 0.4,
});

/** A smear of mud, as if left by a hand, with some light on it. */
const smear = (x: number, y: number, turn: number, length: number): Shape[] =>
  placed(
    [
      { d: thick(`M${-length} 4Q0 -12 ${length} 2`, 15), fill: '#7d5432', line: 0, shade: 0.4 },
      { d: `M${-length * 0.7} -2Q0 -13 ${length * 0.5} -5`, line: 3, lineColor: '#e9c79c', alpha: 0.6 },
    ],
    { x, y, turn },
  );

/** A wet blot with a highlight at its upper left. */
const blot = (x: number, y: number, r: number): Shape[] => [
  splash(x, y, r, '#6b4428'),
  { d: ellipse(x - r * 0.28, y - r * 0.3, r * 0.26, r * 0.16), fill: '#ffe9cf', line: 0, alpha: 0.75 },
];

/**
 * Returns splashes of mud in a square of 300 by 300 around (0, 0). There are gaps between them, so that the character below can be recognised. Each
 * `number` has a different pattern.
 */
export const splashes = (number: number): Shape[] =>
  strewn(20 * (number + 1), 250, 240)
    .slice(-20)
    .flatMap(({ x, y, size }, i) => {
      const [left, top] = [x - 125, y - 125];
      if (i < 8) return blot(left, top, 15 + size * 9);
      if (i < 13) return smear(left, top, size * 120 - 60, 16 + size * 10);
      return [{ d: ellipse(left, top, 3 + size * 4), fill: '#6b4428', line: 0 }];
    });
