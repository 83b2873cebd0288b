/*
 * Builds the icon from the tree and star drawings of the game itself, reduced to 0.27 and 0.36.
 * One table drives the rest: each row gives a bauble and a character attached to it by name, and
 * the clip derives its names from the same rows.
 */
import { foodPortrait } from '#components/pers/portrait';
import { ellipse } from '#workshop/drawing/path';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { snowdrift, snowflake } from '#workshop/scenery/snow';
import { fir, topStar } from './pictures/tree.ts';

/**
 * The radius also sets the character's place and size: r = 35 at y = 58 gives y = 84.6 and a scale
 * of about 0.1. The row number delays the swing by 0.2 each, so the last bauble moves from 0.4 to
 * 1.5, within the clip of 1.8.
 */
const BAUBLES = [
  { x: 0, y: -12, r: 30, color: '#ffc53d', food: 'orange' },
  { x: -42, y: 58, r: 35, color: '#ff6b7a', food: 'strawberry' },
  { x: 42, y: 58, r: 35, color: '#5fb8f0', food: 'pear' },
] as const;

/** Icon on the games map: three characters hang in the tree, each in its own bauble. */
export const christmasIcon = icon({
  sky: ['#8a78d2', '#ffd0d6'],
  ground: [
    ...snowflake(92, -48, 18),
    ...snowflake(-96, -40, 14),
    ...snowdrift(-60, 156, 1.3),
    ...snowdrift(80, 160, 1.3),
    ...placed(fir, { y: 34, scale: 0.27 }),
  ],
  parts: [
    { name: 'star', at: [0, -84], shapes: placed(topStar, { y: -84, scale: 0.36 }) },
    ...BAUBLES.flatMap(({ x, y, r, color, food }) => [
      {
        name: `bauble_${food}`,
        at: [x, y - r] as const,
        shapes: [{ d: ellipse(x, y, r), fill: '#fffdf4', line: 5, lineColor: color, shade: 0.2 }],
      },
      ...actor(food, { x, y: y + r * 0.76, scale: r * 0.0029 }, foodPortrait(food), `bauble_${food}`),
    ]),
  ],
  play: clip(
    1.8,
    swing('star.turn', 0, 1.8, 3, 18),
    ...BAUBLES.flatMap(({ food }, i) => [
      move({ [`bauble_${food}.turn`]: `${i * 0.2} 0, ${i * 0.2 + 0.3} 12, ${i * 0.2 + 0.7} -10, ${i * 0.2 + 1.1} 0` }),
      laugh(food, i * 0.2 + 0.1, 1.6),
    ]),
  ),
});
