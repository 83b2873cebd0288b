/*
 * Draws a phone with four numbered keys, a green receiver and a strawberry character on a meadow,
 * and animates them in one clip that addresses the parts by name.
 */
import { foodPortrait } from '#components/pers/portrait';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { NUMBER_COLORS, numeral } from '#workshop/scenery/digits';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { area, flat } from '#workshop/scenery/plain';
import { GREEN, phoneCase, receiver, round } from './pictures/phone.ts';

const [X, Y] = [42, 18];

const keys = [1, 2, 3, 4].flatMap((n, i) => {
  // The parity of `i` picks the column, and `i < 2` the upper row. The digit 3 has `i` = 2, so it
  // lands at x = 42 - 28 = 14 and y = 18 + 35 = 53, the lower left.
  const [x, y] = [X + (i % 2 ? 28 : -28), Y + (i < 2 ? -35 : 35)];
  return [flat(x, y, 52, 64, NUMBER_COLORS[n]!, 10), ...placed(numeral(n, 46, { fill: '#ffffff' }), { x, y })];
});

export const telephoneIcon = icon({
  sky: ['#8fd0f8', '#e6f5fd'],
  ground: [area(-150, 84, 150, 200, '#a5dc7e', '#8fd06a')],
  parts: [
    { name: 'phone', at: [X, 100], shapes: [...placed(phoneCase, { x: X, y: Y, scale: 0.13 }), ...keys] },
    { name: 'call', at: [-72, -42], shapes: placed([round(80, GREEN), ...receiver()], { x: -72, y: -42, scale: 0.45 }) },
    ...actor('caller', { x: -76, y: 104, scale: 0.16 }, foodPortrait('strawberry')),
  ],
  play: clip(1.7, swing('phone.turn', 0, 0.9, 5, 4), swing('call.turn', 0, 0.9, 5, 20), cheer('caller', 0.8, 1.7, 18)),
});
