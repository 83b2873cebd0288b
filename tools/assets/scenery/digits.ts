/** The numbers from 0 to 10, in the form in which children learn to write them. */
import type { Shape } from '../drawing/paint.ts';
import { thick } from '../drawing/path.ts';
import { placed } from '../figures/pose.ts';

/** Paths of the pen for each digit, centred on (0, 0) and 80 high. */
export const DIGIT_LINES = [
  'M0 -40C-17 -40 -25 -22 -25 0S-17 40 0 40S25 22 25 0S17 -40 0 -40Z',
  'M-15 -23L8 -40V40',
  'M-22 -22C-20 -46 22 -47 22 -19C22 -2 -4 16 -23 40H24',
  'M-20 -30C-10 -46 21 -43 21 -21C21 -8 8 -3 -3 -3C11 -3 24 4 24 18C24 43 -12 47 -23 28',
  'M-6 -40L-27 17H29M14 -10V40',
  'M21 -40H-16L-20 -4C-2 -16 24 -8 24 15C24 43 -11 47 -23 29',
  'M15 -39C-10 -43 -24 -16 -24 14C-24 31 -13 40 0 40S24 31 24 16S13 -8 0 -8S-24 1 -24 14',
  'M-24 -40H24L-7 40',
  'M0 -3C-27 -8 -27 -40 0 -40S27 -8 0 -3C-32 3 -32 40 0 40S32 3 0 -3Z',
  'M24 -14C24 -31 13 -40 0 -40S-24 -31 -24 -16S-13 8 0 8S24 -1 24 -14C24 16 10 43 -15 39',
] as const;

/** Colours of the numbers from 0 to 10. Neighbouring numbers have clearly different colours. */
export const NUMBER_COLORS = [
  '#58c4dd',
  '#ff6b5e',
  '#ffa53d',
  '#6fca4e',
  '#45a5ee',
  '#b07be8',
  '#ff7eb3',
  '#35c2a5',
  '#ffcf3d',
  '#7d86f0',
  '#f2784b',
] as const;

/**
 * A number, centred on (0, 0). A digit is about 0.7 `height` wide, and the number 10 about 1.25 `height`. `look` replaces properties
 * of the digits, such as `fill`.
 */
export function numeral(value: number, height: number, look: Partial<Shape> = {}): Shape[] {
  const digits = [...String(value)].map(Number);
  const widths = digits.map((digit): number => (digit === 1 ? 52 : 76));
  const scale = height / 102;
  let left = -widths.reduce((sum, w) => sum + w) / 2;
  return digits.flatMap((digit, i) => {
    const x = (left + widths[i]! / 2) * scale;
    left += widths[i]!;
    // The line is scaled after it has been thickened, because at some sizes the library loses the tail of the 9.
    const { d } = placed([{ d: thick(DIGIT_LINES[digit]!, 19) }], { x, scale })[0]!;
    return { d, fill: NUMBER_COLORS[value % NUMBER_COLORS.length], line: 3 * scale, shade: 0.5, ...look };
  });
}
