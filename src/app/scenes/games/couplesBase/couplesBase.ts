import type { PersType } from '#components/pers/baseConfig';
import { PersHelper } from '#components/pers/persHelper';
import { PersAnimation } from '#components/pers/zs2PersConfig';
import type { Spine } from '#engine/animations/spine';
import { GameBase } from '#engine/gameBase';
import { randomBetween, randomOf, shuffled } from '#engine/utils/random';
import type { Room } from '#kit/cast/figures';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { nowAndThen } from '#kit/cast/pastimes';
import { act } from '#kit/motion/act';
import { Music } from '#kit/sound/loop';
import { answerHints, hintTap } from '#kit/touch/hints';
import { CLOSING_MS, PAIRS, STIRRING } from './config.ts';
import { CoverItem, coverNodes } from './coverItem.ts';
import type { CouplesDraft, Variant } from './variant.ts';

/** Characters hide under covers, two of each kind. The child opens two covers at a time, until all pairs have been found. */
export abstract class Couples<Nodes = object> extends GameBase<Nodes> {
  protected abstract readonly variant: Variant;
  protected abstract readonly draft: CouplesDraft;

  /** Size into which every character is fitted. */
  protected readonly characterSize: Room = { w: 200, h: 230 };
  protected music!: Music;
  protected covers!: readonly CoverItem[];
  /** Covers that the child has tapped in the current attempt, two at most. */
  private tapped!: CoverItem[];
  private hidden!: readonly PersType[];

  override start(): void {
    const kinds = unlikeLooks(shuffled(this.variant.kinds), PAIRS);
    this.hidden = shuffled([...kinds, ...kinds]);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.variant.resources);
    PersHelper.preloadMany(this.hidden, this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    this.build(this.draft((i) => void this.onItemClick(i)));
    this.tapped = [];
    this.covers = this.hidden.map(
      (type, i) => new CoverItem(this.scope, type, coverNodes(this.content, i), this.variant.coverItemTracks, this.characterSize),
    );
  }

  override show(): void {
    super.show();
    this.music = new Music(this.scope, 'game_music').start();
    this.raiseCurtain();
    void this.play();
    answerHints(this.scope, () => this.showNextTap());
  }

  private raiseCurtain(): void {
    if (!this.variant.curtainTrack) return;
    const curtain = this.content.get<Spine>('fgAnim')!;
    curtain.once('audio_curtains', () => this.scope.play('couples_curtains'));
    curtain.play(this.variant.curtainTrack);
  }

  /** Lets the child look for a moment, and then closes the covers one by one. */
  private async play(): Promise<void> {
    this.lockInput();
    this.scope.after(STIRRING.afterMs, () => nowAndThen(this.scope, () => randomOf(this.covers)!.playIdle(), STIRRING.pause));
    await Promise.all(
      this.covers.map(async (cover) => {
        await this.scope.wait(randomBetween(...CLOSING_MS));
        await cover.close();
      }),
    );
    this.unlockInput();
  }

  private async onItemClick(i: number): Promise<void> {
    const cover = this.covers[i]!;
    if (this.tapped.length === 2) {
      this.lockInput();
      return;
    }
    if (cover.state !== 'Hidden') return;
    this.tapped.push(cover);
    this.scope.restart('tap');
    await cover.open();
    // The state must not be set before the cover is open. Otherwise, two covers that open at the same time would both find each other, and the pair
    // would be judged twice.
    cover.state = 'Selected';
    const partner = this.covers.find((other) => other !== cover && other.state === 'Selected');
    if (partner) await this.judge(cover, partner);
  }

  private async judge(last: CoverItem, first: CoverItem): Promise<void> {
    if (last.type !== first.type) {
      await Promise.all([last.hide(), first.hide()]);
      this.endTry();
      return;
    }
    this.scope.restart('match_sound');
    await Promise.all([last.stayOpen(), first.stayOpen()]);
    if (this.covers.every(({ state }) => state === 'Opened')) await this.rejoice();
    else {
      this.endTry();
      this.matched();
    }
  }

  /** Called when a pair has been found and others are still hidden. */
  protected matched(): void {}

  private async rejoice(): Promise<void> {
    PersHelper.playHappyCrowdSounds(this.scope.soundTags);
    await Promise.all(
      this.covers.map(({ pers }) => {
        pers.eventMode = 'none';
        return act(this.scope, pers, PersAnimation.Happy, { silent: true });
      }),
    );
    await this.allMatched();
  }

  /** Called when all pairs have been found and the characters have cheered. A game can override this to add something before it ends. */
  protected async allMatched(): Promise<void> {
    this.finish();
  }

  private endTry(): void {
    this.tapped = [];
    this.unlockInput();
  }

  private lockInput(): void {
    for (const cover of this.covers) cover.takesTaps = false;
  }
  private unlockInput(): void {
    for (const cover of this.covers) if (cover.state === 'Hidden') cover.takesTaps = true;
  }

  /** Lets the helper hand point at the partner of an open cover, or at a random closed cover if none is open. */
  private showNextTap(): void {
    const closed = this.covers.filter(({ takesTaps }) => takesTaps);
    const single = closed.find(({ type }) => closed.filter((other) => other.type === type).length === 1);
    const cover = single ?? randomOf(closed);
    hintTap(cover?.target);
  }
}
