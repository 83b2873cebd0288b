import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { DB, type DraftNode } from '#engine/draftBuilder/draftBuilder';
import type { PhysicsContainer } from '#engine/physics/physicsContainer';
import type { Point } from '#engine/utils/busEvents';

/** Nodes that every game with a vending machine has. */
export interface SilhouettesNodes {
  camera: Container;
  silhouettesContainer: Container;
  persContainer: Container;
  danceAnimation: Spine;
  scooterContainer: PhysicsContainer;
  spawnPoints: Container;
  inputContainer: Container;
}

/** Inside of the vending machine: the silhouettes, and in front of them the characters that have arrived. */
export const machine = (x: number, y: number): DraftNode => ({
  type: DB.CONTAINER,
  pos: [x, y],
  children: [
    { type: DB.CONTAINER, name: 'silhouettesContainer' },
    { type: DB.CONTAINER, name: 'persContainer' },
  ],
});

/** Points from which the characters fall into the basket. */
export const dropPoints = (drops: readonly Point[]): DraftNode => ({
  type: DB.CONTAINER,
  name: 'spawnPoints',
  children: drops.map(({ x, y }) => ({ type: DB.CONTAINER, pos: [x, y] })),
});
