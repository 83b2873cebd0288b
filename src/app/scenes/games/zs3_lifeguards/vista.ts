import { Rectangle } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { BackgroundController } from './island.ts';

/** The island is searched this finely, so far to the sides and up and down. */
const SEARCH = { step: 70, aside: 3300, above: 1200 };
/** So far from the edges a group can be counted, and touched beside the buttons. Of its area the ground below the feet may be cut off. */
const VIEW = { aside: 10, above: 75, below: -30 };
/** The hand steers until a group is so much farther from the edges. */
const INSIDE = 150;
/** Below the wanted one there is also room for the hand. */
const HAND = 130;
/** What is worth a longer flight, in units of way. */
const PRICE = { hidden: 50_000, lonely: 35_000, alone: 14_000, cut: 3000, crowded: 4000 };
/** So many groups are compared at a glance. */
const MOST = 3;

export interface Waiting {
  count: number;
  /** Where it is on the screen, and where that is on which it stands. */
  area: Rectangle;
  body: Rectangle;
}

export interface Vista {
  /** How the things on the island move on the screen until it is there. */
  way: Point;
  /** The numbers of those who then can be counted, each of which only one group has. */
  counts: number[];
}

interface Search {
  /** What the helicopter covers when it has come. */
  helicopter: Rectangle;
  /** Numbers that have been wanted before. */
  used: readonly number[];
  world: Pick<BackgroundController, 'lift' | 'seenAt'>;
}

function frame(): Rectangle {
  const { aside, above, below } = VIEW;
  return new Rectangle(aside, above, ScreenUtils.toX() - 2 * aside, ScreenUtils.toY() - above - below);
}

/** Whether the group in that area of the screen is in view. */
export const isInView = (area: Rectangle): boolean => frame().containsRect(area);

/** How the things on the island move on the screen until the group in that area is well in view. */
export function wayIntoView(area: Rectangle): Point {
  const { left, top, right, bottom } = frame().pad(-INSIDE);
  const between = (least: number, most: number) => Math.max(least, 0) + Math.min(most, 0);
  return { x: between(left - area.left, right - area.right), y: between(top - area.top, bottom - area.bottom) };
}

/** The nearest view of the island in which a few groups wait side by side, with none cut off by the edge or behind the helicopter. */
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
      // The few windows go up instead of all the groups down.
      const { seen, whole, free, cut, hidden } = look(
        near,
        windows.map((window) => moved(window, 0, -y)) as [Rectangle, Rectangle, Rectangle],
      );
      const counts = free.filter((count) => unused.includes(count) && seen.filter((other) => other === count).length === 1);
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

/** The numbers of those who are seen, and of those whom the hand can show; how many are wholly in view, and how much is cut off or hidden. */
function look(groups: readonly Waiting[], [screen, frame, helicopter]: readonly [Rectangle, Rectangle, Rectangle]) {
  const seen: number[] = [];
  const free: number[] = [];
  let [whole, cut, hidden] = [0, 0, 0];
  for (const { count, area, body } of groups) {
    if (!body.intersects(screen)) continue;
    if (!screen.containsRect(body)) cut++;
    if (!area.intersects(screen)) continue;
    seen.push(count);
    if (area.intersects(helicopter)) hidden++;
    else if (!frame.containsRect(area)) cut++;
    else {
      whole++;
      if (area.bottom < frame.bottom - HAND) free.push(count);
    }
  }
  return { seen, free, whole, cut, hidden };
}
