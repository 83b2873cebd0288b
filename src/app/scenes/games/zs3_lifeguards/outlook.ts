import type { Rectangle } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { CountedGroup } from '#kit/counting/countedGroup';
import type { Hides } from '#kit/touch/givingWay';
import { areaOf, type Castaways } from './castaways.ts';
import type { Helicopter } from './helicopter.ts';
import type { BackgroundController } from './island.ts';
import { isInView, moved, waysIntoView } from './view.ts';

/** Margin beside each group in the search for a flight, in pixels, because no child follows a hint exactly. */
const TOLERANCE = 60;

/** Finds movements of the world after which the child can count the groups, because neither the helicopter nor the edge of the screen hides them. */
export class Outlook {
  constructor(
    private readonly world: BackgroundController,
    private readonly castaways: Castaways,
    private readonly helicopter: Helicopter,
  ) {}

  /**
   * Returns tests of movements of the world while the helicopter rests. If possible, it hides nobody, and all groups that are in view stay there.
   * Otherwise, it may hide groups that the edge of the screen cuts off anyway.
   */
  whileResting(): Hides[] {
    const { world, castaways, helicopter } = this;
    const areas = castaways.areas();
    const inView = areas.filter(isInView);
    const after = (way: Point, those: Rectangle[]) => {
      const by = world.wayFor(way);
      return those.map((area) => moved(area, by));
    };
    const losesAny = (way: Point) => !after(way, inView).every(isInView);
    const hidesAny = (way: Point) => helicopter.hidesAny(after(way, areas));
    const hidesWhole = (way: Point) => helicopter.hidesAny(after(way, areas).filter(isInView));
    return [(way) => losesAny(way) || hidesAny(way), (way) => losesAny(way) || hidesWhole(way), hidesWhole];
  }

  /** Returns the shortest flight after which the group is in view and, if possible, the helicopter hides nobody. */
  flightTo(group: CountedGroup): Point {
    const { world, castaways, helicopter } = this;
    const goal = world.nearest(areaOf(group), ScreenUtils.centerX);
    const areas = castaways.areas().map((area) => world.nearest(area, goal.x).pad(TOLERANCE, 0));
    const isPossible = ({ y }: Point) => Math.abs(world.wayFor(world.stepFor({ x: 0, y })).y - y) < 1;
    const isFree = (those: Rectangle[]) => (way: Point) => !helicopter.hidesAny(those.map((area) => moved(area, way)));
    const all = waysIntoView(goal);
    const ways = all.filter(isPossible);
    return world.stepFor(ways.find(isFree(areas)) ?? ways.find(isFree([goal])) ?? all[0]!);
  }
}
