/*
 * Tests dragging by sending invented pointer events to a thing and letting time run with `pass`.
 * Before each test, a fresh scene is built with a flipped shelf, a layer and a thing, which the
 * helpers share through variables. `carry` makes the thing draggable, `touch` plays the finger,
 * and `seen` and `expectHome` check the result. Positions are compared on the stage, but home is
 * checked in the shelf's own coordinates.
 */
import { Container } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { openScene, pass } from '#test/characters';
import { Game } from '../game/index.ts';
import type { Scope } from '../scene/index.ts';
import { Carry, type CarryOptions, Hand } from './carry.ts';

let scope: Scope;
let shelf: Container;
let layer: Container;
let thing: Container;

/** The shelf is flipped and enlarged, like a slot of a skeleton. The thing appears at (320, 380). */
beforeEach(() => {
  // The thing is at 300 + 2 * 10 = 320 and 400 - 2 * 10 = 380. Its scale cancels that of the
  // shelf, so its normal scale in `layer` is 1.
  const scene = openScene();
  scope = scene.scope;
  shelf = scene.root.addChild(new Container({ x: 300, y: 400, scale: { x: 2, y: -2 } }));
  layer = scene.root.addChild(new Container({ x: 50 }));
  thing = shelf.addChild(new Container({ x: 10, y: 10, scale: { x: 0.5, y: -0.5 } }), new Container());
});

/**
 * The default for `on` is evaluated at each call, so it is the thing of the current test.
 */
const touch = (type: 'down' | 'move' | 'up', x: number, y: number, pointerId = 1, on = thing) =>
  on.emit(`pointer${type}`, { pointerId, currentTarget: on, global: { x, y } } as never);
/**
 * Rounded, because converting between the coordinates of the parents can leave tiny fractions.
 */
const seen = () => {
  const { x, y } = thing.getGlobalPosition();
  return [Math.round(x), Math.round(y)];
};
/**
 * `options` come last, so a test can also remove a default, as with `layer: undefined`.
 */
const carry = (options: CarryOptions = {}) => new Carry(scope, thing, { layer, grow: 1.2, ...options });
const expectHome = () => {
  // The order among the shelf's children counts too, because it decides what is drawn in front.
  expect(shelf.children[0]).toBe(thing);
  expect([thing.x, thing.y, thing.scale.x, thing.scale.y]).toEqual([10, 10, 0.5, -0.5]);
};

test('with a hold time, a tap does not pick up the thing, but a longer touch does, wherever the finger is by then', () => {
  const onTake = vi.fn();
  carry({ holdMs: 90, onTake });
  touch('down', 330, 370);
  pass(60);
  touch('up', 330, 370);
  pass(200);
  expect(onTake).not.toHaveBeenCalled();
  // The thing's origin is 10 to the left of the press and 10 below it. This offset is kept, so a
  // finger at (430, 370) puts the thing at (420, 380).
  touch('down', 330, 370);
  touch('move', 430, 370);
  pass(100);
  expect(seen()).toEqual([420, 380]);
});

test('only the moment of the press decides whether the thing can be picked up', () => {
  const carried = carry({ holdMs: 90 });
  touch('down', 330, 370);
  // `enabled` is read at the press, and not again when the hold time is over.
  carried.enabled = false;
  pass(100);
  expect(carried.isCarried).toBe(true);
  touch('up', 330, 370);
  pass(400);
  // This press is refused at once and starts no waiting, so enabling the thing afterwards has no
  // effect on it.
  touch('down', 330, 370);
  carried.enabled = true;
  pass(100);
  expect(carried.isCarried).toBe(false);
});

test.each([
  { end: 'is lifted', letGo: () => touch('up', 0, 0) },
  {
    end: 'disappears',
    // The finger vanishes without a "pointerup" event. The next frame notices that the renderer no
    // longer knows the pointer, and drops the thing.
    letGo() {
      Game.renderer.hasPointer = () => false;
      Game.time.emit('update', 20, 20);
    },
  },
])('a thing follows only the finger that picked it up, and returns when this finger $end', ({ letGo }) => {
  const onHome = vi.fn();
  carry({ onHome });
  touch('down', 330, 380);
  // The second finger can neither take the thing over, nor move it, nor drop it.
  touch('down', 300, 300, 2);
  touch('move', 930, 700);
  touch('move', 0, 0, 2);
  touch('up', 0, 0, 2);
  pass(400);
  expect([seen(), thing.parent, thing.scale.x]).toEqual([[920, 700], layer, 1.2]);
  letGo();
  pass(300);
  expectHome();
  expect(onHome).toHaveBeenCalledOnce();
});

test('a thing caught on its way home follows the finger, does not grow again, and keeps its home', () => {
  carry();
  touch('down', 320, 380);
  touch('move', 920, 380);
  touch('up', 0, 0);
  // A third of the way home, the thing is still larger than normal. If it grew from this scale, it
  // would end up above 1.2.
  pass(100);
  const [x, y] = seen();
  touch('down', x!, y!);
  pass(400);
  expect([seen(), thing.scale.x]).toEqual([[x, y], 1.2]);
  touch('up', 0, 0);
  pass(300);
  expectHome();
});

test('a thing stays under a resting finger while its parent moves, and returns to where its home is by then', () => {
  // Without a layer, the thing stays a child of the shelf, so it would be dragged along when the
  // shelf moves.
  carry({ layer: undefined });
  touch('down', 320, 380);
  touch('move', 420, 380);
  void scope.move(shelf, { x: 500 }, 100);
  pass(200);
  expect(seen()).toEqual([420, 380]);
  touch('up', 420, 380);
  pass(300);
  expectHome();
});

