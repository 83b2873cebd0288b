import type { Shape } from '#workshop/drawing/paint';
import { ellipse } from '#workshop/drawing/path';

const circle = (r: number): string => ellipse(0, 0, r);

/** An air bubble of 200 by 200, centred on (0, 0). It is milky, so that the character in front of it stands out from corals and plants. */
export const airBubble: Shape[] = [
  { d: circle(95), fade: ['#e6f9ff', '#b9e6fb', '#8fd0f5'], line: 0, alpha: 0.82 },
  { d: ellipse(4, 6, 66), fill: '#f4fdff', line: 0, alpha: 0.55, blur: 14 },
  { d: circle(94), line: 7, lineColor: '#ffffff', alpha: 0.95 },
  { d: 'M-78 -26Q-66 -62 -34 -75', line: 13, lineColor: '#ffffff' },
  { d: 'M-12 -82L-10 -82.5', line: 12, lineColor: '#ffffff' },
  { d: 'M32 79Q58 68 72 46', line: 6, lineColor: '#ffd0ea' },
];
