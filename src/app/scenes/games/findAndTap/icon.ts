/*
 * Draws the icon: a laughing lemon in a rocking saucer. The lemon comes between the cabin and the
 * hull in the list, so the hull covers its lower part, and both hang on the ship and move with it.
 */
import { foodPortrait } from '#components/pers/portrait';
import { ellipse } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { twinkle } from '#workshop/scenery/sky';
import { cabin, hull, LAMPS } from './pictures/saucer.ts';

/**
 * Shared by cabin and hull, which would come apart if they were placed differently.
 */
const SPOT = { y: -26, scale: 0.38 };
/**
 * Adds two lower lamps to the four of the game's saucer.
 */
const lamps = [...LAMPS, [-62, 256], [62, 256]].map(([x, y]) => ({ d: ellipse(x, y, 22), fill: '#fff3a0', line: 6 }));

export const findAndTapIcon = icon({
  sky: ['#10264f', '#2a8794'],
  ground: [...twinkle(-104, -24, 11), ...twinkle(100, -44, 13), { d: ellipse(0, 176, 220, 78), fill: '#fbc18d', line: 0 }],
  parts: [
    { name: 'ship', at: [0, 50], shapes: placed(cabin, SPOT) },
    ...actor('lemon', { y: 42, scale: 0.17 }, foodPortrait('lemon'), 'ship'),
    { name: 'hull', at: [0, 50], on: 'ship', shapes: placed([...hull('#45cfc0'), ...lamps], SPOT) },
  ],
  play: clip(1.8, swing('ship.turn', 0, 1.8, 2, 9), swing('ship.y', 0, 1.8, 1, -14, 4), laugh('lemon', 0.2, 1.6)),
});
