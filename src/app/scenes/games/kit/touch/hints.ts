import type { Container } from 'pixi.js';
import type { HelperHandOptions } from '#components/helperHand/events';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { onScreen, type Spot } from './near.ts';

/**
 * Connects a game to the helper hand. While the hints are active, `show` is called whenever the child hesitates. It shows the one gesture that is
 * right at this moment, or calls `noHint` if there is nothing to do but wait. Hints are off until they are activated, and end with the scope.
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

  /** Starts the wait for the next hint, or restarts it. `delay` is its length in milliseconds, by default that of the options. */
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

/** Call this if there is nothing to show at the moment. The hand waits and asks again. */
export const noHint = (): void => Game.broadcast.publish('helperHand.interrupt');

/** Lets the hand tap this place. Without a place, it waits. */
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
 * Lets the hand drag a pale copy of the thing to its goal. Without a thing, it waits. The hand takes the thing at its origin, or at `from` on the
 * screen.
 */
export function hintDrag(thing: Container | undefined, to: Spot, ms: number, from?: Point): void {
  if (thing) Game.broadcast.publish('helperHand.drag', from ?? onScreen(thing), onScreen(to), ms, thing);
  else noHint();
}

/** For a child who holds something: shows an arrow that points at the goal, `above` pixels above it. */
export function hintArrow(at: Spot, above = 0): void {
  Game.broadcast.publish('helperHand.arrow', onScreen(at, { y: -above }));
}
