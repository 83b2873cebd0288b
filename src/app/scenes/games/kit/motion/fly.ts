import type { Container } from 'pixi.js';
import type { EasingFunction } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { progress } from './glide.ts';

export interface Flight {
  /** How far above its end the curve is drawn, or above what `above` names. */
  height: number;
  above?: 'start' | 'both';
  /** Where on its way that is: 0 over the start, 1 over the end, and half-way unless given. */
  over?: number;
  ms: number;
  easing?: EasingFunction;
  /** Called whenever the thing has moved on. */
  onUpdate?(share: number): void;
}

/** Flies through the air to a point of its parent, coming down from above, and completes when it is there. */
export function fly(scope: Scope, thing: Container, to: Point, flight: Flight): Promise<void> {
  const { height, over = 0.5, ms, easing } = flight;
  const from = { x: thing.x, y: thing.y };
  const base = flight.above === 'both' ? Math.min(from.y, to.y) : flight.above === 'start' ? from.y : to.y;
  const top = { x: from.x + (to.x - from.x) * over, y: base - height };
  const show = (share: number) => {
    thing.position.copyFrom(Utils.bezier(from, top, to, share));
    flight.onUpdate?.(share);
  };
  return progress(scope, ms, show, easing);
}
