/*
 * Checks the helpers for finding, moving, measuring and aligning display objects, and those for
 * colours, vectors, plain data and strings. The setup gives each test an empty stage and a screen
 * of 1920 x 1080, on which the expected positions are based. Objects are built without a renderer
 * or image files, and time passes only through `Ticker.update`.
 */
import { Container, Sprite, Texture, TextureSource } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import type { GameConfig } from '../game/config.ts';
import type { Stage } from '../game/index.ts';
import { Game } from '../game/index.ts';
import { Ticker } from '../ticker.ts';
import { AlignUtils } from './alignUtils.ts';
import { Utils } from './utils.ts';

const thing = (x: number, y: number, children: Container[] = []) => new Container({ position: { x, y }, children });
/**
 * The size comes from the texture source alone, so no image has to be loaded.
 */
const picture = (width: number, height: number, anchor = 0) =>
  new Sprite({ texture: new Texture({ source: new TextureSource({ width, height }) }), anchor });

beforeEach(() => {
  Game.stage = new Container({ label: 'stage' }) as Stage;
  Game.config = { scene: { width: 1920, height: 1080 }, viewport: { width: 1920, height: 1080 } } as GameConfig;
});

test('objects can be found by name, and layers only as direct children of the stage', () => {
  const [deep, shallow] = [new Container({ label: 'ball' }), new Container({ label: 'ball' })];
  const hand = new Container({ label: 'hand', children: [deep] });
  // `hand` is added first, so the ball inside it is found before the one directly on the stage:
  // the search goes down each branch before it moves on.
  Game.stage.addChild(hand, shallow);
  expect(Utils.getByName('ball')).toBe(deep);
  expect(Utils.getAllByName('ball')).toEqual([deep, shallow]);
  expect(Utils.getByName('stage')).toBeNull();
  expect(Utils.getInStage('hand')).toBe(hand);
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  // An unknown name gives the stage itself and an error in the console, not null.
  expect(Utils.getInStage('foot')).toBe(Game.stage);
  expect(error).toHaveBeenCalledWith('No container with name: foot found in stage');
  error.mockRestore();
});

test('an object keeps its place and size on screen when its parent changes', () => {
  const toy = thing(50, 50);
  const box = thing(250, 150, [toy]);
  const shelf = thing(100, 100);
  shelf.scale.set(2);
  Game.stage.addChild(box, shelf);
  Utils.changeParent(toy, shelf);
  expect(toy.parent).toBe(shelf);
  // On screen, the toy is at (300, 200). Seen from the shelf, this is (300 - 100) / 2 = 100 and
  // (200 - 100) / 2 = 50, and its scale is halved to make up for the shelf's 2.
  expect([toy.x, toy.y, toy.scale.x]).toEqual([100, 50, 0.5]);
  expect(Utils.getWorldPosition(toy)).toEqual({ x: 300, y: 200 });
  expect(Utils.getWorldScale(toy)).toEqual({ x: 1, y: 1 });
  // This is the sum of the positions of toy and shelf, 100 + 100 and 50 + 100. Unlike the world
  // position, it leaves out the shelf's scale.
  expect(Utils.getPositionToParent(toy, Game.stage)).toEqual({ x: 200, y: 150 });

  const flat = thing(0, 0);
  // A scale of 0 cannot be inverted, so there is no matching local position. The toy gets its
  // world position instead.
  flat.scale.set(0);
  Game.stage.addChild(flat);
  Utils.changeParent(toy, flat);
  expect([toy.x, toy.y]).toEqual([300, 200]);
});

// The smaller ratio counts, measured at the current scale: with scale 2, the picture is 400 x 200,
// and 100 / 400 is 0.25. A side of 0 is left out, and two of them result in a scale of 1.
test.each([
  { before: 1, w: 100, h: 100, scale: 0.5 },
  { before: 2, w: 100, h: 100, scale: 0.25 },
  { before: 1, w: 0, h: 10, scale: 0.1 },
  { before: 2, w: 0, h: 0, scale: 1 },
])('resizing a picture of 200 x 100 with scale $before to $w x $h sets its scale to $scale', ({ before, w, h, scale }) => {
  const object = picture(200, 100);
  object.scale.set(before);
  Utils.resize(object, w, h);
  expect(object.scale).toMatchObject({ x: scale, y: scale });
});

