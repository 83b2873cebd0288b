/** Drawings and sounds that both pizza games share. */

import type { Shape } from '#workshop/drawing/paint';
import type { Sheet } from '#workshop/drawing/sheet';
import { dough, smokeParticle, trailParticle, tube } from '#workshop/scenery/baking';
import { crust, gratedCheese, meltedCheese, pizzaFrame, SAUCES, sauce, wheelFrame } from '#workshop/scenery/pizza';
import { biscuits, cocoa, curledKitten, napkin, platesWithFork, posy, sugarBowl, tablewareFrames } from '#workshop/scenery/tableware';
import { sauceBadges, toppingFrames } from '#workshop/scenery/toppings';
import { slide, softer } from '#workshop/sound/effects';
import { plop, rolling, sizzle, squirt } from '#workshop/sound/kitchenSounds';
import { systemSounds } from '#workshop/sound/systemSounds';
import { BAKING, toppingNames } from './config.ts';

const RADIUS = 449;

const FLAVOURS: [color: string, badge: Shape[]][] = [
  [SAUCES.orange, sauceBadges.carrot],
  [SAUCES.tomato, sauceBadges.tomato],
  [SAUCES.pesto, sauceBadges.basil],
];

/** Returns a sheet with the pizza in all its states and the game's `own` pictures. All names get the prefix. */
export function pizzaSheet(prefix: string, toppingSize: number, paint: string, own: Sheet): Sheet {
  const frames: Sheet = {
    dough_0: pizzaFrame(225, dough(208, 1), 1.2),
    dough_1: pizzaFrame(387, dough(364, 0.4)),
    dough_2: pizzaFrame(499, dough(472, 0.1), 0.7),
    dough_3: pizzaFrame(RADIUS, crust(RADIUS, false)),
    dough_4: pizzaFrame(RADIUS, crust(RADIUS, true), 0.9),
    sauce_flare: pizzaFrame(400, gratedCheese(RADIUS), 0.7),
    melted_cheese: pizzaFrame(400, meltedCheese(RADIUS)),
    ...Object.fromEntries(
      FLAVOURS.flatMap(([color, badge], i) => [
        [`sauce_${i}`, pizzaFrame(406, sauce(RADIUS, color), 0.6)],
        [`tube_${i}`, tube(color, badge)],
      ]),
    ),
    ...toppingFrames('topping_', toppingNames, toppingSize),
    ...toppingFrames('topping_grey_', toppingNames, toppingSize, { marks: true }),
    wheel: wheelFrame(paint),
    ...tablewareFrames({
      posy: posy(['#f9c4cc', '#fff6f0', '#fbe0a8']),
      napkin: napkin(),
      cocoa: cocoa(),
      biscuits: biscuits(),
      kitten: curledKitten(),
      sugar: sugarBowl(),
      plates: platesWithFork(),
    }),
    smoke_particle: smokeParticle,
    trail_particle: trailParticle,
    ...own,
  };
  return Object.fromEntries(Object.entries(frames).map(([name, frame]) => [prefix + name, frame]));
}

export const pizzaSounds = {
  pizza_correct_short: systemSounds.system_correct_short,
  pizza_system_cling_single: softer(0.6, systemSounds.system_cling_single),
  pizza_system_whoosh: systemSounds.system_whoosh,
  pizza_system_slide: softer(0.6, slide()),
  pizza_enter: plop(),
  pizza_baking: sizzle(BAKING.ms / 1000),
  pizza_bottle_uncork: squirt(),
  pizza_rolling: rolling(),
};
