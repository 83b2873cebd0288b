import { expect, test } from 'vitest';
import { PLANET_REACH, planetScale, ship, WOBBLE } from './config';
import { firstPlaces, givingWay, reentry } from './lattice';

test.each([1440, 1920, 2400])(
  'at a width of %i three planets begin in view, and no flight brings two together or empties the view',
  (w) => {
    let places = firstPlaces(w, 1080);
    const inView = () => places.filter(({ x, y }) => x > 0 && x < w && y > 0 && y < 1080).length;
    expect(inView()).toBe(3);
    for (let i = 0; i < 400; i++) {
      const course = 2.4 * Math.floor(i / 40);
      places = places
        .map(({ x, y }) => ({ x: x + 260 * Math.cos(course), y: y + 260 * Math.sin(course) }))
        .map((at) => reentry(at, w, 1080) ?? at);
      const gaps = places.flatMap((a, k) => places.slice(0, k).map((b) => Math.hypot(a.x - b.x, a.y - b.y)));
      expect(Math.min(...gaps)).toBeGreaterThan(2 * (PLANET_REACH + WOBBLE.radius) * planetScale(w));
      expect(inView()).toBeGreaterThanOrEqual(2);
    }
  },
);

test.each([1440, 1920, 2400])('at a width of %i the world gives way wherever the saucer stops, until no planet is behind it', (w) => {
  const saucer = { x: w / 2, y: 540 + ship.below };
  for (let stop = 0; stop < 60; stop++) {
    let places = firstPlaces(w, 1080).map(({ x, y }) => ({ x: x + ((stop * 97) % 640), y: y + ((stop * 61) % 1080) }));
    let frames = 0;
    for (let way = givingWay(places, saucer, w); way; way = givingWay(places, saucer, w)) {
      expect(++frames).toBeLessThan(250);
      const { x: dx, y: dy } = way;
      places = places.map(({ x, y }) => ({ x: x - 16 * dx, y: y - 16 * dy }));
    }
    const behind = places.filter(({ x, y }) => Math.abs(x - saucer.x) < ship.halfWidth && Math.abs(y - saucer.y) < 230);
    expect(behind).toEqual([]);
  }
});
