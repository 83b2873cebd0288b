import type { Physics } from './physics.ts';

/** Placeholder for `Game.physics` until a game imports `./physics.ts`. */
export const noPhysics = {
  create() {
    throw new Error('Physics is not loaded. Import "#engine/physics/physics" in the game.');
  },
  update() {},
  destroy() {},
} as unknown as Physics;
