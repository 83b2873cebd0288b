import { PersHelper } from '#components/pers/persHelper';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { randomOf, someOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { allBut } from '#kit/cast/kinds';
import { POP_UP, showCount } from '#kit/counting/countNumber';
import { preloadNumbers, sayNumber } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { sayName } from '#kit/sound/names';
import { notThisOne, praise } from '#kit/sound/voices';
import { Hand } from '#kit/touch/carry';
import { hintDrag } from '#kit/touch/hints';
import { isNear } from '#kit/touch/near';
import { FULL_MS, HINT_MS, peek, persesCountInTrolley, persIgnored, resources, spawnPointParam, TARGET_NEAREST_DISTANCE } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { Hider } from './hider';
import { Pantry } from './pantry';
import { digitStyle, type Order, Trolley } from './trolley';

/**
 * Characters hide in a pantry and peek out, one at a time. Three trolleys come, each for some of one kind; the child catches those
 * while they are out, and they are counted as they get in.
 */
export default class ZS2HideAndSeek extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private orders!: readonly Order[];
  private level!: number;
  private phase!: 'collecting' | 'boarding' | 'changing';
  private peeks!: number;

  private nodes!: Nodes;
  private trolley!: Trolley;
  /** All who are in no trolley yet. */
  private hiders!: Hider[];

  override start(): void {
    const kinds = someOf(allBut(PersTypes, persIgnored), persesCountInTrolley.length);
    this.orders = kinds.map((kind, i) => ({ kind, count: randomOf<number>(persesCountInTrolley[i]!)! }));
    this.level = this.peeks = 0;
    this.phase = 'collecting';
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadNumbers([1, 2, 3, 4, 5], this.loader);
    for (const voices of [praise, notThisOne]) voices.preload(this.loader);
    const kinds = this.orders.map(({ kind }) => kind);
    PersHelper.preloadMany(kinds, this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    this.nodes = this.build(draft()).content;
    this.trolley = new Trolley(this.scope, this.nodes.trolleySpine);
    this.trolley.prepare(this.order);
    const pantry = new Pantry(this.scope, this.nodes);
    const hand = new Hand();
    this.hiders = this.orders.flatMap((order) => this.hideAway(order, pantry, hand));
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'zs-mini-game-music').start();
    this.scope.own(() => Game.broadcast.publish('helperHand.deactivate'));
    this.scope.every(peek.every, () => void this.letSomebodyPeek());
    void this.callTrolley();
  }

  private get order(): Order {
    return this.orders[this.level]!;
  }

  private isWanted(hider: Hider): boolean {
    return hider.getType() === this.order.kind;
  }

  /** Those of one kind all have different spots. */
  private hideAway({ kind, count }: Order, pantry: Pantry, hand: Hand): Hider[] {
    const spots = someOf([...spawnPointParam.keys()], count);
    return spots.map((i) => {
      const fitsNow = () => this.phase === 'collecting' && this.isWanted(hider);
      const hider: Hider = new Hider(kind, spawnPointParam[i]!, this.nodes[`persSpawn${i}`]!, pantry, {
        hand,
        layer: this.nodes.persContainerOverlay,
        mayTake: () => this.phase !== 'changing',
        snaps: (_, finger) => fitsNow() && isNear(finger, this.trolley.goal, TARGET_NEAREST_DISTANCE),
        onTake: () => {
          void sayName(this.scope, kind);
          if (fitsNow()) this.trolley.lightUp();
        },
        onDrop: () => {
          this.trolley.dim();
          if (!this.isWanted(hider)) void notThisOne.say(this.scope);
        },
        onPlace: () => void this.board(hider),
      });
      return hider;
    });
  }

  private async callTrolley(): Promise<void> {
    await this.trolley.roll('Telezhka_IN');
    this.phase = 'collecting';
    Game.broadcast.publish('helperHand.activate', { scale: 0.5, delay: 50 });
  }

  /** Every fourth is of the wanted kind, and the hand shows the way of each such one. */
  private async letSomebodyPeek(): Promise<void> {
    const isWantedsTurn = this.peeks >= peek.showCurrentPersCount;
    const hider = randomOf(this.hiders.filter((it) => it.canPeek && (!isWantedsTurn || this.isWanted(it))));
    if (!hider) return;
    this.peeks = isWantedsTurn ? 0 : this.peeks + 1;
    await hider.peek();
    if (this.phase === 'collecting' && this.isWanted(hider)) hintDrag(hider, this.trolley.goal, HINT_MS);
  }

  private async board(hider: Hider): Promise<void> {
    const { numbersOverlay } = this.nodes;
    this.phase = 'boarding';
    this.hiders = this.hiders.filter((other) => other !== hider);
    const praised = praise.say(this.scope);
    const count = await this.trolley.take(hider);
    const { x, y } = numbersOverlay.toLocal(Utils.getWorldPosition(hider));
    void showCount(this.scope, numbersOverlay, count, { ...POP_UP, at: { x, y: y - 100 }, style: digitStyle(count, 250) });
    void praised.then(() => sayNumber(this.scope, count));
    if (count === this.order.count) return this.sendTrolleyOff();
    this.phase = 'collecting';
    // The next one may have been caught meanwhile.
    if (this.hiders.some((other) => other.isCarried && this.isWanted(other))) this.trolley.lightUp();
  }

  private async sendTrolleyOff(): Promise<void> {
    const isLast = this.level === this.orders.length - 1;
    this.phase = 'changing';
    Game.broadcast.publish('helperHand.deactivate');
    for (const hider of this.hiders) hider.escape();
    if (!isLast) this.level++;
    await this.scope.wait(FULL_MS);
    const leaving = this.trolley.roll('Telezhka_OUT');
    if (isLast) return this.finish();
    await leaving;
    this.trolley.prepare(this.order);
    await this.callTrolley();
  }
}
