import { Rectangle } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { BackgroundController } from './island.ts';

/**
 * The search for a view tries movements of the world on a grid. `step` is the distance between the grid's points, and `finest` the smallest one.
 * `aside` and `above` are the largest movements to either side, and up or down. They reach every part of the world. All are in pixels.
 */
const SEARCH = { step: 70, finest: 17.5, aside: 3800, above: 1890 };
/**
 * Widths of the screen's margins, in pixels. If a group does not reach into a margin, the child can count it, and tap it without hitting a button.
 * The lower margin is negative, because the ground below the group's feet may be cut off.
 */
const VIEW = { aside: 10, above: 75, below: -30 };
/** The hint steers towards a group until the group is this far away from the margins, in pixels. */
const INSIDE = 150;
/** Height of the space that the helper hand needs below a group, in pixels. */
const HAND = 130;
/**
 * Penalties for the flaws of a view, in pixels. A view without a flaw is preferred if it is farther away by less than the flaw's penalty.
 * - `hidden`: for each group that the helicopter covers
 * - `partial`: for each group of which the edge of the screen shows only a part, so that it cannot be counted
 * - `lonely`, `sparse`: fewer than two groups, or fewer than `MOST`, are fully in view
 * - `torn`: the edge of the screen cuts off every animal, vehicle or other carrier that the game can ask for
 * - `cut`: for each animal, vehicle or other carrier of a group that the edge of the screen cuts off
 * - `crowded`: for each fully visible group in excess of `MOST`
 */
const PRICE = { hidden: 3_000_000, partial: 3_000_000, lonely: 900_000, torn: 200_000, sparse: 120_000, cut: 20_000, crowded: 4000 };
/** How bad it is that the helicopter covers a part of what carries a group, compared with cutting off half of it. */
const COVERED = 1.3;
/** Largest number of groups that a child can compare at a glance. */
const MOST = 3;

export interface Waiting {
  count: number;
  /** `area` is the part of the screen that the group covers, and `body` the part that the animal or vehicle under it covers. */
  area: Rectangle;
  body: Rectangle;
}

export interface Vista {
  /** Movement of the world on the screen that leads to this view. */
  way: Point;
  /**
   * Numbers that the game can ask for. For each of them, there is exactly one visible group, and the helper hand has room to point at it.
   */
  counts: number[];
}

interface Search {
  /** Area that the helicopter covers after its arrival. */
  helicopter: Rectangle;
  /** Numbers of earlier turns. */
  used: readonly number[];
  world: Pick<BackgroundController, 'lift' | 'seenAt'>;
}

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

/** Returns the numbers from `-most` to `most` at this distance from each other. */
const upTo = (most: number, step: number): number[] => Array.from({ length: Math.floor((2 * most) / step) + 1 }, (_, i) => i * step - most);

/** Finds the nearest view with a few groups, none of which is cut off by the edge or hidden by the helicopter. */
export function findVista(groups: readonly Waiting[], search: Search, step = SEARCH.step): Vista {
  const { helicopter, world, used } = search;
  const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
  const windows = [new Rectangle(0, 0, w, h), frame(), helicopter];
  const unused = groups.map(({ count }) => count).filter((count) => !used.includes(count));
  let best: Vista & { price: number } = { way: { x: 0, y: 0 }, counts: unused, price: Infinity };
  // A set, because many of these movements end at the upper or lower limit of the world.
  const heights = new Set(upTo(SEARCH.above, step).map((y) => world.lift(y)));
  for (const x of upTo(SEARCH.aside, step)) {
    const near = groups
      .map(({ count, area, body }) => {
        const middle = area.x + area.width / 2;
        const aside = world.seenAt(middle + x) - middle;
        return { count, area: moved(area, { x: aside, y: 0 }), body: moved(body, { x: aside, y: 0 }) };
      })
      .filter(({ body }) => body.right > 0 && body.left < w);
    for (const y of heights) {
      // Moves the three rectangles up instead of all groups down. The result is the same, but this takes less time.
      const { seen, free, partial, cut, hidden } = look(
        near,
        windows.map((window) => moved(window, { x: 0, y: -y })) as [Rectangle, Rectangle, Rectangle],
      );
      const possible = free.filter(({ count }) => unused.includes(count) && seen.filter((other) => other === count).length === 1);
      const complete = possible.filter(({ isWhole }) => isWhole);
      const counts = (complete.length ? complete : possible).map(({ count }) => count);
      const whole = seen.length - hidden;
      const price =
        Math.hypot(x, y) +
        PRICE.hidden * hidden +
        (complete.length ? 0 : PRICE.torn) +
        PRICE.partial * partial +
        PRICE.cut * cut +
        PRICE.crowded * Math.max(0, whole - MOST) +
        (whole < 2 ? PRICE.lonely : 0) +
        (whole < MOST ? PRICE.sparse : 0);
      if (counts.length && price < best.price) best = { way: { x, y }, counts, price };
    }
  }
  // Very rarely, the only good views lie between the points of the grid.
  return best.price >= PRICE.partial && step > SEARCH.finest ? findVista(groups, search, step / 2) : best;
}

const surface = ({ width, height }: Rectangle) => width * height;

const shownPart = (area: Rectangle, screen: Rectangle) => surface(area.clone().fit(screen)) / surface(area);

/** Returns how badly the edge of the screen cuts off something: 0 if it does not, and 1 if half of it is missing. */
function cutOff(body: Rectangle, screen: Rectangle): number {
  if (screen.containsRect(body)) return 0;
  const shown = shownPart(body, screen);
  return 0.1 + 1.8 * Math.min(shown, 1 - shown);
}

export const moved = ({ x, y, width, height }: Rectangle, by: Point) => new Rectangle(x + by.x, y + by.y, width, height);

/**
 * Returns the numbers of all groups that are not cut off by the edge of the screen (`seen`), and of those with room for the helper hand (`free`), with
 * whether the edge leaves their carriers whole. Also returns how many groups the edge cuts off (`partial`), how many the helicopter covers (`hidden`),
 * and how badly the carriers are cut off or covered (`cut`).
 */
function look(groups: readonly Waiting[], [screen, frame, helicopter]: readonly [Rectangle, Rectangle, Rectangle]) {
  const seen: number[] = [];
  const free: { count: number; isWhole: boolean }[] = [];
  let [partial, cut, hidden] = [0, 0, 0];
  for (const { count, area, body } of groups) {
    if (!body.intersects(screen)) continue;
    cut += cutOff(body, screen) + (body.intersects(helicopter) ? COVERED : 0);
    const isHidden = area.intersects(helicopter);
    if (area.intersects(screen) && !frame.containsRect(area)) partial++;
    if (!isHidden && !frame.containsRect(area)) continue;
    seen.push(count);
    if (isHidden) hidden++;
    else if (area.bottom < frame.bottom - HAND) free.push({ count, isWhole: screen.containsRect(body) });
  }
  return { seen, free, partial, cut, hidden };
}
