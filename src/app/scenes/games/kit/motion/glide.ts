import type { Container } from 'pixi.js';
import { Easing, type EasingFunction } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Tween, TweenValues } from '#engine/utils/tween';

/** Target values of a movement. `scale` is used for both axes. */
export type Pose = Partial<Record<'x' | 'y' | 'angle' | 'rotation' | 'alpha' | 'scale', number>>;

/** Animates the position, scale and other values of a thing, all at the same time. */
export async function glide(scope: Scope, thing: Container, { scale, ...rest }: Pose, ms: number, easing?: EasingFunction): Promise<void> {
  await Promise.all([
    scale !== undefined && scope.move(thing.scale, { x: scale, y: scale }, ms, easing),
    Object.keys(rest).length > 0 && scope.move(thing, rest, ms, easing),
  ]);
}

/** Lets a thing grow from nothing to `scale`. */
export function popIn(scope: Scope, thing: Container, ms: number, easing?: EasingFunction, scale = 1): Promise<void> {
  thing.scale.set(0);
  return glide(scope, thing, { scale }, ms, easing);
}

/** Changes the scale to each of `sizes` in turn. Each step takes `ms`. */
export async function throb(scope: Scope, thing: Container, sizes: readonly number[], ms: number, easing?: EasingFunction): Promise<void> {
  for (const scale of sizes) await glide(scope, thing, { scale }, ms, easing);
}

/** Calls `show` in every frame for `ms` milliseconds, with the progress from 0 to 1. Use it for movements that have to be computed. */
export function progress(scope: Scope, ms: number, show: (share: number) => void, easing = Easing.linear): Promise<void> {
  const way = scope.tween({ share: 0 }).to({ share: 1 }, ms).easing(easing);
  way.onUpdate(({ share }) => show(share));
  return new Promise((done) => way.once('complete', done).start());
}

/** Animates the values of one object. A new animation replaces the running one, whose promise then never resolves. */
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
