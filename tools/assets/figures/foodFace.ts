import { penOn, type Shape } from '../drawing/paint.ts';
import { ellipse, smooth } from '../drawing/path.ts';
import { placed, type Spot } from './pose.ts';

export const CHEEK_X = 142;
export const CHEEK_Y = 88;

const oval = (x: number, y: number, rx: number, ry: number, rest: Partial<Shape>): Shape => ({
  d: ellipse(x, y, rx, ry),
  line: 0,
  ...rest,
});

const mouth = (outline: string, tongue: number): Shape[] => [
  { d: smooth(outline), fill: '#8e1c3e', line: 9, shade: 0, inside: [oval(0, tongue, 40, 28, { fill: '#ff8394' })] },
];

/**
 * Draws the face that all food characters share. `spot` is the point between the eyes, `color` the colour of the body, and `cheeks` the x of each
 * cheek. On a slim body, the cheeks are closer together.
 */
export function foodFace(spot: Spot, color: string, cheeks = [-CHEEK_X, CHEEK_X]) {
  const pen = penOn(color);
  const line = (points: string, width: number): Shape => ({ d: smooth(points, false), line: width, lineColor: pen });
  const put = (...shapes: Shape[]) => placed(shapes, spot);
  const eye = (x: number) => ({
    white: put(oval(x, 0, 64, 76, { fill: '#ffffff', shade: 0.22, gloss: 0, line: 9 })),
    pupil: put(
      oval(x, 4, 43, 52, { fill: '#3a1a3c', inside: [oval(x, 42, 40, 30, { fill: '#8b4a7c', blur: 7 })] }),
      oval(x - 13, -16, 17, 20, { fill: '#ffffff' }),
      oval(x + 17, 26, 8, 9, { fill: '#ffffff', alpha: 0.9 }),
    ),
    closed: put(line(`${x - 50} 14, ${x} -22, ${x + 50} 14`, 14)),
    heart: put({ d: smooth(`${x} -24!, ${x + 34} -52, ${x + 62} -22, ${x} 52!, ${x - 62} -22, ${x - 34} -52`), fill: '#ff4d6d', line: 9 }),
    brow: put(line(`${x - 36} -104, ${x} -122, ${x + 36} -104`, 13)),
  });
  return {
    left: eye(-74),
    right: eye(74),
    cheeks: cheeks.map((x) => put(oval(x, CHEEK_Y, 42, 27, { fill: '#ff7d8c', blur: 6, alpha: 0.7 }))),
    smile: put(...mouth('-56 100!, 0 114, 56 100!, 40 148, 0 164, -40 148', 160)),
    open: put(...mouth('-44 104, 0 96, 44 104, 46 140, 0 172, -46 140', 166)),
    laugh: put(...mouth('-74 92!, 0 104, 74 92!, 56 160, 0 190, -56 160', 184)),
    round: put(...mouth('0 98, 27 112, 30 136, 0 162, -30 136, -27 112', 170)),
    sad: put(line('-44 146, 0 116, 44 146', 13)),
  };
}
