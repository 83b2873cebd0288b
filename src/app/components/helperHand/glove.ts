/*
 * Outlines the glove that the helper hand shows. The pointing finger ends near (0, 0) and the rest
 * extends down to y = 296, so `art.ts` can scale and turn the glove while the fingertip stays on
 * the touched point.
 */
import type { Shape } from '#workshop/drawing/paint';
import { type Point, smooth } from '#workshop/drawing/path';

const INK = '#5b3a6b';
/**
 * Shared by the five white shapes. The cuff repeats only the ink colour and line width.
 */
const white = { fill: '#ffffff', lineColor: INK, line: 10, shade: 0.45, gloss: 0 };
const finger = (...points: Point[]): Shape => ({ d: smooth(points), ...white });

/** A glove that points upwards, with its fingertip at the origin. */
export const glove: Shape[] = [
  { d: smooth('-30 232, 30 236, 90 232, 106 252, 100 284, 30 296, -38 284, -46 252'), fill: '#ffb02e', lineColor: INK, line: 10 },
  finger([-34, 150], [-70, 118], [-92, 128], [-88, 156], [-52, 202], [-20, 232], [20, 200], [0, 150]),
  finger(
    [-31, 30],
    [-22, 4],
    [0, -5],
    [22, 4],
    [31, 30],
    [32, 112],
    [72, 104],
    [116, 122],
    [126, 172],
    [112, 224],
    [74, 248],
    [24, 252],
    [-14, 242],
    [-34, 206],
    [-35, 150],
  ),
  finger([34, 108], [52, 92], [74, 102], [76, 136], [66, 160], [46, 162], [34, 146]),
  finger([72, 116], [90, 104], [108, 116], [108, 146], [98, 168], [80, 168], [70, 150]),
  finger([104, 130], [120, 122], [134, 134], [132, 162], [122, 180], [106, 178], [100, 160]),
];
