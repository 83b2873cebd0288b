import { randomInt } from '#engine/utils/random';
import { Music } from '#kit/sound/loop';
import { wordFolder } from '#kit/sound/voices';
import { answerHints } from '#kit/touch/hints';
import { Cooking } from '../cookingBase/cookingBase.ts';
import { bake } from './baking.ts';
import { ASIDE, fractionWord, MOVE_MS, SLICE_COUNT, SOUNDS, toppingStagesCount } from './config.ts';
import { Pizza2Cutting } from './cutting.ts';
import type { Kitchen, Nodes } from './draft.ts';
import { Pizza2Eating } from './eating.ts';
import { Pizza2Sauce } from './sauce.ts';
import { tableFor } from './seats.ts';
import { Pizza2Topping } from './topping.ts';
import type { Variant } from './variant.ts';

/**
 * The child chooses a sauce and three toppings. After baking, the child cuts the pizza into two to ten slices, sees and hears which
 * fraction each slice is, and serves them on as many plates.
 */
export abstract class FractionsBase extends Cooking<Nodes> {
  protected abstract override readonly variant: Variant;
  private sliceCount!: number;

  /** Called when the table is ready for the toppings, and again when all toppings are on the pizza. */
  protected stepDone(): void {}

  override start(): void {
    this.sliceCount = randomInt(SLICE_COUNT.min, SLICE_COUNT.max);
    super.start();
  }

  override preload(): void {
    super.preload();
    const { sliceCount } = this;
    this.loader.addSound(fractionWord(sliceCount), `${wordFolder('fractions')}one_${sliceCount}.mp3`);
  }

  override show(): void {
    super.show();
    new Music(this.scope, SOUNDS.music).start();
    answerHints(this.scope, () => this.showHint());
    void this.cook({ scope: this.scope, nodes: this.content, variant: this.variant });
  }

  private async cook(kitchen: Kitchen): Promise<void> {
    await this.run(new Pizza2Sauce(kitchen));
    await this.movePizza(ASIDE);
    this.stepDone();
    const toppings = new Pizza2Topping(kitchen);
    for (let turn = 0; turn < toppingStagesCount; turn++) await this.run(toppings);
    this.stepDone();
    await this.movePizza(0);
    await bake(kitchen);
    const slices = await this.run(new Pizza2Cutting(kitchen, this.sliceCount));
    this.makeRoom();
    await this.run(new Pizza2Eating(kitchen, slices));
    this.finish();
  }

  /** Moves the pizza to this x, and the table by the same distance. */
  private movePizza(x: number): Promise<void> {
    const { pizzaBg, pizzaParentContainer } = this.content;
    void this.scope.move(pizzaBg, { x: pizzaBg.x + x - pizzaParentContainer.x }, MOVE_MS);
    return this.scope.move(pizzaParentContainer, { x }, MOVE_MS);
  }

  /** Makes room for the guests. */
  private makeRoom(): void {
    const { pizzaX, scale } = tableFor(this.sliceCount);
    void this.scope.move(this.content.pizzaFinalScaleContainer.scale, { x: scale, y: scale }, 200);
    void this.movePizza(pizzaX);
  }
}
