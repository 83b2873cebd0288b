import type { Container } from 'pixi.js';
import { Crowd } from '#components/pers/crowd';
import { PersHelper } from '#components/pers/persHelper';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { startPhysics } from '#engine/physics/physics';
import { Carry, Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { someOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { preloadNumbers, sayNumber } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { answerHints, hintArrow, noHint } from '#kit/touch/hints';
import { feetOf, isNear, onScreen } from '#kit/touch/near';
import { Balance } from './balance.ts';
import type { Cart } from './cart.ts';
import { COUNTS, GROWTH, IDLE_MS, REACH, SHELF_STAYS, SHELVES, STAGES, shelfTimes } from './config.ts';
import type { WeighingNodes } from './draft.ts';
import { Shelf } from './shelf.ts';
import { chooseStages, type Stage } from './stages.ts';
import type { Variant } from './variant.ts';

/**
 * There are weights on one pan of a balance, and groups of characters on three shelves. The child finds the group with as many characters as there
 * are weights, and brings it to the other pan. The group then jumps into a cart. There are three rounds.
 */
export abstract class ComparingBase<C extends Cart, Nodes extends WeighingNodes> extends GameBase<Nodes> {
  protected abstract readonly variant: Variant;
  protected abstract readonly draft: () => DraftRoot;
  protected cart!: C;

  private stages!: readonly Stage[];
  private shelves!: readonly Shelf[];
  private balance!: Balance;
  /** The characters on the shelves. */
  private crowd!: Crowd;
  /** Whether the child can take a group. */
  private isOpen!: boolean;
  private hand!: Hand;

  protected abstract makeCart(): Promise<C>;
  /** Lets the helper hand show how to carry the group. */
  protected abstract showCarrying(from: Point, to: Point, group: Container): void;
  protected onWeighed(_isLevel: boolean): void {}
  protected onStageOver(): void {}

  override start(): void {
    this.stages = chooseStages(someOf(this.variant.foods, STAGES * SHELVES));
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.variant.resources);
    preloadNumbers(COUNTS, this.loader);
    const kinds = this.stages.flatMap((stage) => stage.kinds);
    PersHelper.preloadMany(kinds, this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    this.isOpen = false;
    this.hand = new Hand();
    startPhysics(this.scope);
    const { content } = this.build(this.draft());
    // The physics engine already runs while `makeCart` loads the mascot, so the bodies are moved to their display objects before that.
    Game.physics.syncPositions();
    this.shelves = [content.shelf_0, content.shelf_1, content.shelf_2].map((board) => new Shelf(this.scope, board, this.variant));
    this.balance = new Balance(this.scope, content.libra, this.variant);
    this.cart = await this.makeCart();
  }

  override show(): void {
    super.show();
    Game.physics.show();
    new Music(this.scope, this.variant.music).start();
    void this.play();
    answerHints(this.scope, () => this.showNextStep(), { enabledOnMouseHold: true });
  }

  private async play(): Promise<void> {
    for (const [i, stage] of this.stages.entries()) {
      this.fillShelves(stage);
      await this.cart.arrive(i);
      noHint();
      await this.showShelves();
      this.crowd.startIdleAnimation(IDLE_MS);
      await this.balance.load(stage.weights);
      this.isOpen = true;

      await this.scope.next(this.balance, 'level');
      // The beam stays level, so with each character, a weight has to leave the other pan.
      const { members } = this.balance.group;
      const delays = members.map((_, i) => Math.random() * 100 * (i + 1));
      await Promise.all([this.cart.load(members, delays), this.balance.unload(delays)]);
      await this.cart.leave();
      this.onStageOver();
      this.crowd.stopIdleAnimation();
      await Promise.all(this.shelves.map((shelf, place) => shelf.hide(shelfTimes.apartMs * place)));
      for (const { group } of this.shelves) group.destroy();
    }
    this.finish();
  }

  private fillShelves({ kinds, counts }: Stage): void {
    for (const [i, shelf] of this.shelves.entries()) {
      shelf.fill(kinds[i]!, counts[i]!);
      this.letCarry(shelf);
    }
    this.crowd = new Crowd(this.shelves.flatMap(({ group }) => group.members));
  }

  /** Shows the shelves after random delays. Resolves when the lowest one is in place, without waiting for the others. */
  private async showShelves(): Promise<void> {
    await this.shelves.map((shelf) => shelf.show(Math.random() * shelfTimes.latestMs)).at(-1);
  }

  /** Lets the child carry the group of this shelf. All shelves share one `Hand` object, which allows only one carried group at a time. */
  private letCarry(shelf: Shelf): void {
    const { scope, hand, variant } = this;
    const { group } = shelf;
    new Carry(scope, group, {
      hand,
      layer: this.content.selectedPersesParent,
      ...GROWTH,
      back: false,
      mayTake: () => this.isOpen,
      onTake: () => {
        this.crowd.removeMany(group.members);
        for (const pers of group.members) pers.startPointerAnimation();
        if (variant.sounds.take) scope.play(variant.sounds.take);
        void sayNumber(scope, group.count);
      },
      onMove: () => {
        if (Utils.vec2.distance(group, shelf.home) > SHELF_STAYS) void shelf.hide();
      },
      onDrop: (at) => {
        group.eventMode = 'none';
        void (isNear(at, this.balance.pan, REACH) ? this.weigh(shelf) : this.bringBack(shelf));
      },
    });
  }

  private async bringBack(shelf: Shelf): Promise<void> {
    this.crowd.addMany(shelf.group.members);
    void shelf.show();
    await shelf.group.flyBack(shelf.home);
    shelf.seat();
  }

  private async weigh(shelf: Shelf): Promise<void> {
    const { balance, crowd, variant } = this;
    const { group } = shelf;
    this.isOpen = false;
    void shelf.hide();
    await balance.take(group);
    this.onWeighed(balance.isLevel);
    if (balance.isLevel) {
      group.react(variant.reactions.level);
      await balance.comeLevel();
      return;
    }
    group.react(variant.reactions.uneven);
    await balance.throwOff(this.content.selectedPersesParent);
    group.gather();
    shelf.seat();
    crowd.addMany(group.members);
    void shelf.show();
    this.isOpen = true;
  }

  /** Shows how to carry the correct group to the pan. If a finger already holds a group, an arrow points at the pan instead. */
  private showNextStep(): void {
    const { pan, count } = this.balance;
    if (this.hand.holds) hintArrow(pan, 70);
    else if (this.isOpen) {
      const { group } = this.shelves.find((shelf) => shelf.group.count === count)!;
      const from = feetOf(group);
      this.showCarrying(from, onScreen(pan, Utils.vec2.subtract(from, onScreen(group))), group);
    } else noHint();
  }
}
