import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';

/** Completes with the one that a finger presses first; from that moment none of them takes a touch. */
export function firstPressed(scope: Scope, things: readonly Container[]): Promise<Container> {
  return new Promise((done) => {
    const watches = things.map((thing) =>
      scope.listen(thing, 'pointerdown', () => {
        for (const stop of watches) stop();
        for (const each of things) each.eventMode = 'none';
        done(thing);
      }),
    );
  });
}
