import { expect, test } from 'vitest';
import { vec2 } from '#engine/utils/vec2';
import { PIZZA_RADIUS, PLATE_RADIUS } from '../fractionsBase/config';
import { layPlates, tableFor } from './plateLayout';

const cases = [1440, 1920, 2400].flatMap((width) => [2, 3, 4, 5, 6, 7, 8, 9, 10].map((count) => ({ width, count })));

test.each(cases)(
  '$count plates rest on a screen of $width, clear of the pizza, and none hides the middle of another',
  ({ width, count }) => {
    const { pizzaX, scale } = tableFor(count);
    const rests = layPlates(count, width, 1080).map(({ rest }) => rest);
    expect(rests).toHaveLength(count);
    for (const [i, rest] of rests.entries()) {
      expect((Math.abs(rest.x) + PLATE_RADIUS) * scale).toBeLessThan(width / 2);
      expect((Math.abs(rest.y) + PLATE_RADIUS) * scale).toBeLessThan(540);
      expect(vec2.distance(rest, { x: pizzaX, y: 0 })).toBeGreaterThan(PIZZA_RADIUS + PLATE_RADIUS);
      for (const other of rests.slice(i + 1)) expect(vec2.distance(rest, other)).toBeGreaterThan(1.6 * PLATE_RADIUS);
    }
  },
);
