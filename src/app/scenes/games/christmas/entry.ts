/*
 * Runs the game from the choice of characters to the final dance. The choice comes first, because
 * both loading and building read it. Every character then has its own waiting chain: it reports
 * that it is near its silhouette, moves from one crowd to the other, and is hung. A box closes
 * when its three chains are done, and the dance starts when all boxes are closed. The two crowds
 * also decide which characters fidget and which ones a hint may point at.
 */
import type { PersType } from '#components/pers/baseConfig';
import { Crowd } from '#components/pers/crowd';
import { PersTypes } from '#components/pers/crumbixPersConfig';
import { PersHelper } from '#components/pers/persHelper';
import type { EmitterConfig } from '#engine/draftBuilder/emitter';
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import type { Ticker } from '#engine/ticker';
import { randomOf, shuffled } from '#engine/utils/random';
import { Snowfall } from '#kit/backdrop/snowfall';
import { unlikeOutlines } from '#kit/cast/lookAlikes';
import { CROWD_IDLE } from '#kit/cast/pastimes';
import { playOnce } from '#kit/motion/act';
import { Music } from '#kit/sound/loop';
import { answerHints, hintDrag, noHint } from '#kit/touch/hints';
import { onScreen } from '#kit/touch/near';
import { BELLY, boxes, carrying, finale, resources, snow, snowman, tree } from './config.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { GiftBox } from './giftBox.ts';
import type { Ornament } from './ornament.ts';

/**
 * Each of three gift boxes holds one kind of character in three sizes. The child hangs each character on its silhouette in the Christmas
 * tree, and empty boxes close. When all characters are on the tree, its lights come on and they dance.
 */
export default class Christmas extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /**
   * The index ties kinds to boxes: `kinds[0]` fills box 1.
   */
  private kinds!: readonly PersType[];
  private boxes!: readonly GiftBox[];
  /** Characters that are still in a box or are being carried. */
  private waiting!: Crowd<Ornament>;
  /** Characters that hang on the tree. */
  private placed!: Crowd<Ornament>;
  private snowfall!: Snowfall;
  private snowmanIdles!: Ticker;
  private music!: Music;

  override start(): void {
    // Must come before `super.start()`, since `preload()` needs the kinds. `boxes` is the list of
    // positions from the config here, so one kind is chosen for each of its three entries.
    this.kinds = unlikeOutlines(shuffled(Object.values(PersTypes)), boxes.length);
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
    PersHelper.preloadMany(this.kinds, this.loader, ['size']);
  }

  override async create(): Promise<void> {
    await super.create();
    const { content } = this.build(draft());
    playOnce(content.christmasTree, tree.rests);
    content.snowman.play(snowman.rests);
    this.snowfall = new Snowfall(content.snowfallContainer, snow.flakes, Game.cache.getJSON(snow.config) as EmitterConfig);
    // All boxes share this one shuffled list, and each takes three slots from its end. Three boxes
    // with three sizes use up the nine slots exactly, so a further box or size would need more
    // slots on the tree.
    const slots = shuffled(tree.slots.map((name) => content.christmasTree.getSlot(name)));
    this.boxes = this.kinds.map((kind, i) => new GiftBox(i + 1, kind, content, slots));
    this.waiting = new Crowd(this.boxes.flatMap(({ ornaments }) => ornaments));
    this.placed = new Crowd();
  }

  override show(): void {
    super.show();
    this.music = new Music(this.scope, 'christmas_soundtrack').start();
    this.snowfall.start();
    this.snowmanIdles = this.scope.every(snowman.everyMs, () => this.content.snowman.play(randomOf(snowman.pastimes)!));
    // Not awaited, because it lasts until the end of the game, and the hints must be set up right
    // away.
    void this.play();
    answerHints(this.scope, () => this.showNextWay());
  }

  private async play(): Promise<void> {
    this.waiting.startIdleAnimation(...CROWD_IDLE.waiting);
    this.placed.startIdleAnimation(...CROWD_IDLE.placed);
    this.waiting.changeDrag(true);
    // The boxes are emptied side by side, so the child may switch between them at will. The waits
    // for all nine characters are set up in the same turn in which dragging is enabled, so no
    // arrival is missed.
    await Promise.all(this.boxes.map((box) => this.empty(box)));
    await this.dance();
    this.finish();
  }

  private async empty(box: GiftBox): Promise<void> {
    await Promise.all(box.ornaments.map((ornament) => this.settle(ornament)));
    box.close();
  }

  /** Waits until the child has brought the character near its silhouette, then moves it exactly onto the silhouette. */
  private async settle(ornament: Ornament): Promise<void> {
    await this.scope.next(ornament, 'there');
    // Changes crowds before the slide to the tree, so that a hint no longer picks this character.
    this.waiting.remove(ornament);
    this.placed.add(ornament);
    await ornament.hang();
    this.content.snowman.play(snowman.cheers);
  }

  private async dance(): Promise<void> {
    const { scope, placed } = this;
    placed.stopIdleAnimation();
    // The character hung last may still be in the middle of its happy animation.
    for (const dancer of placed.perses) dancer.holdStill();
    this.music.stop(finale.fadeMs);
    // Waits as long as the fade lasts, so that the two tunes do not overlap.
    await scope.wait(finale.fadeMs);
    scope.restart('jingle_bells', finale.volume);
    this.content.christmasTree.play(tree.shines, true);
    // The dance takes 18 seconds and the ticker fires every 10, so it would otherwise interrupt
    // the cheering with a pastime.
    this.snowmanIdles.stop();
    this.content.snowman.play(snowman.cheers, true);
    for (const box of this.boxes) box.letDance();
    await scope.wait(finale.danceMs);
    for (const dancer of placed.perses) dancer.stopDancing();
    this.music.start(finale.fadeMs);
  }

  private showNextWay(): void {
    // A character that is sliding back to its box has its drag disabled, and is skipped until it
    // has arrived.
    const next = randomOf(this.waiting.perses.filter(({ dragEnabled }) => dragEnabled));
    if (next && !this.waiting.dragInProgress) hintDrag(next, onScreen(next.goal, BELLY), carrying.hintMs, onScreen(next, BELLY));
    else noHint();
  }
}
