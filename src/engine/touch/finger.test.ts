/*
 * Tests how a gapless finger is filled in with the places between two reports. `follow` sets the
 * frame clock by hand, presses at 0, reports one move to 60 and collects the places. The last test
 * does the same for `feelFingers`, with input events and a mocked `performance.now`.
 */
import { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { openScene } from '#test/characters';
import { Game } from '../game/index.ts';
import type { Point } from '../utils/busEvents.ts';
import { feelFingers, followFinger } from './finger.ts';

/** Times in milliseconds: since the last report of the finger, since the last frame, and from the frame before to the last one. */
interface Times {
  report: number;
  frame: number;
  before: number;
}

/** Moves a finger from 0 to 60. Returns the places at which it was followed. */
function follow({ report, frame, before }: Times, move = (_at: Point, _letGo: () => void) => {}): number[] {
  const { scope, root } = openScene();
  const thing = root.addChild(new Container());
  const eventAt = (x: number, timeStamp: number) => ({ pointerId: 1, currentTarget: thing, global: { x, y: 0 }, timeStamp }) as never;
  // More than the longest rest below, which is an hour, so no time becomes negative.
  const now = 10_000_000;
  // The trail reads the frame clock when the finger moves, so the clock must be set before the
  // event.
  Object.assign(Game.time, { lastTime: now - frame, frameTime: before });
  const places: number[] = [];
  const letGo = followFinger(scope, eventAt(0, now - report), {
    isGapless: true,
    move(at) {
      places.push(at.x);
      move(at, letGo);
    },
    leave() {},
  });
  thing.emit('pointermove', eventAt(60, now));
  return places;
}

// The number of places is the shorter of `report` and the longer frame, divided by 16.7 ms and
// rounded. After a rest of 5000 ms with frames of 50 ms, 50 / 16.7 gives 3 places.
test.each<Times & { when: string; places: number[] }>([
  { when: 'at 60 frames a second, with rounded times', report: 17, frame: 17, before: 16, places: [60] },
  { when: 'at 60 frames a second, late after an early one', report: 27, frame: 14, before: 17, places: [60] },
  { when: 'at 30 frames a second', report: 33, frame: 33, before: 33, places: [30, 60] },
  { when: 'at 30 frames a second, just after a frame', report: 33, frame: 1, before: 33, places: [30, 60] },
  { when: 'in a frame that is longer than the others', report: 50, frame: 50, before: 33, places: [20, 40, 60] },
  { when: 'at 20 frames a second, after a rest', report: 5000, frame: 50, before: 50, places: [20, 40, 60] },
  { when: 'for the second time in a frame', report: 16, frame: 33, before: 33, places: [60] },
])('a gapless finger that is reported $when was at $places', ({ places, ...times }) => {
  expect(follow(times)).toEqual(places);
});

test('a finger that is let go on its way is not followed any further, and one that moves after an hour does not delay the frame', () => {
  const times = { report: 50, frame: 50, before: 50 };
  // The place 60 was already calculated, but it is skipped because tracking has ended at 40.
  expect(follow(times, ({ x }, letGo) => x === 40 && letGo())).toEqual([20, 40]);
  const hour = 3_600_000;
  // At most one second is divided, which gives 60 places instead of 216,000.
  expect(follow({ report: hour, frame: hour, before: 50 }).length).toBeLessThan(100);
});

test('things burst under each of several fingers, wherever it passes', () => {
  const { scope } = openScene();
  const places: number[] = [];
  feelFingers(scope, ({ x }) => places.push(x));
  const clock = vi.spyOn(performance, 'now');
  const report = (now: number, event: 'input.clickStart' | 'input.hold', ...xs: number[]) => {
    clock.mockReturnValue(now);
    for (const [finger, x] of xs.entries()) Game.broadcast.publish(event, { x, y: 0 }, finger);
    // The frame comes after its reports. If the clock were set first, the time since the last
    // frame would be 0 at each report.
    Game.time.lastTime = now;
  };
  report(50, 'input.clickStart', 0, 900);
  report(100, 'input.hold', 60, 930);
  // A new press starts a new trail, so nothing is touched between 60 and 500.
  report(150, 'input.clickStart', 500);
  expect(places).toEqual([0, 900, 20, 40, 60, 910, 920, 930, 500]);
  clock.mockRestore();
});
