import { Happy, type PersType, Unhappy } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { inviteMascot } from '#kit/cast/mascot';
import { Music } from '#kit/sound/loop';
import { sayName } from '#kit/sound/names';
import { praise, tryAgain } from '#kit/sound/voices';
import { answerHints, hintTap, noHint } from '#kit/touch/hints';
import { cast, columns, door, eyes, FRIDGE, figure, guest, lightOff, PAIRS, resources, rows } from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { Guest } from './guest';
import { Hider } from './hider';

/**
 * A fridge opens and shows two pairs; then its light goes off and only eyes are left. The child taps two pairs of eyes at a time:
 * two of a kind cheer and go, others grumble and hide again. When the fridge is empty, it closes.
 */
export default class Matching extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private kinds!: readonly PersType[];
  private hiders!: readonly Hider[];
  /** There is none if the mascot's files cannot be had. */
  private guest?: Guest;
  /** Who was uncovered first in this try. */
  private opened?: Hider;
  /** Set while the game waits for a tap. */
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
    this.hiders = shuffled([...this.kinds, ...this.kinds]).map((kind) => content.persesContainer.addChild(new Hider(this.scope, kind)));
    for (const hider of this.hiders) hider.on('pointertap', () => hider.isCovered && this.choose?.(hider));
    this.arrange(1);
    this.scope.on('ads.scale', () => this.arrange(this.root.scale.x));
    const mascot = await inviteMascot(this, 'matching', content.mascotContainer);
    this.guest = mascot && new Guest(this.scope, mascot);
  }

  override show(): void {
    super.show();
    new Music(this.scope, 'matching_soundtrack').start();
    this.scope.every(eyes.blinkEveryMs, () => randomOf(this.covered)?.blink());
    answerHints(this.scope, () => this.showOne());
    void this.guest?.comeIn();
    void this.play();
  }

  private get covered(): Hider[] {
    return this.hiders.filter(({ isCovered }) => isCovered);
  }

  /** Two on each shelf; they keep their columns on a screen that is shown smaller. */
  private arrange(screenScale: number): void {
    const shares = Game.config.viewport.ultraWide ? columns.ultraWide : columns.usual;
    this.hiders.forEach((hider, i) => hider.position.set(ScreenUtils.toX(shares[i % 2]! / screenScale), rows[Math.floor(i / 2)]!));
  }

  private async play(): Promise<void> {
    await this.slideDoor(ScreenUtils.toX() + door.away, 'fridge_open');
    await this.switchLightOff();
    while (this.covered.length) await this.tryPair();
    await this.slideDoor(ScreenUtils.toX(FRIDGE) - door.overlap, 'door_close');
    await this.guest?.leave();
    this.finish();
  }

  private async slideDoor(x: number, sound: string): Promise<void> {
    await this.scope.wait(door.afterMs);
    this.scope.play(sound);
    await this.scope.move(this.content.door, { x }, door.ms, Easing.outQuad);
  }

  private async switchLightOff(): Promise<void> {
    const { shadow, persesContainer, persesTopContainer } = this.content;
    await this.scope.wait(lightOff.afterMs);
    this.scope.play('light_off');
    shadow.alpha = 0;
    shadow.visible = true;
    await this.scope.move(shadow, { alpha: 1 }, lightOff.ms);
    for (const hider of this.hiders) hider.vanish();
    persesTopContainer.addChild(persesContainer);
    noHint();
  }

  private async tryPair(): Promise<void> {
    const first = await this.nextTap();
    this.opened = first;
    void first.uncover();
    const second = await this.nextTap();
    await second.uncover();
    await (first.kind === second.kind ? this.cheer([first, second]) : this.grumble([first, second]));
    this.opened = undefined;
  }

  private async nextTap(): Promise<Hider> {
    const hider = await new Promise<Hider>((choose) => (this.choose = choose));
    this.choose = undefined;
    this.scope.play('system_cling_single');
    void sayName(this.scope, hider.kind);
    return hider;
  }

  private async cheer(pair: Hider[]): Promise<void> {
    this.scope.play('system_correct_short');
    void this.guest?.play(guest.glad);
    await Promise.all(pair.map((hider) => hider.perform(Happy)));
    void praise.say(this.scope);
    await Promise.all(pair.map((hider) => hider.fade()));
  }

  private async grumble(two: Hider[]): Promise<void> {
    void this.guest?.play(guest.cross);
    await Promise.all(two.map((hider) => hider.perform(Unhappy)));
    await Promise.all(two.map((hider) => hider.fade()));
    void tryAgain.say(this.scope);
    for (const hider of two) hider.cover();
  }

  /** Any pair of eyes, or the partner of who is uncovered. */
  private showOne(): void {
    const { opened } = this;
    const next = this.choose && randomOf(this.covered.filter(({ kind }) => !opened || kind === opened.kind));
    if (next) hintTap(next.toGlobal({ x: 0, y: -figure.middle }));
    else noHint();
  }
}
