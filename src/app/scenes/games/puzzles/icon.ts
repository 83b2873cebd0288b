import { foodPortrait } from '#components/pers/portrait';
import { ellipse, type Point, polygon } from '#workshop/drawing/path';
import { clip, hold, show } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { icon } from '#workshop/scenery/icon';
import { dish } from './pictures/beach.ts';

const spot = { y: 74, scale: 0.25 };
const { body, face, joy } = foodPortrait('strawberry');

/** Each lies so far from its place. */
const PIECES: { name: string; corners: Point[]; x: number; y: number }[] = [
  {
    name: 'right',
    corners: [
      [0, -100],
      [100, -100],
      [100, 80],
      [0, 10],
    ],
    x: 14,
    y: -8,
  },
  {
    name: 'left',
    corners: [
      [0, -100],
      [0, 10],
      [-100, 80],
      [-100, -100],
    ],
    x: -14,
    y: -8,
  },
  {
    name: 'bottom',
    corners: [
      [0, 10],
      [100, 80],
      [-100, 80],
    ],
    x: 0,
    y: 14,
  },
];

const piece = ({ name, corners, x, y }: (typeof PIECES)[number]): Part => ({
  name,
  at: [0, 0],
  shapes: placed([{ d: polygon(...corners), fill: '#ffffff00', line: 0, inside: placed([...body, ...face], spot) }], { x, y }),
});

export const puzzlesIcon = icon({
  sky: ['#fde7b4', '#facf86'],
  ground: [
    { d: ellipse(0, -130, 260, 70), fill: '#74d0e8', line: 8, lineColor: '#ffffff', shade: 0 },
    ...placed(dish('#5cc2f0'), { y: 8, scale: 0.57 }),
  ],
  parts: [...PIECES.map(piece), { name: 'whole', at: [0, 0], shapes: placed([...body, ...joy], spot), hidden: true }],
  play: clip(
    2,
    ...PIECES.flatMap(({ name, x, y }) => [hold(`${name}.x`, 0, 2, -x, 0.4), hold(`${name}.y`, 0, 2, -y, 0.4)]),
    show('whole', 0.4, 1.6, 'whole', null),
  ),
});
