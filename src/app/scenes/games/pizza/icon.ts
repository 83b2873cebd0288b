import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { roundPlate } from '#workshop/scenery/baking';
import { icon } from '#workshop/scenery/icon';
import { sliceOf, wholePizza } from '#workshop/scenery/pizza';

const pizza = wholePizza('egg', 'black_olive', 'tomato', 'leaf');
const half = (name: string, from: number, x: number) => ({
  name,
  at: [0, 6] as const,
  shapes: placed(sliceOf(pizza, from, from + 180), { x, y: 6, scale: 0.2, turn: 14 }),
});

/** Two halves part on their plate, and come together again. */
export const pizzaIcon = icon({
  sky: ['#ffe27a', '#fff4c4'],
  ground: placed(roundPlate(216, '#8f7be8'), { y: 6, scale: 0.5 }),
  parts: [half('left', 180, -3), half('right', 0, 3)],
  play: clip(
    1.6,
    move({
      'left.x': '0 0, 0.4 -26, 1 -26, 1.4 0',
      'right.x': '0 0, 0.4 26, 1 26, 1.4 0',
      'left.turn': '0 0, 0.4 -10, 0.7 4, 1 -10, 1.4 0',
      'right.turn': '0 0, 0.4 10, 0.7 -4, 1 10, 1.4 0',
    }),
  ),
});
