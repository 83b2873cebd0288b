import type { Container } from 'pixi.js';
import { type PersType, Unhappy } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import type { Spine } from '#engine/animations/spine';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { fidget } from '#kit/cast/pastimes';
import { offerReward } from '#kit/cast/reward';
import { Music } from '#kit/sound/loop';
import { answerHints, hintTap } from '#kit/touch/hints';
import { Cart } from './cart.ts';
import { BAG_SIZE, IDLE_MS, NEWCOMER_MS, ROUNDS } from './config.ts';
import type { Find, Place } from './find.ts';
import { Robot } from './robot.ts';
import { Swimmer } from './swimmer.ts';
import type { Variant } from './variant.ts';

/** Nodes that every aquarium game has. */
export interface AquariumNodes {
  persContainer: Container;
  robot: Spine;
  wheelbarrow: Spine;
  /** Optional container for the cart and whoever pushes it. If it exists, it is moved instead of the cart alone. */
  wheelbarrowContainer?: Container;
}

/** Twenty characters wait to be found. Three times, a robot shows a character, and the child finds all five characters of that kind. */
export abstract class AquariumBase<Nodes extends AquariumNodes = AquariumNodes> extends GameBase<Nodes> {
  protected abstract readonly variant: Variant;
  protected abstract readonly draft: () => DraftRoot;

  /** Kinds that the robot asks for, in this order. */
  private wanted!: readonly PersType[];
  /**
   * Kinds that the robot never asks for. There is only one character of each kind. It is there from the start, or it replaces a character that has
   * been found.
   */
  private others!: PersType[];

  private finds!: Find[];
  private robot!: Robot;
  protected cart!: Cart;
  /**
   * Whether characters can be collected now. If the child restarts the game in the middle of a round, this stays true, so that characters can be
   * collected while the robot is still arriving.
   */
  private isOpen = false;

  override start(): void {
    const { kinds, places } = this.variant;
    this.others = unlikeLooks(shuffled(kinds), ROUNDS + places.length);
    this.wanted = this.others.splice(0, ROUNDS);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.variant.resources);
    PersHelper.preloadMany([...this.wanted, ...this.others], this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    const { robot, wheelbarrow, wheelbarrowContainer } = this.build(this.draft()).content;
    this.robot = new Robot(this.scope, robot, this.variant);
    this.cart = new Cart(this.scope, wheelbarrow, this.variant, wheelbarrowContainer);
    this.robot.on('tap', () => this.isOpen && this.robot.greet());
    this.fill();
  }

  override show(): void {
    super.show();
    new Music(this.scope, this.variant.sounds.music).start();
    void this.play();
    answerHints(this.scope, () => this.showNextTap());
  }

  private async play(): Promise<void> {
    this.scope.every(IDLE_MS, () => fidget(randomOf(this.finds)!.pers));
    for (const [round, kind] of this.wanted.entries()) {
      if (round === this.variant.rewardAfter) offerReward(this.root);
      const full = this.scope.next(this.robot, 'full');
      await this.robot.ask(kind);
      if (round === 0) this.robot.lookAbout();
      this.isOpen = true;
      await full;
      this.isOpen = false;
      await this.cart.come();
      await this.robot.closeBag();
      this.cart.load(this.robot.bag);
      await this.robot.leave();
      await this.cart.leave();
      this.finds = this.finds.filter(({ isFound }) => !isFound);
    }
    this.finish();
  }

  private fill(): void {
    const { places } = this.variant;
    this.finds = [];
    const wanted = this.wanted.flatMap((kind) => Array.from({ length: BAG_SIZE }, () => kind));
    const kinds = [...wanted, ...this.others.splice(0, places.length - wanted.length)];
    for (const [i, [x, y, scale]] of shuffled(places).entries())
      this.add(kinds[i]!, { x: ScreenUtils.toX(x), y: ScreenUtils.toY(y), scale });
  }

  protected makeFind(kind: PersType, place: Place): Find {
    return new Swimmer(this.scope, kind, place);
  }

  private add(kind: PersType, place: Place): Find {
    const find = this.makeFind(kind, place);
    this.content.persContainer.addChild(find.body).on('pointerdown', () => this.onTap(find));
    this.finds.push(find);
    return find;
  }

  private onTap(find: Find): void {
    find.pers.sayName();
    if (!this.isOpen || (this.variant.restsWhenAllFound && this.robot.hasAll)) return;
    if (!this.robot.wants(find)) {
      find.pers.playAnimation(Unhappy);
      return;
    }
    const { place } = find;
    this.scope.after(NEWCOMER_MS, () => this.add(this.others.shift()!, place).popIn());
    void this.robot.take(find);
  }

  /** Lets the tutorial hand tap one of the characters that the robot is asking for. */
  private showNextTap(): void {
    hintTap(this.isOpen && randomOf(this.finds.filter((find) => !find.isFound && this.robot.wants(find)))?.body);
  }
}
