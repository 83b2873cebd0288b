import type { Pers } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';
import { clamp } from '../geometry.ts';

/** Size of a passenger in a round window, in pixels. The window's sill hides its feet, so that its face can be large. */
const SIZE = 196;
/** The y of the passenger's eyes, and the range for its feet, in which the sill hides them. */
const EYES = 0;
const FEET = [78, 104] as const;

/** Returns the position and scale of a character in a `porthole` of the workshop's scenery. */
export function inWindow(pers: Pers): { at: Point; scale: number } {
  const growth = SIZE / Math.max(pers.width, pers.height);
  return { at: { x: 0, y: clamp(EYES - pers.getEyesPosition().y * growth, ...FEET) }, scale: pers.scale.x * growth };
}
