import { box, smooth, softStar } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { falling } from '../../comparingBase/pictures/acting.ts';

/** A weight that is as heavy as one character. Its handle is flat, so that other weights can stand on it. */
export const weight = falling('zs2_comparing_weight', [
  { d: smooth('-27 -88!, 27 -88!, 30 -78, 41 -12, 37 0!, -37 0!, -41 -12, -30 -78'), fill: '#6d7be0', line: 6, shine: 1 },
  { d: box(0, -68, 26, 12, 6), fill: '#3c3f8c', line: 0 },
  ...placed([{ d: softStar(5, 17, 9), fill: '#ffe27a', line: 0 }], { y: -30 }),
]);
