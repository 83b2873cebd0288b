import type { Container } from 'pixi.js';
import type { HelperHandOptions } from '#components/helperHand/events';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { onScreen, type Spot } from './near.ts';

/**
 * While it is active, the helper hand asks whenever the child hesitates. `show` answers with the one gesture that is right at this
 * moment, or with `noHint` when there is nothing to do but wait. It is off until it is first activated, and ends with the scope.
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

  /** The wait for the next hint begins; without `delay` it is as long as ever. */
  activate(delay = this.options.delay): void {
    Game.broadcast.publish('helperHand.activate', { scale: 0.5, ...this.options, delay });
  }

  deactivate(): void {
    Game.broadcast.publish('helperHand.deactivate');
  }
}

/** Hints that are active from now on. */
export function answerHints(scope: Scope, show: () => void, options?: HelperHandOptions): Hints {
  const hints = new Hints(scope, show, options);
  hints.activate();
  return hints;
}

/** There is nothing to show just now: the hand waits and asks again. */
export const noHint = (): void => Game.broadcast.publish('helperHand.interrupt');

/** The hand taps there; with nothing to tap it waits. */
export function hintTap(at: Spot | false | undefined): void {
  if (at) Game.broadcast.publish('helperHand.tap', onScreen(at));
  else noHint();
}

/** The hand taps a thing that moves, and stays with it. A point has to keep its x and y up to date itself. */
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
 * The hand carries a pale copy of the thing to its goal; with nothing to carry it waits. It takes hold at the thing's origin, or at
 * `from` on the screen.
 */
export function hintDrag(thing: Container | undefined, to: Spot, ms: number, from?: Point): void {
  if (thing) Game.broadcast.publish('helperHand.drag', from ?? onScreen(thing), onScreen(to), ms, thing);
  else noHint();
}

/** For a child who holds something: an arrow points at where it belongs, from so far above. */
export function hintArrow(at: Spot, above = 0): void {
  Game.broadcast.publish('helperHand.arrow', onScreen(at, { y: -above }));
}