test("objects can be aligned to the screen's edges and to each other", () => {
  const next = picture(100, 80, 0.5);
  const replay = thing(0, 0);
  Game.stage.addChild(next, replay);
  AlignUtils.alignPx(next, -95, 35);
  // A negative offset counts from the right edge: 1920 - 95 = 1825.
  expect([next.x, next.y]).toEqual([1825, 35]);
  AlignUtils.alignPx(replay, -95, 0, next);
  // Here the offset counts from the left edge of `next`, which is half its width of 100 before its
  // centre.
  expect([replay.x, replay.y]).toEqual([1825 - 50 - 95, 35]);
  replay.position.set(0, 0);
  AlignUtils.alignPercent(replay, 0.5, 0.25);
  expect([replay.x, replay.y]).toEqual([960, 270]);
});

test('a point on the edge is outside', () => {
  const object = picture(50, 50, 0.5);
  object.position.set(100, 100);
  // With its anchor in the middle, the picture reaches from 75 to 125.
  expect([75, 76, 124, 125].map((x) => Utils.hitTestPoint({ x, y: 100 }, object))).toEqual([false, true, true, false]);
});

test('colorYoyo fades there and back, and ends with the first colour', () => {
  // Half of 255 is 127.5, which is rounded down to 0x7f in each channel.
  expect(Utils.lerpColor0x(0x000000, 0xffffff, 0.5)).toBe(0x7f7f7f);
  const seen: number[] = [];
  // Only red changes, up to 0x64 = 100 in 100 ms, so each tick of 20 ms is a step of 20.
  const timer = Utils.colorYoyo(0x000000, 0x640000, 100, (color) => seen.push(color >> 16));
  for (let i = 0; i < 12; i++) Ticker.update(20);
  timer.stop();
  // The second round has just reached 20 when the timer is stopped, and the final 0 is the first
  // colour again.
  expect(seen).toEqual([0, 20, 40, 60, 80, 100, 80, 60, 40, 20, 0, 20, 0]);
});

test('other helpers', () => {
  const [p0, p1, p2] = [
    { x: 0, y: 0 },
    { x: 50, y: 100 },
    { x: 100, y: 0 },
  ] as const;
  expect([0, 0.5, 1].map((t) => Utils.bezier(p0, p1, p2, t))).toEqual([p0, { x: 50, y: 50 }, p2]);
  expect(Utils.vec2.angleDeg({ x: 1, y: 0 }, { x: 0, y: 1 })).toBeCloseTo(90);
  // A vector without length has no direction; the result is then 90 and not NaN.
  expect(Utils.vec2.angleDeg({ x: 1, y: 0 }, p0)).toBeCloseTo(90);
  expect([Utils.fillArray(3), Utils.fillArray(2, 7)]).toEqual([
    [0, 1, 2],
    [7, 7],
  ]);
  // Equal entries are left out at every depth shown here, while a changed list is returned whole.
  expect(Utils.diff({ a: 1, b: { c: 2, d: [3] }, e: 5 }, { a: 1, b: { c: 2, d: [4] } })).toEqual({ b: { d: [3] }, e: 5 });
});

test('anchors are multiplied and pivots are added up to the stage', () => {
  const child = Object.assign(new Container({ pivot: { x: 1, y: 2 } }), { anchor: { x: 0.5, y: 1 } });
  // The parent's vertical anchor of 0 does not clear the product: y stays 1, while x is 0.5 * 0.5.
  Object.assign(new Container({ pivot: { x: 10, y: 20 }, children: [child] }), { anchor: { x: 0.5, y: 0 } });
  expect([Utils.getWorldAnchor(child), Utils.getWorldPivot(child)]).toEqual([
    { x: 0.25, y: 1 },
    { x: 11, y: 22 },
  ]);
});

test('UUIDs are valid and unique, and a host name is found in a URL', () => {
  // The fixed 4 is the version of a random UUID, and the digit 8, 9, a or b marks its variant.
  expect(Utils.uuidv4()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(Utils.uuidv4()).not.toBe(Utils.uuidv4());
  expect(Utils.getDomainName('https://play.my-games.example/a.html')).toBe('play.my-games.example');
});
