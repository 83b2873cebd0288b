import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { hintDrag } from '#kit/touch/hints';
import type { Spot } from '#kit/touch/near';

/** Time in which the helper hand comes, takes something and leaves, in milliseconds. */
const HAND_MS = 2133;

/**
 * Lets the helper hand drag a thing to its goal. Resolves when the hand has gone, when a touch or another hint has interrupted it, or immediately if
 * there are no hints at the moment.
 */
export function showDrag(scope: Scope, thing: Container, to: Spot, ms: number): Promise<void> {
  const gesture = scope.inner();
  let isShown = false;
  gesture.on('helperHand.dragStarted', () => (isShown = true));
  hintDrag(thing, to, ms);
  return new Promise((done) => {
    const end = () => {
      gesture.end();
      done();
    };
    if (!isShown) return end();
    for (const event of ['input.clickStart', 'input.click', 'helperHand.dragStarted'] as const) gesture.on(event, end);
    gesture.after(HAND_MS + ms, end);
  });
}
