/** Things in the sky by day and by night. */

import { darker, type Shape } from '../drawing/paint.ts';
import { box, ellipse, join, puffs, softStar, star } from '../drawing/path.ts';
import type { Frame } from '../drawing/sheet.ts';
import { clip, move } from '../figures/motion.ts';
import { placed } from '../figures/pose.ts';
import type { Prop } from '../figures/prop.ts';
import { smile } from './cosy.ts';
import { soft, strewn } from './plain.ts';

/** A cloud, centred on (x, y) and about 330 `k` wide. */
export const cloud = (x: number, y: number, k: number, fill = '#ffffff'): Shape => ({
  d: join(puffs(x, y, k, [-110, -10, 56], [-40, -56, 72], [50, -40, 64], [120, 0, 46]), box(x, y + 18 * k, 310 * k, 62 * k, 30 * k)),
  fill,
  line: 0,
  shade: 0.25,
  gloss: 0,
});

/** A sun with soft rays. */
export const sun = (x: number, y: number, r: number): Shape[] => [
  { d: ellipse(x, y, r * 1.5625), fill: '#fff3ae', line: 0, alpha: 0.5, blur: r * 0.3125 },
  ...placed([{ d: softStar(12, r * 1.5, r * 1.02), fill: '#ffe98a', line: 0, alpha: 0.75 }], { x, y }),
  soft(ellipse(x, y, r), '#ffd740', 0.5),
];

/** A rainbow: the upper half of a circle with the centre (x, y). `band` is the width of each colour. */
export const rainbow = (x: number, y: number, r: number, band: number): Shape[] =>
  ['#ff9d9d', '#ffc58a', '#fff09a', '#a9e6a0', '#9cd4fb', '#c9b2f5'].map((lineColor, i) => {
    const q = r - i * band;
    return { d: `M${x - q} ${y}a${q} ${q} 0 0 1 ${2 * q} 0`, line: band + 1, lineColor, alpha: 0.75 };
  });

/**
 * A row of clouds that drift to the right while the animation is looped. Large and small clouds alternate, and the loop ends when each
 * has reached the place of the next cloud of the same size.
 */
export function driftingClouds({ animation = 'play', seconds = 90, apart = 560, fill = '#ffffff' } = {}): Prop {
  const row = [-4, -3, -2, -1, 0, 1, 2].map((i) => ({ name: `cloud_${i + 4}`, x: i * apart, isLarge: i % 2 === 0 }));
  return {
    name: 'clouds',
    scale: 0.5,
    parts: row.map(({ name, x, isLarge }) => ({ name, at: [x, 0], shapes: [isLarge ? cloud(x, 70, 0.8, fill) : cloud(x, 10, 0.5, fill)] })),
    clips: { [animation]: clip(seconds, ...row.map(({ name }) => move({ [`${name}.x`]: `0 0 line, ${seconds} ${2 * apart} line` }))) },
  };
}

const glow = (x: number, y: number, r: number, fill: string): Shape => ({
  d: ellipse(x, y, r),
  fill,
  line: 0,
  alpha: 0.22,
  blur: r * 0.35,
});

export const moon = (x: number, y: number, r: number, fill = '#fff3c4'): Shape[] => {
  const crater = (dx: number, dy: number, size: number): Shape => ({
    d: ellipse(x + dx * r, y + dy * r, size * r),
    fill: darker(fill, 0.08),
    line: 0,
  });
  return [
    glow(x, y, r * 1.5, fill),
    { ...soft(ellipse(x, y, r), fill, 0.3), inside: [crater(-0.4, -0.55, 0.18), crater(0.42, 0.66, 0.22), crater(0.5, -0.5, 0.1)] },
  ];
};

/** A moon that smiles in its sleep. Use it where nothing passes in front of its face. */
export const sleepingMoon = (x: number, y: number, r: number, fill?: string): Shape[] => [
  ...moon(x, y, r, fill),
  ...placed(smile(0, r / 64), { x, y }),
];

/** A star with a glow. */
export const twinkle = (x: number, y: number, r: number, fill = '#ffefa8'): Shape[] => [
  glow(x, y, r * 1.3, fill),
  { d: star(x, y, r * 0.85), fill, line: r * 0.3, lineColor: fill, shade: 0 },
];

/** Stars from (0, 0) to (w, h): mostly dots, and a few with a glow. None of them crosses the edge. */
export const stars = (w: number, h: number, count = Math.round((w * h) / 16_000)): Shape[] =>
  strewn(count, w - 80, h - 80).flatMap(({ x, y, size }, i): Shape[] =>
    i < count / 8
      ? twinkle(x + 40, y + 40, 10 + size * 10)
      : [{ d: ellipse(x + 40, y + 40, 2 + size * 3), fill: '#ffffff', line: 0, alpha: 0.35 + size * 0.6 }],
  );

/** A frame with a cloud. `k` is the scale of the cloud. */
export const cloudFrame = (w: number, h: number, k: number, scale = 0.7): Frame => ({ size: [w, h], scale, shapes: [cloud(0, 36 * k, k)] });
