import { foodPortrait } from '#components/pers/portrait';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { gear } from '#workshop/scenery/gear';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { kettlebell } from './pictures/machines.ts';

const edge = { line: 5, lineColor: '#2b3a5c' };

/** It hangs from the beam's end, with its load at y = 70. */
const pan = (name: string, x: number, load: Part[]): Part[] => [
  { name, at: [x, -46], shapes: [{ d: box(x, 12, 8, 116, 4), fill: '#dfe9f3', ...edge, line: 3 }] },
  ...load,
  {
    name: `${name}_dish`,
    at: [x, 70],
    on: name,
    shapes: placed([{ d: smooth('-54 0!, 54 0!, 42 18, -42 18'), fill: '#ff6b5e', ...edge }], { x, y: 68 }),
  },
];

/** A weight and a pumpkin rock on a hanging balance. */
export const compareIcon = icon({
  sky: ['#4f9db8', '#a9dfe6'],
  ground: [...placed(gear(12, '#8fcbd6'), { y: 96, scale: 0.3 })],
  parts: [
    { name: 'hook', at: [0, -46], shapes: [{ d: box(0, -76, 12, 56, 4), fill: '#dfe9f3', ...edge }] },
    ...pan('left', -72, [{ name: 'weight', at: [-72, 70], on: 'left', shapes: placed(kettlebell, { x: -72, y: 70, scale: 0.86 }) }]),
    ...pan('right', 72, actor('pumpkin', { x: 72, y: 72, scale: 0.165 }, foodPortrait('pumpkin'), 'right')),
    {
      name: 'beam',
      at: [0, -46],
      shapes: [
        { d: box(0, -46, 168, 16, 8), fill: '#ffd23f', ...edge },
        { d: ellipse(0, -46, 15), fill: '#ff6b5e', ...edge },
      ],
    },
  ],
  play: clip(
    2.4,
    swing('beam.turn', 0, 2.4, 2, 10),
    swing('left.y', 0, 2.4, 2, -12.5),
    swing('right.y', 0, 2.4, 2, 12.5),
    laugh('pumpkin', 0.3, 2),
  ),
});
