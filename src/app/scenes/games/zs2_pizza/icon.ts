import { friendPortrait } from '#components/friend/portrait';
import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { sliceOf, wholePizza } from '#workshop/scenery/pizza';
import { area } from '#workshop/scenery/plain';

const pizza = wholePizza('salami', 'leaf', 'salami', 'mushroom');
const spot = { x: -46, y: 20, scale: 0.19 };

/** A slice leaves the pizza for a cat. */
export const pizzaIcon = icon({
  sky: ['#9cc4fb', '#e2efff'],
  ground: [area(-150, 70, 150, 200, '#fff3dc', '#ffe2b0')],
  parts: [
    ...actor('cat', { x: 68, y: 26, scale: 0.17 }, friendPortrait('cat')),
    { name: 'pizza', at: [-46, 20], shapes: placed(sliceOf(pizza, 90, 405), spot) },
    { name: 'slice', at: [-46, 20], shapes: placed(sliceOf(pizza, 45, 90), { ...spot, x: -38, y: 17 }) },
  ],
  play: clip(
    1.8,
    move({
      'slice.x': '0 0, 0.5 24, 1.2 24, 1.7 0',
      'slice.y': '0 0, 0.5 14, 1.2 14, 1.7 0',
      'cat.turn': '0 0, 0.6 -7, 0.9 4, 1.2 -5, 1.6 0',
    }),
    laugh('cat', 0.5, 1.5),
  ),
});
