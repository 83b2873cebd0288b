/*
 * Follows several fingers at once and reports the path of each as events. A press stores the touch
 * under its pointer id, moves update it, and a release removes it and reports the whole distance.
 * Moves and releases of pointers that were not pressed on the zone are ignored.
 */
import { type FederatedPointerEvent, Graphics } from 'pixi.js';
import type { Point } from '../../utils/busEvents.ts';
import { vec2 } from '../../utils/vec2.ts';
import type { Rect } from '../rect.ts';

export interface SwipeStart {
  start: Point;
  touchId: number;
}
export interface SwipeMove {
  current: Point;
  /** Previous position minus the current one: positive when moving left or up. */
  delta: Point;
  touchId: number;
}
export interface SwipeEnd {
  start: Point;
  end: Point;
  /** End minus start: positive when moving right or down. */
  delta: Point;
  touchId: number;
}

/** An invisible rectangle that emits "start", "move" and "end" for each touch, in stage coordinates. */
export class SwipeZone extends Graphics {
  private readonly touches = new Map<number, { start: Point; current: Point }>();

  constructor({ x, y, w, h }: Rect) {
    super();
    this.rect(x, y, w, h).fill({ color: 0xffffff, alpha: 0.0001 });
    this.on('pointerdown', this.begin, this);
    // The global event also arrives when the finger has left the rectangle, so a swipe can
    // continue outside.
    this.on('globalpointermove', this.follow, this);
    this.on('pointerup', this.end, this);
    this.on('pointerupoutside', this.end, this);
  }

  private begin({ global, pointerId: touchId }: FederatedPointerEvent): void {
    const start = { x: global.x, y: global.y };
    // `start` and `current` may share one object, because `follow` replaces `current` and does not
    // change it.
    this.touches.set(touchId, { start, current: start });
    this.emit('start', { start, touchId } satisfies SwipeStart);
  }

  private follow({ global, pointerId: touchId }: FederatedPointerEvent): void {
    const touch = this.touches.get(touchId);
    if (!touch) return;
    const current = { x: global.x, y: global.y };
    const delta = vec2.subtract(touch.current, current);
    touch.current = current;
    this.emit('move', { current, delta, touchId } satisfies SwipeMove);
  }

  private end({ pointerId: touchId }: FederatedPointerEvent): void {
    const touch = this.touches.get(touchId);
    if (!touch) return;
    this.touches.delete(touchId);
    // The end is the position of the last move, not of the release. A touch without moves ends
    // where it began, with a delta of 0.
    const { start, current: end } = touch;
    this.emit('end', { start, end, delta: vec2.subtract(end, start), touchId } satisfies SwipeEnd);
  }
}
