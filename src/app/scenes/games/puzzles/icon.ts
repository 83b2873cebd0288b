import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { ellipse } from '#workshop/drawing/path';
import { clip, hold } from '#workshop/figures/motion';
import { placed, shadowOf } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { dish } from './pictures/beach.ts';

const SPOT = { x: -34, y: 100, scale: 0.27 };
const pear = foodPortrait('pear');

/** Above the eyes, with a knob, in the pear's own units. */
const CUT = 'M-142 -400H-36C-90 -510 90 -510 36 -400H142';
const piece = (to: number): Shape[] => [
  { d: `${CUT}H400V${to}H-400V-400Z`, fill: '#ffffff00', line: 0, inside: pear.body },
  { d: CUT, line: 11, lineColor: '#4a4416' },
];
/** How far the top lies from its place. */
const ASIDE = { x: 110, y: 36 };

/** A pear on a plate lacks its top, which lies beside it and slides into place. */
export const puzzlesIcon = icon({
  sky: ['#fde7b4', '#facf86'],
  ground: [
    { d: ellipse(0, -140, 260, 70), fill: '#74d0e8', line: 8, lineColor: '#ffffff', shade: 0 },
    ...placed(dish('#5cc2f0'), { x: SPOT.x, y: 18, scale: 0.53 }),
    ...placed(shadowOf(pear.body, '#bcc2d4'), SPOT),
  ],
  parts: [
    ...actor('pear', SPOT, { ...pear, body: piece(40) }),
    {
      name: 'top',
      at: [SPOT.x + ASIDE.x, SPOT.y + ASIDE.y - 108],
      shapes: placed(piece(-800), { ...SPOT, x: SPOT.x + ASIDE.x, y: SPOT.y + ASIDE.y }),
    },
  ],
  play: clip(2, hold('top.x', 0, 2, -ASIDE.x, 0.5), hold('top.y', 0, 2, -ASIDE.y, 0.5), laugh('pear', 0.5, 1.5)),
});
