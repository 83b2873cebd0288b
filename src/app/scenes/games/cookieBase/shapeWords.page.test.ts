/*
 * Checks that the colour word takes the gender that the shape's name has in each language, and
 * that the two words come in that language's order.
 */
import { expect, test } from 'vitest';
import { phraseOf } from './shapeWords.ts';

test.each([
  ['en', 'star', 'colour_it_blue shape_star'],
  ['ru', 'star', 'colour_she_blue shape_star'],
  ['ru', 'heart', 'colour_it_blue shape_heart'],
  ['de', 'star', 'colour_he_blue shape_star'],
  ['de', 'romb', 'colour_she_blue shape_romb'],
  ['de', 'oval', 'colour_it_blue shape_oval'],
  ['uk', 'circle', 'colour_he_blue shape_circle'],
  ['fr', 'star', 'shape_star colour_she_blue'],
  ['es', 'heart', 'shape_heart colour_he_blue'],
  ['id', 'star', 'shape_star colour_it_blue'],
] as const)('in %s a blue %s is "%s"', (language, type, words) => {
  // The rows leave out the prefix `sound_`. Colour 0 has to stay the index of blue in
  // `cookieColors`.
  expect(phraseOf({ type, color: 0 }, language)).toEqual(words.split(' ').map((word) => `sound_${word}`));
});
