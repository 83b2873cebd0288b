/*
 * Checks leaps, wobbles and arrow hints over many frames. `go` advances the time in small steps,
 * because these movements continue in promise callbacks or follow things that change on the way.
 */
import { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { openScene, pass } from '#test/characters';
import { ArrowHint } from '../touch/arrowHint.ts';
import { leapInto, squash } from './leap.ts';

async function go(ms: number): Promise<void> {
  for (let t = 0; t < ms; t += 20) {
    pass(20);
    // Lets pending promise callbacks run between two frames, so that the next step of a `squash`
    // can start in time.
    await new Promise((done) => setImmediate(done));
  }
}

test('a leap rises on the screen, follows a moving slot, and ends in it without a jump', async () => {
  const { scope, root } = openScene();
  const slot = root.addChild(new Container({ x: 500, y: 400, scale: { x: 0.5, y: -0.5 } }));
  // With a child already in the slot, index 0 shows that `behind` has worked.
  slot.addChild(new Container());
  const thing = root.addChild(new Container({ y: 400 }));
  const landed = vi.fn();
  void leapInto(scope, thing, slot, { at: { x: 100, y: 20 }, scale: { x: 4, y: -4 }, ms: 1000, height: 200, behind: true }).then(landed);
  await go(500);
  expect(thing.y).toBeLessThan(300);
  slot.x = 700;
  await go(480);
  // The end is now at 700 + 100 × 0.5 = 750, and the final scale on the screen is -4 × -0.5 = 2.
  expect([thing.x, thing.scale.y]).toEqual([expect.closeTo(750, -2), expect.closeTo(2, 1)]);
  expect(landed).not.toHaveBeenCalled();
  await go(60);
  expect(landed).toHaveBeenCalled();
  expect(slot.children[0]).toBe(thing);
  expect(thing.getGlobalTransform()).toMatchObject({ tx: 750, ty: 390, a: 2, d: 2 });
});

test('a squash that interrupts another still ends at the true size', async () => {
  const { scope, root } = openScene();
  const thing = root.addChild(new Container());
  void squash(scope, thing, [[0.5, 2, 1000]]);
  // The first step would last until 1000 ms. Its tween runs on, but no longer writes the scale
  // once a second wobble owns the thing.
  await go(600);
  void squash(scope, thing);
  await go(800);
  expect([thing.scale.x, thing.scale.y]).toEqual([1, 1]);
});

test('an arrow appears every six seconds while something is held; the last one finishes, or disappears at once', async () => {
  const { scope, root } = openScene();
  const hint = new ArrowHint(scope);
  const arrowsAfter = async (ms: number) => go(ms).then(() => root.children.length);
  const begin = () => hint.begin(() => ({ parent: root, from: { x: 0, y: 0 }, to: { x: 0, y: 70 } }));
  begin();
  // The readings are at 2900, 3100, 6400 and 9400 ms after `begin`.
  expect([await arrowsAfter(2900), await arrowsAfter(200), await arrowsAfter(3300), await arrowsAfter(3000)]).toEqual([0, 1, 0, 1]);
  hint.stop();
  expect([await arrowsAfter(1000), await arrowsAfter(5500)]).toEqual([1, 0]);
  begin();
  await go(3500);
  scope.end();
  expect(root.children).toHaveLength(0);
});
