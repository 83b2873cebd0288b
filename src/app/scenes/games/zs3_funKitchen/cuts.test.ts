/*
 * Checks that cutting a simple outline gives the expected number of pieces without losing area,
 * that random recipes keep to a fixed set of shares, and that foods and inside pictures match
 * exactly.
 */
import { expect, test } from 'vitest';
import { PersTypes } from '#components/pers/zs3PersConfig';
import type { Point } from '#engine/utils/busEvents';
import { named } from '#kit/cast/kinds';
import { type FoodName, foodKinds } from './config.ts';
import { cutsOf, edgesOf, partOf, reversed } from './cuts.ts';
import { insidePictures } from './pictures/insides.ts';
import { drawRecipes } from './recipe.ts';

const size = { width: 400, height: 200 };
/** The food has so few corners that a narrow wedge contains none of them. */
const food = [
  { x: 0, y: -100 },
  { x: 200, y: 0 },
  { x: 0, y: 100 },
  { x: -200, y: 0 },
];
/**
 * Shoelace formula, signed by the direction of the corners. Each edge of `food` adds 20000, so its
 * area is 80000 / 2 = 40000.
 */
const areaOf = (outline: Point[]) => edgesOf(outline).reduce((sum, { from, to }) => sum + from.x * to.y - to.x * from.y, 0) / 2;

test.each([
  ['round', 2, 4],
  ['round', 3, 6],
  ['tall', 2, 3],
  ['tall', 3, 4],
] as const)('%s food that is cut %i times falls into %i real pieces, and nothing is lost', (shape, count, expected) => {
  let pieces = [food];
  // A cut that misses a piece leaves one side empty, which is dropped, so three cuts of tall food
  // give 4 pieces instead of 8.
  for (const cut of cutsOf(shape, count, size))
    pieces = pieces.flatMap((piece) => [partOf(piece, cut), partOf(piece, reversed(cut))].filter((part) => !!part));
  const areas = pieces.map(areaOf);
  expect(areas).toHaveLength(expected);
  // Slivers would not change the sum below, so the smallest piece has its own limit.
  expect(Math.min(...areas)).toBeGreaterThan(2000);
  expect(areas.reduce((a, b) => a + b)).toBeCloseTo(areaOf(food));
});

test('the first two foods are cut a different number of times, and both dishes get a part of every food', () => {
  const seen = new Set<string>();
  // Draws are random, so many are needed for each share to turn up.
  for (let i = 0; i < 1000; i++) {
    const [round, tall] = drawRecipes(['round', 'tall', 'round']);
    expect(round!.cutLinesCount).not.toBe(tall!.cutLinesCount);
    seen.add(`round ${round!.left}+${round!.right}`).add(`tall ${tall!.left}+${tall!.right}`);
  }
  expect([...seen].sort()).toEqual([
    ...['1+3', '2+2', '3+1', '3+3', '4+2'].map((share) => `round ${share}`),
    ...['1+2', '1+3', '2+1', '2+2', '3+1'].map((share) => `tall ${share}`),
  ]);
});

test('each food has a picture of its inside', () => {
  const names = named(PersTypes, Object.keys(foodKinds) as FoodName[]).map(({ name }) => name);
  expect(Object.keys(insidePictures).sort()).toEqual(names.sort());
});
