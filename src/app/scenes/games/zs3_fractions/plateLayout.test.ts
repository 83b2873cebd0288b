/*
 * Checks the layout for 2 to 10 plates on three screen widths, 27 cases in all, at a height of
 * 1080. The first test looks at where plates rest, the second at the arms that hold them.
 */
import { expect, test } from 'vitest';
import { vec2 } from '#engine/utils/vec2';
import { PIZZA_RADIUS, PLATE_RADIUS } from '../fractionsBase/config.ts';
import { layPlates, tableFor } from './plateLayout.ts';

const cases = [1440, 1920, 2400].flatMap((width) => [2, 3, 4, 5, 6, 7, 8, 9, 10].map((count) => ({ width, count })));

test.each(cases)(
  '$count plates rest on a screen of $width, clear of the pizza, and none hides the middle of another',
  ({ width, count }) => {
    const { pizzaX, scale } = tableFor(count);
    const rests = layPlates(count, width, 1080).map(({ rest }) => rest);
    expect(rests).toHaveLength(count);
    for (const [i, rest] of rests.entries()) {
      // Rest positions are unscaled and relative to the middle of the screen, so the plate's outer
      // edge is scaled before it is compared with half the screen.
      expect((Math.abs(rest.x) + PLATE_RADIUS) * scale).toBeLessThan(width / 2);
      expect((Math.abs(rest.y) + PLATE_RADIUS) * scale).toBeLessThan(540);
      expect(vec2.distance(rest, { x: pizzaX, y: 0 })).toBeGreaterThan(PIZZA_RADIUS + PLATE_RADIUS);
      // Plates may overlap, since 1.6 radii is less than two, but each centre stays outside the
      // other plate.
      for (const other of rests.slice(i + 1)) expect(vec2.distance(rest, other)).toBeGreaterThan(1.6 * PLATE_RADIUS);
    }
  },
);

test.each(cases)('none of $count arms lies under a button on a screen of $width', ({ width, count }) => {
  const { scale } = tableFor(count);
  for (const { rest, handAngle } of layPlates(count, width, 1080)) {
    const along = { x: Math.cos((handAngle * Math.PI) / 180), y: Math.sin((handAngle * Math.PI) / 180) };
    // Samples the arm every 20 units along its length, on its middle line and 80 to either side,
    // just within the half thickness of 88 that the layout assumes.
    for (let far = 100; far < 700; far += 20)
      for (const aside of [-80, 0, 80]) {
        const x = width / 2 + scale * (rest.x + far * along.x - aside * along.y);
        const y = 540 + scale * (rest.y + far * along.y + aside * along.x);
        // These rectangles lie slightly inside the ones in `BUTTONS`, so the layout keeps a small
        // margin.
        const isUnderButton = y > 10 && y < 68 && ((x > 55 && x < 135) || (x > width - 277 && x < width - 55));
        expect(isUnderButton, `plate at ${Math.round(rest.x)}, ${Math.round(rest.y)}, arm at ${handAngle}`).toBe(false);
      }
  }
});
