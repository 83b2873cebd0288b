import type { Container } from 'pixi.js';
import type { HelperHandOptions } from '#components/helperHand/events';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { onScreen, type Spot } from './near.ts';

/**
 * Connects a game to the helper hand. While the hints are active, `show` is called whenever the child hesitates. It must show the gesture that helps
 * at this moment, or call `noHint` if the child can only wait. Hints are off until they are activated, and end with the scope.
 */
export class Hints {
  constructor(
    scope: Scope,
    show: () => void,
    private readonly options: HelperHandOptions = {},
  ) {
    scope.on('helperHand.ready', show);
    scope.own(() => this.deactivate());
  }

  /** Starts or restarts the wait for the next hint. `delay` is the length of the wait in milliseconds. */
  activate(delay = this.options.delay): void {
    Game.broadcast.publish('helperHand.activate', { scale: 0.5, ...this.options, delay });
  }

  deactivate(): void {
    Game.broadcast.publish('helperHand.deactivate');
  }
}

/** Returns hints that are already active. */
export function answerHints(scope: Scope, show: () => void, options?: HelperHandOptions): Hints {
  const hints = new Hints(scope, show, options);
  hints.activate();
  return hints;
}

/** Call this if there is nothing to show at the moment. The hand waits, and then asks for a hint again. */
export const noHint = (): void => Game.broadcast.publish('helperHand.interrupt');

/** Lets the hand tap this place. If there is no place, the hand waits. */
export function hintTap(at: Spot | false | undefined): void {
  if (at) Game.broadcast.publish('helperHand.tap', onScreen(at));
  else noHint();
}

/** Lets the hand tap a moving thing and follow it. If `thing` is a point, the caller has to keep its x and y up to date. */
export function hintFollow(thing: Spot | undefined): void {
  if (!thing) noHint();
  else
    Game.broadcast.publish('helperHand.follow', {
      get x() {
        return onScreen(thing).x;
      },
      get y() {
        return onScreen(thing).y;
      },
    });
}

/**
 * Lets the hand drag a pale copy of the thing to its goal. If there is no thing, the hand waits. The hand takes the thing at its origin, or at the
 * point `from` on the screen.
 */
export function hintDrag(thing: Container | undefined, to: Spot, ms: number, from?: Point): void {
  if (thing) Game.broadcast.publish('helperHand.drag', from ?? onScreen(thing), onScreen(to), ms, thing);
  else noHint();
}

/** Shows an arrow to a child who holds something. The arrow points at the place that is `above` pixels above the goal. */
export function hintArrow(at: Spot, above = 0): void {
  Game.broadcast.publish('helperHand.arrow', onScreen(at, { y: -above }));
}
