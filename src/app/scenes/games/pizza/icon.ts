/*
 * Draws and animates the game's icon from the same pizza, cut into two halves that travel down to
 * the babies and back. The clip addresses the parts by name, so a renamed part needs the same
 * change in its tracks.
 */
import { babyPortrait } from '#components/mascot/portrait';
import { clip, hold, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { roundPlate } from '#workshop/scenery/baking';
import { bust, icon, laugh } from '#workshop/scenery/icon';
import { sliceOf, wholePizza } from '#workshop/scenery/pizza';

const pizza = wholePizza('egg', 'black_olive', 'tomato', 'leaf');
const MIDDLE = { y: -30, scale: 0.145 };
/**
 * The half that starts at 180 covers 180 to 360 and is the left one. It rests at x -6, and the
 * clip shifts it by -66 to -72, exactly above the baby on that side.
 */
const half = (name: string, from: number, x: number) => ({
  name,
  at: [x, MIDDLE.y] as const,
  shapes: placed(sliceOf(pizza, from, from + 180), { ...MIDDLE, x }),
});
/**
 * The names come out as `baby-1` and `baby1`, which are the names that `laugh` gets below.
 */
const babies = [-1, 1].map((way) => bust(`baby${way}`, { x: way * 72, y: 186, scale: 0.3 }, babyPortrait()));

/** The game's icon: two babies wait below a plate, and each gets its half of the pizza. */
export const pizzaIcon = icon({
  sky: ['#ffe27a', '#fff4c4'],
  ground: [...placed(roundPlate(216, '#8f7be8'), { ...MIDDLE, scale: 0.38 }), ...babies.flatMap(({ body }) => body)],
  parts: [...babies.flatMap(({ face }) => face), half('left', 180, -6), half('right', 0, 6)],
  play: clip(
    1.8,
    ...['left', 'right'].flatMap((name, i) => [
      hold(`${name}.x`, 0.1, 1.7, i ? 66 : -66, 0.4),
      hold(`${name}.y`, 0.1, 1.7, 138, 0.4),
      ...['wide', 'high'].map((way) => move({ [`${name}.${way}`]: '0.1 1, 0.5 0.7, 1.3 0.7, 1.7 1' })),
    ]),
    laugh('baby-1', 0.3, 1.7),
    laugh('baby1', 0.3, 1.7),
  ),
});
