import type { FederatedPointerEvent } from 'pixi.js';
import { Game } from '../game/index.ts';
import type { Scope } from '../scene/index.ts';
import type { Point } from '../utils/busEvents.ts';

/** Time between two reports of a moving finger on a screen that draws 60 frames a second. */
const REPORT_MS = 1000 / 60;
/** Longest time that is divided into reports. After a minute with the phone locked, thousands of them would delay a frame. */
const LONGEST_MS = 1000;

/**
 * The way of a finger over the screen. A browser reports a finger about once per frame, so on a slow screen it would jump over what lies between two
 * reports. This class adds the places that a screen with 60 frames a second would have reported.
 */
class Trail {
  /** Times are in milliseconds, as in `performance.now()`. */
  constructor(
    private last: Point,
    private lastTime: number,
  ) {
    this.last = { x: last.x, y: last.y };
  }

  /** Returns the finger's places since the last report. The last one is the given one. */
  moveTo({ x, y }: Point, time: number): Point[] {
    const { last, lastTime } = this;
    // A moving finger is reported in each frame. So after a rest, the finger has not moved for longer than a frame.
    const frameMs = Math.max(Game.time.frameTime, time - Game.time.lastTime);
    const count = Math.max(1, Math.round(Math.min(time - lastTime, frameMs, LONGEST_MS) / REPORT_MS));
    this.last = { x, y };
    this.lastTime = time;
    return Array.from({ length: count }, (_, i) => {
      const left = (count - 1 - i) / count;
      return { x: x + (last.x - x) * left, y: y + (last.y - y) * left };
    });
  }
}

interface Way {
  /** Called with the finger's new position in stage coordinates. */
  move(at: Point): void;
  /** Whether `move` is also called for the places between two reports of a slow screen, so that the finger touches all that it passes. */
  isGapless?: boolean;
  /** Called when the finger is lifted or the touch is cancelled. */
  leave(): void;
}

/** Tracks only the finger of this "pointerdown" event, wherever it moves. Call the returned function to stop tracking it before it is lifted. */
export function followFinger(scope: Scope, press: FederatedPointerEvent, { move, isGapless, leave }: Way): () => void {
  const { pointerId, currentTarget: pressed } = press;
  const trail = isGapless && new Trail(press.global, press.timeStamp);
  const tracking = scope.inner();
  const end = () => {
    tracking.end();
    leave();
  };
  const listen = (type: string, listener: (event: FederatedPointerEvent) => void) =>
    tracking.listen(pressed, type, (event: FederatedPointerEvent) => event.pointerId === pointerId && listener(event));
  listen('pointermove', ({ global, timeStamp }) => {
    for (const at of trail ? trail.moveTo(global, timeStamp) : [global]) if (!tracking.ended) move(at);
  });
  listen('pointerup', end);
  listen('pointerupoutside', end);
  tracking.listen(Game.time, 'update', () => Game.renderer.hasPointer(pointerId) || end());
  return () => tracking.end();
}

/** Tracks one finger at a time. A new finger replaces the previous one. */
export class LatestFinger {
  private stop?: () => void;

  constructor(
    private readonly scope: Scope,
    private readonly way: Way,
  ) {}

  get isDown(): boolean {
    return !!this.stop;
  }

  follow(press: FederatedPointerEvent): void {
    this.letGo();
    this.stop = followFinger(this.scope, press, {
      ...this.way,
      leave: () => {
        this.stop = undefined;
        this.way.leave();
      },
    });
  }

  /** Stops tracking the finger without calling `leave`. */
  letGo(): void {
    this.stop?.();
    this.stop = undefined;
  }
}

/** Calls `touch` for each place that any finger presses or passes, including those between two reports of a slow screen. */
export function feelFingers(scope: Scope, touch: (at: Point) => void): void {
  const trails = new Map<number, Trail>();
  const feel = (at: Point, id: number) => {
    const now = performance.now();
    const trail = trails.get(id) ?? new Trail(at, now);
    trails.set(id, trail);
    for (const place of trail.moveTo(at, now)) touch(place);
  };
  scope.on('input.clickStart', (at, id) => {
    trails.delete(id);
    feel(at, id);
  });
  scope.on('input.hold', feel);
}
