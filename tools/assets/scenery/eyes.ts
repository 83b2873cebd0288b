/** Pairs of eyes like those of the food characters, for things and animals that belong to the scenery. */
import type { Shape } from '../drawing/paint.ts';
import { drawIris, oval } from '../figures/eye.ts';
import { placed } from '../figures/pose.ts';

/** A place for two eyes. (x, y) is the point between them, `gap` is half the distance from one to the other, and `r` is half the width of an eye. */
export interface Eyes {
  x: number;
  y: number;
  gap: number;
  r: number;
}

/** Big shining eyes. With `aside` = 1 they look to the right, with -1 to the left. */
export const shiningEyes = ({ x, y, gap, r }: Eyes, color: string, aside = 0): Shape[] =>
  [-gap, gap].flatMap((dx) =>
    placed(
      [oval(0, 0, 64, 74, { fill: '#ffffff', line: 11, shade: 0.2, gloss: 0 }), ...placed(drawIris([47, 55], color), { x: 9 * aside })],
      {
        x: x + dx,
        y,
        scale: r / 64,
      },
    ),
  );

/** The same eyes, closed with a smile. */
export const gladEyes = ({ x, y, gap, r }: Eyes, color: string): Shape[] =>
  [-gap, gap].map((dx) => ({
    d: `M${x + dx - r * 0.8} ${y + r * 0.3}q${r * 0.8} ${-r * 0.8} ${r * 1.6} 0`,
    line: r * 0.2,
    lineColor: color,
  }));
