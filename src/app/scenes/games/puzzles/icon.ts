import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { ellipse } from '#workshop/drawing/path';
import { clip, hold } from '#workshop/figures/motion';
import { placed, shadowOf } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { dish } from './pictures/beach.ts';

const SPOT = { x: -50, y: 74, scale: 0.225 };
const apple = foodPortrait('apple_red');

/** Path of the cut through the apple, in the units of the apple's drawing. The cut is above the eyes and has a knob, as in a jigsaw puzzle. */
const CUT = 'H-34C-84 -500 84 -500 34 -378H';
const piece = (to: number): Shape[] => [
  { d: `M-400 -378${CUT}400V${to}H-400Z`, fill: '#ffffff00', line: 0, inside: apple.body },
  { d: `M-268 -378${CUT}268`, line: 11, lineColor: '#5a1226' },
];
/** Offset of the apple's top from its place, while it lies next to the apple. */
const ASIDE = { x: 122, y: 98 };

/** The game's icon: an apple without its top stands on a plate. The top lies next to the apple and slides into place. */
export const puzzlesIcon = icon({
  sky: ['#fde7b4', '#facf86'],
  ground: [
    { d: ellipse(0, -140, 260, 70), fill: '#74d0e8', line: 8, lineColor: '#ffffff', shade: 0 },
    ...placed(dish('#5cc2f0'), { x: SPOT.x, y: 16, scale: 0.55 }),
    ...placed(shadowOf(apple.body, '#a6aecb'), SPOT),
  ],
  parts: [
    ...actor('apple', SPOT, { ...apple, body: piece(40) }),
    {
      name: 'top',
      at: [SPOT.x + ASIDE.x, SPOT.y + ASIDE.y - 108],
      shapes: placed(piece(-900), { ...SPOT, x: SPOT.x + ASIDE.x, y: SPOT.y + ASIDE.y }),
    },
  ],
  play: clip(2, hold('top.x', 0, 2, -ASIDE.x, 0.5), hold('top.y', 0, 2, -ASIDE.y, 0.5), laugh('apple', 0.5, 1.5)),
});
