/*
 * Follows a shown number from its first frames to its removal, once popping up in place and once
 * drifting upside down in a slot.
 */
import { createCanvas } from '@napi-rs/canvas';
import { DOMAdapter } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { openScene, pass } from '#test/characters';
import { POP_UP, showCount } from './countNumber.ts';

// The gradient of a number is drawn on a canvas, which Node does not have.
DOMAdapter.set({ ...DOMAdapter.get(), createCanvas: (w = 1, h = 1) => createCanvas(w, h) as never });

/**
 * `showCount` awaits its wait and then its fade, so each 20 ms step also lets pending promises
 * continue. One long step would not give the fade a chance to start in time.
 */
async function go(ms: number): Promise<void> {
  for (let t = 0; t < ms; t += 20) {
    pass(20);
    await new Promise((done) => setImmediate(done));
  }
}

// The `early` values hold after 200 ms: 200 of 500 ms gives a scale of 0.4, and a drift of 250 in
// 1000 ms gives y = 50.
test.each([
  { how: 'pops up', options: POP_UP, early: { y: 0, scale: 0.4, alpha: 0.4 }, ms: 1250 },
  {
    how: 'rises in a slot',
    options: { fadeMs: 1000, drift: { y: 250, ms: 1000 }, inSlot: true },
    early: { y: 50, scale: -1, alpha: 0.8 },
    ms: 1000,
  },
])('a number $how, fades and is removed', async ({ options, early, ms }) => {
  const { scope, root } = openScene();
  const done = vi.fn();
  void showCount(scope, root, 3, { at: { x: 0, y: 0 }, size: 100, ...options }).then(done);
  const text = root.children[0]!;
  await go(200);
  expect(text).toMatchObject({ text: '3', y: early.y, alpha: expect.closeTo(early.alpha, 1) });
  expect(text.scale.y).toBeCloseTo(early.scale);
  // Stops 40 ms before the end, and the next call goes 40 ms beyond it.
  await go(ms - 240);
  expect(done).not.toHaveBeenCalled();
  await go(80);
  expect([done.mock.calls.length, text.destroyed]).toEqual([1, true]);
});
