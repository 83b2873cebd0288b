import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { act } from '#kit/motion/act';
import { upright } from '#kit/motion/leap';
import { egg as acting, bucketsCount, intoBucket } from './config.ts';
import { PersEgg } from './persEgg.ts';

/** One of the three buckets, which share a skeleton. The egg on its front shows which kind it takes. */
export class Bucket {
  readonly eggs: PersEgg[] = [];
  private readonly front: Container;

  constructor(
    private readonly scope: Scope,
    readonly kind: number,
    private readonly index: number,
    private readonly figure: Spine,
  ) {
    this.front = upright(figure.getSlot(`persSlotFront${index}`));
    Object.assign(new PersEgg(kind, this.front), { scale: intoBucket.scale, y: intoBucket.sampleY });
  }

  get goal(): Point {
    return Utils.getWorldPosition(this.front);
  }

  get isFull(): boolean {
    return this.eggs.length === bucketsCount;
  }

  /** Lets the bucket appear. All buckets belong to one skeleton, so each needs its own animation track to stay in its last pose. */
  show(): Promise<void> {
    this.scope.play('bucket-appearance');
    return act(this.scope, this.figure, `bucket${this.index}`, { track: this.index });
  }

  /** Lets the egg jump into the bucket. Resolves when it has landed. */
  async take(egg: PersEgg): Promise<void> {
    const { scope } = this;
    const { height, jumpMs, downMs, scaleInFlight, shrinkMs, scale } = intoBucket;
    const place = upright(this.figure.getSlot(`persSlot${this.index * bucketsCount + this.eggs.length}`));
    const { x, y } = egg.parent!.toLocal(Utils.getWorldPosition(place));
    await scope.move(egg, { x, y: egg.y - height }, jumpMs, Easing.inQuad);
    // From here on, the egg is behind the bucket's front, and its position is in units of the skeleton.
    const unit = this.figure.scale.x;
    const above = place.toLocal({ x, y: y - height }, egg.parent!);
    Utils.changeParent(egg, place);
    const shrinking = scope.move(egg.scale, { x: scaleInFlight / unit, y: scaleInFlight / unit }, shrinkMs);
    await scope.move(egg, { x: 0, y: above.y }, downMs);
    await Promise.all([shrinking, scope.move(egg, { y: 0 }, downMs, Easing.inQuad)]);
    egg.scale.set(scale);
    egg.eventMode = 'none';
    this.eggs.push(egg);
    scope.play(randomOf(acting.landingSounds)!);
  }

  welcome(egg: PersEgg): void {
    this.scope.play('move-correct');
    egg.playAnimation(randomOf(acting.joy)!);
  }

  /** Called when the bucket is full. */
  rejoice(): void {
    for (const key of ['move-correct-full', 'egg-funny-full']) this.scope.play(key);
    for (const egg of this.eggs) egg.playAnimation('jump-jump');
  }
}
