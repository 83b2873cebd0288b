/*
 * Plays touches on a real stage and checks how a character is pressed, carried and dropped. Every
 * test starts with a fresh character in a scaled and shifted home, and with a shifted layer for
 * dragging, so that a mistake in converting between their coordinates shows up. The tests advance
 * the hold timer by hand with `Ticker.update`, and wait for effects that may arrive later.
 */
import { Container } from 'pixi.js';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { AudioManager } from '#engine/audioManager';
import { Game } from '#engine/game';
import type { SceneManager } from '#engine/scene';
import { Ticker } from '#engine/ticker';
import { Ear, figure } from '#test/characters';
import { makeSkeleton } from '#test/skeleton';
import { cancel, lift, move, openStage, press } from '#test/stage';
import { Pers } from './pers.ts';
import { PersTypes } from './zs2PersConfig.ts';

const type = PersTypes.AppleGreen;
/**
 * The first finger touches exactly the given point and the others fan out from it, up to 40 right
 * and 48 up. The character has to follow the first one, so the expected positions equal the point
 * passed in.
 */
const hand = (x: number, y: number) => [0, 1, 2, 3, 4].map((finger) => ({ x: x + 10 * finger, y: y - 12 * finger }));
let home: Container;
let layer: Container;
let pers: Pers;
let told: string[];

beforeAll(async () => {
  await openStage();
  Game.audio = new Ear() as unknown as AudioManager;
  // An empty object is enough, because each drag here names its container and so never needs the
  // root of the active scene.
  Game.sceneManager = {} as SceneManager;
  Game.cache.addSpine(type.path.spine.key, makeSkeleton(figure));
});

beforeEach(() => {
  Game.stage.removeChildren();
  home = Game.stage.addChild(new Container({ x: 300, y: 400, scale: 2 }));
  layer = Game.stage.addChild(new Container({ x: 50 }));
  pers = new Pers(type, 0, home, { input: { click: true, drag: { container: layer, scale: 1.2 } } });
  pers.scale.set(0.5);
  pers.enableDrag();
  told = [];
  // Records the events in the order they arrive, which the tests compare as well.
  for (const event of ['drag.down', 'drag.up', 'input.up']) pers.on(event, () => told.push(event));
});

/** Position and scale of the character on the stage, and its parent. */
const place = () => {
  const { x, y } = pers.getGlobalPosition();
  return { x, y, scale: pers.scale.x, parent: pers.parent };
};

test.each([
  { end: 'they are lifted', letGo: lift },
  { end: 'the system cancels them', letGo: cancel },
])('five fingers drag a character like one finger until $end', async ({ letGo }) => {
  await press(...hand(300, 380));
  // 100 is longer than the hold of 90, so this single step lifts the character.
  Ticker.update(100);
  // The scale is 0.5 times the growth of 1.2. Positions are compared on the stage, since inside
  // the layer, which is shifted by 50, the same place has x 250.
  expect(place()).toEqual({ x: 300, y: 380, scale: 0.6, parent: layer });
  await move(...hand(900, 700));
  Ticker.update(100);
  await vi.waitFor(() => expect(place()).toEqual({ x: 900, y: 700, scale: 0.6, parent: layer }));
  await letGo();
  // "input.up" comes before "drag.up" because the release reports the click first and ends the
  // drag afterwards. Each event appears once despite five fingers.
  await vi.waitFor(() => expect(told).toEqual(['drag.down', 'input.up', 'drag.up']));
  expect(place()).toEqual({ x: 900, y: 700, scale: 0.5, parent: home });
});

test('only one character can be dragged at a time', async () => {
  const other = new Pers(type, 0, home, { input: { drag: { container: layer } } });
  // The home is at x 300 with scale 2, so 100 in it puts this character at x 500 on the stage,
  // under the second finger.
  other.position.set(100, 0);
  other.scale.set(0.5);
  other.enableDrag();
  await press({ x: 300, y: 380 }, { x: 500, y: 380 });
  Ticker.update(100);
  expect([pers, other].map(({ dragInProgress }) => dragInProgress)).toEqual([true, false]);
  // Destroying a character in mid-drag has to free the single place for a carried thing; otherwise
  // the other one could not be lifted below.
  pers.destroy();
  await lift();
  await press({ x: 500, y: 380 });
  Ticker.update(100);
  expect(other.dragInProgress).toBe(true);
  await lift();
});

test('a drag ends when the finger is gone, even without a release event', async () => {
  await press({ x: 300, y: 380 });
  Ticker.update(100);
  // From now on the character receives no pointer events, so only the check on each update can
  // notice that the finger has left.
  pers.eventMode = 'none';
  await lift();
  await vi.waitFor(() => expect(Game.renderer.hasPointer(0)).toBe(false));
  // Runs that check by hand, once the renderer no longer knows the pointer.
  Game.time.emit('update', 16, 16);
  expect(place()).toMatchObject({ scale: 0.5, parent: home });
});

test('a short touch on a character is a tap, and one next to it is ignored', async () => {
  await press({ x: 300, y: 380 });
  await lift();
  // Long enough for a hold that was still running to finish; a "drag.down" in the list would show
  // that the release had not stopped it.
  Ticker.update(200);
  // The character stands at y 400, so this touch is 20 below its feet and must not add a second
  // "input.up".
  await press({ x: 300, y: 420 });
  await lift();
  await vi.waitFor(() => expect(told).toEqual(['input.up']));
});
