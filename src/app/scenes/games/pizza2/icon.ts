import { clip, hold } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { icon } from '#workshop/scenery/icon';
import { sliceOf, wholePizza } from '#workshop/scenery/pizza';
import { pizzaBox } from '../fractionsBase/pictures.ts';

const pizza = wholePizza('mushroom', 'tomato', 'pineapple', 'salami');

const sixths = [0, 1, 2, 3, 4, 5].map((i) => {
  const bearing = ((i * 60 + 30) * Math.PI) / 180;
  return { name: `slice_${i}`, from: i * 60, x: Math.sin(bearing), y: -Math.cos(bearing), time: i * 0.15 };
});

/** Six slices in their box move out, one after the other. */
export const slicesIcon = icon({
  sky: ['#77d1fe', '#d3f0ff'],
  ground: placed(pizzaBox('#e9c08a', '#f2665a'), { y: 8, scale: 0.215 }),
  parts: sixths.map(({ name, from, x, y }) => ({
    name,
    at: [0, 8],
    shapes: placed(sliceOf(pizza, from, from + 60), { x: 7 * x, y: 8 + 7 * y, scale: 0.185 }),
  })),
  play: clip(
    1.7,
    ...sixths.flatMap(({ name, x, y, time }) => [hold(`${name}.x`, time, time + 0.8, 16 * x), hold(`${name}.y`, time, time + 0.8, 16 * y)]),
  ),
});
