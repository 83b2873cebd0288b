import { Game } from '../game/index.ts';
import type { Scope } from '../scene/index.ts';
import './physicsNodes.ts';
import { Physics } from './world.ts';

/** Importing this brings the physics: the running world's service, and the node types of drafts that have bodies. */
Game.physics = new Physics();

/** Bodies can fall and roll as long as the scope lives. With `enableSleeping` those that have come to rest cost no time. */
export function startPhysics(scope: Scope, options?: { enableSleeping?: boolean; gravity?: { y: number } }): void {
  Game.physics.create(false, options);
  scope.own(() => Game.physics.clear());
}

export { Physics };
