import type { Shape } from '#workshop/drawing/paint';
import { ellipse } from '#workshop/drawing/path';

const circle = (r: number): string => ellipse(0, 0, r);

/**
 * An air bubble of 200 by 200, centred on (0, 0). It is drawn in front of the character in it. Therefore, it is clear in the middle and shines only
 * near its edge.
 */
export const airBubble: Shape[] = [
  { d: circle(97), fill: '#ffffff', line: 0, alpha: 0.03 },
  { d: circle(88), line: 9, lineColor: '#ffffff', alpha: 0.22, blur: 4 },
  { d: circle(96), line: 3, lineColor: '#ffffff', alpha: 0.7 },
  { d: 'M-80 -22Q-70 -62 -32 -78', line: 11, lineColor: '#ffffff', alpha: 0.95 },
  { d: 'M-14 -84L-12 -84.5', line: 11, lineColor: '#ffffff', alpha: 0.95 },
  { d: 'M30 84Q58 72 74 50', line: 5, lineColor: '#ffd9ef', alpha: 0.9 },
];
