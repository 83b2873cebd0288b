import { foodPortrait } from '#components/pers/portrait';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { actor, icon, laugh } from '#workshop/scenery/icon';

const INK = '#4b2f7a';
const pan = (name: string, x: number): Part => ({
  name,
  at: [x, 32],
  on: 'beam',
  shapes: [{ d: smooth(`${x - 58} 26!, ${x + 58} 26!, ${x + 40} 46, ${x} 52, ${x - 40} 46`), fill: '#ffc93d', line: 5, lineColor: INK }],
});
const weighed = (name: string, x: number, food: string) => actor(name, { x, y: 32, scale: 0.2 }, foodPortrait(food), 'beam');

export const comparingIcon = icon({
  sky: ['#efe3ff', '#c3a6f8'],
  ground: [{ d: box(0, 142, 300, 76, 4), fill: '#8a6bd0', line: 0, shade: 0.4 }],
  parts: [
    {
      name: 'post',
      at: [0, 110],
      shapes: [{ d: smooth('-9 44!, 9 44!, 16 90, 50 104, 56 122!, -56 122!, -50 104, -16 90'), fill: '#ff8f5c', line: 5, lineColor: INK }],
    },
    {
      name: 'beam',
      at: [0, 46],
      shapes: [
        { d: box(0, 46, 190, 14, 7), fill: '#ff8f5c', line: 5, lineColor: INK },
        { d: ellipse(0, 46, 14), fill: '#ffe14a', line: 4, lineColor: INK },
      ],
    },
    ...weighed('lemon', -70, 'lemon'),
    ...weighed('plum', 70, 'plum_pink'),
    pan('left', -70),
    pan('right', 70),
  ],
  play: clip(2.6, swing('beam.turn', 0, 2.6, 2, 11), laugh('lemon', 0.2, 1.2), laugh('plum', 1.1, 2.4)),
});
