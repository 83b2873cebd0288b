/** Draws the eyes of the food characters and of the animal friends. */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { ellipse, smooth } from '../drawing/path.ts';
import { placed } from './pose.ts';

/** Half the width and half the height of an ellipse. */
type Radii = readonly [rx: number, ry: number];

/** What an eye looks like. All points are relative to its centre. */
export interface Eye {
  white: Radii;
  /** Whether the iris lies on the skin. The white remains as the area in which the iris moves. */
  isWhiteHidden?: boolean;
  iris: Radii;
  color: string;
  /** Width of the pupil as a fraction of the iris. */
  pupil?: number;
  brow: string;
  /** Lines around the right eye. The left eye mirrors them. */
  lashes?: readonly string[];
  /** Colour of the glasses. */
  glasses?: string;
}

export const oval = (x: number, y: number, rx: number, ry: number, rest: Partial<Shape>): Shape => ({
  d: ellipse(x, y, rx, ry),
  line: 0,
  ...rest,
});

/** Draws an iris, which is darker under the upper lid and glows at the bottom, with its pupil and two reflections. */
export const drawIris = ([rx, ry]: Radii, color: string, pupil = 0.52): Shape[] => [
  oval(0, 4, rx, ry, {
    fade: [darker(color, 0.32), darker(color, 0.24), color, lighter(color, 0.62)],
    line: 4,
    lineColor: darker(color, 0.62),
  }),
  oval(0, 4, rx * pupil, ry * 0.52, { fill: '#26102e' }),
  oval(rx * -0.32, ry * -0.34, rx * 0.38, ry * 0.36, { fill: '#ffffff' }),
  oval(rx * 0.4, ry * 0.48, rx * 0.19, ry * 0.18, { fill: '#ffffff', alpha: 0.9 }),
];

/** Returns the pictures of the right eye or, if `side` is -1, of the left one. `pen` is the colour of the lines on the skin around it. */
export function drawEye({ white, isWhiteHidden, iris, color, pupil, brow, lashes = [], glasses }: Eye, side: 1 | -1, pen?: string) {
  const [rx, ry] = white;
  const ball: Partial<Shape> = isWhiteHidden
    ? { fill: '#ffffff', alpha: 0 }
    : { fade: ['#d8d2ea', '#ffffff', '#ffffff', '#ffffff'], line: 9, shade: 0.22, gloss: 0 };
  const line = (points: string, width: number): Shape => ({ d: smooth(points, false), line: width, lineColor: pen });
  const lines = lashes.map((lash) => line(lash, 10));
  const rim: Shape = { d: ellipse(0, 0, rx + 6, ry + 6), line: 19 };
  const frame = glasses ? [rim, { ...rim, line: 10, lineColor: glasses }] : [];
  return {
    white: [oval(0, 0, rx, ry, ball), ...placed(lines, { mirrored: side < 0 }), ...frame],
    iris: drawIris(iris, color, pupil),
    closed: [...frame, line('-52 14, 0 -23, 52 14', 14)],
    heart: [...frame, { d: smooth('0 -24!, 34 -52, 62 -22, 0 52!, -62 -22, -34 -52'), fill: '#ff4d6d', line: 9 }],
    brow: [line(brow, 13)],
  };
}
