/*
 * Adds the helicopters' own features to the shared `SizesBase` game, which gets its settings and
 * its scene through `variant` and `draft`. `create` prepares the hand and the mascot, and `pack`
 * fills each box with characters that use this hand. `show` then starts the blinking and fidgeting
 * on the scope. The mascot is optional, so every call to it allows for its absence.
 */
import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Game } from '#engine/game';
import { Hand } from '#engine/touch/carry';
import { randomOf } from '#engine/utils/random';
import { type GameMascot, inviteMascot } from '#kit/cast/mascot';
import { fidget, nowAndThen } from '#kit/cast/pastimes';
import { offerReward } from '#kit/cast/reward';
import { Box } from '../sizesBase/box.ts';
import { SizesBase } from '../sizesBase/sizesBase.ts';
import { BACKDROP, BLINKS, FIDGETS, MASCOT, variant } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { Tripper } from './tripper.ts';

/** Characters of three sizes board the helicopters of their size, in a harbour. If the mascot is in the game, it drives the forklift. */
export default class Helicopter extends SizesBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected readonly variant = variant;
  protected readonly draft = draft;
  private hand!: Hand;
  private mascot?: GameMascot;

  override async create(): Promise<void> {
    // `pack` gives this hand to every character, so it must exist before the base class can ask
    // for a box.
    this.hand = new Hand();
    await super.create();
    this.scope.on('ads.scale', () => this.widenBackdrop());
    this.mascot = await inviteMascot(this, 'helicopter', this.content.tractor.getSlot('mascot'));
    this.mascot?.sitAt(MASCOT);
  }

  protected pack(kind: PersType, stage: Container): Box {
    // Makes one character per helicopter, so a box holds one passenger for each size.
    const passengers = this.helis.map((heli) => new Tripper(kind, heli, stage, this.hand));
    return new Box(passengers, 'box_back', 'box_forward');
  }

  override show(): void {
    super.show();
    const { scope } = this;
    // `pause` keeps what is left of `BLINKS`, the shortest and the longest time between two
    // blinks.
    const { animations, track, ...pause } = BLINKS;
    for (const { figure } of this.helis) nowAndThen(scope, () => figure.playTrack(track, randomOf(animations)!), { ...pause, anew: true });
    scope.after(FIDGETS.afterMs, () => scope.every(FIDGETS.everyMs, () => this.letSomebodyStir()));
  }

  /** Lets a random character without a seat fidget. Nothing happens if this character is still off the screen, because the child would hear it. */
  private letSomebodyStir(): void {
    // Draws from the unseated characters of all boxes, including those still to come. A draw that
    // hits one of these is dropped, so many ticks pass without a fidget. The draw is empty when
    // everybody is seated.
    const pers = randomOf(this.boxes.flatMap(({ passengers }) => passengers).filter((one) => !this.seated.perses.includes(one)));
    // An animation on track 0 means that the character is busy, and a fidget must not interrupt
    // it.
    if (!pers || !this.waiting.perses.includes(pers) || pers.getAnimation().getAnimationName(0)) return;
    fidget(pers);
  }

  protected override bring(box: Box): Promise<void> {
    // The reward is offered as the last box sets out, before its characters can board.
    if (box === this.boxes.at(-1)) offerReward(this.root);
    this.mascot?.appear(MASCOT.drives);
    return super.bring(box);
  }

  protected override async dismissTractor(): Promise<void> {
    // The mascot keeps driving until the forklift's departure is over.
    await super.dismissTractor();
    this.mascot?.stop();
  }

  private widenBackdrop(): void {
    const { usual, wide } = BACKDROP.banner;
    for (const picture of [this.content.sky, this.content.bg]) picture.scale.set(Game.config.viewport.ultraWide ? wide : usual);
  }
}
