/** Cheese on a pizza before it is baked. */
import type { Shape } from '../drawing/paint.ts';
import { box } from '../drawing/path.ts';
import { placed } from '../figures/pose.ts';
import { sown } from './baking.ts';

const TONES = ['#ffdf7d', '#ffeaa6', '#ffd05a'];

/** Small crumbs of cheese, strewn on sauce with this radius. */
export function cheeseCrumbs(radius: number): Shape[] {
  const crumbs = sown(270, radius, 5).map(({ x, y, size }, i) => {
    const [d] = placed([{ d: box(0, 0, 16 + size * 12, 12, 5) }], { x: x + size * 22 - 11, y: y + Math.sin(i) * 10, turn: size * 999 });
    return d!.d;
  });
  const shadow = placed([{ d: crumbs.join(''), fill: '#8a2f1c', line: 0, alpha: 0.25, blur: 2 }], { x: 2, y: 4 });
  return [...shadow, ...TONES.map((fill, tone) => ({ d: crumbs.filter((_, i) => i % TONES.length === tone).join(''), fill, line: 0 }))];
}
