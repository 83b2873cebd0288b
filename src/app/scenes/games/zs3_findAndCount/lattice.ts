/**
 * Positions of the planets. The world is three by three screens large, and is divided into squares like a chessboard. Each screen has three columns
 * and two rows of squares. There is a planet on every black square. Planets therefore never touch, and each has a free square next to it for the
 * saucer.
 */
import type { Point } from '#engine/utils/busEvents';
import { randomBetween, shuffled } from '#engine/utils/random';
import { PLANET_REACH, planetScale, ship } from './config.ts';

const AROUND = [-1, 0, 1];
/** The y of the upper row of planets at the start of the game. */
const UPPER_ROW = 312;

/**
 * Returns the positions of all planets at the start, screen by screen. On wide screens, planets are moved a little to the left or right at random.
 */
export function firstPlaces(w: number, h: number): Point[] {
  const stray = Math.max(0, w / 6 - PLANET_REACH);
  const inScreen = (across: number, down: number) =>
    shuffled(AROUND).map((column) => ({
      x: w * (across + 0.5 + column / 3) + randomBetween(-stray, stray),
      y: h * (down + Math.abs((across + column) % 2) / 2) + UPPER_ROW,
    }));
  return AROUND.flatMap((down) => AROUND.flatMap((across) => inScreen(across, down)));
}

/**
 * If a planet at this position has left the world, returns the position at the opposite side where another planet enters. Otherwise, returns
 * undefined. The first and the last square of a row are both black or both white, because the world is nine columns wide. A planet that enters at the
 * left or right is therefore moved by one row, to a black square.
 */
export function reentry({ x, y }: Point, w: number, h: number): Point | undefined {
  const across = Math.round((x - w / 2) / (3 * w));
  const shifted = y + (across * h) / 2;
  const down = Math.round((shifted - h / 2) / (3 * h));
  return across || down ? { x: x - 3 * w * across, y: shifted - 3 * h * down } : undefined;
}

/** Whether the saucer is in front of a planet, where it would hide characters. */
export function isAnyBehind(planets: readonly Point[], saucer: Point, w: number): boolean {
  const [wide, high] = [0.95 * (ship.halfWidth + PLANET_REACH * planetScale(w)), 450];
  return planets.some(({ x, y }) => Math.hypot((x - saucer.x) / wide, (y - saucer.y) / high) < 1);
}
