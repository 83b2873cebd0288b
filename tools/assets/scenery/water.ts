/** Things in the water. */

import { lighter, type Shape } from '../drawing/paint.ts';
import { ellipse, type Point, polygon, smooth, thick } from '../drawing/path.ts';
import { clip, move } from '../figures/motion.ts';
import { placed } from '../figures/pose.ts';
import type { Prop } from '../figures/prop.ts';

/** A fish that swims to the left, centred on (0, 0) and 100 long. */
export const fish = (color: string, eye = '#fbeccd'): Shape[] => [
  { d: smooth('-40 0, -14 -24, 22 -14, 34 0!, 54 -20!, 50 0, 54 20!, 34 0!, 22 14, -14 24'), fill: color, line: 0 },
  { d: ellipse(-20, -5, 4), fill: eye, line: 0 },
];

/** A ray of sunlight that falls to the lower left. Its top left corner is at (x, y). */
export const lightRay = (x: number, y: number, width: number, depth = 510): Shape => ({
  d: polygon([x, y], [x + width, y], [x + width - depth * 0.255, y + depth], [x - depth * 0.412, y + depth]),
  fill: '#ffffff',
  line: 0,
  alpha: 0.09,
});

/** A branched coral that grows from (0, 0) and is 150 high. */
export const coral = (fill: string): Shape[] => [
  { d: thick('M0 0V-130M0 -40Q-50 -46 -54 -104M0 -60Q46 -66 50 -150M-50 -76L-84 -88M46 -104L80 -116', 24), fill, line: 0 },
];

/** Three stems that grow from (x, y). */
export const seaweed = (x: number, y: number, height: number, color = '#5fc79a'): Shape[] =>
  [-1, 0, 1].map((i) => ({
    d: `M${x + i * 16} ${y}q${i * 20 - 18} -${height * 0.3} ${i * 12} -${height * 0.55}t${i * 14} -${height * (0.45 - Math.abs(i) * 0.16)}`,
    line: 15,
    lineColor: i ? color : lighter(color, 0.2),
    alpha: 0.6,
  }));

/** A stone that lies on (x, y). `r` is half its width. */
export const stone = (x: number, y: number, r: number, fill = '#a9b9dd'): Shape => ({
  d: smooth(`${x - r} ${y}, ${x - r * 0.7} ${y - 36}, ${x} ${y - 50}, ${x + r * 0.8} ${y - 34}, ${x + r} ${y}`),
  fill,
  line: 0,
  shade: 0.5,
});

/** Rippled sand with the top left corner at (x, y). It can be repeated horizontally. */
export function seaBed(x: number, y: number, w: number, h: number, fill = '#f7e3b0'): Shape {
  const ripples = 2 * Math.max(1, Math.round(w / 275));
  const step = w / ripples;
  return { d: `M${x} ${y}q${step / 2} -22 ${step} 0${`t${step} 0`.repeat(ripples - 1)}V${y + h}H${x}Z`, fill, line: 0 };
}

/** The outline of a drop, centred on (0, 0). `tip` is the distance from the centre to the tip. */
export const waterDrop = (tip: number): string =>
  placed([{ d: smooth('0 -20!, 11 2, 8 12, 0 15, -8 12, -11 2') }], { scale: tip / 20 })[0]!.d;

/** Two small waves side by side. They begin at (x, y), and `w` is their total length. */
export const wavelet = (x: number, y: number, w: number, lineColor: string, line = 4): Shape => ({
  d: `M${x} ${y}${`q${w / 4} ${w / 5} ${w / 2} 0`.repeat(2)}`,
  line,
  lineColor,
});

export const soapBubble = (x: number, y: number, r: number, rim = '#ffffff'): Shape[] => [
  { d: ellipse(x, y, r), fill: '#e6f8ff', line: r / 8, lineColor: rim, shade: 0.3, alpha: 0.65 },
  { d: ellipse(x - r * 0.35, y - r * 0.38, r * 0.2), fill: '#ffffff', line: 0 },
];

/** Bubbles that rise in the loop "rise". Each starts at one of these points, `height` below the surface. */
export function risingBubbles(height: number, ...starts: readonly Point[]): Prop {
  const names = starts.map((_, i) => `bubble_${i}`);
  const seconds = 9;
  return {
    name: 'bubbles',
    scale: 0.8,
    parts: starts.map(([x, y], i) => ({ name: names[i]!, at: [x, y], shapes: soapBubble(x, y, 9 + (i % 3) * 5) })),
    clips: {
      rise: {
        ...clip(
          seconds,
          ...names.map((name, i) =>
            move({
              [`${name}.y`]: `0 0 line, ${6 + (i % 4)} ${-height} line`,
              [`${name}.x`]: `0 0, 1.5 ${8 + i}, 3 -8, 4.5 ${8 + i}, 6 0`,
            }),
          ),
        ),
        tint: Object.fromEntries(
          names.map((name, i): [string, [number, string][]] => {
            const end = 6 + (i % 4);
            return [
              name,
              [
                [0, 'ffffff00'],
                [0.8, 'ffffffcc'],
                [end - 0.8, 'ffffffcc'],
                [end, 'ffffff00'],
              ],
            ];
          }),
        ),
      },
    },
  };
}
