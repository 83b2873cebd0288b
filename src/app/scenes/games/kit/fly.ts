import type { Container } from 'pixi.js';
import type { Scope } from '../../../../engine/scene';
import type { Point } from '../../../../engine/utils/busEvents';
import { Utils } from '../../../../engine/utils/utils';

/** Flies through the air to a point of its parent, coming down from `height` above it, and completes when it is there. */
export function fly(scope: Scope, thing: Container, to: Point, { height, ms }: { height: number; ms: number }): Promise<void> {
  const from = { x: thing.x, y: thing.y };
  const above = { x: (from.x + to.x) / 2, y: to.y - height };
  const flight = scope.tween({ share: 0 }).to({ share: 1 }, ms);
  flight.onUpdate(({ share }) => thing.position.copyFrom(Utils.bezier(from, above, to, share)));
  return new Promise((done) => flight.once('complete', done).start());
}
