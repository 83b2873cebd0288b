import type { FederatedPointerEvent } from 'pixi.js';
import { Game } from '../game/index.ts';
import type { Scope } from '../scene/index.ts';
import type { Point } from '../utils/busEvents.ts';

interface Way {
  /** The finger is there now, in units of the surface. */
  move(at: Point): void;
  /** It has left the screen, or vanished from it. */
  leave(): void;
}

/** Follows the finger of a "pointerdown" and no other, wherever it goes. The returned function lets it go before it leaves. */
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

/** Follows one finger at a time: a new one takes the place of the last. */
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

  /** Nobody is told. */
  letGo(): void {
    this.stop?.();
    this.stop = undefined;
  }
}
