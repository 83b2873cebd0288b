import { Rectangle } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';

/**
 * Widths of the screen's margins, in pixels. If a group does not reach into a margin, the child can count it, and tap it without hitting a button, and
 * the helper hand has room below it.
 */
const VIEW = { aside: 10, above: 75, below: 60 };
/** Distance between the places on the screen to which a hint can lead, in pixels. */
const GRID = 40;
/** The world moves at least this far when a child steers as the hint shows, in pixels. */
const SHORTEST_FLIGHT = 400;

function frame(): Rectangle {
  const { aside, above, below } = VIEW;
  return new Rectangle(aside, above, ScreenUtils.toX() - 2 * aside, ScreenUtils.toY() - above - below);
}

/** Whether a group in this area of the screen is fully in view. */
export const isInView = (area: Rectangle): boolean => frame().containsRect(area);

/** Returns movements of the world that bring a group in this area into view, with the shortest one first. */
export function waysIntoView(area: Rectangle): Point[] {
  const { left, top, right, bottom } = frame();
  const between = (least: number, most: number) => Array.from({ length: Math.ceil((most - least) / GRID) }, (_, i) => least + i * GRID);
  return between(left - area.left, right - area.right)
    .flatMap((x) => between(top - area.top, bottom - area.bottom).map((y) => ({ x, y })))
    .filter((way) => vec2.magnitude(way) > SHORTEST_FLIGHT)
    .sort((a, b) => vec2.magnitude(a) - vec2.magnitude(b));
}

export const moved = ({ x, y, width, height }: Rectangle, by: Point) => new Rectangle(x + by.x, y + by.y, width, height);
