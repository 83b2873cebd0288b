import { foodPortrait } from '#components/pers/portrait';
import { box, ellipse, sym } from '#workshop/drawing/path';
import { clip, hold } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { INK, pan, weight } from './pictures/balance.ts';

const ink = { line: 4, lineColor: INK };
const hanging = (name: string, x: number): Part => ({
  name,
  at: [x, -46],
  on: 'beam',
  shapes: placed(pan, { x, y: -46, scale: 0.27 }).map((shape) => ({ ...shape, line: 3 })),
});

export const comparisonIcon = icon({
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [area(-150, 84, 150, 200, '#fdeec0', '#f7dc9c'), { d: sym('0 -50, 8 -50!, 10 70, 44 100!, 0 100'), fill: '#5cb8e8', ...ink }],
  parts: [
    {
      name: 'beam',
      at: [0, -46],
      shapes: [
        { d: box(0, -46, 150, 14, 7), fill: '#ff7462', ...ink },
        { d: ellipse(0, -46, 14), fill: '#ffcf4d', ...ink },
      ],
    },
    hanging('left', -70),
    hanging('right', 70),
    { name: 'weight', at: [-70, 18], on: 'left', shapes: placed(weight, { x: -70, y: 18, scale: 0.9 }) },
    ...actor('apple', { x: 70, y: 19, scale: 0.13 }, foodPortrait('tomato'), 'right'),
  ],
  play: clip(
    1.8,
    hold('beam.turn', 0, 1.8, -22, 0.6),
    hold('left.turn', 0, 1.8, 22, 0.6),
    hold('right.turn', 0, 1.8, 22, 0.6),
    laugh('apple', 0.4, 1.6),
  ),
});
