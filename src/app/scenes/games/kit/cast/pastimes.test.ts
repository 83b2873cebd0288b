/*
 * Checks the timing of random pauses and of a friend's idle play by moving a simulated clock
 * forward. Both tests count how often a callback or `play` has run after a given time.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Friend } from '#components/friend/friend';
import { FriendAnimation, FriendTypes } from '#components/friend/zs2/config';
import { Ticker } from '#engine/ticker';
import { openScene, pass } from '#test/characters';
import { nowAndThen, passTime } from './pastimes.ts';

afterEach(() => vi.restoreAllMocks());

test.each([
  { anew: false, times: 4 },
  { anew: true, times: 2 },
])('with anew = $anew, the pauses have the right length, and a minute with the phone locked counts as one pause', ({ anew, times }) => {
  const { scope } = openScene();
  // The first pause is drawn as 6000 ms, and later draws come out near 10,000. In 24 s, a fixed
  // pause therefore runs 4 times, and a new one each time only twice, at about 6 and 16 s.
  vi.spyOn(Math, 'random').mockReturnValueOnce(0).mockReturnValue(0.9999);
  const run = vi.fn();
  nowAndThen(scope, run, { anew });
  pass(24_000);
  expect(run).toHaveBeenCalledTimes(times);
  Ticker.update(60_000);
  expect(run).toHaveBeenCalledTimes(times + 1);
  scope.end();
});

test('a friend plays pastimes only while it does nothing else, and until it is destroyed', () => {
  const type = Object.values(FriendTypes)[0]!;
  const { scope } = openScene(type.path.spine.key);
  const friend = new Friend(type);
  const play = vi.spyOn(friend, 'play');
  const timer = passTime(scope, friend, [FriendAnimation.Laugh], { minMs: 100, maxMs: 100 });
  pass(500);
  expect(play.mock.calls).toEqual([[FriendAnimation.Laugh]]);
  friend.destroy();
  // The timer notices the destroyed friend only when the next pause ends, so one more pause has to
  // pass.
  pass(100);
  expect(timer.isStarted).toBe(false);
});
