/*
 * Checks that camera moves can interrupt each other, using a plain container as the scene's root
 * and `pass` to advance the time.
 */
import { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { openScene, pass } from '#test/characters';
import { CameraController } from './camera.ts';

test('a new move starts where the previous one has got to, and only the last one reports its end', () => {
  const { scope, root } = openScene();
  const view = root.addChild(new Container());
  const camera = new CameraController(scope, view, { defaultPos: { x: 10, y: 20 }, defaultScale: 2 });
  const [moved, zoomed] = [vi.fn(), vi.fn()];
  camera.on('move.complete', moved).on('zoom.complete', zoomed);
  camera.move(1000, 0);
  pass(500);
  camera.move(0, 400);
  // The target is stored as soon as the move begins, while the container still has to travel.
  expect([camera.currentX, camera.currentY]).toEqual([0, 400]);
  pass(500);
  // The second move starts near (505, 10), so halfway to (0, 400) it is near (252, 205).
  expect([view.x, view.y]).toEqual([expect.closeTo(250, -2), expect.closeTo(200, -2)]);
  pass(600);
  expect(moved).toHaveBeenCalledOnce();

  camera.defaultPos();
  pass(20);
  expect([view.x, view.y, view.scale.y, moved.mock.calls.length, zoomed.mock.calls.length]).toEqual([10, 20, 2, 2, 1]);
});
