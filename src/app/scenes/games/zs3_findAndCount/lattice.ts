/**
 * Where planets are: on the black squares of a chequerboard with three columns and two rows to a screen, nine screens in all. So none
 * touches another, and beside each there is a free square for the saucer.
 */
import type { Point } from '#engine/utils/busEvents';
import { randomBetween, shuffled } from '#engine/utils/random';
import { vec2 } from '#engine/utils/vec2';
import { PLANET_REACH, planetScale, ship } from './config';

const AROUND = [-1, 0, 1];
/** The y of the upper row in the first view. */
const UPPER_ROW = 322;

/** Screen by screen. On wide ones each strays a little from the middle of its square. */
export function firstPlaces(w: number, h: number): Point[] {
  const stray = Math.max(0, w / 6 - PLANET_REACH);
  const inScreen = (across: number, down: number) =>
    shuffled(AROUND).map((column) => ({
      x: w * (across + 0.5 + column / 3) + randomBetween(-stray, stray),
      y: h * (down + Math.abs((across + column) % 2) / 2) + UPPER_ROW,
    }));
  return AROUND.flatMap((down) => AROUND.flatMap((across) => inScreen(across, down)));
}

/** For a place that has left the world, the one that is free at the opposite side. Nine columns on, the black squares are a row lower. */
export function reentry({ x, y }: Point, w: number, h: number): Point | undefined {
  const across = Math.round((x - w / 2) / (3 * w));
  const shifted = y + (across * h) / 2;
  const down = Math.round((shifted - h / 2) / (3 * h));
  return across || down ? { x: x - 3 * w * across, y: shifted - 3 * h * down } : undefined;
}

/**
 * Where the world goes, in units a millisecond, while planets are behind the saucer: whoever lives there is to be seen. Nothing once
 * the saucer has a free square.
 */
export function givingWay(planets: readonly Point[], saucer: Point, w: number): Point | undefined {
  const [wide, high] = [0.95 * (ship.halfWidth + PLANET_REACH * planetScale(w)), 450];
  const way = { x: 0, y: 0 };
  let nearest = 1;
  for (const { x, y } of planets) {
    const [dx, dy] = [(x - saucer.x || 1) / wide, (y - saucer.y) / high];
    const distance = Math.hypot(dx, dy);
    if (distance >= 1) continue;
    nearest = Math.min(nearest, distance);
    way.x -= dx / distance ** 2;
    way.y -= dy / distance ** 2;
  }
  return nearest < 1 ? vec2.multiply(way, (0.8 - 0.65 * nearest) / Math.hypot(way.x, way.y)) : undefined;
}
