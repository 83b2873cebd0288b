import type { Physics } from './physics.ts';

/** Stands in for the physics until a game that needs it brings the real thing by importing `./physics`. */
export const noPhysics = {
  create() {
    throw new Error('A game that uses physics imports engine/physics/physics.');
  },
  update() {},
  destroy() {},
} as unknown as Physics;
