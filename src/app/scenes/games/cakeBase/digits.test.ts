import { expect, test } from 'vitest';
import { expectTraceable } from '#test/tracing';
import { Stroke } from '../tracing/stroke.ts';
import { candleSpots, DECORATION, NumberCakePaths, pieceSpots } from './digits.ts';

test.each([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])('the %i can be traced, and the cake has this many places for pieces and candles', (number) => {
  expectTraceable(NumberCakePaths[number]!);
  for (const spots of [pieceSpots(number), candleSpots(number)])
    expect(spots.filter(({ x, y }) => Math.hypot(x, y) < 420)).toHaveLength(number);
});

/** Height and half the width of a candle with a scale of 1, including its flame, in the game with the larger candles. */
const CANDLE = { height: 235, half: 25 };

test.each([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])('on the cake with the %i, no candle and no flame touches a decoration', (number) => {
  for (const candle of candleSpots(number)) {
    for (const piece of pieceSpots(number)) {
      const y = Math.min(candle.y, Math.max(candle.y - CANDLE.height * candle.scale, piece.y));
      const apart = Math.hypot(candle.x - piece.x, y - piece.y);
      expect(apart).toBeGreaterThan(CANDLE.half * candle.scale + DECORATION * piece.scale);
    }
  }
});

test.each([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])('no decoration touches the %i', (number) => {
  const written = new Stroke(NumberCakePaths[number]!);
  const points = Array.from({ length: 401 }, (_, i) => written.at(i / 400));
  for (const piece of pieceSpots(number)) {
    const apart = Math.min(...points.map(({ x, y }) => Math.hypot(x - piece.x, y - piece.y)));
    expect(apart).toBeGreaterThan(written.config.outlineThickness + DECORATION * piece.scale + 8);
  }
});
