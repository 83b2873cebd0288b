import { friendPortrait } from '#components/friend/portrait';
import { foodPortrait } from '#components/pers/portrait';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, hold } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { actor, bust, icon, laugh, miniature, partsOf } from '#workshop/scenery/icon';
import { flat } from '#workshop/scenery/plain';
import { weight } from './pictures/weight.ts';

const EDGE = { line: 4, lineColor: '#6a2f3f' };
const PIVOT = 72;
/** At first, the left pan is `DROP` pixels too low, the right pan is `DROP` pixels too high, and the beam is tilted by `TILT` degrees. */
const DROP = 18;
const TILT = 13;

const lion = bust('lion', { x: -18, y: 14, scale: 0.17 }, friendPortrait('lion'));
const pan = (name: string, x: number, y: number): Part => ({
  name,
  at: [x, y],
  shapes: placed(
    [
      { d: box(0, 18, 10, 24, 3), fill: '#ff8f5c', ...EDGE },
      { d: smooth('-50 0!, 50 0!, 36 13, 0 17, -36 13'), fill: '#ffc93d', ...EDGE },
    ],
    { x, y },
  ),
});
const [LEFT, RIGHT] = [PIVOT - 26 + DROP, PIVOT - 26 - DROP];

/** The game's icon: a lion watches a balance. At first the weight is down and the plum is up. Then both are level for a moment. */
export const comparingIcon = icon({
  sky: ['#efe3ff', '#c3a6f8'],
  ground: [...lion.body, flat(0, 130, 300, 120, '#f0bd7f')],
  parts: [
    ...lion.face,
    { name: 'beam', at: [0, PIVOT], shapes: placed([{ d: box(0, 0, 176, 12, 6), fill: '#ff8f5c', ...EDGE }], { y: PIVOT, turn: -TILT }) },
    {
      name: 'post',
      at: [0, 110],
      shapes: [
        { d: smooth('-9 72!, 9 72!, 16 98, 40 112!, -40 112!, -16 98'), fill: '#ff8f5c', ...EDGE },
        { d: ellipse(0, PIVOT, 13), fill: '#ffe14a', ...EDGE },
      ],
    },
    { name: 'weight', at: [-82, LEFT], on: 'left', shapes: miniature(partsOf(weight, ['weight']), { x: -82, y: LEFT, scale: 0.68 }) },
    ...actor('plum', { x: 80, y: RIGHT + 2, scale: 0.14 }, foodPortrait('plum_pink'), 'right'),
    pan('left', -82, LEFT),
    pan('right', 80, RIGHT),
  ],
  play: clip(
    2.6,
    hold('beam.turn', 0, 2.6, TILT, 0.7),
    hold('left.y', 0, 2.6, -DROP, 0.7),
    hold('right.y', 0, 2.6, DROP, 0.7),
    ...['lion', 'plum'].map((name) => laugh(name, 0.7, 1.9)),
  ),
});
