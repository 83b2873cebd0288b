/*
 * Runs the game from loading to the end. `create` builds the nodes and picks the egg kinds that
 * buckets and clutch share, `show` starts the background life, and `play` then leads through the
 * buckets one by one. In each round the clutch hands over an egg, the bucket takes it, and this
 * repeats until the bucket is full. The field `bucket` holds the current round's bucket, for both
 * collecting and hints.
 */
import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { randomOf, someOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { offerReward } from '#kit/cast/reward';
import { Music } from '#kit/sound/loop';
import { answerHints, hintDrag, noHint } from '#kit/touch/hints';
import { Bucket } from './bucket.ts';
import { Clutch } from './clutch.ts';
import { bucketsCount, finale, HINT_MS, persDiffCount, resources, showBucketDelay } from './config.ts';
import { letBucketsDance } from './dance.ts';
import { draft, type Nodes } from './draft.ts';
import { metadata, typeName } from './game.ts';
import { startIdleLife } from './idleLife.ts';
import { Valley } from './valley.ts';

/**
 * Nine eggs with three patterns are in a valley of dinosaurs. Three buckets come one after the other, each for the eggs with one pattern. When all
 * are full, the buckets dance.
 */
export default class FunnyEggs extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  /**
   * `create` sets the valley, buckets and clutch, so `show` must come after it.
   */
  private valley!: Valley;
  private buckets!: readonly Bucket[];
  /**
   * Set by `play` at the start of each round, before eggs are collected or hints answered.
   */
  private bucket!: Bucket;
  private clutch!: Clutch;

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
  }

  override async create(): Promise<void> {
    await super.create();
    const nodes = this.build(draft()).content;
    // Buckets and eggs must use the same kinds. With [7, 2, 4], the clutch deals 7, 2, 4, 7, 2, 4,
    // 7, 2, 4 to its shuffled places, three eggs for each bucket.
    const kinds = someOf(Utils.fillArray(persDiffCount), bucketsCount);
    this.valley = new Valley(this.scope, nodes);
    this.buckets = kinds.map((kind, i) => new Bucket(this.scope, kind, i, nodes.bucketsAllMain));
    this.clutch = new Clutch(this.scope, nodes, kinds);
  }

  override show(): void {
    super.show();
    const { scope } = this;
    new Music(scope, 'ambience', 1).start();
    startIdleLife(scope, this.content);
    this.valley.makeUpFor(this.root.y);
    this.clutch.startFidgeting();
    scope.on('helperHand.dragStarted', () => scope.restart('egg-help'));
    scope.on('helperHand.dragCompleted', () => Game.audio.stop('egg-help'));
    // Not awaited: `show` returns at once, and the rounds go on by themselves.
    void this.play(new Music(scope, 'zs-mini-game-music').start());
  }

  private async play(music: Music): Promise<void> {
    for (const [i, bucket] of this.buckets.entries()) {
      // Offered between two buckets, so twice in a game of three.
      if (i > 0) offerReward(this.root, 1);
      this.bucket = bucket;
      await this.scope.wait(showBucketDelay);
      await bucket.show();
      // Registered once is enough, because the callback reads the current bucket whenever it runs.
      if (i === 0) answerHints(this.scope, () => this.showNextEgg());
      while (!bucket.isFull) await this.collectEgg();
      bucket.rejoice();
    }
    await this.scope.wait(finale.delay);
    // Makes room for the dance's own tune. The music comes back after it.
    music.stop(2000);
    await letBucketsDance(this.scope, this.content);
    music.start(1000);
    this.finish();
  }

  private async collectEgg(): Promise<void> {
    const { clutch, bucket } = this;
    const egg = await clutch.nextFor(bucket);
    // The egg has already left `waiting`, so this turns false with the last egg.
    this.valley.isOpen = clutch.waiting.length > 0;
    // Must finish before the next `nextFor`, which lets the child take eggs again.
    await bucket.take(egg);
    if (!bucket.isFull) bucket.welcome(egg);
  }

  /** Shows where an egg belongs. The last bucket needs no hints, because only its own eggs are left. */
  private showNextEgg(): void {
    const { bucket } = this;
    const { waiting, mayTake } = this.clutch;
    // False while an egg is carried or on its way. With nine eggs, hints stop once three are left.
    const egg = mayTake && waiting.length > bucketsCount && randomOf(waiting.filter(({ kind }) => kind === bucket.kind));
    if (egg) hintDrag(egg, bucket.goal, HINT_MS);
    else noHint();
  }
}
