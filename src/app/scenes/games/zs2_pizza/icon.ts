/*
 * Draws the game's icon from ready-made workshop scenery. The pizza is built at a large size and
 * then shrunk by `miniature`, as is the rolling pin, and a short clip swings the pin sideways and
 * makes the pizza pulse.
 */
import { around } from '#workshop/figures/arranged';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { pulse } from '#workshop/figures/tracks';
import { rollingPin } from '#workshop/scenery/baking';
import { checkedCloth, icon, miniature } from '#workshop/scenery/icon';
import { crust, SAUCES, sauce } from '#workshop/scenery/pizza';
import { toppings } from '#workshop/scenery/toppings';

/**
 * Mushrooms start above the centre and leaves below it. With three of each spread around the
 * circle, the two kinds alternate every 60 degrees.
 */
const pizza = [
  ...crust(449, true),
  ...sauce(449, SAUCES.tomato),
  ...around(3, () => placed(toppings.mushroom, { y: -220, scale: 1.5 })),
  ...around(3, () => placed(toppings.leaf, { y: 220, scale: 1.4 })),
];

/** The game's icon: a rolling pin rolls next to a red pizza on the chequered cloth. */
export const pizzaIcon = icon({
  sky: ['#f2f7ff', '#f2f7ff'],
  ground: checkedCloth('#6fa5f566'),
  parts: [
    { name: 'pizza', at: [0, -12], shapes: miniature(pizza, { y: -12, scale: 0.19 }) },
    { name: 'pin', at: [0, 72], shapes: miniature(rollingPin(820, 140), { y: 72, scale: 0.31, turn: -10 }) },
  ],
  play: clip(1.8, swing('pin.y', 0, 1.4, 2, -50, 0), pulse('pizza', 0.2, 1.8, 2, 1.07)),
});