// The thing returns from x = 920 to 320, and is checked after 200 ms. The second row takes 600 /
// 1.5 = 400 ms as well. Its control point is at y = 380 - 200 = 180, so halfway the curve is at
// 380 / 4 + 180 / 2 + 380 / 4 = 280.
test.each<Pick<CarryOptions, 'back'> & { halfway: number[] }>([
  { back: { ms: 400 }, halfway: [620, 380] },
  { back: { ms: (distance: number) => distance / 1.5, height: 200 }, halfway: [620, 280] },
  { back: { ms: 0 }, halfway: [320, 380] },
  { back: false, halfway: [920, 380] },
])('the way home leads through $halfway', ({ back, halfway }) => {
  carry({ back });
  touch('down', 320, 380);
  touch('move', 920, 380);
  touch('up', 0, 0);
  pass(200);
  expect(seen()).toEqual(halfway);
});

// `snaps` is asked at each move, so the thing is placed at x = 920 with the finger still down.
// `fits` is asked only when the finger is lifted.
test.each([
  { rule: 'snaps', placedWhileHeld: 1 },
  { rule: 'fits', placedWhileHeld: 0 },
])('a thing that $rule is placed once and cannot be moved afterwards', ({ rule, placedWhileHeld }) => {
  const [onPlace, onDrop] = [vi.fn(), vi.fn()];
  carry({ [rule]: ({ x }: { x: number }) => x > 900, onPlace, onDrop });
  touch('down', 320, 380);
  touch('move', 800, 380);
  touch('move', 920, 380);
  expect(onPlace).toHaveBeenCalledTimes(placedWhileHeld);
  touch('up', 0, 0);
  // Placing has set `enabled` to false, so this press and the move after it do nothing.
  touch('down', 920, 380);
  touch('move', 1000, 500);
  pass(400);
  expect([seen(), onPlace.mock.calls.length, onDrop.mock.calls.length]).toEqual([[920, 380], 1, 0]);
});

// The actions are functions because this table is built before `beforeEach` has created the thing.
test.each([
  { end: 'let go', free: () => touch('up', 0, 0) },
  { end: 'placed', free: () => touch('move', 1000, 0) },
  { end: 'destroyed', free: () => thing.destroy() },
])('with a shared hand, a second thing cannot be picked up until the first one is $end', ({ free }) => {
  const hand = new Hand();
  carry({ hand, snaps: ({ x }) => x > 900 });
  const other = new Carry(scope, shelf.children[1]!, { hand });
  touch('down', 320, 380);
  touch('down', 0, 0, 2, other.thing);
  expect(other.isCarried).toBe(false);
  // A thing that is let go frees the hand at once, while it is still on its way home.
  free();
  touch('down', 0, 0, 3, other.thing);
  expect(hand.holds).toBe(other);
});

test('with `steer`, a thing can move differently from the finger, and it stops growing when it is dropped', () => {
  // The finger moves by (100, 0), which becomes (200, -100). From (320, 380), this leads to (520,
  // 280). After half of `growMs`, the scale is about halfway between 1 and 1.2.
  carry({ growMs: 400, steer: ({ x, y }) => ({ x: 2 * x, y: y - 100 }) });
  touch('down', 330, 380);
  touch('move', 430, 380);
  pass(200);
  expect([seen(), thing.scale.x]).toEqual([[520, 280], expect.closeTo(1.1, 1)]);
  touch('up', 430, 380);
  pass(600);
  expectHome();
});

test('a thing can shrink to its normal size before it arrives home', () => {
  // After 240 ms, the 200 ms for shrinking are over, but only 240 / 800 = 0.3 of the way is done.
  // From 720 to 320, that is about x = 600.
  carry({ back: { ms: 800, shrinkMs: 200 } });
  touch('down', 330, 380);
  touch('move', 730, 380);
  touch('up', 730, 380);
  pass(240);
  expect(Math.abs(thing.scale.x)).toBeCloseTo(1);
  expect(seen()[0]).toBeGreaterThan(550);
});

test.each([
  { end: 'let go', free: () => touch('up', 0, 0), isPlaced: false },
  { end: 'placed', free: () => touch('move', 1000, 0), isPlaced: true },
  { end: 'destroyed', free: () => thing.destroy(), isPlaced: false },
  { end: 'removed with the game', free: () => scope.end(), isPlaced: false },
])('the scope of a drag ends when the thing is $end', async ({ free, isPlaced }) => {
  // `tick` runs once in the first 150 ms. A second call would mean that the scope had outlived the
  // drag.
  const [tick, placed] = [vi.fn(), vi.fn()];
  void carry({ snaps: ({ x }) => x > 900, onTake: (held) => held.every(100, tick) })
    .landed()
    .then(placed);
  touch('down', 320, 380);
  pass(150);
  free();
  pass(500);
  // Promise callbacks run only after the current code, so `placed` needs this pause to be called.
  await Promise.resolve();
  expect([tick.mock.calls.length, placed.mock.calls.length > 0]).toEqual([1, isPlaced]);
});

test('with `fromHomeOnly`, a thing cannot be caught on its way home', () => {
  const carried = carry({ fromHomeOnly: true });
  touch('down', 320, 380);
  touch('up', 0, 0);
  // The thing has not moved, but it counts as away until the 300 ms of its return are over.
  touch('down', 320, 380);
  expect(carried.isCarried).toBe(false);
  pass(320);
  touch('down', 320, 380);
  expect(carried.isCarried).toBe(true);
});
