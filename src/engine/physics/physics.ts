import { Game } from '../game/index.ts';
import type { Scope } from '../scene/index.ts';
import './physicsNodes.ts';
import { Physics } from './world.ts';

/** Importing this module makes physics available, including the draft node types with bodies. */
Game.physics = new Physics();

/** Creates a physics world that is removed with the scope. With `enableSleeping`, bodies at rest are not simulated, which saves time. */
export function startPhysics(scope: Scope, options?: { enableSleeping?: boolean; gravity?: { y: number } }): void {
  Game.physics.create(false, options);
  scope.own(() => Game.physics.clear());
}

export { Physics };
