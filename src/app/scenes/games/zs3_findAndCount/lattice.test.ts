/*
 * Checks the planet grid and the saucer's evasion with plain points, without a scene. One test
 * flies the grid far enough for planets to re-enter many times; the others let `giveWay` play the
 * part of the game loop, which applies each step to the points until no step is left.
 */
import { expect, test } from 'vitest';
import type { Point } from '#engine/utils/busEvents';
import { vec2 } from '#engine/utils/vec2';
import { GivingWay } from '#kit/touch/givingWay';
import { PLANET_REACH, planetScale, ship, WOBBLE } from './config.ts';
import { firstPlaces, isAnyBehind, reentry } from './lattice.ts';

test.each([1440, 1920, 2400])(
  'at a width of %i the first view has three planets, and no flight makes planets touch or empties the view',
  (w) => {
    let places = firstPlaces(w, 1080);
    const inView = () => places.filter(({ x, y }) => x > 0 && x < w && y > 0 && y < 1080).length;
    expect(inView()).toBe(3);
    for (let i = 0; i < 400; i++) {
      // Each course lasts 40 steps of 260, which is 10400 and so longer than the widest world, 3 ×
      // 2400 = 7200.
      const course = 2.4 * Math.floor(i / 40);
      places = places
        .map(({ x, y }) => ({ x: x + 260 * Math.cos(course), y: y + 260 * Math.sin(course) }))
        .map((at) => reentry(at, w, 1080) ?? at);
      // `slice(0, k)` takes each pair once and leaves out a planet's distance to itself, which
      // would be 0.
      const gaps = places.flatMap((a, k) => places.slice(0, k).map((b) => Math.hypot(a.x - b.x, a.y - b.y)));
      expect(Math.min(...gaps)).toBeGreaterThan(2 * (PLANET_REACH + WOBBLE.radius) * planetScale(w));
      expect(inView()).toBeGreaterThanOrEqual(2);
    }
  },
);

/** Moves the view until the saucer hides no planet. Returns the distance that the view moves in each frame. */
function giveWay(places: Point[], w: number, flown = { x: 0, y: 0 }): Point[] {
  const saucer = { x: w / 2, y: 540 + ship.below };
  const givingWay = new GivingWay(() => [(way) => isAnyBehind(places, vec2.add(saucer, way), w)]);
  const steps: Point[] = [];
  for (let step = givingWay.step(16, flown); step; step = givingWay.step(16, flown)) {
    steps.push(step);
    expect(steps.length).toBeLessThan(200);
    // The points are changed in place because the callback above reads the same array for the next
    // step.
    for (const place of places) Object.assign(place, vec2.subtract(place, step));
  }
  expect(places.filter(({ x, y }) => Math.abs(x - saucer.x) < ship.halfWidth && Math.abs(y - saucer.y) < 230)).toEqual([]);
  return steps;
}

test.each([1440, 1920, 2400])('at a width of %i, wherever the saucer stops, the world moves on until no planet is behind it', (w) => {
  for (let stop = 0; stop < 60; stop++)
    giveWay(
      firstPlaces(w, 1080).map(({ x, y }) => ({ x: x + ((stop * 97) % 640), y: y + ((stop * 61) % 1080) })),
      w,
    );
});

test('a saucer that has flown half-way past a planet is not sent back', () => {
  for (const flown of [-1, 1]) {
    // The planet lies 100 ahead, so the shorter way out is backwards. A sideways step passes too,
    // because its x is about 0.
    const [step] = giveWay([{ x: 960 + 100 * flown, y: 540 + ship.below }], 1920, { x: flown, y: 0 });
    expect(step!.x * flown).toBeGreaterThan(-0.001);
  }
});

test('between two planets the world moves in one direction, without trembling', () => {
  const places = [
    { x: 749, y: 465 },
    { x: 1530, y: 1005 },
  ];
  // If there were no steps, the difference would be -Infinity and the test would fail.
  const courses = giveWay(places, 2400).map(({ x, y }) => Math.atan2(y, x));
  expect(Math.max(...courses) - Math.min(...courses)).toBeCloseTo(0);
});
