/*
 * Holds types only: helpers such as `sliceUp` and `spreadSauce` take these nodes by name, and
 * those typed as `Sprite` have a texture to swap.
 */
import type { Container, Sprite } from 'pixi.js';

/** Nodes that every game with a pizza has. */
export interface PizzaNodes {
  pizzaBg: Container;
  tray: Container;
  pizza: Container;
  dough: Sprite;
  doughFry: Sprite;
  sauce: Sprite;
  meltedCheese: Sprite;
  toppingsContainer: Container;
  pizzaSmokeContainer: Container;
  pizzaPieces: Container;
  cuttingLinesContainer: Container;
  pointerEmitterContainer: Container;
  pizzaSelectedPiece: Container;
  tubesContainer: Container;
}
