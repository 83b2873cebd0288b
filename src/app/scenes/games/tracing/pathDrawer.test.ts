/*
 * Traces a straight outline with simulated fingers and checks what the drawer reports and where
 * its water stands. `traceOn` supplies the drawer and the finger's actions, and `told` collects
 * the emitted waypoint indices and "complete". Tests with water read its position from the
 * geometry of the marks, and the drawer must be opened before tracing counts there.
 */
import { Container, Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import { Game } from '#engine/game';
import { pass } from '#test/characters';
import { line } from '#test/hands';
import { traceOn } from '#test/tracing';
import type { Prints } from './prints.ts';
import { outline } from './stroke.ts';

/** A line of 500 units with twelve waypoints, the last two of which are at its end. */
const LINE = outline('M0,0h500', [100, 0], 48);
const water = { water: { discs: [Texture.EMPTY], ripples: [Texture.EMPTY] } };
/** Returns the index of the waypoint that the water has reached, or -1 if there is none. */
function waterAt(marks: Container): number {
  // Gives the marks time to reach their final size before they are measured.
  for (let i = 0; i < 50; i++) Game.time.emit('update', 20, 20);
  const { positions } = (marks.children[0] as Prints).geometry;
  // Each disc has four corners. The first two are its upper left and its upper right one.
  const widths = Array.from({ length: positions.length / 8 }, (_, i) => positions[8 * i + 2]! - positions[8 * i]!);
  const last = widths.findLastIndex((width) => width > 0.5);
  // Waypoints are 50 apart and start at x = 100. The corner lies a little to the right of the
  // disc's centre, which rounding hides as long as it is less than 25.
  return last < 0 ? -1 : Math.round((positions[8 * last + 2]! - 100) / 50);
}
/**
 * Both ends are included: `along(0, 200)` returns five points, from x = 100 to 300.
 */
const along = (from: number, to: number) => Array.from({ length: (to - from) / 50 + 1 }, (_, i) => ({ x: 100 + from + 50 * i, y: 0 }));

test('only a finger that has pressed the outline traces it, one waypoint for each move, and "complete" is emitted once', () => {
  const { drawer, press, slide, told } = traceOn(LINE);
  slide(along(0, 500));
  expect(told).toEqual([]);
  press();
  slide(along(0, 500), 2);
  slide([{ x: 100, y: 80 }]);
  expect(told).toEqual([]);
  // This point lies on waypoint 1 but is also within reach of waypoint 0, which has to come first.
  // One move yields one waypoint, so 1 is not reported yet.
  slide([{ x: 150, y: 0 }]);
  expect(told).toEqual([0]);
  expect(drawer.hint().currentProgress).toBe(1 / 12);
  // The first ten moves trace waypoints 1 to 10. The others stay near the end, where waypoint 11
  // is still due, and show that "complete" does not come twice.
  slide([...along(50, 500), ...along(450, 500), ...along(450, 500)]);
  expect(told).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 'complete']);
});

test.each([1, 2, 3])('a quick finger completes the outline if it is reported every %i sixtieths of a second', (every) => {
  const { press, slide, told } = traceOn(LINE, { frameMs: (every * 1000) / 60 });
  press({ x: 100, y: 0 });
  // With `every` at 3, the reports are about 100 units apart, twice the distance between
  // waypoints, so a handful of them must suffice for twelve waypoints.
  slide(line({ x: 100, y: 0 }, { x: 600, y: 0 }, 15).filter((_, i) => i > 0 && i % every === 0));
  expect(told.at(-1)).toBe('complete');
});

test('the reach and the hint are measured on the screen, at any scale of the outline', () => {
  const marks = new Container({ x: 30, scale: 2 });
  const { drawer, press, slide, told } = traceOn(LINE, { marks, radius: 75 });
  press();
  // The first waypoint is at 30 + 2 * 100 = 230 on the screen. A distance of 76 there is 38 in the
  // outline's own units, so a reach measured in those would wrongly include it.
  slide([{ x: 230, y: 76 }]);
  expect(told).toEqual([]);
  slide([{ x: 230, y: 74 }]);
  expect(told).toEqual([0]);
  expect(drawer.hint().getPointAt(1)).toMatchObject({ x: 1230, y: 0 });
});

test.each(['is lifted', 'vanishes'])(
  'water waits until the drawer is opened, and runs back to its first mark when the finger %s',
  (how) => {
    const { drawer, press, slide, lift, told, marks } = traceOn(LINE, water);
    press();
    slide(along(0, 200));
    expect([told, waterAt(marks)]).toEqual([[], -1]);
    void drawer.open();
    slide(along(50, 300));
    if (how === 'is lifted') lift();
    else {
      // The finger disappears without being lifted, so the drawer has to notice it during an
      // update.
      Game.renderer.hasPointer = () => false;
      Game.time.emit('update', 20, 20);
    }
    // After this pause the water has not lost a waypoint yet. It runs back during the following
    // second.
    pass(460);
    expect([told, waterAt(marks)]).toEqual([[1, 2, 3, 4, 5, 6], 6]);
    pass(1000);
    expect([drawer.currentWaypointIndex, waterAt(marks)]).toEqual([1, 0]);
  },
);

test('a finger that returns stops the water from running back, and a finished outline stays full, with the piece that closes it', () => {
  const { drawer, press, slide, lift, marks } = traceOn({ ...LINE, closing: 'h100' }, water);
  void drawer.open();
  press();
  slide(along(50, 400));
  lift();
  pass(600);
  press();
  // Far from the outline, this finger traces nothing, but its presence alone must stop the water.
  slide([{ x: 0, y: 500 }]);
  const halted = drawer.currentWaypointIndex;
  pass(1000);
  expect([halted < 9, drawer.currentWaypointIndex]).toEqual([true, halted]);
  slide(along(halted * 50, 400));
  lift();
  press();
  slide([...along(450, 500), ...along(500, 500)]);
  pass(2000);
  // The closing piece ends at x = 700, and (700 - 100) / 50 = 12, one step beyond the outline's
  // own end.
  expect(waterAt(marks)).toBe(12);
});

test('a destroyed drawer leaves no marks and reacts to nothing', () => {
  const { drawer, press, slide, lift, marks, told } = traceOn(LINE, water);
  void drawer.open();
  press();
  slide(along(50, 100));
  lift();
  drawer.destroy();
  pass(1000);
  press();
  slide(along(150, 200));
  // The index stays at 3, the next waypoint to trace, because the lifted finger no longer makes
  // the water run back.
  expect([marks.children, told, drawer.currentWaypointIndex]).toEqual([[], [1, 2], 3]);
});
