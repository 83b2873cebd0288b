import { Rectangle } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { BackgroundController } from './island.ts';

/** Grid of movements that the search tries: its spacing, and how far it extends to either side, and up and down, in pixels. */
const SEARCH = { step: 70, aside: 3300, above: 1200 };
/** Margins of the screen. A group inside them can be counted, and tapped without hitting a button. The ground below its feet may be cut off. */
const VIEW = { aside: 10, above: 75, below: -30 };
/** Distance inside the margins at which the hint stops steering towards a group. */
const INSIDE = 150;
/** Room for the helper hand below the group that is asked for. */
const HAND = 130;
/** Penalties for the flaws of a view, in pixels: a view without the flaw may be this much farther away. */
const PRICE = { hidden: 50_000, lonely: 35_000, alone: 14_000, cut: 3000, crowded: 4000 };
/** Largest number of groups that a child can compare at a glance. */
const MOST = 3;

export interface Waiting {
  count: number;
  /** Areas of the screen covered by the group, and by the object on which it stands. */
  area: Rectangle;
  body: Rectangle;
}

export interface Vista {
  /** Movement of the world on the screen that leads to this view. */
  way: Point;
  /**
   * Numbers that the game can ask for: groups that the hand can point at, with a number that no other visible group has. A larger group that is
   * cut off by the edge also rules a number out, because the visible part of that group could have this number.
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

/** Finds the nearest view with a few groups, none of which is cut off by the edge or hidden by the helicopter. */
export function findVista(groups: readonly Waiting[], { helicopter, world, used }: Search): Vista {
  const [w, h] = [ScreenUtils.toX(), ScreenUtils.toY()];
  const windows = [new Rectangle(0, 0, w, h), frame(), helicopter];
  const unused = groups.map(({ count }) => count).filter((count) => !used.includes(count));
  let best: Vista & { price: number } = { way: { x: 0, y: 0 }, counts: unused, price: Infinity };
  for (let x = -SEARCH.aside; x <= SEARCH.aside; x += SEARCH.step) {
    const near = groups
      .map(({ count, area, body }) => {
        const middle = area.x + area.width / 2;
        const aside = world.seenAt(middle + x) - middle;
        return { count, area: moved(area, aside, 0), body: moved(body, aside, 0) };
      })
      .filter(({ body }) => body.right > 0 && body.left < w);
    for (let wish = -SEARCH.above; wish <= SEARCH.above; wish += SEARCH.step) {
      const y = world.lift(wish);
      // Moving the three windows up takes less time than moving all groups down.
      const { seen, whole, free, cut, hidden, mostCut } = look(
        near,
        windows.map((window) => moved(window, 0, -y)) as [Rectangle, Rectangle, Rectangle],
      );
      const counts = free.filter(
        (count) => count > mostCut && unused.includes(count) && seen.filter((other) => other === count).length === 1,
      );
      const price =
        Math.hypot(x, y) +
        PRICE.hidden * hidden +
        PRICE.cut * cut +
        PRICE.crowded * Math.max(0, whole - MOST) +
        (whole < 2 ? PRICE.lonely : 0) +
        (seen.length < 2 ? PRICE.alone : 0);
      if (counts.length && price < best.price) best = { way: { x, y }, counts, price };
    }
  }
  return best;
}

const moved = ({ x, y, width, height }: Rectangle, right: number, down: number) => new Rectangle(x + right, y + down, width, height);

/**
 * Returns the numbers of all visible groups (`seen`) and of those with room for the helper hand (`free`), how many groups are fully in view
 * (`whole`), and how many are cut off or hidden. `mostCut` is the largest number of a group that is cut off.
 */
function look(groups: readonly Waiting[], [screen, frame, helicopter]: readonly [Rectangle, Rectangle, Rectangle]) {
  const seen: number[] = [];
  const free: number[] = [];
  let [whole, cut, hidden, mostCut] = [0, 0, 0, 0];
  for (const { count, area, body } of groups) {
    if (!body.intersects(screen)) continue;
    if (!screen.containsRect(body)) cut++;
    if (!area.intersects(screen)) continue;
    seen.push(count);
    if (!screen.containsRect(area)) mostCut = Math.max(mostCut, count);
    if (area.intersects(helicopter)) hidden++;
    else if (!frame.containsRect(area)) cut++;
    else {
      whole++;
      if (area.bottom < frame.bottom - HAND) free.push(count);
    }
  }
  return { seen, free, whole, cut, hidden, mostCut };
}
