/*
 * Fits this game into the flow of `PizzaBase` by supplying its variant, scene, guests and the
 * stages for dough and cutting.
 */
import { preloadMascot } from '#kit/cast/mascot';
import { offerReward } from '#kit/cast/reward';
import { PizzaDough } from '../pizzaBase/dough.ts';
import type { Kitchen } from '../pizzaBase/draft.ts';
import { PizzaBase } from '../pizzaBase/pizzaBase.ts';
import { variant } from './config.ts';
import { PizzaCutting } from './cutting.ts';
import { draft } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { babies } from './party.ts';

/** The child makes a pizza, and cuts it in half for two babies. */
export default class Pizza extends PizzaBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  /**
   * The function itself is stored, not its result, because it needs a `Kitchen` to build the
   * party.
   */
  protected readonly party = babies;

  override preload(): void {
    // The mascot files come on top of what the base class loads, so the call to `super` has to
    // stay.
    super.preload();
    preloadMascot(this.loader);
  }

  protected override stepDone(): void {
    offerReward(this.root, 1);
  }

  protected dough(kitchen: Kitchen): PizzaDough {
    return new PizzaDough(kitchen);
  }

  protected cutting(kitchen: Kitchen): PizzaCutting {
    return new PizzaCutting(kitchen);
  }
}
