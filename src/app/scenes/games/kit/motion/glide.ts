import type { Container } from 'pixi.js';
import { Easing, type EasingFunction } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Tween, TweenValues } from '#engine/utils/tween';

/** Where and how a thing is; `scale` is for both axes. */
export type Pose = Partial<Record<'x' | 'y' | 'angle' | 'rotation' | 'alpha' | 'scale', number>>;

/** Changes place and size together. */
export async function glide(scope: Scope, thing: Container, { scale, ...rest }: Pose, ms: number, easing?: EasingFunction): Promise<void> {
  await Promise.all([
    scale !== undefined && scope.move(thing.scale, { x: scale, y: scale }, ms, easing),
    Object.keys(rest).length > 0 && scope.move(thing, rest, ms, easing),
  ]);
}

/** Grows out of nothing to its size. */
export function popIn(scope: Scope, thing: Container, ms: number, easing?: EasingFunction, scale = 1): Promise<void> {
  thing.scale.set(0);
  return glide(scope, thing, { scale }, ms, easing);
}

/** Takes on one size after the other, each in so much time. */
export async function throb(scope: Scope, thing: Container, sizes: readonly number[], ms: number, easing?: EasingFunction): Promise<void> {
  for (const scale of sizes) await glide(scope, thing, { scale }, ms, easing);
}

/** For a motion that is computed: tells in every frame which share of it is done, from 0 to 1. */
export function progress(scope: Scope, ms: number, show: (share: number) => void, easing = Easing.linear): Promise<void> {
  const way = scope.tween({ share: 0 }).to({ share: 1 }, ms).easing(easing);
  way.onUpdate(({ share }) => show(share));
  return new Promise((done) => way.once('complete', done).start());
}

/** Moves one target. A new move takes over from the one that runs, which then never completes. */
export class Mover {
  private tween?: Tween;

  constructor(
    private readonly scope: Scope,
    private readonly target: object,
  ) {}

  to(values: TweenValues, ms: number, easing = Easing.linear): Promise<void> {
    this.stop();
    const tween = (this.tween = this.scope.tween(this.target).to(values, ms).easing(easing));
    return new Promise((done) => tween.once('complete', done).start());
  }

  stop(): void {
    this.tween?.stop();
  }
}
