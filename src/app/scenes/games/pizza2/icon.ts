import { clip, hold, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { roundPlate } from '#workshop/scenery/baking';
import { icon, miniature } from '#workshop/scenery/icon';
import { sliceOf, wholePizza } from '#workshop/scenery/pizza';
import { twinkle } from '#workshop/scenery/sky';
import { PLATE_RADIUS } from '../fractionsBase/config.ts';
import { guests } from './pictures/guests.ts';

const pizza = wholePizza('salami', 'leaf', 'salami', 'tomato');
const PIZZA = { x: -56, y: 28, scale: 0.17 };
const GUEST = { x: 66, y: 50, scale: 0.46 };
/** Position of the slice's tip on the plate. */
const TIP = { x: GUEST.x, y: 12 };
const { body, hands } = guests[1]!;

/** The game's icon: a visitor from space has a slice on its plate. The slice flies back to the pizza, and returns. */
export const slicesIcon = icon({
  sky: ['#4a45b0', '#c08ad8'],
  ground: [
    ...twinkle(-34, -76, 13),
    ...miniature(roundPlate(212, '#5fd4e0'), { ...PIZZA, scale: 0.39 }),
    ...[90, 150, 210, 270, 330].flatMap((from) => placed(sliceOf(pizza, from, from + 60), PIZZA)),
  ],
  parts: [
    { name: 'guest', at: [GUEST.x, GUEST.y], shapes: miniature([...body, ...roundPlate(PLATE_RADIUS, '#ffc23d'), ...hands], GUEST) },
    { name: 'slice', at: [TIP.x, TIP.y], shapes: placed(sliceOf(pizza, 30, 90), { ...PIZZA, ...TIP, turn: 120 }) },
  ],
  play: clip(
    1.7,
    hold('slice.x', 0, 1.3, PIZZA.x - TIP.x, 0.5),
    hold('slice.y', 0, 1.3, PIZZA.y - TIP.y, 0.5),
    hold('slice.turn', 0, 1.3, -120, 0.5),
    swing('guest.turn', 0.9, 1.7, 2, 6),
  ),
});
