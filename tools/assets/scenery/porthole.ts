import type { Shape } from '../drawing/paint.ts';
import { box, ellipse, type Point } from '../drawing/path.ts';
import { placed } from '../figures/pose.ts';
import type { Part } from '../figures/prop.ts';
import { patch } from './setting.ts';

const armchair: Shape[] = [
  { d: box(0, 0, 92, 104, 38), fill: '#ee6f9f', line: 0, shade: 0.6 },
  { d: box(0, 50, 90, 44, 18), fill: '#ffc2d8', line: 0, shade: 0.5 },
  ...[-54, 54].map((x) => ({ d: box(x, 48, 34, 66, 17), fill: '#ff93b8', line: 0, shade: 0.5 })),
];
const pane = (fill: string, inside: Shape[]): Shape => ({ d: ellipse(0, 0, 89), fill, line: 6, shade: 0.3, gloss: 0, inside });
const rim: Shape[] = [{ d: ellipse(0, 0, 102), fill: '#ffd34d', line: 8, shade: 0.4 }, patch(ellipse(0, 0, 95), '#fff2b0')];
/** A sill that hides the feet of the passenger. */
const sill: Shape[] = [{ d: box(0, 86, 196, 42, 20), fill: '#ffd34d', line: 8, shade: 0.5 }, patch(box(0, 77, 160, 9, 4), '#fff2b0')];
const lit = pane('#d3f3ff', [patch(ellipse(0, 74, 68, 30), '#ffb6d0')]);

/** A round window with the light on, centred on (0, 0). */
export const porthole: Shape[] = [...rim, lit];

/**
 * Ten round windows with sills that the game moves to their places. They are dark and show an empty armchair while nobody is inside. `LIGHT_0` is
 * the light in the first window. `Pers_0` is an empty part, to which the game adds the passenger.
 */
export function portholes(window: string, [x, y]: Point, on: string): Part[] {
  const dark = pane('#43378a', armchair);
  const ten = (part: (i: number) => Omit<Part, 'at'>) => Array.from({ length: 10 }, (_, i): Part => ({ at: [x, y], ...part(i) }));
  return [
    ...ten((i) => ({ name: `${window}_${i}`, on, shapes: placed([...rim, dark], { x, y }) })),
    ...ten((i) => ({ name: `LIGHT_${i}`, on: `${window}_${i}`, shapes: placed([lit], { x, y }) })),
    ...ten((i) => ({ name: `Pers_${i}`, on: `${window}_${i}` })),
    ...ten((i) => ({ name: `SILL_${i}`, on: `${window}_${i}`, shapes: placed(sill, { x, y }) })),
  ];
}
