import type { Sprite } from 'pixi.js';
import { Happy, type PersType } from '#components/pers/baseConfig';
import { PersTypes } from '#components/pers/crumbixPersConfig';
import { PersHelper } from '#components/pers/persHelper';
import { GameBase } from '#engine/gameBase';
import type { Ticker } from '#engine/ticker';
import { Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf, shuffled } from '#engine/utils/random';
import { unlikeLooks } from '#kit/cast/lookAlikes';
import { fidget } from '#kit/cast/pastimes';
import { offerReward } from '#kit/cast/reward';
import { soundOnEvents } from '#kit/sound/effects';
import { Music } from '#kit/sound/loop';
import { announce } from '#kit/sound/names';
import { answerHints, type Hints, hintDrag, noHint } from '#kit/touch/hints';
import { BEFORE_CUT, CRAB_SOUNDS, FINISH_DELAY_MS, HINT_MS, IDLE_MS, MUSIC, PLATES, resources, spotsFor } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import type { Piece } from './piece.ts';
import { Plate } from './plate.ts';

/** Three characters fall to pieces, which fly all over the beach. The child carries each piece back to its plate. */
export default class Puzzles extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private persTypes!: readonly PersType[];
  private plates!: readonly Plate[];
  private hints!: Hints;
  private idling?: Ticker;

  override start(): void {
    this.persTypes = unlikeLooks(shuffled(Object.values(PersTypes)), PLATES.length);
    this.idling = undefined;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    PersHelper.preloadMany(this.persTypes, this.loader, []);
  }

  override async create(): Promise<void> {
    await super.create();
    const { content } = this.build(draft());
    this.plates = this.persTypes.map((type, i) => new Plate(this.scope, type, i, content.get<Sprite>(`plate${i}`)!));
    this.hints = answerHints(this.scope, () => this.showDrag());
    void this.play();
  }

  override show(): void {
    super.show();
    new Music(this.scope, MUSIC).start();
  }

  private async play(): Promise<void> {
    await this.foolAround();
    this.scope.restart('shuffle_pieces');
    const beach = { spots: this.chooseSpots(), hand: new Hand(), plates: this.plates };
    await Promise.all(this.plates.flatMap((plate) => plate.fallApart(beach).map((back) => back.then(() => this.placed(plate)))));
    await this.rejoice();
    this.finish();
  }

  /** Returns a random spot for each piece. The tallest pieces lie in the upper row, because the lower one has less room. */
  private chooseSpots(): Map<Piece, Point> {
    const pieces = this.plates.flatMap(({ pieces }) => pieces).sort((a, b) => b.seenHeight - a.seenHeight);
    const spots = spotsFor(pieces.length).flatMap((row) => shuffled(row));
    return new Map(pieces.map((piece, i) => [piece, spots[i]!]));
  }

  private async foolAround(): Promise<void> {
    await this.scope.wait(BEFORE_CUT.afterMs);
    soundOnEvents(this.scope, this.content.crab, CRAB_SOUNDS);
    this.content.crab.play('main', true);
    const animation = randomOf(BEFORE_CUT.animations)!;
    for (const { pers } of this.plates) pers.playAnimation(animation);
    await this.scope.wait(BEFORE_CUT.ms);
  }

  private get whole(): Plate[] {
    return this.plates.filter(({ remainPieces }) => !remainPieces);
  }

  /** Called when a piece is back in its place. From the first completed character on, a random whole character moves every now and then. */
  private placed(plate: Plate): void {
    this.scope.restart('System_correct_long');
    if (--plate.remainPieces === 0) {
      void plate.hidePieces();
      void announce(this.scope, plate.pers.getType());
      this.idling ??= this.scope.every(IDLE_MS, () => fidget(randomOf(this.whole)!.pers));
    }
    if (this.whole.length < this.plates.length) offerReward(this.root, 0.9);
  }

  /** Lets all characters celebrate. The one that was completed last may not be visible yet, and celebrates by itself when it appears. */
  private async rejoice(): Promise<void> {
    this.hints.deactivate();
    this.idling?.stop();
    for (const { pers } of this.plates) if (pers.visible) pers.playAnimation(Happy);
    await this.scope.wait(FINISH_DELAY_MS);
  }

  private showDrag(): void {
    const piece = randomOf(this.plates.flatMap(({ pieces }) => pieces).filter(({ state }) => state === 'loose'));
    if (piece) hintDrag(piece, piece.target, HINT_MS);
    else noHint();
  }
}
