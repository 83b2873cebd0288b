import { foodPortrait } from '#components/pers/portrait';
import { box, ellipse } from '#workshop/drawing/path';
import { clip, move, show } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { area, flat } from '#workshop/scenery/plain';
import { boardShapes } from './pictures/hall.ts';
import { INK } from './pictures/machines.ts';

const board = (d: string, lineColor: string) =>
  placed([...boardShapes('#ffcf4d'), { d, line: 36, lineColor }], { x: 0, y: -48, scale: 0.36 });

export const factoryIcon = icon({
  sky: ['#ffdfb8', '#fff1de'],
  ground: [
    area(-150, 80, 150, 200, '#3fc4f0', '#1590dc'),
    { d: box(0, 84, 320, 26, 4), fill: '#646b88', line: 4, lineColor: INK },
    ...[-100, -50, 0, 50, 100].map((x) => ({ ...flat(x, 84, 0, 0, '#ffd76b'), d: ellipse(x, 84, 8) })),
  ],
  parts: [
    ...actor('one', { x: -86, y: 70, scale: 0.135 }, foodPortrait('pear')),
    ...actor('two', { x: 40, y: 70, scale: 0.125 }, foodPortrait('pear')),
    ...actor('three', { x: 98, y: 70, scale: 0.125 }, foodPortrait('pear')),
    { name: 'sign', at: [0, -48], shapes: board('M55 -62L-60 0L55 62', '#ff4040'), more: { lit: board('M55 -62L-60 0L55 62', '#16a600') } },
  ],
  play: clip(
    1.8,
    cheer('one', 0, 0.8, 20),
    cheer('two', 0.8, 1.6, 20),
    cheer('three', 0.9, 1.7, 20),
    show('sign', 0.6, 1.8, 'lit', 'sign'),
    move({ 'sign.turn': '0.4 0, 0.6 -10, 0.8 8, 1 0' }),
  ),
});
