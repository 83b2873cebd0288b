import { Container } from 'pixi.js';
import { Easing, type EasingFunction } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';

export interface Leap {
  /** Position in the new parent. The default is its origin. */
  at?: Point;
  /** Scale in the new parent. A negative value flips the thing. Without `scale`, the thing keeps its size on the screen. */
  scale?: number | Point;
  ms: number;
  /** Distance of the curve's control point above the higher of the two ends. */
  height?: number;
  /** Horizontal position of the control point: 0 is above the start, 1 above the end. The default is halfway. */
  over?: number;
  easing?: EasingFunction;
  /** Parent during the flight. Without it, the thing stays in its current parent. */
  layer?: Container;
  /** Whether the thing is put behind the other children of the new parent. */
  behind?: boolean;
}

/**
 * Moves a thing along a curve into a container, for example a slot of a skeleton. The container may move meanwhile. Resolves when the thing is a
 * child of the container. If one of the two is destroyed on the way, the promise never resolves.
 */
export function leapInto(scope: Scope, thing: Container, home: Container, leap: Leap): Promise<void> {
  const { at = { x: 0, y: 0 }, ms, height = 0, over = 0.5, easing = Easing.linear, layer, behind } = leap;
  if (layer) Utils.changeParent(thing, layer);
  const air = thing.parent!;
  const scale = typeof leap.scale === 'number' ? { x: leap.scale, y: leap.scale } : leap.scale;
  const [ofAir, ofHome] = [Utils.getWorldScale(air), Utils.getWorldScale(home)];
  const from = thing.position.clone();
  const size = thing.scale.clone();
  const growth = scale ? Math.abs((scale.x * ofHome.x) / ofAir.x / size.x) - 1 : 0;

  const way = scope.tween({ share: 0 }).to({ share: 1 }, ms).easing(easing);
  const isGone = () => thing.destroyed || home.destroyed;
  way.onUpdate(({ share }) => {
    if (isGone()) return void way.stop();
    const to = air.toLocal(at, home);
    const straight = { x: from.x + (to.x - from.x) * over, y: from.y + (to.y - from.y) * over };
    const y = ofAir.y < 0 ? Math.max(from.y, to.y) + height : Math.min(from.y, to.y) - height;
    thing.position.copyFrom(Utils.bezier(from, height ? { x: straight.x, y } : straight, to, share));
    if (scale) thing.scale.set(size.x * (1 + growth * share), size.y * (1 + growth * share));
  });
  return new Promise((done) => {
    const land = () => {
      if (isGone()) return;
      Utils.changeParent(thing, home);
      if (behind) home.setChildIndex(thing, 0);
      if (scale) Object.assign(thing, { scale, rotation: 0, skew: { x: 0, y: 0 } });
      thing.position.copyFrom(at);
      done();
    };
    way.once('complete', land).start();
  });
}

/** Adds a container to a skeleton's slot and returns it. In a slot, y points up. In this container, y points down, as everywhere else. */
export const upright = (slot: Container): Container => slot.addChild(new Container({ scale: { x: 1, y: -1 } }));

/** Steps of a wobble. Each step has a width and a height, as factors of the normal size, and a duration in milliseconds. */
export type Squash = readonly (readonly [wide: number, high: number, ms: number])[];

const LANDING: Squash = [
  [1.2, 0.8, 150],
  [1, 1, 200],
];

const squashes = new WeakMap<Container, object>();

/**
 * Makes a thing wobble like jelly. A new wobble replaces the running one. The normal scale of the thing must be 1. For a character, pass its skeleton
 * (`getAnimation()`), so that the character itself can fly and grow at the same time.
 */
export async function squash(scope: Scope, thing: Container, steps = LANDING, easing = Easing.inOutCirc): Promise<void> {
  const mine = {};
  squashes.set(thing, mine);
  const isMine = () => !thing.destroyed && squashes.get(thing) === mine;
  for (const [x, y, ms] of steps) {
    if (!isMine()) return;
    const step = scope.tween({ x: thing.scale.x, y: thing.scale.y }).to({ x, y }, ms).easing(easing);
    step.onUpdate((now) => isMine() && thing.scale.copyFrom(now));
    await new Promise<void>((done) => step.once('complete', done).start());
  }
}
