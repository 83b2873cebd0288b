import { Container } from 'pixi.js';
import { Easing, type EasingFunction } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';

export interface Leap {
  /** Where it lands in its new home; at the origin unless given. */
  at?: Point;
  /** Its scale there, negative where it must be turned over; without one it stays as it is seen. */
  scale?: number | Point;
  ms: number;
  /** How far above the higher of its two ends the curve is drawn. */
  height?: number;
  /** Where on its way that is: 0 over the start, 1 over the end, and half-way unless given. */
  over?: number;
  easing?: EasingFunction;
  /** It is in here while it flies; without one it stays with its parent. */
  layer?: Container;
  /** It lands behind those who are there already. */
  behind?: boolean;
}

/**
 * Flies from wherever it is into a container, a slot of a skeleton for instance, which may move meanwhile. Completes when it is that
 * container's child; never, if one of the two is destroyed on the way.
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

/** A place in a slot of a skeleton where y points down, as everywhere else. */
export const upright = (slot: Container): Container => slot.addChild(new Container({ scale: { x: 1, y: -1 } }));

/** How wide and how high it gets, as shares of its size, and in what time. */
export type Squash = readonly (readonly [wide: number, high: number, ms: number])[];

const LANDING: Squash = [
  [1.2, 0.8, 150],
  [1, 1, 200],
];

const squashes = new WeakMap<Container, object>();

/**
 * Wobbles like jelly. The thing's own scale is 1, so give it a character's skeleton (`getAnimation()`): the character itself can
 * fly and grow meanwhile. A later squash takes over from an earlier one.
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
