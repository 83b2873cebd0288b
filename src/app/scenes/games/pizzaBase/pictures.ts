/** Drawings and sounds that both pizza games share. */

import type { Shape } from '#workshop/drawing/paint';
import { join, thick } from '#workshop/drawing/path';
import { type Frame, prefixed, type Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { dough, smokeParticle, trailParticle, tube } from '#workshop/scenery/baking';
import { cheeseCrumbs } from '#workshop/scenery/cheese';
import { crust, meltedCheese, pizzaFrame, SAUCES, sauce, wheelFrame } from '#workshop/scenery/pizza';
import { sauceBadges, toppingFrames, toppings } from '#workshop/scenery/toppings';
import { slide, softer } from '#workshop/sound/effects';
import { plop, rolling, sizzle, squirt } from '#workshop/sound/kitchenSounds';
import { systemSounds } from '#workshop/sound/systemSounds';
import { BAKING, toppingNames } from './config.ts';
import type { Variant } from './variant.ts';

const RADIUS = 449;

const FLAVOURS: [color: string, badge: Shape[]][] = [
  ['#ff8f3c', sauceBadges.carrot],
  [SAUCES.tomato, sauceBadges.tomato],
  [SAUCES.pesto, sauceBadges.basil],
];

/** An empty place for a topping: a pale picture of it with a white rim. */
function mark(name: (typeof toppingNames)[number], size: number, scale: number): Frame {
  const topping: readonly Shape[] = toppings[name];
  const outline = join(...topping.map(({ d, fill, line = 0 }) => (fill ? d : thick(d, line))));
  const shapes: Shape[] = [
    { d: outline, fill: '#ffffff', line: 16, lineColor: '#ffffff', shade: 0 },
    ...topping.map((shape) => ({ ...shape, alpha: 0.42 })),
  ];
  return { size: [size + 12, size + 12], scale, shapes: placed(shapes, { scale: size / 160 }) };
}

/**
 * Returns a sheet with the pizza in all its states and the game's `own` pictures. All names get the prefix. The sheet leaves the graphics card when the
 * pizza is cut, so it must not have pictures that are shown later.
 */
export const cookingSheet = ({ prefix, toppingScale }: Variant, toppingSize: number, own: Sheet): Sheet =>
  prefixed(prefix, {
    dough_0: pizzaFrame(225, dough(208, 1), 1.2),
    dough_1: pizzaFrame(387, dough(364, 0.4)),
    dough_2: pizzaFrame(499, dough(472, 0.1), 0.7),
    dough_3: pizzaFrame(RADIUS, crust(RADIUS, false)),
    dough_4: pizzaFrame(RADIUS, crust(RADIUS, true), 0.9),
    sauce_flare: pizzaFrame(400, cheeseCrumbs(RADIUS - 86), 0.7),
    melted_cheese: pizzaFrame(400, meltedCheese(RADIUS)),
    ...Object.fromEntries(
      FLAVOURS.flatMap(([color, badge], i) => [
        [`sauce_${i}`, pizzaFrame(406, sauce(RADIUS, color), 0.6)],
        [`tube_${i}`, tube(color, badge)],
      ]),
    ),
    ...toppingFrames('topping_', toppingNames, toppingSize, toppingScale),
    ...Object.fromEntries(toppingNames.map((name) => [`topping_grey_${name}`, mark(name, toppingSize, 0.75 * toppingScale)])),
    ...own,
  });

/** Returns a sheet with what the child needs once the pizza is baked, and the game's `own` pictures. All names get the prefix. */
export const servingSheet = ({ prefix }: Variant, paint: string, own: Sheet): Sheet =>
  prefixed(prefix, {
    wheel: wheelFrame(paint),
    smoke_particle: smokeParticle,
    trail_particle: trailParticle,
    ...own,
  });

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
