import type { Container } from 'pixi.js';
import { Easing, type EasingFunction } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';

export interface Flight {
  /** How far above its end the curve is drawn. */
  height: number;
  /** Where on its way; half-way unless this says otherwise. */
  over?: number;
  ms: number;
  easing?: EasingFunction;
  /** Called whenever the thing has moved on. */
  onUpdate?(): void;
}

/** Flies through the air to a point of its parent, coming down from above, and completes when it is there. */
export function fly(scope: Scope, thing: Container, to: Point, flight: Flight): Promise<void> {
  const { height, over = (thing.x + to.x) / 2, ms, easing = Easing.linear } = flight;
  const from = { x: thing.x, y: thing.y };
  const above = { x: over, y: to.y - height };
  const way = scope.tween({ share: 0 }).to({ share: 1 }, ms).easing(easing);
  way.onUpdate(({ share }) => {
    thing.position.copyFrom(Utils.bezier(from, above, to, share));
    flight.onUpdate?.();
  });
  return new Promise((done) => way.once('complete', done).start());
}
