import { someOf } from '#engine/utils/random';
import { Music } from '#kit/sound/loop';
import { praise } from '#kit/sound/voices';
import { answerHints } from '#kit/touch/hints';
import { Cooking, type Stage } from '../cookingBase/cookingBase.ts';
import type { Slice } from '../cookingBase/slice.ts';
import { bake } from './baking.ts';
import { SOUNDS, TABLE, TOPPING_ROUNDS, toppingNames } from './config.ts';
import type { Kitchen, Nodes } from './draft.ts';
import { type Party, PizzaEating } from './eating.ts';
import { PizzaSauce } from './sauce.ts';
import { PizzaTopping } from './topping.ts';
import type { Variant } from './variant.ts';

/** The child makes a pizza: rolls the dough, pours a sauce, lays three toppings on their marks, cuts it when it is baked, and serves it. */
export abstract class PizzaBase extends Cooking<Nodes> {
  protected abstract override readonly variant: Variant;

  protected abstract dough(kitchen: Kitchen): Stage;
  protected abstract cutting(kitchen: Kitchen): Stage<Slice[]>;
  protected abstract party(kitchen: Kitchen): Party;
  /** Called when the dough has been rolled out, when the table is ready for toppings, and after each round of toppings. */
  protected stepDone(): void {}

  override preload(): void {
    super.preload();
    praise.preload(this.loader);
  }

  override show(): void {
    super.show();
    new Music(this.scope, SOUNDS.music).start();
    answerHints(this.scope, () => this.showHint(), { enabledOnMouseHold: true });
    void this.cook({ scope: this.scope, nodes: this.content, variant: this.variant });
  }

  private async cook(kitchen: Kitchen): Promise<void> {
    await this.run(this.dough(kitchen));
    this.stepDone();
    const sauceColor = await this.run(new PizzaSauce(kitchen));
    await this.moveTable(TABLE.shift);
    this.stepDone();
    for (const [round, name] of someOf(toppingNames, TOPPING_ROUNDS).entries()) {
      await this.run(new PizzaTopping(kitchen, { round, name, sauceColor }));
      this.stepDone();
    }
    await this.moveTable(-TABLE.shift);
    await bake(kitchen);
    const slices = await this.run(this.cutting(kitchen));
    await this.run(new PizzaEating(kitchen, slices, this.party(kitchen)));
    this.finish();
  }

  private async moveTable(by: number): Promise<void> {
    const { pizzaBg, cuttingBoardContainer } = this.content;
    await Promise.all([pizzaBg, cuttingBoardContainer].map((node) => this.scope.move(node, { x: node.x + by }, TABLE.ms)));
  }
}
