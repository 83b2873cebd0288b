import { Excited, Happy, type PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import type { DraftNode, DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import type { Ticker } from '#engine/ticker';
import { randomOf } from '#engine/utils/random';
import { fidget } from '#kit/cast/pastimes';
import { act } from '#kit/motion/act';
import { Music } from '#kit/sound/loop';
import { announce } from '#kit/sound/names';
import { answerHints, noHint } from '#kit/touch/hints';
import { onScreen } from '#kit/touch/near';
import { FINISH_DELAY_MS, HINT, IDLE_MS, SPINS } from './config.ts';
import { Identikit } from './identikit.ts';
import { drawLevel, kindsOf, type PlateConfig } from './level.ts';
import { slotDraft } from './slotDraft.ts';
import { Swipes } from './swipes.ts';
import type { Variant } from './variant.ts';

/** The game shows three characters whose upper and lower parts have been mixed up. The child swipes these parts until each character is complete. */
export abstract class PhotorobotBase<Nodes = unknown> extends GameBase<Nodes> {
  protected abstract readonly variant: Variant;
  /** Returns the screen, with the given slots for the three figures. */
  protected abstract readonly draft: (slots: readonly DraftNode[]) => DraftRoot;

  private level!: readonly PlateConfig[];
  private figures!: readonly Identikit[];
  private idling?: Ticker;

  /** The game can be started with a kind of character as its parameter. This kind is then one of the targets. */
  override start(): void {
    const data = this._sceneData as Partial<PersType>;
    this.level = drawLevel(this.variant.cast, data.path && (data as PersType));
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.variant.resources);
    PersHelper.preloadMany(kindsOf(this.level), this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    const { variant } = this;
    const { content } = this.build(this.draft(this.level.map((plate, i) => slotDraft(plate, i, variant))));
    this.figures = this.level.map((plate, index) => new Identikit(this.scope, { content, index, plate, variant }));

    const swipes = new Swipes(this.scope, variant.sounds.swipe);
    for (const [i, figure] of this.figures.entries()) {
      for (const strip of figure.strips) swipes.watch(strip, () => figure.isRight && this.completePers(figure));
      void figure.jumble(SPINS[i]!);
    }
    this.offerHints();
  }

  override show(): void {
    super.show();
    new Music(this.scope, this.variant.sounds.music).start();
  }

  private get completed(): Identikit[] {
    return this.figures.filter(({ state }) => state === 'complete');
  }

  private completePers(figure: Identikit): void {
    figure.complete();
    void announce(this.scope, figure.pers.getType());
    this.scope.play(this.variant.sounds.complete);
    this.idling?.stop();
    const count = this.completed.length;
    if (count === this.figures.length) void this.rejoice();
    else {
      figure.pers.playAnimation(Excited);
      this.idling = this.scope.every(IDLE_MS, () => fidget(randomOf(this.completed)!.pers));
    }
    this.persCompleted(count);
  }

  /** Called when a character is complete, with the number of complete characters. */
  protected persCompleted(_count: number): void {}

  private async rejoice(): Promise<void> {
    await this.scope.wait(FINISH_DELAY_MS);
    const [first] = this.figures.map(({ pers }) => act(this.scope, pers, Happy));
    PersHelper.playHappyCrowdSounds(this.soundTags);
    await first;
    this.finish();
  }

  protected offerHints(): void {
    answerHints(this.scope, () => this.showSwipe(), { publishPosition: true });
  }

  /** Lets the helper hand show a swipe to the right on a random strip that is not correct yet. */
  private showSwipe(): void {
    const strips = this.figures.flatMap(({ state, strips }) => (state === 'playable' ? strips : []));
    const strip = randomOf(strips.filter(({ isRight }) => !isRight));
    if (strip) {
      const { moveDistance, moveDuration, offsetY } = HINT;
      const from = onScreen(strip.shown.parent!, { y: strip.side === 'Top' ? -offsetY : offsetY });
      Game.broadcast.publish('helperHand.swipe', from, onScreen(from, { x: moveDistance }), moveDuration, strip.shown);
    } else if (this.completed.length < this.figures.length) noHint();
  }
}
