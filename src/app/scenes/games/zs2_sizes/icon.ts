import { foodPortrait } from '#components/pers/portrait';
import { smooth } from '#workshop/drawing/path';
import { clip } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { actor, cheer, icon } from '#workshop/scenery/icon';

/** All three share one picture. */
function orange(name: string, x: number, scale: number): Part[] {
  const [body, face] = actor(name, { x, y: 104, scale: 0.29 }, foodPortrait('orange'));
  return [{ ...body!, scale }, face!];
}

export const sizesIcon = icon({
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [{ d: smooth('-150 200!, -150 88, -60 76, 60 88, 150 76, 150 200!'), fill: '#8fd35e', line: 0, shade: 0.4 }],
  parts: [...orange('big', -54, 1), ...orange('middle', 44, 0.7), ...orange('small', 102, 0.42)],
  play: clip(1.8, cheer('big', 0, 0.9, 18), cheer('middle', 0.36, 1.26, 34), cheer('small', 0.72, 1.62, 50)),
});
