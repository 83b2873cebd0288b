import { randomBetween, randomInt, randomOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { BaseFanfares, type Flight } from './baseFanfares.ts';
import { type FanfareParams, fanfaresConfig } from './fanfaresConfig.ts';

const GOLDEN_SECTION = 0.618;

let place = Math.random();

/** Returns a random place between 0 and 1 that is far from the latest ones, so that the items don't fly in heaps. */
function nextPlace(): number {
  place = (place + GOLDEN_SECTION) % 1;
  return place;
}

/**
 * Returns the path of an item that rises from below the screen to above it. It drifts to one side by up to `drift` pixels. It leans to this side by
 * one degree for every `steepness` pixels of drift.
 */
function rise(x: number, drift: number, steepness: number): Flight {
  const d = randomInt(-drift, drift);
  return { from: { x, y: 1.2 }, to: (start) => ({ x: start.x + d, y: ScreenUtils.toY(-0.2) }), angle: d / steepness };
}

const flights: Record<string, () => Flight> = {
  balloon() {
    const fromLeft = randomOf([true, false]);
    return {
      from: { x: fromLeft ? -0.2 : 1.2, y: nextPlace() },
      to: ({ y }) => ({ x: fromLeft ? ScreenUtils.toX() + 500 : -500, y: randomBetween(y - 200, y + 200) }),
    };
  },
  bubble: () => ({
    from: { x: nextPlace(), y: -0.2 },
    to: ({ x }) => ({ x: randomBetween(x - 300, x + 300), y: ScreenUtils.toY(1.4) }),
  }),
  flapper: () => rise(nextPlace(), 400, 50),
  firework: () => rise(0.2 + 0.6 * nextPlace(), 800, 40),
  firecracker: () => rise(nextPlace(), 400, 50),
};

/** The celebration at the end of each game. */
export class Fanfares extends BaseFanfares {
  constructor() {
    super(fanfaresConfig);
  }

  protected override getFlight(kind: string): Flight | undefined {
    if (!flights[kind]) console.error('Unknown fanfares type');
    return flights[kind]?.();
  }

  protected override getBulletSkin({ name, texturesCount = 0 }: FanfareParams): string {
    return texturesCount ? `${name}_${randomInt(0, texturesCount - 1)}` : '';
  }
}
