import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { numeral } from '#workshop/scenery/digits';
import { icon } from '#workshop/scenery/icon';
import { sliceOf, wholePizza } from '#workshop/scenery/pizza';
import { flat } from '#workshop/scenery/plain';

const pizza = wholePizza('salami', 'green_pepper');
const spot = { x: -42, y: 22, scale: 0.185 };
const fill = '#7a45ff';

/** A quarter leaves the pizza, and its fraction jumps. */
export const fractionsIcon = icon({
  sky: ['#ffb8bd', '#ffe6e4'],
  parts: [
    { name: 'pizza', at: [-42, 22], shapes: placed(sliceOf(pizza, 90, 360), spot) },
    { name: 'quarter', at: [-42, 22], shapes: placed(sliceOf(pizza, 0, 90), { ...spot, x: -34, y: 14 }) },
    {
      name: 'fraction',
      at: [88, 14],
      shapes: [
        ...placed(numeral(1, 62, { fill }), { x: 88, y: -32 }),
        flat(88, 14, 58, 11, '#4b2a8f', 5),
        ...placed(numeral(4, 62, { fill }), { x: 88, y: 60 }),
      ],
    },
  ],
  play: clip(
    1.6,
    move({
      'quarter.x': '0 0, 0.4 12, 1.1 12, 1.5 0',
      'quarter.y': '0 0, 0.4 -26, 1.1 -26, 1.5 0',
      'fraction.wide': '0 1, 0.4 1, 0.7 1.25, 1.1 1',
      'fraction.high': '0 1, 0.4 1, 0.7 1.25, 1.1 1',
    }),
  ),
});
