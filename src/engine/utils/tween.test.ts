/*
 * Runs tweens on a simulated clock: `at` moves the time forward and updates the manager once, like
 * a single frame. The tests start tweens at a known timestamp and compare plain objects with
 * values that follow from the elapsed share of the duration. A tween takes its manager from
 * `Game.tween` when it is constructed, so it has to be created inside a test, after the setup has
 * replaced the manager. The table at the end calls easing functions directly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Easing } from '../easing.ts';
import { Game } from '../game/index.ts';
import { Tween, TweenManager } from './tween.ts';

beforeEach(() => {
  Game.tween = new TweenManager();
  Game.time = { lastTime: 0 } as typeof Game.time;
});

/**
 * The clock is set before the update, because `start` reads `lastTime` if it gets no timestamp.
 */
function at(time: number): void {
  Game.time.lastTime = time;
  Game.tween.update(time);
}

test('properties change from their current to their end values after the delay', () => {
  const box = { x: 50, y: 10, alpha: 1 };
  const complete = vi.fn();
  new Tween(box).to({ x: 100, y: '+90' }, 1000).delay(300).once('complete', complete).start();
  at(299);
  expect(box).toEqual({ x: 50, y: 10, alpha: 1 });
  // The delay is over at 300, so half of the 1000 ms has passed: x is 50 + 50 / 2, and y is 10 +
  // 90 / 2.
  at(800);
  expect(box).toEqual({ x: 75, y: 55, alpha: 1 });
  at(1300);
  expect(box).toEqual({ x: 100, y: 100, alpha: 1 });
  expect(complete).toHaveBeenCalledTimes(1);
  expect(Game.tween.count).toBe(0);
});

test('repeat and yoyo', () => {
  const box = { x: 0 };
  const events: string[] = [];
  const tween = new Tween(box).to({ x: 100 }, 500).repeat(1).yoyo();
  tween.on('start', () => events.push('start')).on('complete', () => events.push('complete'));
  tween.start();
  // The first run ends at 500, where start and end are swapped. At 750, the second run is halfway
  // from 100 back to 0.
  const places = [250, 500, 750, 1000].map((time) => {
    at(time);
    return box.x;
  });
  expect(places).toEqual([50, 100, 50, 0]);
  expect(events).toEqual(['start', 'complete']);
});

test('a chained tween starts at the planned end of the first one, and is updated in the same frame', () => {
  const box = { x: 0, y: 0 };
  new Tween(box)
    .to({ x: 100 }, 1000)
    .chain(new Tween(box).to({ y: 100 }, 100))
    .start();
  // The second tween counts from 1000, not from the frame at 1016, so it has already run for 16 of
  // its 100 ms.
  at(1016);
  expect(box).toEqual({ x: 100, y: 16 });
});

test('a tween that fails is removed and logged once, and the others continue', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const gone = {
    get x(): number {
      return 0;
    },
    set x(_: number) {
      throw new Error('destroyed');
    },
  };
  const box = { x: 0 };
  new Tween(gone).to({ x: 100 }).start();
  new Tween(box).to({ x: 100 }).start();
  at(500);
  // The failed tween was removed at 500. If it were still updated here, the error would be logged
  // twice.
  at(1000);
  expect(box.x).toBe(100);
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

test('if two tweens change the same property, the one created later takes effect', () => {
  const box = { x: 0 };
  const first = new Tween(box).to({ x: 100 }, 1000);
  const second = new Tween(box).to({ x: -100 }, 1000);
  // Started in reverse, to show that the order of creation decides: `second` writes last, and -100
  // / 2 is -50.
  second.start();
  first.start();
  at(500);
  expect(box.x).toBe(-50);
});

test('tweens with a duration of 0 that start each other do not block the frame, and continue in the next one', () => {
  const box = { x: 0 };
  const [there, back] = [new Tween(box).to({ x: 1 }, 0), new Tween(box).to({ x: 0 }, 0)];
  let turns = 0;
  // Beyond 10,000 turns, the chain is cut, so that the test fails instead of hanging if the
  // manager has no limit of passes.
  there.chain(back.chain(there)).on('complete', () => ++turns > 10_000 && back.chain());
  there.start();
  at(16);
  const inOneFrame = turns;
  at(32);
  expect(inOneFrame).toBeLessThan(10_000);
  expect(turns).toBeGreaterThan(inOneFrame);
});

test('a path runs through all its values, also when the tween is started again', () => {
  const box = { x: 0 };
  const tween = new Tween(box).to({ x: [100, 50] }, 1000);
  for (const begin of [0, 2000]) {
    // The path begins with the value that the object has at the start, here 0, 100, 50. Halfway
    // through, it is at the middle value.
    box.x = 0;
    Game.time.lastTime = begin;
    tween.start();
    at(begin + 500);
    expect(box.x).toBe(100);
    at(begin + 1000);
    expect(box.x).toBe(50);
  }
});

test.each([
  ['outBounce', 1, 1],
  ['inBack', 1, 1],
  ['easeInOutBack', 0.5, 0.5],
  ['easeInOutBack', 1, 1],
  ['outBack', 0.5, 1.0877],
  ['inOutExpo', 0.25, 0.0156],
  ['inElastic', 0.5, -0.0156],
  ['inOutCirc', 0.75, 0.933],
  ['outQuint', 0.5, 0.96875],
] as const)('easing %s(%s) is %s', (name, t, value) => {
  expect(Easing[name](t)).toBeCloseTo(value, 3);
});
