/** Drawings and sounds that both fractions games share. */

import type { Shape } from '#workshop/drawing/paint';
import { ellipse, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { roundPlate, smokeParticle, trailParticle } from '#workshop/scenery/baking';
import { cheeseCrumbs } from '#workshop/scenery/cheese';
import { crust, meltedCheese, pizzaFrame, sauce, wheelFrame } from '#workshop/scenery/pizza';
import { toppingFrames } from '#workshop/scenery/toppings';
import { slide, softer } from '#workshop/sound/effects';
import { soundFiles } from '#workshop/sound/files';
import { cutting, plop, sizzle, squirt } from '#workshop/sound/kitchenSounds';
import { systemSounds } from '#workshop/sound/systemSounds';
import { BAKING, PIZZA_RADIUS, PLATE_RADIUS, pizzaToppings } from './config.ts';
import { PLATE_IN_GUEST } from './seats.ts';
import type { Variant } from './variant.ts';

/**
 * Returns a sheet with the pizza in all its states and its toppings. The sheet leaves the graphics card when the pizza is cut, so a game must not add
 * pictures that are shown later.
 */
export function cookingSheet({ pictures, toppingScale }: Variant, sauces: readonly string[], toppingSize: number): Sheet {
  const radius = PIZZA_RADIUS;
  const toppings = toppingFrames(pictures.topping, [...pizzaToppings, 'salami'], toppingSize, toppingScale);
  const { [`${pictures.topping}salami`]: salami, ...others } = toppings;
  return {
    pizza2_dough_0: pizzaFrame(radius, crust(radius, false)),
    pizza2_dough_1: pizzaFrame(radius, crust(radius, true), 1),
    pizza2_melted_cheese: pizzaFrame(360, meltedCheese(radius)),
    ...Object.fromEntries(
      sauces.map((color, i) => [`pizza2_sauce_${i}`, pizzaFrame(366, [...sauce(radius, color), ...cheeseCrumbs(radius - 86)], 0.7)]),
    ),
    ...others,
    // The pieces of topping are turned at random. The sausage is shown as round slices, which look right at any angle.
    [`${pictures.topping}sausage`]: salami!,
  };
}

interface GuestDrawing {
  /** The guest behind its plate. */
  body: Shape[];
  /** The hands in front of the plate. */
  hands: Shape[];
}

const GUEST_HEIGHT = 312;
const guestFrame = (shapes: Shape[]): Frame => ({
  size: [320, GUEST_HEIGHT],
  scale: 1.25,
  shapes: placed(shapes, { y: (PLATE_IN_GUEST.y - 0.5) * GUEST_HEIGHT }),
});

/** A striped paper hat with a bobble. */
const partyHat: Shape[] = [
  {
    d: smooth('0 -32!, 33 29!, 0 38, -33 29!'),
    fill: '#ff6f9c',
    line: 6,
    shade: 0.5,
    inside: [{ d: 'M-36 20Q0 33 36 20M-28 -3Q0 8 28 -3', line: 9, lineColor: '#ffffff' }],
  },
  { d: ellipse(0, -33, 10), fill: '#ffd83d', line: 5 },
];

/** Returns a sheet with what the child needs once the pizza is baked: the guests, their plate and a pizza cutter. The plate's centre is (0, 0). */
export function servingSheet({ guests, pictures }: Variant, plate: string, drawings: GuestDrawing[]): Sheet {
  const side = 2 * PLATE_RADIUS + 36;
  return {
    ...Object.fromEntries(
      drawings.flatMap(({ body, hands }, i) => [
        [guests[i]!, guestFrame(body)],
        [`${guests[i]!}_hands`, { size: [290, 240], shapes: hands }],
      ]),
    ),
    [pictures.hat]: { size: [80, 100], shapes: partyHat },
    [pictures.plate]: { size: [side, side], shapes: roundPlate(PLATE_RADIUS, plate) },
    pizza2_wheel: wheelFrame(plate),
    [pictures.smoke]: smokeParticle,
    [pictures.trail]: trailParticle,
  };
}

export const fractionsSounds = {
  pizza2_system_slide: softer(0.6, slide()),
  pizza2_system_whoosh: systemSounds.system_whoosh,
  pizza2_system_cling_single: systemSounds.system_cling_single,
  pizza2_system_correct_short: systemSounds.system_correct_short,
  pizza2_sauce_impact: squirt(),
  pizza2_baking: sizzle(BAKING.ms / 1000),
  pizza2_impact: plop(),
};

export const fractionsLoops = { pizza2_cut: cutting(1) };

/** Returns the paths of the sounds above in a game's sound folder. The game needs them for the `packs` in its `art.ts`. */
export const soundsIn = (folder: string): string[] => soundFiles(folder, fractionsSounds, fractionsLoops);
