import { foodPortrait } from '#components/pers/portrait';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip } from '#workshop/figures/motion';
import type { Part } from '#workshop/figures/prop';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { rattle, roll } from '#workshop/scenery/vehicle';

const RED = { fill: '#f0524a', line: 5, lineColor: '#5a2430' };
const wheel = (name: string, x: number): Part => ({
  name,
  at: [x, 82],
  shapes: [
    { d: ellipse(x, 82, 26), fill: '#5c5068', line: 5, lineColor: RED.lineColor },
    { d: ellipse(x, 82, 13), fill: '#ffd34d', line: 3, lineColor: RED.lineColor },
    { d: ellipse(x, 74, 3), fill: RED.lineColor, line: 0 },
  ],
});
const rider = (name: string, x: number) => actor(name, { x, y: 50, scale: 0.19 }, foodPortrait('apple_green'));

export const sortingIcon = icon({
  sky: ['#ffe58f', '#ffb95e'],
  ground: [{ d: smooth('-150 200!, -150 86, 0 80, 150 86, 150 200!'), fill: '#c98f5c', line: 0, shade: 0.4 }],
  parts: [
    ...rider('one', -80),
    ...rider('two', -10),
    {
      name: 'truck',
      at: [0, 82],
      shapes: [
        { d: smooth('34 78!, 34 -38!, 44 -48, 84 -48, 98 -38, 110 12, 128 20, 134 38, 132 78!'), ...RED },
        { d: smooth('50 6!, 50 -28, 58 -34, 78 -34, 86 -26, 94 6!'), fill: '#c9f1ff', line: 4, lineColor: RED.lineColor },
        { d: box(-48, 48, 176, 62, 12), ...RED },
        { d: box(-48, 38, 140, 11, 5), fill: '#ffffff', line: 0, alpha: 0.6 },
      ],
    },
    wheel('back', -88),
    wheel('front', 86),
  ],
  play: clip(2.2, roll(0, 2.2, 2, 'back', 'front'), rattle('truck', 0, 2.2, 4), cheer('one', 0.1, 1, 24), cheer('two', 0.9, 1.9, 24)),
});
