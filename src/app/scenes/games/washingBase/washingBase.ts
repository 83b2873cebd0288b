import { type PersType, UnderTap } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { PersHelper } from '#components/pers/persHelper';
import type { Spine } from '#engine/animations/spine';
import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { startPhysics } from '#engine/physics/physics';
import { randomOf, someOf } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { CROWD_IDLE } from '#kit/cast/pastimes';
import { Music } from '#kit/sound/loop';
import { stopNear } from '#kit/touch/arrival';
import { answerHints, hintArrow, hintDrag, noHint } from '#kit/touch/hints';
import { Basket } from './basket.ts';
import { Bather } from './bather.ts';
import { config, sounds } from './config.ts';
import { Faucet } from './faucet.ts';
import { Train } from './train.ts';
import type { TractorHead, Variant, WashNodes } from './variant.ts';
import { Wagon } from './wagon.ts';

/**
 * Nine muddy characters wait in a basket, three at a time, and a train brings three wagons of different colours. The child holds each
 * character under the water until its colour appears, and carries it to the wagon of this colour. When all are in, the train leaves.
 */
export abstract class WashingBase<Nodes extends WashNodes> extends GameBase<Nodes> {
  protected abstract readonly variant: Variant;
  protected abstract readonly draft: () => DraftRoot;

  /** For each wagon, three kinds of characters that have its colour. */
  private kinds!: readonly (readonly PersType[])[];

  private train!: Train;
  private faucet!: Faucet;
  private basket!: Basket;
  /** Characters that still have to be brought to a wagon. `seated` contains the characters that sit in one. */
  private waiting!: Crowd<Bather>;
  private seated!: Crowd<Bather>;

  protected abstract makeHead(wagons: readonly Spine[]): TractorHead | Promise<TractorHead>;
  /** Called when the water is turned on or off. */
  protected turnTap(): void {}

  override start(): void {
    const { excludedColors, excludedKinds } = this.variant;
    const kinds = PersHelper.get(this.variant.kinds, { except: { color: excludedColors, type: excludedKinds } });
    const colors = someOf([...new Set(kinds.map(({ color }) => color))], config.wagonsCount);
    this.kinds = colors.map((color) => PersHelper.get(kinds, { only: { color: [color] }, shuffle: true, count: config.seats.length }));
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.variant.resources);
    PersHelper.preloadMany(this.kinds.flat(), this.loader, ['color']);
    for (const [kind] of this.kinds) Wagon.preload(this.loader, kind!.color);
  }

  override async create(): Promise<void> {
    await super.create();
    const { scope, variant } = this;
    startPhysics(scope);
    const nodes = this.build(this.draft()).content;
    const wagons = [nodes.wagon1, nodes.wagon2, nodes.wagon3];
    const bathers = this.kinds.flatMap((kinds, i) => {
      const wagon = new Wagon(scope, wagons[i]!, kinds[0]!.color, variant.wagon);
      return kinds.map((kind) => new Bather(kind, wagon, nodes, variant.dirt));
    });
    const middle = { x: ScreenUtils.centerX, y: ScreenUtils.centerY };
    this.basket = new Basket(
      variant.places.map((place) => Utils.vec2.add(middle, place)),
      bathers,
    );
    this.faucet = new Faucet(scope, nodes, variant.faucet, () => this.turnTap());
    this.waiting = new Crowd(bathers);
    this.seated = new Crowd();
    this.train = new Train(scope, await this.makeHead(wagons));
  }

  override show(): void {
    super.show();
    new Music(this.scope, sounds.music).start();
    this.waiting.startIdleAnimation(...CROWD_IDLE.restless, [UnderTap]);
    this.seated.startIdleAnimation(...CROWD_IDLE.placed);
    void this.play();
    answerHints(this.scope, () => this.showNextWay(), { enabledOnMouseHold: true });
  }

  private async play(): Promise<void> {
    const first = this.basket.fill();
    await this.train.arrive();

    for (const bather of first) bather.enableDrag();
    await Promise.all(this.waiting.perses.map((bather) => this.board(bather)));
    await this.train.leave();
    this.seated.destroy();
    this.finish();
  }

  /** Waits until the child has washed the character and brought it to its wagon. Another one then appears in the free place of the basket. */
  private async board(bather: Bather): Promise<void> {
    const { scope, faucet } = this;
    bather.on('drag.down', () => this.pickUp(bather));
    bather.on('drag.move', () => faucet.follow(bather));
    bather.on('drag.up', () => this.letGo(bather));
    stopNear(bather, config.persTargetDistance, () => (bather.isClean ? bather.wagon.target : undefined));
    await scope.next(bather, 'there');

    bather.disablePhysics();
    this.waiting.remove(bather);
    await bather.wagon.take(bather);
    this.seated.add(bather);
    this.basket.release(bather);
    for (const next of this.basket.fill()) {
      scope.restart(sounds.cling);
      next.once('offered', () => next.enableDrag());
    }
  }

  private pickUp(bather: Bather): void {
    bather.enablePhysics({ useOffset: false, isStatic: true });
    this.scope.restart(sounds.cling);
    if (!bather.isClean) this.faucet.open();
    bather.sayColorName();
    this.scope.restart(sounds.lifted);
  }

  private letGo(bather: Bather): void {
    bather.disablePhysics();
    this.faucet.close();
    void bather.goHome();
  }

  /**
   * Points at the water or the wagon to which a carried character has to go. If none is carried, shows the next step for a character in the basket.
   */
  private showNextWay(): void {
    const { x, y } = this.faucet.source;
    const carried = this.waiting.dragInProgress;
    const next = randomOf(this.waiting.perses.filter(({ dragEnabled }) => dragEnabled));
    if (carried?.isClean) hintArrow(carried.wagon.nextSeat, 60);
    else if (carried) {
      const { arrow } = this.variant.faucet;
      Game.broadcast.publish('helperHand.arrow', { ...arrow, x: x + arrow.x, y: y + arrow.y });
    } else if (next) {
      const goal = next.isClean ? next.wagon.nextSeat : { x, y: y + config.underWater };
      hintDrag(next, goal, config.hintMs);
    } else noHint();
  }
}
