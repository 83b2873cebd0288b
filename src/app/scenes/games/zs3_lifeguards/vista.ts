import { Rectangle } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { vec2 } from '#engine/utils/vec2';

/** The island is searched this finely, so far to the sides and up and down. */
const SEARCH = { step: 60, aside: 1800, above: 1200 };
/** So far from the edges a group is wholly in view, also beside the buttons. */
const MARGINS = { aside: 70, above: 130, below: 40 };
/** What is worth a longer flight, in units of way. */
const PRICE = { cut: 900, lonely: 4000, crowded: 600 };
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
  /** How things really move when they should move so, and where something that has gone that far is seen. */
  wayFor(wish: Point): Point;
  seenAt(point: Point): Point;
}

/** The nearest view of the island in which a few groups wait side by side, with none cut off by the edge or behind the helicopter. */
export function findVista(groups: readonly Waiting[], search: Search): Vista {
  let best: Vista & { price: number } = { way: { x: 0, y: 0 }, counts: [], price: Infinity };
  for (let x = -SEARCH.aside; x <= SEARCH.aside; x += SEARCH.step)
    for (let y = -SEARCH.above; y <= SEARCH.above; y += SEARCH.step) {
      const way = search.wayFor({ x, y });
      const { seen, whole, cut } = look(groups, way, search);
      const counts = whole.filter((count) => !search.used.includes(count) && seen.filter((other) => other === count).length === 1);
      const price =
        vec2.magnitude(way) + PRICE.cut * cut + PRICE.crowded * Math.max(0, whole.length - MOST) + (whole.length < 2 ? PRICE.lonely : 0);
      if (counts.length && price < best.price) best = { way, counts, price };
    }
  return best;
}

/** The numbers of the groups of which anything is seen after that way, those of the ones that are wholly in view, and what is cut off. */
function look(groups: readonly Waiting[], way: Point, { helicopter, seenAt }: Search) {
  const screen = new Rectangle(0, 0, ScreenUtils.toX(), ScreenUtils.toY());
  const { aside, above, below } = MARGINS;
  const frame = new Rectangle(aside, above, screen.width - 2 * aside, screen.height - above - below);
  const seen: number[] = [];
  const whole: number[] = [];
  let cut = 0;
  for (const { count, area, body } of groups) {
    const middle = { x: area.x + area.width / 2 + way.x, y: area.y + area.height / 2 + way.y };
    const then = vec2.add(way, vec2.subtract(seenAt(middle), middle));
    const [them, carrier] = [area, body].map(({ x, y, width, height }) => new Rectangle(x + then.x, y + then.y, width, height));
    if (!carrier!.intersects(screen)) continue;
    if (!screen.containsRect(carrier!)) cut++;
    if (!them!.intersects(screen)) continue;
    seen.push(count);
    if (frame.containsRect(them!) && !them!.intersects(helicopter)) whole.push(count);
    else cut++;
  }
  return { seen, whole, cut };
}
