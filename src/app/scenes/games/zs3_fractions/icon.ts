import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { numeral } from '#workshop/scenery/digits';
import { icon } from '#workshop/scenery/icon';
import { sliceOf, wholePizza } from '#workshop/scenery/pizza';
import { flat } from '#workshop/scenery/plain';

const pizza = wholePizza('salami', 'green_pepper');
const MIDDLE = { x: -36, y: 12 };
const fill = '#7a45ff';
const SLICES = 8;
const ANGLE = 360 / SLICES;

/** Returns a slice of the pizza. `i` is its index, clockwise from the top. `out` is its distance from the pizza's centre. */
const slice = (i: number, out: number) => {
  const way = ((i + 0.5) * ANGLE * Math.PI) / 180;
  return placed(sliceOf(pizza, i * ANGLE, (i + 1) * ANGLE), {
    x: MIDDLE.x + Math.sin(way) * out,
    y: MIDDLE.y - Math.cos(way) * out,
    scale: 0.185,
  });
};

/** The game's icon: a pizza in eight equal slices. One slice moves away from the others, and the fraction 1/8 next to it grows for a moment. */
export const fractionsIcon = icon({
  sky: ['#ffb8bd', '#ffe6e4'],
  ground: Array.from({ length: SLICES }, (_, i) => (i === 1 ? [] : slice(i, 11))).flat(),
  parts: [
    { name: 'slice', at: [MIDDLE.x, MIDDLE.y], shapes: slice(1, 34) },
    {
      name: 'fraction',
      at: [98, 50],
      shapes: [
        ...placed(numeral(1, 46, { fill }), { x: 98, y: 16 }),
        flat(98, 50, 46, 9, '#4b2a8f', 4),
        ...placed(numeral(SLICES, 46, { fill }), { x: 98, y: 84 }),
      ],
    },
  ],
  play: clip(
    1.6,
    move({
      'slice.x': '0 0, 0.4 14, 1.1 14, 1.5 0',
      'slice.y': '0 0, 0.4 -6, 1.1 -6, 1.5 0',
      'fraction.wide': '0 1, 0.4 1, 0.7 1.25, 1.1 1',
      'fraction.high': '0 1, 0.4 1, 0.7 1.25, 1.1 1',
    }),
  ),
});
