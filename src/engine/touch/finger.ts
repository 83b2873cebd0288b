import type { FederatedPointerEvent } from 'pixi.js';
import { Game } from '../game/index.ts';
import type { Scope } from '../scene/index.ts';
import type { Point } from '../utils/busEvents.ts';

interface Way {
  /** Called with the finger's new position in stage coordinates. */
  move(at: Point): void;
  /** Called when the finger is lifted or the touch is cancelled. */
  leave(): void;
}

/** Tracks only the finger of this "pointerdown" event, wherever it moves. Call the returned function to stop tracking it before it is lifted. */
export function followFinger(scope: Scope, { pointerId, currentTarget: pressed }: FederatedPointerEvent, { move, leave }: Way): () => void {
  const isIt = (event: FederatedPointerEvent) => event.pointerId === pointerId;
  const up = (event: FederatedPointerEvent) => isIt(event) && end();
  const watches = [
    scope.listen(pressed, 'pointermove', (event: FederatedPointerEvent) => isIt(event) && move(event.global)),
    scope.listen(pressed, 'pointerup', up),
    scope.listen(pressed, 'pointerupoutside', up),
    scope.listen(Game.time, 'update', () => Game.renderer.hasPointer(pointerId) || end()),
  ];
  const letGo = () => {
    for (const stop of watches) stop();
  };
  const end = () => {
    letGo();
    leave();
  };
  return letGo;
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
      move: this.way.move,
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
