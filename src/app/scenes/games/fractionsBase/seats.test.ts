import { expect, test } from 'vitest';
import { vec2 } from '#engine/utils/vec2';
import { BOARD_RADIUS } from './config.ts';
import { seatsFor, tableFor } from './seats.ts';

/** The outlines of a guest's plate, head and hat, as circles. `y` is relative to the centre of the plate. */
const GUEST = [
  { y: 0, radius: 141 },
  { y: -180, radius: 140 },
  { y: -312, radius: 36 },
];
/** The first guests never wear hats. */
const HATLESS = 5;
/** The least distance between guests, and between a guest and the pizza's board, before the table is scaled. */
const AIR = 20;
/** The area of the buttons in the upper corners of the screen, in pixels. */
const BUTTONS = { width: 277, height: 65 };

const cases = [1440, 1780, 2400].flatMap((width) => [2, 3, 4, 5, 6, 7, 8, 9, 10].map((count) => ({ width, count })));

test.each(cases)('$count guests have room around them on a screen of $width, and are not under the buttons', ({ width, count }) => {
  const { pizzaX, scale } = tableFor(count);
  const [right, top] = [width / 2 / scale, -540 / scale];
  const guests = seatsFor(count, width).map(({ rest }, i) =>
    GUEST.slice(0, i < HATLESS ? 2 : 3).map(({ y, radius }) => ({ x: rest.x, y: rest.y + y, radius })),
  );
  expect(guests).toHaveLength(count);
  for (const [i, guest] of guests.entries()) {
    const others = [{ x: pizzaX, y: 0, radius: BOARD_RADIUS }, ...guests.slice(i + 1).flat()];
    for (const part of guest) {
      const x = Math.abs(part.x);
      expect(x + part.radius).toBeLessThan(right);
      expect(Math.abs(part.y) + part.radius).toBeLessThan(-top);
      const button = { x: Math.max(x, right - BUTTONS.width / scale), y: Math.min(part.y, top + BUTTONS.height / scale) };
      expect(vec2.distance({ x, y: part.y }, button)).toBeGreaterThan(part.radius);
      for (const other of others) expect(vec2.distance(part, other)).toBeGreaterThan(part.radius + other.radius + AIR);
    }
  }
});
