import type { PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { PersTypes } from '#components/pers/zs2PersConfig';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled } from '#engine/utils/random';
import { allBut } from '#kit/cast/kinds';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { preloadNumbers, sayNumber } from '#kit/counting/numbers';
import { Music } from '#kit/sound/loop';
import { notThisOne, praise } from '#kit/sound/voices';
import { Hints } from '#kit/touch/hints';
import { isNear } from '#kit/touch/near';
import { Company } from './company.ts';
import { FULL_MS, HINT_MS, peek, persesCountInTrolley, persIgnored, resources, TARGET_NEAREST_DISTANCE } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import type { Hider } from './hider.ts';
import { showDrag } from './showDrag.ts';
import { type Order, Trolley } from './trolley.ts';

/**
 * Characters hide in a pantry and peek out, one at a time. Three trolleys come, one after the other. Each asks for some characters of one kind. The
 * child catches these characters while they are visible, and the game counts them as they get into the trolley.
 */
export default class ZS2HideAndSeek extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private orders!: readonly Order[];
  /** Kind of characters that the trolley asks for. As soon as a trolley is full, this is the kind for the next one. */
  private wanted!: PersType;
  private phase!: 'collecting' | 'boarding' | 'changing';

  private trolley!: Trolley;
  private hints!: Hints;
  private company!: Company;

  override start(): void {
    const kinds = unlikeLooks(shuffled(allBut(PersTypes, persIgnored)), persesCountInTrolley.length);
    this.orders = kinds.map((kind, i) => ({ kind, count: randomOf<number>(persesCountInTrolley[i]!)! }));
    this.wanted = kinds[0]!;
    this.phase = 'collecting';
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    preloadNumbers(persesCountInTrolley.flat(), this.loader);
    for (const voices of [praise, notThisOne]) voices.preload(this.loader);
    const kinds = this.orders.map(({ kind }) => kind);
    PersHelper.preloadMany(kinds, this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    this.build(draft());
    this.trolley = new Trolley(this.scope, this.content.trolleySpine, this.content.numbersOverlay);
    this.trolley.prepare(this.orders[0]!);
    this.company = new Company(this.scope, this.content, this.orders, {
      mayTake: () => this.phase !== 'changing',
      snaps: (hider, finger) => this.fitsNow(hider) && isNear(finger, this.trolley.goal, TARGET_NEAREST_DISTANCE),
      onTake: (hider) => this.onCaught(hider),
      onDrop: (hider) => this.onLetGo(hider),
    });
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'zs-mini-game-music').start();
    // The hand does not wait until the child hesitates. It comes with each wanted character that peeks out.
    this.hints = new Hints(this.scope, () => {}, { delay: 50 });
    this.scope.every(peek.every, () => void this.letSomebodyPeek());
    void this.play();
  }

  private async play(): Promise<void> {
    for (const [i, { kind }] of this.orders.entries()) {
      const full = Promise.all(this.company.ofKind(kind).map((hider) => this.board(hider)));
      await this.callTrolley();
      await full;
      await this.sendTrolleyOff(this.orders[i + 1]);
    }
    this.finish();
  }

  private async callTrolley(): Promise<void> {
    await this.trolley.roll('Telezhka_IN');
    this.phase = 'collecting';
    this.hints.activate();
  }

  /** If the trolley wants the character, the hand shows its way. The character stays out until the hand has gone, so that the child can copy it. */
  private async letSomebodyPeek(): Promise<void> {
    const hider = this.company.nextToPeek(this.wanted);
    if (!hider) return;
    await hider.peek();
    if (this.fitsNow(hider)) await showDrag(this.scope, hider, this.trolley.goal, HINT_MS);
    hider.hideLater();
  }

  private fitsNow(hider: Hider): boolean {
    return this.phase === 'collecting' && hider.getType() === this.wanted;
  }

  private onCaught(hider: Hider): void {
    hider.sayName();
    if (this.fitsNow(hider)) this.trolley.lightUp();
  }

  private onLetGo(hider: Hider): void {
    this.trolley.dim();
    if (hider.getType() !== this.wanted) void notThisOne.say(this.scope);
  }

  /**
   * Waits until the child has brought the character to the trolley. Then praises the child, lets the character get in, and says how many are in the
   * trolley.
   */
  private async board(hider: Hider): Promise<void> {
    await this.scope.next(hider, 'there');
    this.phase = 'boarding';
    const praised = praise.sayInTurn(this.scope);
    const count = await this.trolley.take(hider);
    void praised.then(() => sayNumber(this.scope, count));
    this.phase = 'collecting';
    // The child may have picked up the next character while this one got in. The silhouette for it starts to glow only now.
    if (this.company.ofKind(this.wanted).some(({ dragInProgress }) => dragInProgress)) this.trolley.lightUp();
  }

  /** Sends the trolley away, and prepares it for the next order. After the last order, the game ends without waiting until the trolley is gone. */
  private async sendTrolleyOff(next?: Order): Promise<void> {
    this.phase = 'changing';
    this.hints.deactivate();
    this.company.escape();
    if (next) this.wanted = next.kind;
    await this.scope.wait(FULL_MS);
    const leaving = this.trolley.roll('Telezhka_OUT');
    if (!next) return;
    await leaving;
    this.trolley.prepare(next);
  }
}
