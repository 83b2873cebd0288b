import { expect, test } from 'vitest';
import { expectTraceable } from '#test/tracing';
import { candleSpots, NumberCakePaths, pieceSpots } from './digits.ts';

test.each([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])('the %i can be traced, and the cake has this many places for pieces and candles', (number) => {
  expectTraceable(NumberCakePaths[number]!);
  for (const spots of [pieceSpots(number), candleSpots(number)])
    expect(spots.filter(({ x, y }) => Math.hypot(x, y) < 420)).toHaveLength(number);
});
