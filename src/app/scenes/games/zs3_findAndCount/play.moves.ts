import type { App } from '#test/openApp';
import type { OwnMoves } from '#test/robot';
import type { PlanetController } from './planetController';
import type { Saucer } from './saucer';

/** While the child may search: how many are wanted, and the planets that a finger can reach. */
export const lookAround = ({ page }: App) =>
  page.evaluate(() => {
    const { sceneManager, renderer } = window.game;
    const { planets, saucer } = sceneManager.active as unknown as { planets: PlanetController; saucer: Saucer };
    if (!saucer.steering.enabled || saucer.steering.state) return undefined;
    const pilot = { x: saucer.figure.x, y: saucer.figure.y - 150 };
    const isFree = ({ x, y }: typeof pilot) => Math.hypot(x - pilot.x, y - pilot.y) > 120;
    const inView = planets.active.filter(({ x, y }) => x > 40 && x < renderer.width - 40 && y > 150 && y < 1040);
    return {
      wanted: saucer.cabin.windows.length,
      planets: inView.filter(isFree).map(({ x, y, count, isEmpty }) => ({ x, y, count, isEmpty })),
      /** A place to the right where no planet is. */
      space: [760, 550, 950, 350, 1050]
        .flatMap((y) => [20, 200, 400].map((inset) => ({ x: renderer.width - inset, y })))
        .find(({ x, y }) => planets.active.every((planet) => Math.hypot(planet.x - x, planet.y - y) > 330)) ?? { x: pilot.x + 30, y: 800 },
    };
  });

/** The hand shows any planet, so the robot counts for itself, and flies on where it sees none that fits. */
const moves: OwnMoves = async (app) => {
  const view = await lookAround(app);
  if (!view) return 'wait';
  const right = view.planets.find(({ count, isEmpty }) => count === view.wanted && !isEmpty);
  return right ? { path: [right] } : { path: [view.space], holdMs: 1100 };
};
export default moves;
