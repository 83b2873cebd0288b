/*
 * Draws the animated icon of the game: three pieces of food in a shopping cart under a large 3.
 * The animation finds the parts by name, so a renamed part has to be renamed in `play` too.
 */
import { foodPortrait } from '#components/pers/portrait';
import { clip, hold, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { numeral } from '#workshop/scenery/digits';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { wheel } from '#workshop/scenery/vehicle';
import { basket } from './pictures/cart.ts';
import { INK } from './pictures/machine.ts';

/**
 * The x positions are 64 apart around 6, which is also the x of the cart and the numeral.
 */
const APPLES = [-58, 6, 70];

/**
 * The pieces cheer one after another, from 0, 0.35 and 0.7, for 0.8 each, so their moves overlap.
 * The numeral swings from 1 to the end at 1.9.
 */
export const shopIcon = icon({
  sky: ['#c8ee94', '#effbd9'],
  ground: [area(-150, 92, 150, 200, '#fff3da', '#f7e2bd')],
  parts: [
    {
      name: 'cart',
      at: [0, 108],
      shapes: placed([...basket('M-252 -226L-286 -186'), ...[-160, 165].flatMap((x) => wheel('', [x, -34], 42).shapes!)], {
        x: 6,
        y: 112,
        scale: 0.42,
      }),
    },
    ...APPLES.flatMap((x, i) => actor(`apple_${i}`, { x, y: 62, scale: 0.105 }, foodPortrait('tomato'), 'cart')),
    { name: 'three', at: [6, -54], shapes: placed(numeral(3, 84, { fill: '#ffcb3d', line: 5, lineColor: INK }), { x: 6, y: -54 }) },
  ],
  play: clip(
    1.9,
    ...APPLES.map((_, i) => cheer(`apple_${i}`, i * 0.35, i * 0.35 + 0.8, 22)),
    swing('three.turn', 1, 1.9, 2, 14),
    hold('cart.x', 0, 1.9, 8, 0.6),
  ),
});
