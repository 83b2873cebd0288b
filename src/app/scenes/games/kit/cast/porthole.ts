import type { Pers } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';

/** Size of a passenger in a round window, in pixels. It fits into the window without a mask. */
const PANE = 150;

/** Returns the position and scale of a character in a `porthole` of the workshop's scenery. */
export function inWindow(pers: Pers): { at: Point; scale: number } {
  const growth = PANE / Math.max(pers.width, pers.height);
  return { at: { x: 0, y: (pers.height * growth) / 2 }, scale: pers.scale.x * growth };
}
