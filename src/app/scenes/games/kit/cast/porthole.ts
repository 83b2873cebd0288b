import type { Pers } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';

/** Size of a passenger in a round window, in pixels. The window's sill hides its feet, so that its face can be large. */
const SIZE = 196;
/** The y of the passenger's feet. */
const FEET = 102;

/** Returns the position and scale of a character in a `porthole` of the workshop's scenery. */
export function inWindow(pers: Pers): { at: Point; scale: number } {
  const growth = SIZE / Math.max(pers.width, pers.height);
  return { at: { x: 0, y: FEET - Math.max(0, 150 - pers.height * growth) / 2 }, scale: pers.scale.x * growth };
}
