import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { randomInt } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { sendComets } from '#kit/backdrop/space';
import { sky } from './config.ts';
import type { Nodes } from './draft.ts';

/** Makes stars drift. Now and then, a rocket, a planet or a comet crosses the sky. */
export function animateSky(scope: Scope, nodes: Nodes): void {
  for (const [track, star] of sky.flyStars.entries()) nodes.flyStars.playTrack(track, star, true);
  scope.every(sky.rocketEveryMs, () => void launch(scope, nodes.rocket));
  scope.every(sky.planetEveryMs, () => void passBy(scope, nodes.planet));
  sendComets(scope, nodes);
}

/** Moves the rocket up from behind the ground and out of the screen. */
async function launch(scope: Scope, rocket: Container): Promise<void> {
  const { x, y } = rocket;
  await scope.move(rocket, { x: x + randomInt(600, 1400), y: -randomInt(300, 400) }, randomInt(700, 1000));
  rocket.position.set(x, y);
}

async function passBy(scope: Scope, planet: Container): Promise<void> {
  await scope.move(planet, { x: ScreenUtils.centerX + randomInt(400, 600), y: -100 }, randomInt(5000, 7000));
  planet.position.set(-100, randomInt(200, 700));
}
