/*
 * Draws a small looping picture of the game, in which a barrel shoots a ball at a balloon that
 * carries a laughing rider. The parts are listed from back to front, and the clip moves them by
 * name, so a renamed part must be renamed in the clip too. The barrel, the envelope and the ink
 * come from the pictures of the game itself.
 */
import { foodPortrait } from '#components/pers/portrait';
import { ellipse } from '#workshop/drawing/path';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { sized } from '#workshop/figures/tracks';
import { numeral } from '#workshop/scenery/digits';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { cloud } from '#workshop/scenery/sky';
import { wheel } from '#workshop/scenery/vehicle';
import { barrel, envelope, INK } from './pictures/toys.ts';

/**
 * The ball flies 84 to the right and 84 up between 0.2 and 0.5 s, from (-66, 60) to (18, -24), and
 * shrinks to nothing by 0.6 s. It returns at 1.4 s while its size is still 0, so the jump back is
 * not seen.
 */
export const funShootingIcon = icon({
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [cloud(-70, -50, 0.3), area(-150, 92, 150, 200, '#fdeec0', '#f7dc9c')],
  parts: [
    {
      name: 'balloon',
      at: [54, -44],
      shapes: [
        { d: 'M54 10V50', line: 3, lineColor: INK },
        ...placed(envelope, { x: 54, y: -44, scale: 0.33 }),
        ...placed(numeral(3, 62, { fill: '#ffe95c' }), { x: 54, y: -46 }),
      ],
    },
    ...actor('rider', { x: 54, y: 88, scale: 0.11 }, foodPortrait('pear'), 'balloon'),
    { name: 'ball', at: [-66, 60], shapes: [{ d: ellipse(-66, 60, 16), fill: '#5348b8', line: 3 }] },
    { name: 'barrel', at: [-70, 66], shapes: placed(barrel, { x: -92, y: 92, scale: 0.28, turn: 40 }) },
    wheel('wheel', [-72, 86], 22),
  ],
  play: clip(
    1.6,
    sized('barrel', '0 1, 0.15 0.85, 0.3 1.12, 0.5 1'),
    move({ 'ball.x': '0.2 0 line, 0.5 84, 1.4 84, 1.45 0', 'ball.y': '0.2 0 rise, 0.5 -84, 1.4 -84, 1.45 0' }),
    sized('ball', '0.5 1, 0.6 0, 1.5 0, 1.6 1'),
    swing('balloon.turn', 0.5, 1.6, 2, 10),
    laugh('rider', 0.5, 1.5),
  ),
});
