/** Shapes without outlines for backgrounds. */

import { extent, type Shape } from '../drawing/paint.ts';
import { box, ellipse } from '../drawing/path.ts';
import type { Scene } from '../drawing/scene.ts';
import type { Frame } from '../drawing/sheet.ts';
import { placed } from '../figures/pose.ts';

/** A rectangle with one colour, centred on (x, y). */
export const flat = (x: number, y: number, w: number, h: number, fill: string, r = 0): Shape => ({ d: box(x, y, w, h, r), fill, line: 0 });

/** A rectangle with a vertical gradient, given by its edges. */
export const area = (left: number, top: number, right: number, bottom: number, ...fade: string[]): Shape => ({
  d: box((left + right) / 2, (top + bottom) / 2, right - left, bottom - top, 0),
  fade,
  line: 0,
});

/** A shape with only weak light and shadow, so that figures in front of it stand out. */
export const soft = (d: string, fill: string, shade = 0.45): Shape => ({ d, fill, line: 0, shade, gloss: 0.5 });

/** Returns the shadow of a thing that stands on (x, y). The shadow is an ellipse about `width` wide, and its centre is slightly to the right. */
export const groundShadow = (x: number, y: number, width: number, color = '#4b3a5a'): Shape => ({
  d: ellipse(x + width * 0.06, y, width / 2, width * 0.1),
  fill: color,
  line: 0,
  alpha: 0.28,
  blur: width * 0.025,
});

/**
 * Points that are scattered evenly from (0, 0) to (w, h) and are the same in every run. `size` is a pseudo-random number from 0 to 1, for drawing
 * things of different sizes at these points.
 */
export const strewn = (count: number, w: number, h: number): { x: number; y: number; size: number }[] =>
  Array.from({ length: count }, (_, i) => {
    const jitter = (k: number) => Math.abs(Math.sin((i + 1) * k) * 1000) % 1;
    const along = (step: number, k: number) => (0.5 + i * step + jitter(k) * 0.06) % 1;
    return { x: Math.round(along(0.7549, 3.1) * w), y: Math.round(along(0.5698, 7.7) * h), size: +jitter(12.9).toFixed(2) };
  });

/** A frame that shows a part of a larger drawing. The top left corner of this part is at (x, y). */
export const cutOut = (x: number, y: number, w: number, h: number, shapes: Shape[]): Frame => ({
  size: [w, h],
  shapes: placed(shapes, { x: -x - w / 2, y: -y - h / 2 }),
});

/** The shadow under something long, such as a vehicle. */
export const ovalShadow = (x: number, y: number, rx: number, ry: number, color = '#4b3a5a'): Shape => ({
  d: ellipse(x, y, rx, ry),
  fill: color,
  line: 0,
  alpha: 0.28,
  blur: Math.min(8, Math.round(ry * 0.35)),
});

/** A picture whose origin is in its centre. */
export const centred = (w: number, h: number, shapes: Shape[]): Scene => ({ w, h, shapes: placed(shapes, { x: w / 2, y: h / 2 }) });

/** A frame for a drawing that stands on (0, 0). This point is horizontally in the middle of the frame, 20 above its lower edge. */
export function standingFrame(shapes: Shape[]): Frame {
  const { x, y, w } = extent(shapes);
  const [half, height] = [Math.ceil(Math.max(-x, x + w)) + 4, Math.ceil(-y) + 24];
  return { size: [2 * half, height], shapes: placed(shapes, { y: height / 2 - 20 }) };
}
