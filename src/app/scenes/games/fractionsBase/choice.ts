import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';

/** Resolves with the first thing that is pressed. After that, none of the things reacts to touches. */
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
