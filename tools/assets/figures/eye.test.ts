import { expect, test } from 'vitest';
import { friends } from '../../../src/app/components/friend/friends.ts';
import { extent } from '../drawing/paint.ts';
import { drawEye, type Eye } from './eye.ts';
import { FACES } from './foodFace.ts';
import { REACH } from './friend.ts';

/** Returns how far the app moves an iris of a food character: an eighth of the shorter side of the eye's picture. */
function reachOf(eye: Eye): number {
  const { w, h } = extent(drawEye(eye, 1).white);
  return Math.min(w, h) / 8;
}

test.each<[string, Eye, number]>([
  ...Object.entries(FACES).map(([name, eye]): [string, Eye, number] => [`${name} foods`, eye, reachOf(eye)]),
  ...friends.map(({ name, eyes }): [string, Eye, number] => [`the ${name}`, eyes, REACH]),
])('the irises of %s stay in the eyes when they follow a finger', (_name, eye, reach) => {
  const { white, iris } = drawEye(eye, 1);
  const [ball, moving] = [extent([white[0]!]), extent(iris)];
  expect(moving.x - reach).toBeGreaterThanOrEqual(ball.x);
  expect(moving.y - reach).toBeGreaterThanOrEqual(ball.y);
  expect(moving.x + moving.w + reach).toBeLessThanOrEqual(ball.x + ball.w);
  expect(moving.y + moving.h + reach).toBeLessThanOrEqual(ball.y + ball.h);
});
