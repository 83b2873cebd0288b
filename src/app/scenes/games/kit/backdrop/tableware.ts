import type { Container } from 'pixi.js';
import type { DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { layer, looping, picture } from '#kit/nodes';

/** How much of a thing's soft shadow may be beyond the edge of the screen, in pixels. */
const MARGIN = 26;

type Place = readonly [thing: string, x: number, y: number, angle?: number];

/**
 * Things that lie on a table, as decoration. The names of their pictures start with `prefix`. From the thing "cocoa" rises steam, which is the skeleton
 * "steam".
 */
export const tableware = (name: string, prefix: string, places: readonly Place[]): DraftNode =>
  layer(name, {
    children: places.map(([thing, x, y, angle = 0]) =>
      picture(prefix + thing, { pos: [x, y], angle, children: thing === 'cocoa' ? [looping('steam', 'rise', 0, -10)] : [] }),
    ),
  });

/**
 * Shows all things that are whole on the screen and do not lie where the game needs the table, and hides the others. The game needs it between the x
 * positions `from` and `to`, and below `bottom`. `shift` is the distance by which the table is about to move. Without `ms`, the change is immediate.
 */
export function makeRoom(
  scope: Scope,
  things: Container,
  { from = 0, to = 0, bottom = Number.POSITIVE_INFINITY, shift = 0, ms = 0 } = {},
): void {
  for (const thing of things.children) {
    const bounds = thing.getBounds();
    const [left, right] = [bounds.left + MARGIN + shift, bounds.right - MARGIN + shift];
    const isFree = left >= 0 && right <= ScreenUtils.toX() && (right <= from || left >= to) && bounds.bottom <= bottom;
    if (ms) void scope.move(thing, { alpha: +isFree }, ms);
    else thing.alpha = +isFree;
  }
}
