import { expect, test } from 'vitest';
import { vec2 } from '#engine/utils/vec2';
import { CUT, PIZZA_RADIUS, PLATE_RADIUS } from './config.ts';
import { HEAD, seatsFor, tableFor } from './seats.ts';

const cases = [1440, 1920, 2400].flatMap((width) => [2, 3, 4, 5, 6, 7, 8, 9, 10].map((count) => ({ width, count })));

test.each(cases)(
  '$count guests are fully visible on a screen of $width, and cover neither the pizza nor each other',
  ({ width, count }) => {
    const { pizzaX, scale } = tableFor(count);
    const guests = seatsFor(count, width).map(({ rest }) => [
      { ...rest, radius: PLATE_RADIUS },
      ...[HEAD.wide, HEAD.high].map(({ y, radius }) => ({ x: rest.x, y: rest.y + y, radius })),
    ]);
    expect(guests).toHaveLength(count);
    for (const [i, guest] of guests.entries()) {
      const others = [{ x: pizzaX, y: 0, radius: PIZZA_RADIUS + CUT.out }, ...guests.slice(i + 1).flat()];
      for (const part of guest) {
        expect((Math.abs(part.x) + part.radius) * scale).toBeLessThan(width / 2);
        expect((Math.abs(part.y) + part.radius) * scale).toBeLessThan(540);
        for (const other of others) expect(vec2.distance(part, other)).toBeGreaterThan(part.radius + other.radius);
      }
    }
  },
);
