import { preloadMascot } from '#kit/cast/mascot';
import { offerReward } from '#kit/cast/reward';
import { PizzaDough } from '../pizzaBase/dough';
import type { Kitchen } from '../pizzaBase/draft';
import { PizzaBase } from '../pizzaBase/pizzaBase';
import { variant } from './config';
import { PizzaCutting } from './cutting';
import { draft } from './draft';
import { metadata, typeName } from './game';
import { babies } from './party';

/** The pizza is cut in half, for two babies. */
export default class Pizza extends PizzaBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  protected readonly party = babies;

  override preload(): void {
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
