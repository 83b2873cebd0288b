import { smooth } from '../drawing/path.ts';
import type { Frame } from '../drawing/sheet.ts';

/** An arrow that points down at the place to which something belongs. */
export const hintArrow: Frame = {
  size: [130, 150],
  shapes: [
    { d: smooth('-24 -64!, 24 -64!, 24 -4!, 54 -4!, 0 64!, -54 -4!, -24 -4!'), fill: '#ff4f4f', line: 8, lineColor: '#ffffff', shine: 0.6 },
  ],
};
