/** Cheese on a pizza before it is baked. */
import type { Shape } from '../drawing/paint.ts';
import { box } from '../drawing/path.ts';
import { placed } from '../figures/pose.ts';
import { sown } from './baking.ts';

const TONES = ['#ffe9ae', '#fff6d8', '#ffdf8e'];

/** Fine flakes of cheese, strewn on sauce with this radius. */
export function cheeseFlakes(radius: number): Shape[] {
  const flakes = sown(430, radius, 5).map(({ x, y, size }, i) => {
    const [d] = placed([{ d: box(0, 0, 13 + size * 9, 7, 3.5) }], { x: x + size * 22 - 11, y: y + Math.sin(i) * 10, turn: size * 999 });
    return d!.d;
  });
  const shadow = placed([{ d: flakes.join(''), fill: '#8a2f1c', line: 0, alpha: 0.25, blur: 2 }], { x: 2, y: 4 });
  return [...shadow, ...TONES.map((fill, tone) => ({ d: flakes.filter((_, i) => i % TONES.length === tone).join(''), fill, line: 0 }))];
}
