import { Rectangle } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';

/**
 * Widths of the screen's margins, in pixels. If a group does not reach into a margin, the child can count it, and tap it without hitting a button.
 * The lower margin is negative, because the ground below the group's feet may be cut off.
 */
const VIEW = { aside: 10, above: 75, below: -30 };
/** The hint steers towards a group until the group is this far away from the margins, in pixels. */
const INSIDE = 150;

function frame(): Rectangle {
  const { aside, above, below } = VIEW;
  return new Rectangle(aside, above, ScreenUtils.toX() - 2 * aside, ScreenUtils.toY() - above - below);
}

/** Whether a group in this area of the screen is fully in view. */
export const isInView = (area: Rectangle): boolean => frame().containsRect(area);

/** Returns the movement of the world that brings a group in this area well into view. */
export function wayIntoView(area: Rectangle): Point {
  const { left, top, right, bottom } = frame().pad(-INSIDE);
  const between = (least: number, most: number) => Math.max(least, 0) + Math.min(most, 0);
  return { x: between(left - area.left, right - area.right), y: between(top - area.top, bottom - area.bottom) };
}

export const moved = ({ x, y, width, height }: Rectangle, by: Point) => new Rectangle(x + by.x, y + by.y, width, height);
