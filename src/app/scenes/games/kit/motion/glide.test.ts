/*
 * Checks the movement helpers by advancing the scene's time and reading the values of plain
 * containers: which properties `glide` touches, what `Mover` does with a replaced move, and how
 * the options of `fly` shape its curve.
 */
import { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { openScene, pass } from '#test/characters';
import { fly } from './fly.ts';
import { glide, Mover } from './glide.ts';

test('a glide changes only the properties that it is given', () => {
  const { scope } = openScene();
  // The negative y scale would be lost if a glide without `scale` wrote to the scale.
  const [grown, moved] = [new Container({ x: 5 }), new Container({ scale: { x: 2, y: -2 } })];
  void glide(scope, grown, { scale: 0, alpha: 0.5 }, 100);
  void glide(scope, moved, { x: 30 }, 100);
  pass(120);
  expect([grown.x, grown.scale.y, grown.alpha, moved.x, moved.scale.y]).toEqual([5, 0, 0.5, 30, -2]);
});

test('a move that is replaced stops and never resolves', async () => {
  const thing = new Container();
  const mover = new Mover(openScene().scope, thing);
  const [first, second] = [vi.fn(), vi.fn()];
  void mover.to({ x: 1000 }, 1000).then(first);
  pass(200);
  void mover.to({ x: -50 }, 100).then(second);
  pass(1000);
  // Gives the `then` callbacks a turn before the spies are read.
  await Promise.resolve();
  expect([thing.x, first.mock.calls.length, second.mock.calls.length]).toEqual([-50, 0, 1]);
});

// Halfway, the curve is at (start + 2 × control point + end) / 4. With "both" and an end at 400,
// the control point is at 0 - 200, which gives (0 - 400 + 400) / 4 = 0.
test.each([
  { above: undefined, to: 400, halfway: 200 },
  { above: 'start', to: -400, halfway: -200 },
  { above: 'both', to: 400, halfway: 0 },
  { above: 'both', to: -400, halfway: -400 },
] as const)('a flight to y = $to, with its curve above $above, passes y = $halfway halfway', ({ above, to, halfway }) => {
  const thing = new Container();
  void fly(openScene().scope, thing, { x: 100, y: to }, { height: 200, above, ms: 400 });
  pass(200);
  expect(thing.y).toBeCloseTo(halfway);
});

test.each([
  { over: 0, halfway: 25 },
  { over: undefined, halfway: 50 },
  { over: 1, halfway: 75 },
])('a flight with its highest point at $over of its way passes x = $halfway halfway', ({ over, halfway }) => {
  // With `over` 0 the control point is at x = 0, so halfway is (0 + 0 + 100) / 4 = 25.
  const thing = new Container();
  void fly(openScene().scope, thing, { x: 100, y: 0 }, { height: 200, over, ms: 400 });
  pass(200);
  expect(thing.x).toBeCloseTo(halfway);
});
