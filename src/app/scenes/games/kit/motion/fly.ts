import type { Container } from 'pixi.js';
import type { EasingFunction } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { progress } from './glide.ts';

export interface Flight {
  /**
   * Height of the curve's control point above the end of the flight. If `above` is "start", it is the height above the start. If `above` is "both",
   * it is the height above the higher of the two points.
   */
  height: number;
  above?: 'start' | 'both';
  /** Horizontal position of the control point: 0 is above the start, 1 above the end. The default is halfway. */
  over?: number;
  ms: number;
  easing?: EasingFunction;
  /** Called in each frame of the flight with its progress, from 0 to 1. */
  onUpdate?(share: number): void;
}

/** Moves a thing along a curve to a point in the coordinates of its parent. Resolves when the thing has arrived. */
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
