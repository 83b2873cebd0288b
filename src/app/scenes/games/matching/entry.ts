import { Happy, type PersType, Unhappy } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled } from '#engine/utils/random';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { inviteMascot } from '#kit/cast/mascot';
import { Music } from '#kit/sound/loop';
import { praise, tryAgain } from '#kit/sound/voices';
import { answerHints, hintTap, noHint } from '#kit/touch/hints';
import { cast, eyes, guest, PAIRS, resources } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { Fridge } from './fridge.ts';
import { metadata, typeName } from './game.ts';
import { Guest } from './guest.ts';
import type { Hider } from './hider.ts';
import { figure } from './measures.ts';

/**
 * A fridge opens and shows two pairs of characters. Then its light goes off, and only eyes are visible. The child taps two pairs of eyes at a time.
 * Two characters of the same kind cheer and disappear. Two different characters are sad and hide again. When the fridge is empty, it closes.
 */
export default class Matching extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private kinds!: readonly PersType[];
  private fridge!: Fridge;
  /** The mascot next to the fridge. Undefined if its files cannot be loaded. */
  private guest?: Guest;
  /** The first character that the child has uncovered in the current try. */
  private opened?: Hider;
  /** Called with the character that is tapped. It is set only while the game waits for a tap. */
  private choose?: (hider: Hider) => void;

  override start(): void {
    this.kinds = unlikeLooks(shuffled(cast), PAIRS);
    this.opened = this.choose = undefined;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    praise.preload(this.loader);
    tryAgain.preload(this.loader);
    PersHelper.preloadMany([...new Set([...this.kinds, eyes.kind])], this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    const { content } = this.build(draft());
    this.fridge = new Fridge(this.scope, content, this.kinds);
    for (const hider of this.fridge.hiders) hider.on('pointertap', () => hider.isCovered && this.choose?.(hider));
    // An advertising banner scales the whole scene down. This correction keeps the fridge at the same x on the screen.
    const { x } = content.fridge;
    this.scope.on('ads.scale', () => (content.fridge.x = x / this.root.scale.x));

    const mascot = await inviteMascot(this, 'matching', content.mascotContainer);
    this.guest = mascot && new Guest(this.scope, mascot, content.guestShadow);
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'matching_soundtrack').start();
    this.scope.every(eyes.blinkEveryMs, () => randomOf(this.fridge.covered)?.blink());
    answerHints(this.scope, () => this.showOne());
    void this.guest?.comeIn();
    void this.play();
  }

  private async play(): Promise<void> {
    await this.fridge.open();
    await this.fridge.switchLightOff();
    noHint();
    while (this.fridge.covered.length) await this.tryPair();
    await this.fridge.close();
    await this.guest?.leave();
    this.finish();
  }

  private async tryPair(): Promise<void> {
    const first = await this.nextTap();
    this.opened = first;
    void first.uncover();
    const second = await this.nextTap();
    await second.uncover();
    await (first.kind === second.kind ? this.cheer([first, second]) : this.regret([first, second]));
    this.opened = undefined;
  }

  private async nextTap(): Promise<Hider> {
    const hider = await new Promise<Hider>((choose) => (this.choose = choose));
    this.choose = undefined;
    this.scope.play('system_cling_single');
    hider.pers.sayName();
    return hider;
  }

  private async cheer(pair: Hider[]): Promise<void> {
    this.scope.play('system_correct_short');
    void this.guest?.play(guest.glad);
    await Promise.all(pair.map((hider) => hider.perform(Happy)));
    void praise.say(this.scope);
    await Promise.all(pair.map((hider) => hider.fade()));
  }

  private async regret(two: Hider[]): Promise<void> {
    void this.guest?.play(guest.sorry);
    await Promise.all(two.map((hider) => hider.perform(Unhappy)));
    await Promise.all(two.map((hider) => hider.fade()));
    void tryAgain.say(this.scope);
    for (const hider of two) hider.cover();
  }

  /** Points at the partner of the uncovered character. If no character is uncovered, points at a random pair of eyes. */
  private showOne(): void {
    const { opened } = this;
    const next = this.choose && randomOf(this.fridge.covered.filter(({ kind }) => !opened || kind === opened.kind));
    hintTap(next?.toGlobal({ x: 0, y: -figure.middle }));
  }
}
