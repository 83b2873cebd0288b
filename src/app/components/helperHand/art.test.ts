/*
 * Draws the real hand skeleton on a canvas to check when it is visible and when a drag pauses.
 */
import { createCanvas } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { Figure } from '#workshop/figures/madeFigure';
import { propRig } from '#workshop/figures/prop';
import { buildSkeleton } from '#workshop/figures/rig';
import art from './art.ts';

const hand = new Figure(buildSkeleton('helper_hand', propRig(art.skeletons['img/atlases/helperHand/helper_hand'])));

const isSeen = () => {
  const canvas = createCanvas(600, 600),
    g = canvas.getContext('2d');
  g.translate(300, 300);
  hand.draw(g);
  // A new canvas is fully transparent, with all bytes 0, so one non-zero byte proves that
  // something was drawn.
  return canvas.data().some((value) => value > 0);
};

test('the hand is visible only during its animations', () => {
  hand.pose('tap', 1);
  expect(isSeen()).toBe(true);
  hand.pose(undefined, 0);
  expect(isSeen()).toBe(false);
});

test('a drag pauses when the fingertip touches the target, and its end takes 0.6 s', () => {
  // Must equal the time of the `pause` event in the `drag` clip. The clip lasts 2.1333 s, which
  // leaves 0.6 s.
  const DOWN = 1.5333;
  hand.pose('drag', DOWN - 0.001);
  expect(hand.events).toEqual([]);
  hand.pose('drag', DOWN + 0.001);
  expect(hand.events).toEqual(['pause']);
  expect(Math.hypot(hand.bone('hand').worldX, hand.bone('hand').worldY)).toBeLessThan(1);
  expect(hand.data.findAnimation('drag')!.duration - DOWN).toBeCloseTo(0.6);
});
