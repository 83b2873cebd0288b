import type { Pers } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';

/** The square in a round window that a passenger fills, and so no mask is needed. */
const PANE = 150;

/** How somebody sits in a `porthole` of the workshop's scenery. */
export function inWindow(pers: Pers): { at: Point; scale: number } {
  const growth = PANE / Math.max(pers.width, pers.height);
  return { at: { x: 0, y: (pers.height * growth) / 2 }, scale: pers.scale.x * growth };
}
