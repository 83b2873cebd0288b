import { foodPortrait } from '#components/pers/portrait';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, show, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { actor, icon, laugh, miniature, partsOf } from '#workshop/scenery/icon';
import { soft } from '#workshop/scenery/plain';
import { kettlebell } from './pictures/machines.ts';
import { INK, robot } from './pictures/robot.ts';

const edge = { line: 5, lineColor: INK };
/** The y of the bar in the robot's hands. */
const BAR = -6;

/** Returns a pan that hangs from the end of the bar, with its load at y = 82. */
const pan = (name: string, x: number, load: Part[]): Part[] => [
  { name, at: [x, BAR], shapes: [{ d: box(x, 38, 8, 92, 4), fill: '#fffaf0', ...edge, line: 3 }] },
  ...load,
  {
    name: `${name}_dish`,
    at: [x, 82],
    on: name,
    shapes: placed([{ d: smooth('-54 0!, 54 0!, 42 18, -42 18'), fill: '#ffc93d', ...edge }], { x, y: 80 }),
  },
];

/** Offset and scale for the drawing of the robot's head. They move the head from y = -690 to y = -46. */
const head = { y: -46 + 690 * 0.235, scale: 0.235 };
const face = robot.parts.find(({ name }) => name === 'face')!;
const looks = (shapes: Part['shapes']) => miniature(partsOf({ ...robot, parts: [{ ...face, shapes }] }, ['face']), head);

/** Icon on the games map: a happy robot holds a balance on which a weight and a pumpkin rock up and down. */
export const compareIcon = icon({
  sky: ['#f9aabd', '#ffd6d8'],
  ground: [soft(ellipse(0, -8, 96), '#ffe3ae'), { d: ellipse(0, -8, 84), fade: ['#9fdcfb', '#e4f7ff'], line: 0 }],
  parts: [
    { name: 'torso', at: [0, BAR], shapes: [{ d: smooth('-22 -14!, 22 -14!, 26 150!, -26 150!'), fill: '#35c4c6', ...edge }] },
    { name: 'head', at: [0, -14], shapes: miniature(partsOf(robot, ['head']), head) },
    { name: 'face', at: [0, -46], on: 'head', shapes: looks(face.shapes), more: { joy: looks(face.more!.joy) } },
    ...pan('left', -76, [{ name: 'weight', at: [-76, 82], on: 'left', shapes: placed(kettlebell, { x: -76, y: 82, scale: 0.86 }) }]),
    ...pan('right', 76, actor('pumpkin', { x: 76, y: 84, scale: 0.165 }, foodPortrait('pumpkin'), 'right')),
    {
      name: 'beam',
      at: [0, BAR],
      shapes: [
        { d: box(0, BAR, 176, 15, 7), fill: '#ff7f8c', ...edge },
        ...[-76, 76].map((x) => ({ d: ellipse(x, BAR, 11), fill: '#ffc93d', ...edge })),
        ...[-36, 36].map((x) => ({ d: box(x, BAR, 24, 25, 10), fill: '#fffaf0', ...edge })),
      ],
    },
  ],
  play: clip(
    2.4,
    swing('beam.turn', 0, 2.4, 2, 10),
    swing('left.y', 0, 2.4, 2, -13.2),
    swing('right.y', 0, 2.4, 2, 13.2),
    swing('head.turn', 0, 2.4, 2, 6),
    laugh('pumpkin', 0.3, 2),
    show('face', 0.3, 2.2, 'joy', 'face'),
  ),
});
