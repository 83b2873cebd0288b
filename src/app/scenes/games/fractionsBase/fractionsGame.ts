/*
 * Runs one round of pizza making as a chain of stages on a shared kitchen of scope, nodes and
 * recipe. The slice count is drawn once at the start, and the spoken fraction, the cutting and the
 * layout of the table all depend on it. Each stage is awaited before the next begins, and the
 * slices that come out of the cutting are handed to the eating. Between the stages, the code moves
 * the table and swaps box and tray around the baking.
 */
import type { Container } from 'pixi.js';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Easing } from '#engine/easing';
import type { ResourceManifest } from '#engine/network/manifest';
import { randomInt } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Music } from '#kit/sound/loop';
import { wordFolder } from '#kit/sound/voices';
import { answerHints } from '#kit/touch/hints';
import { Cooking } from '../cookingBase/cooking';
import { smoke, smokeSpots } from '../cookingBase/particles';
import { ASIDE, BAKING, fractionWord, MOVE_MS, particlesOf, type Recipe, SLICE_COUNT, SOUNDS, TOSS, toppingStagesCount } from './config';
import { Pizza2Cutting } from './cutting';
import type { Kitchen, Nodes } from './draft';
import { Pizza2Eating } from './eating';
import { tableFor } from './plateLayout';
import { Pizza2Sauce } from './sauce';
import { Pizza2Topping } from './topping';

/**
 * The child chooses a sauce and three toppings. When the pizza is baked, the child cuts it into two to ten slices, sees and hears
 * what fraction each is, and serves them on as many plates.
 */
export abstract class FractionsGame extends Cooking<Nodes> {
  protected abstract readonly recipe: Recipe;
  protected abstract readonly resources: ResourceManifest;
  private sliceCount!: number;

  protected abstract draft(): DraftRoot;
  /** The table is ready for the toppings, or they are all on. */
  protected stepDone(): void {}

  override start(): void {
    // The count must be set before `preload` reads it, because it picks the sound file: with 4
    // slices, the file name ends in `one_4.mp3`.
    this.sliceCount = randomInt(SLICE_COUNT.min, SLICE_COUNT.max);
    super.start();
  }

  override preload(): void {
    super.preload();
    const { sliceCount } = this;
    this.queueFiles(this.resources);
    this.loader.addSound(fractionWord(sliceCount), `${wordFolder('fractions')}one_${sliceCount}.mp3`);
  }

  override async create(): Promise<void> {
    await super.create();
    this.build(this.draft());
  }

  override show(): void {
    super.show();
    new Music(this.scope, SOUNDS.music).start();
    answerHints(this.scope, () => this.showHint());
    // Not awaited, so `show` returns at once while the stages go on by themselves.
    void this.cook({ scope: this.scope, nodes: this.content, recipe: this.recipe });
  }

  private async cook(kitchen: Kitchen): Promise<void> {
    await this.run(new Pizza2Sauce(kitchen));
    await this.movePizza(ASIDE);
    this.stepDone();
    // One object serves all turns, because it keeps the toppings and the places on the pizza that
    // are still unused. A new one for each turn could offer a topping again or put pieces on
    // occupied places.
    const toppings = new Pizza2Topping(kitchen);
    for (let turn = 0; turn < toppingStagesCount; turn++) await this.run(toppings);
    this.stepDone();
    await this.movePizza(0);
    await this.bake();
    const slices = await this.run(new Pizza2Cutting(kitchen, this.sliceCount));
    this.makeRoom();
    await this.run(new Pizza2Eating(kitchen, slices));
    this.finish();
  }

  /** The table goes along. */
  private movePizza(x: number): Promise<void> {
    const { pizzaBg, pizzaParentContainer } = this.content;
    // The background has an x of its own, so it gets the distance of the move instead of the
    // target. If the container goes from 200 to 0, a background at 150 goes to -50. Both moves
    // take `MOVE_MS`, which keeps them together.
    void this.scope.move(pizzaBg, { x: pizzaBg.x + x - pizzaParentContainer.x }, MOVE_MS);
    return this.scope.move(pizzaParentContainer, { x }, MOVE_MS);
  }

  private makeRoom(): void {
    const { pizzaX, scale } = tableFor(this.sliceCount);
    // Neither move is awaited, so the guests can be invited while the table is still moving.
    void this.movePizza(pizzaX);
    void this.scope.move(this.content.pizzaFinalScaleContainer.scale, { x: scale, y: scale }, 200);
  }

  /** From its box onto the tray, and golden brown back into the box. */
  private async bake(): Promise<void> {
    const { scope } = this;
    const { box, tray, dough, doughFry, meltedCheese, pizzaSmokeContainer } = this.content;
    // Half the screen, half the thing and a gap of 300: with a `centerX` of 720 and a width of
    // 400, this is 1220. Negated, it is the place on the left.
    const beside = (thing: Container) => ScreenUtils.centerX + thing.width / 2 + 300;
    tray.x = beside(tray);
    await this.change(box, -beside(box), tray);
    scope.play(SOUNDS.baking);
    smoke(scope, pizzaSmokeContainer, particlesOf(this.recipe, 'smoke'), smokeSpots, BAKING.smokeMs);
    // The baked pictures start visible but transparent, and fade in over the raw dough. The dough
    // is hidden only after the fade, so that no gap shows.
    const baked = [doughFry, meltedCheese].map((picture) => Object.assign(picture, { visible: true, alpha: 0 }));
    await Promise.all(baked.map((picture) => scope.move(picture, { alpha: 1 }, BAKING.ms)));
    dough.visible = false;
    await this.change(tray, beside(tray), box);
  }

  /** The pizza spins through the air while one thing leaves from under it and the next comes. */
  private async change(old: Container, awayX: number, next: Container): Promise<void> {
    const { scope } = this;
    const { pizza } = this.content;
    // The previous change left the angle at -360. Without this reset, the second one would have no
    // distance left to turn.
    pizza.angle = 0;
    void scope.move(pizza, { angle: -360 }, TOSS.spinMs, Easing.inOutSine);
    await scope.move(pizza.scale, { x: TOSS.scale, y: TOSS.scale }, MOVE_MS);
    scope.play(SOUNDS.slide);
    // Not awaited, so the next thing starts to come in `TOSS.delayMs` later, whether or not the
    // old one has gone.
    void scope.move(old, { x: awayX }, MOVE_MS).then(() => (old.visible = false));
    await scope.wait(TOSS.delayMs);
    next.visible = true;
    await scope.move(next, { x: 0 }, MOVE_MS);
    await scope.wait(TOSS.delayMs);
    scope.play(SOUNDS.land);
    await scope.move(pizza.scale, { x: 1, y: 1 }, MOVE_MS, Easing.outBack);
  }
}
