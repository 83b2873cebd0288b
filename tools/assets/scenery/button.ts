/** Buttons with signs that children understand without reading. */
import { darker, inkOf, type Shape } from '../drawing/paint.ts';
import { box, ellipse, join, type Point, polygon, smooth, thick } from '../drawing/path.ts';
import { placed } from '../figures/pose.ts';

/** The body of a button: thick, glossy and with a darker lower edge. */
export function cushion(w: number, h: number, color: string): Shape[] {
  const line = Math.min(w, h) * 0.045,
    lip = Math.min(w, h) * 0.07,
    wide = w - line - 2,
    high = h - line - lip - 2,
    r = Math.min(wide, high) * 0.44,
    ink = inkOf(color);
  return [
    { d: join(box(0, -lip / 2, wide, high, r), box(0, lip / 2, wide, high, r)), fill: darker(color, 0.2), line, lineColor: ink, gloss: 0 },
    { d: box(0, -lip / 2, wide, high, r), fill: color, line: line * 0.6, lineColor: ink, shade: 0.6, gloss: 1.4 },
    ...placed([{ d: ellipse(0, 0, high * 0.13, high * 0.055), fill: '#ffffff', line: 0, alpha: 0.75 }], {
      x: -wide / 2 + r * 0.62,
      y: -high / 2 + r * 0.36,
      turn: -38,
    }),
  ];
}

/** A button with a sign. `size` is the height of the sign. */
export const button = (w: number, h: number, color: string, sign: Sign, size = Math.min(w, h) * 0.58): Shape[] => [
  ...cushion(w, h, color),
  ...placed(sign(inkOf(color)), { y: -h * 0.03, scale: size / 100 }),
];

/** Draws a white sign, centred on (0, 0) and 100 units high. `ink` is the colour of its outline. */
export type Sign = (ink: string) => Shape[];

const white = (d: string, lineColor: string): Shape => ({ d, fill: '#ffffff', line: 8, lineColor, shade: 0.25, gloss: 0 });

/** Sign for "next": an arrow to the right. */
export const arrow: Sign = (ink) => [white(smooth('-48 -19!, -2 -19!, -2 -44, 6 -50, 52 -6, 52 6, 6 50, -2 44, -2 19!, -48 19!'), ink)];

/** Sign for "play again". */
export const again: Sign = (ink) => {
  const ring = (r: number, from: number, to: number): Point[] =>
    Array.from({ length: 15 }, (_, i) => {
      const a = ((from + ((to - from) * i) / 14) * Math.PI) / 180;
      return [Math.cos(a) * r, Math.sin(a) * r];
    });
  const outer = ring(52, 0, 268),
    inner = ring(24, 268, 0);
  return [
    white(
      join(smooth([outer[0]!, ...outer, outer.at(-1)!, inner[0]!, ...inner, inner.at(-1)!]), polygon([-6, -72], [-6, -4], [40, -38])),
      ink,
    ),
  ];
};

export const cross: Sign = (ink) => [white(join(...[45, -45].map((turn) => placed([{ d: box(0, 0, 112, 30, 13) }], { turn })[0]!.d)), ink)];

export const tick: Sign = (ink) => {
  const arms = [
    { d: box(0, 0, 56, 28, 12), at: { x: -26, y: 14, turn: 45 } },
    { d: box(0, 0, 96, 28, 12), at: { x: 18, y: 0, turn: -52 } },
  ];
  return [white(join(...arms.map(({ d, at }) => placed([{ d }], at)[0]!.d)), ink)];
};

/** Sign for "back to the map": a house. */
export const home: Sign = (ink) => [
  { d: box(0, 20, 76, 62, 8), fill: '#ffffff', line: 8, lineColor: ink, shade: 0.25, gloss: 0 },
  { d: smooth('-60 -4, -58 -10, -6 -52, 6 -52, 58 -10, 60 -4, 50 4, -50 4'), fill: '#ff6b57', line: 8, lineColor: ink },
  { d: join(box(0, 36, 26, 32, 2), ellipse(0, 22, 13)), fill: '#ffb93f', line: 6, lineColor: ink },
];

/** Sign for "leave": an open door. */
export const door: Sign = (ink) => [
  { d: box(-14, 0, 66, 100, 8), fill: '#5b3a52', line: 8, lineColor: ink, shade: 0 },
  { d: polygon([-42, -45], [-10, -33], [-10, 56], [-42, 45]), fill: '#ffb93f', line: 8, lineColor: ink },
  { d: ellipse(-19, 10, 4.5), fill: ink, line: 0 },
  ...placed(arrow(ink), { x: 30, y: 4, scale: 0.58 }),
];

export const gear: Sign = (ink) => {
  const teeth = [0, 45, 90, 135].map((turn) => placed([{ d: box(0, 0, 26, 108, 8) }], { turn })[0]!.d);
  return [white(join(ellipse(0, 0, 40), ...teeth), ink), { d: ellipse(0, 0, 16), fill: ink, line: 0, alpha: 0.85 }];
};

export const notes: Sign = (lineColor) => [
  {
    d: join(
      ellipse(-30, 32, 20, 16),
      ellipse(28, 22, 20, 16),
      thick('M-16 30V-34M42 20V-44', 12),
      polygon([-22, -40], [48, -52], [48, -28], [-22, -16]),
    ),
    fill: '#ffffff',
    line: 7,
    lineColor,
    shade: 0.2,
  },
];
