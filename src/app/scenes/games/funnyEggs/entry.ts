import { Game } from '#engine/game';
import { GameBase } from '#engine/gameBase';
import { randomOf, shuffled, someOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { offerReward } from '#kit/cast/reward';
import { act } from '#kit/motion/act';
import { Loop, Music } from '#kit/sound/loop';
import { answerHints, hintDrag, noHint } from '#kit/touch/hints';
import { isNear } from '#kit/touch/near';
import { Bucket } from './bucket';
import {
  bucketsCount,
  egg as eggs,
  finale,
  HINT_MS,
  persDiffCount,
  persIdleAnimationDelay,
  persMinDistance,
  resources,
  showBucketDelay,
  spawnPlaces,
} from './config';
import { draft, type Nodes } from './draft';
import { metadata, typeName } from './game';
import { startIdleLife } from './idleLife';
import { PersEgg } from './persEgg';
import { Valley } from './valley';

/**
 * Nine eggs of three patterns sit in a valley of dinosaurs. Three buckets come, one after the other, each for the eggs of one pattern.
 * When all are full they dance.
 */
export default class FunnyEggs extends GameBase<Nodes> {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  private nodes!: Nodes;
  private valley!: Valley;
  private buckets!: readonly Bucket[];
  private bucket!: Bucket;
  /** Those in no bucket yet. */
  private waiting!: PersEgg[];
  /** A bucket is open, and no egg is on its way. */
  private mayTake!: boolean;

  override preload(): void {
    super.preload();
    this.queueFiles(resources);
  }

  override async create(): Promise<void> {
    await super.create();
    const nodes = (this.nodes = this.build(draft()).content);
    const kinds = someOf(Utils.fillArray(persDiffCount), bucketsCount);
    this.valley = new Valley(this.scope, nodes);
    this.buckets = kinds.map((kind, i) => new Bucket(this.scope, kind, i, nodes.bucketsAllMain));
    this.waiting = shuffled([...spawnPlaces.keys()]).map((place, i) => this.layEgg(kinds[i % bucketsCount]!, place));
    this.mayTake = false;
  }

  override show(): void {
    super.show();
    const { scope } = this;
    new Music(scope, 'ambience', 1).start();
    startIdleLife(scope, this.nodes);
    this.valley.makeUpFor(this.root.y);
    scope.every(persIdleAnimationDelay, () => {
      const egg = randomOf(this.waiting);
      if (egg?.isAtRest) egg.fidget();
    });
    scope.on('helperHand.dragStarted', () => scope.restart('egg-help'));
    scope.on('helperHand.dragCompleted', () => Game.audio.stop('egg-help'));
    void this.play(new Music(scope, 'zs-mini-game-music').start());
  }

  private layEgg(kind: number, place: number): PersEgg {
    const egg = new PersEgg(kind, this.nodes[`persSpawnSlot${place}`]!);
    egg.comeAlive({
      layer: this.nodes.persOverlayContainer,
      mayTake: () => this.mayTake,
      snaps: (_, finger) => kind === this.bucket.kind && isNear(finger, this.bucket.goal, persMinDistance),
      onTake: () => {
        this.mayTake = false;
        this.scope.play('system-cling-single');
      },
      onPlace: () => this.root.emit('accepted', egg),
      onHome: () => (this.mayTake = true),
    });
    return egg;
  }

  private async play(music: Music): Promise<void> {
    for (const [i, bucket] of this.buckets.entries()) {
      if (i > 0) offerReward(this.root, 1);
      this.bucket = bucket;
      await this.scope.wait(showBucketDelay);
      await bucket.show();
      if (i === 0) answerHints(this.scope, () => this.showNextEgg());
      while (!bucket.isFull) await this.collectEgg();
      for (const key of ['move-correct-full', 'egg-funny-full']) this.scope.play(key);
      for (const egg of bucket.eggs) egg.playAnimation('jump-jump');
    }
    await this.scope.wait(finale.delay);
    music.stop(2000);
    await this.dance();
    this.finish();
  }

  private async collectEgg(): Promise<void> {
    const { scope, bucket } = this;
    this.mayTake = true;
    const egg = (await scope.next(this.root, 'accepted')) as PersEgg;
    this.waiting = this.waiting.filter((other) => other !== egg);
    this.valley.isOpen = this.waiting.length > 0;
    await bucket.take(egg);
    scope.play(randomOf(eggs.landingSounds)!);
    if (bucket.isFull) return;
    scope.play('move-correct');
    egg.playAnimation(randomOf(eggs.joy)!);
  }

  private async dance(): Promise<void> {
    const { scope, nodes } = this;
    const shade = (alpha: number) => void scope.move(nodes.backShadowFinal, { alpha }, finale.shadowMs);
    const dance = randomOf(finale.dances)!;
    const tune = new Loop(scope, dance).start(1000);
    shade(finale.shadowAlpha);
    await act(scope, nodes.bucketsAllMain, dance, bucketsCount);
    tune.stop();
    shade(0);
  }

  /** The last bucket needs no help: all that are left belong in it. */
  private showNextEgg(): void {
    const { bucket, waiting } = this;
    const egg = this.mayTake && waiting.length > bucketsCount && randomOf(waiting.filter(({ kind }) => kind === bucket.kind));
    if (egg) hintDrag(egg, bucket.goal, HINT_MS);
    else noHint();
  }
}
