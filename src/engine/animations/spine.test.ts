/*
 * Plays animations on `Spine` objects by calling `update` with fixed time steps, and checks the
 * emitted events, the `autoUpdate` flag, the pose and the error reports. `listenTo` records event
 * names in the shared list `told`, whose order is part of what is tested. The time steps rely on
 * `nod` lasting one second.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { makeSkeleton } from '#test/skeleton';
import { Spine } from './spine.ts';

let told: string[];

function listenTo(spine: Spine): Spine {
  // Starts a new list, so events from an earlier test cannot appear in this one.
  told = [];
  for (const event of ['start', 'complete', 'afterComplete', 'end', 'event', 'clap']) spine.on(event, () => told.push(event));
  return spine;
}

beforeEach(() => {
  // Removes the spies on `console.error`, because several tests count its calls exactly.
  vi.restoreAllMocks();
});

test('a skeleton emits the events of its animation, custom ones also under their own names', () => {
  const spine = listenTo(new Spine(makeSkeleton()));
  spine.play('nod');
  spine.update(0.6);
  // The steps add up to 1.2 s, past the end of `nod`. `end` is also listened for but must not
  // appear, because completing an animation does not remove it from its track.
  spine.update(0.6);
  expect(told).toEqual(['start', 'event', 'clap', 'complete', 'afterComplete']);
});

test('an error in a listener does not keep the animation from completing', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const spine = listenTo(new Spine(makeSkeleton()));
  // The error is thrown during the first step and `complete` is due in the second, so the
  // animation has to survive the failed listener.
  spine.once('clap', () => {
    throw new Error('clumsy');
  });
  spine.play('nod');
  spine.update(0.6);
  spine.update(0.6);
  expect(told).toContain('complete');
  expect(console.error).toHaveBeenCalledOnce();
});

test.each<[what: string, loop: boolean, then: (spine: Spine) => void, movesOn: boolean]>([
  ['stops after a single play', false, () => {}, false],
  ['continues when the animation loops', true, () => {}, true],
  ['continues when another one is queued', false, (spine) => spine.addTrack(0, 'blink'), true],
  ['continues while another track plays', false, (spine) => spine.playTrack(1, 'blink', true), true],
  ['stops after a stop', true, (spine) => spine.stop(), false],
  ['can continue after a stop', true, (spine) => spine.stop(0, false, false), true],
])('a skeleton with autoUpdate off %s', (_what, loop, then, movesOn) => {
  const spine = new Spine(makeSkeleton(), false);
  expect(spine.spine.autoUpdate).toBe(false);
  spine.play('nod', loop);
  // Runs between `play` and the update, so the queued animation, second track or stop is in place
  // when `nod` passes its end at 1 s.
  then(spine);
  spine.update(1.1);
  expect(spine.spine.autoUpdate).toBe(movesOn);
});

test('stop resets the pose and can remove all listeners', () => {
  const spine = listenTo(new Spine(makeSkeleton()));
  spine.play('nod');
  // Stops halfway, where the neck is turned, so that the reset to 0 below is a real change.
  spine.update(0.4);
  expect(spine.getBone('neck').rotation).toBeGreaterThan(0);
  spine.stop(0, true);
  expect([spine.getBone('neck').rotation, spine.isPlaying(), spine.getAnimationName(0)]).toEqual([0, false, '']);
  // Drops what was recorded before the stop. The second play runs to its end, so an empty list
  // shows that the listeners are gone.
  told = [];
  spine.play('nod');
  spine.update(2);
  expect(told).toEqual([]);
});

test('getBoneDataPos adds up the offsets of all parents', () => {
  // The y value is positive, although the skeleton is displayed with its y axis flipped.
  expect(new Spine(makeSkeleton()).getBoneDataPos('top')).toEqual({ x: 15, y: 50 });
});

test.each<[line: string, ask: (spine: Spine) => void, error: string | null]>([
  ['animation "fly"', (spine) => spine.play('fly'), 'Animation not found: fly'],
  ['slot "wing"', (spine) => spine.getSlot('wing'), 'Invalid slot name: wing'],
  ['bone "wing"', (spine) => spine.getBone('wing'), 'Invalid bone name: wing'],
  ['bone "wing"', (spine) => spine.getBoneDataPos('wing'), 'Invalid bone name: wing'],
  ['skin "blue"', (spine) => spine.setSkin('blue'), 'Skin not found: blue'],
  ['event "crow"', (spine) => spine.once('crow', () => {}), null],
])('an unknown name is reported: %s', (line, ask, error) => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const spine = new Spine(makeSkeleton());
  if (error) expect(() => ask(spine)).toThrow(error);
  else ask(spine);
  // Comparing the whole list of calls demands exactly one report per request, even where an error
  // is thrown as well. Listening for an unknown event is only reported.
  expect(report.mock.calls).toEqual([[`Skeleton "figure" has no ${line}`]]);
});

test('checking for names and listening to pointer events report nothing', () => {
  const report = vi.spyOn(console, 'error');
  const spine = new Spine(makeSkeleton());
  expect([spine.hasAnimation('fly'), spine.hasSlot('wing'), spine.hasBone('wing')]).toEqual([false, false, false]);
  expect([spine.hasAnimation('nod'), spine.hasSlot('head'), spine.hasBone('neck')]).toEqual([true, true, true]);
  for (const event of ['tap', 'click', 'pointerdown', 'globalpointermove', 'destroyed', 'create', 'clap', 'complete'])
    spine.on(event, () => {});
  expect(report).not.toHaveBeenCalled();
});

test('a subclass can declare events of its own, and a misspelled one is still reported', () => {
  class Door extends Spine {
    protected static override readonly ownEvents = ['opened'];
  }
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const door = new Door(makeSkeleton()).on('opened', () => {});
  expect(error).not.toHaveBeenCalled();
  // Uses the same object as the declared event, so the single report can come only from the
  // misspelled name.
  door.on('opend', () => {});
  expect(error).toHaveBeenCalledOnce();
});
