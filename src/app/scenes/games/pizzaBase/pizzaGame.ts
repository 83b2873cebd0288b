/*
 * Runs a pizza game from raw dough to the last slice. When the scene is shown, music and hints
 * start and one long async sequence begins, which waits for each stage before it creates the next.
 * The stages share one kitchen object with the scope, the nodes and the recipe, while subclasses
 * supply the dough, the cutting and the guests. Between the toppings and the cutting, the class
 * itself animates the nodes: it swaps what lies under the pizza and bakes it.
 */
import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import { someOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Music } from '#kit/sound/loop';
import { answerHints } from '#kit/touch/hints';
import { Cooking, type Stage } from '../cookingBase/cooking';
import { smoke, smokeSpots } from '../cookingBase/particles';
import type { Slice } from '../cookingBase/slice';
import { BAKING, LIFT, particlesOf, type Recipe, SOUNDS, TABLE, TOPPING_ROUNDS, toppingNames } from './config';
import type { Kitchen, Nodes } from './draft';
import { type Party, PizzaEating } from './eating';
import { PizzaSauce } from './sauce';
import { PizzaTopping } from './topping';

/** The child makes a pizza: rolls the dough, pours a sauce, lays three toppings on their marks, cuts it when it is baked, and serves it. */
export abstract class PizzaGame extends Cooking<Nodes> {
  /**
   * Read when the scene is shown, so a subclass must have set it by then.
   */
  protected abstract readonly recipe: Recipe;

  protected abstract dough(kitchen: Kitchen): Stage;
  protected abstract cutting(kitchen: Kitchen): Stage<Slice[]>;
  protected abstract party(kitchen: Kitchen): Party;
  /** The dough is rolled, the table is ready for toppings, or a round of them is done. */
  protected stepDone(): void {}

  override show(): void {
    super.show();
    new Music(this.scope, SOUNDS.music).start();
    answerHints(this.scope, () => this.showHint(), { enabledOnMouseHold: true });
    // Not awaited, so the scene is shown at once while the cooking goes on.
    void this.cook({ scope: this.scope, nodes: this.content, recipe: this.recipe });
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
    // Cancels the earlier shift, so that the swaps below happen around the middle of the screen
    // again.
    await this.moveTable(-TABLE.shift);
    await this.boardToTray();
    await this.bake();
    await this.trayToPlate();
    const slices = await this.run(this.cutting(kitchen));
    // The guests are set up only now, after the cutting has returned its slices.
    await this.run(new PizzaEating(kitchen, slices, this.party(kitchen)));
    this.finish();
  }

  private async moveTable(by: number): Promise<void> {
    const { pizzaBg, cuttingBoardContainer } = this.content;
    // Each target is counted from the node's current x, so a second call must wait for the first
    // to end.
    await Promise.all([pizzaBg, cuttingBoardContainer].map((node) => this.scope.move(node, { x: node.x + by }, TABLE.ms)));
  }

  private boardToTray(): Promise<void> {
    const { cuttingBoard, tray } = this.content;
    return this.change(cuttingBoard, { y: -ScreenUtils.centerY - cuttingBoard.height }, Easing.outBack, tray);
  }

  private trayToPlate(): Promise<void> {
    const { tray, plate } = this.content;
    return this.change(tray, { x: this.offRight }, Easing.easeInOutBack, plate);
  }

  private get offRight(): number {
    // Measured from the middle of the screen: with centerX 960 and a tray 800 wide, 960 + 400 +
    // 200 = 1560.
    return ScreenUtils.centerX + this.content.tray.width / 2 + 200;
  }

  /** The pizza hovers while one thing leaves from under it and the next comes from the right. */
  private async change(old: Container, away: Record<string, number>, easing: typeof Easing.linear, next: Container): Promise<void> {
    const { scope } = this;
    await this.liftPizza(LIFT.scale);
    scope.play(SOUNDS.slide);
    await scope.move(old, away, LIFT.changeMs, easing);
    old.visible = false;
    // The next object appears only after the old one is hidden, so the two never overlap.
    Object.assign(next, { visible: true, x: this.offRight });
    scope.play(SOUNDS.slide);
    await scope.move(next, { x: 0 }, LIFT.changeMs, Easing.easeInOutBack);
    await this.liftPizza(1);
  }

  private liftPizza(scale: number): Promise<void> {
    this.scope.play(SOUNDS.whoosh);
    return this.scope.move(this.content.pizza.scale, { x: scale, y: scale }, LIFT.ms);
  }

  /** The raw dough fades over the baked one, and the cheese melts. */
  private async bake(): Promise<void> {
    const { scope, recipe } = this;
    const { dough, doughFry, meltedCheese, pizzaSmokeContainer } = this.content;
    scope.play(SOUNDS.baking);
    smoke(scope, pizzaSmokeContainer, particlesOf(recipe, 'smoke'), smokeSpots, BAKING.smokeMs);
    // The new texture goes unnoticed because doughFry, which lies above the dough and still shows
    // the raw picture, becomes visible before the next frame.
    dough.texture = Game.cache.getTexture(`${recipe.prefix}dough_4`)!;
    doughFry.visible = true;
    Object.assign(meltedCheese, { visible: true, alpha: 0 });
    await Promise.all([scope.move(doughFry, { alpha: 0 }, BAKING.ms), scope.move(meltedCheese, { alpha: 1 }, BAKING.ms)]);
    doughFry.visible = false;
  }
}
