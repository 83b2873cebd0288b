import { foodPortrait } from '#components/pers/portrait';
import { box } from '#workshop/drawing/path';
import { clip, swing, together } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { actor, cheer, icon } from '#workshop/scenery/icon';

const digit = (name: string, x: number, d: string, color: string): Part => ({
  name,
  at: [x, -22],
  shapes: [
    { d: `M${x} -56${d}`, line: 33, lineColor: '#5a2430' },
    { d: `M${x} -56${d}`, line: 22, lineColor: color },
  ],
});
const counted = (name: string, x: number) => actor(name, { x, y: 100, scale: 0.155 }, foodPortrait('blueberry'));
const count = (digit: string, food: string, at: number) =>
  together(
    swing(`${digit}.high`, at, at + 0.6, 1, 1.25, 0.95, 1),
    swing(`${digit}.wide`, at, at + 0.6, 1, 1.25, 0.95, 1),
    cheer(food, at, at + 0.8, 20),
  );

export const countingIcon = icon({
  sky: ['#fff6c4', '#ffd75e'],
  ground: [{ d: box(0, 142, 300, 90, 4), fill: '#ff9d5c', line: 0, shade: 0.4 }],
  parts: [
    digit('one', -86, 'm-12 10l12 -10v52', '#ff5d55'),
    digit('two', 0, 'm-18 10q4 -16 18 -14q18 2 16 18q-2 12 -34 38h36', '#45b34a'),
    digit('three', 86, 'm-18 4q6 -10 18 -9q16 2 14 14q-2 12 -14 13q16 0 17 15q0 14 -17 16q-14 0 -20 -11', '#3f9df0'),
    ...counted('first', -86),
    ...counted('second', 0),
    ...counted('third', 86),
  ],
  play: clip(1.8, count('one', 'first', 0), count('two', 'second', 0.48), count('three', 'third', 0.96)),
});
