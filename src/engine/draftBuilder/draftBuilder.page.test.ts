/*
 * Builds drafts and checks the resulting objects through real input, rendered pixels and their
 * properties. The stage is opened once and shared, and emptied before each test. `Game.audio` is
 * replaced by a spy, so a click sound is recorded instead of played. Input arrives asynchronously,
 * so the tests wait for its effect before they go on or compare.
 */
import { type Container, Graphics, Rectangle, Texture } from 'pixi.js';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { addPicture, click, lift, move, openStage, pixelOf, press, tap } from '#test/stage';
import type { AudioManager } from '../audioManager.ts';
import { Game } from '../game/index.ts';
import { destroyChildren } from '../utils/bakedTextures.ts';
import { DB, DraftBuilder, type DraftNode } from './draftBuilder.ts';

const play = vi.fn(() => 1);

beforeAll(async () => {
  await openStage();
  Game.audio = { play } as unknown as AudioManager;
  addPicture('box', 100, 100);
});

beforeEach(() => {
  // Many nodes are built at the same point, so one left over from an earlier test could catch the
  // next touch.
  destroyChildren(Game.stage);
  play.mockClear();
});

const at = { x: 500, y: 500 };
const shared = { name: 'node', pos: [at.x, at.y] };
/**
 * Centred on the node's position: with `at` it covers 450 to 550 on both axes, so a tap at `at`
 * hits its middle.
 */
const rect = { x: -50, y: -50, w: 100, h: 100 };
const frames = { out: 'box' };
const borders = { l: 10, t: 10, r: 10, b: 10 };

/**
 * `sound` is the key expected for each click. Without it, the click must be silent. Most types
 * fall back to `main_click`, but a plain rectangle makes a sound only if its draft names one.
 */
const clickable: { node: DraftNode; sound?: string }[] = [
  { node: { ...shared, type: DB.BUTTON, frames }, sound: 'main_click' },
  { node: { ...shared, type: DB.TEXT_BUTTON, frames, text: 'Go', clickSound: 'pop' }, sound: 'pop' },
  { node: { ...shared, type: DB.TEXT_BUTTON_9, frames, rect: borders, size: [300, 100] }, sound: 'main_click' },
  { node: { ...shared, type: DB.CLICKABLE_SPRITE, key: 'box', anchor: 0.5 }, sound: 'main_click' },
  { node: { ...shared, type: DB.CLICKABLE_SPRITE, key: 'box', anchor: 0.5, clickSound: '' } },
  { node: { ...shared, type: DB.RICH_TEXT, text: 'Hello', anchor: 0.5, style: { fontSize: 90 }, interactive: true }, sound: 'main_click' },
  { node: { ...shared, type: DB.CIRCLE, circle: { radius: 60 }, interactive: true }, sound: 'main_click' },
  {
    node: { ...shared, type: DB.NINE_SLICE_PLANE, key: 'box', rect: borders, size: [200, 100], anchor: 0.5, interactive: true },
    sound: 'main_click',
  },
  { node: { ...shared, type: DB.RECT, rect, interactive: true } },
  { node: { ...shared, type: DB.RECT, rect, interactive: true, clickSound: 'pop' }, sound: 'pop' },
  { node: { ...shared, type: DB.SWIPE_ZONE, rect, interactive: true } },
];

// Indexing the enum with its number gives the member's name, which `$type` puts into the test
// title.
test.each(clickable.map((entry) => ({ type: DB[entry.node.type], ...entry })))(
  '$type: a touch and a mouse click each emit one click',
  async (entry) => {
    const { node, sound } = entry;
    const clicked = vi.fn();
    DraftBuilder.build({ children: [{ ...node, events: { click: clicked } } as DraftNode] }, Game.stage);
    await tap(at);
    // The count must be exact before the mouse is used. If one touch emitted two clicks at once,
    // the count would skip 1 and the wait would fail.
    await vi.waitFor(() => expect(clicked).toHaveBeenCalledTimes(1));
    await click(at);
    await vi.waitFor(() => expect(clicked).toHaveBeenCalledTimes(2));
    // Compares the whole list of calls, so a sound played twice for one click fails too.
    expect(play.mock.calls).toEqual(sound ? [[sound], [sound]] : []);
  },
);

// Unlike the clickable types above, a plain sprite keeps Pixi's separate event names, so a
// listener for `click` alone misses touches.
test('a sprite emits "tap" for a touch and "click" for a mouse click', async () => {
  const heard: string[] = [];
  const events = { tap: () => heard.push('tap'), click: () => heard.push('click') };
  DraftBuilder.build({ children: [{ ...shared, type: DB.SPRITE, key: 'box', anchor: 0.5, interactive: true, events }] }, Game.stage);
  await tap(at);
  await vi.waitFor(() => expect(heard).toEqual(['tap']));
  await click(at);
  await vi.waitFor(() => expect(heard).toEqual(['tap', 'click']));
});

test('a radio group shows the item that was touched, and reports it once', async () => {
  const selection = vi.fn();
  const items = [300, 500].map((x): DraftNode => ({ type: DB.CLICKABLE_SPRITE, key: 'box', pos: [x, 500], anchor: 0.5 }));
  const { group } = DraftBuilder.build(
    { children: [{ type: DB.RADIO_GROUP, name: 'group', events: { selection }, children: items }] },
    Game.stage,
  ).content;
  // The first item is selected during the build. The listener hears this because the group's
  // events are connected before its items are set.
  expect(selection.mock.calls).toEqual([[0]]);
  await tap(at);
  await tap(at);
  // Each touch plays a click sound, even on the selected item. Waiting for two sounds proves that
  // the second touch was handled before the selection is checked for a repeat.
  await vi.waitFor(() => expect(play).toHaveBeenCalledTimes(2));
  expect(selection.mock.calls).toEqual([[0], [1]]);
  expect(group.children.map(({ alpha }: Container) => alpha)).toEqual([0.01, 1]);
});

test('a swipe is tracked outside its zone', async () => {
  const told: unknown[] = [];
  const tell = (name: string) => (swipe: object) => told.push({ name, ...swipe });
  const events = { start: tell('start'), move: tell('move'), end: tell('end') };
  DraftBuilder.build(
    { children: [{ type: DB.SWIPE_ZONE, rect: { x: 50, y: 50, w: 100, h: 100 }, interactive: true, events }] },
    Game.stage,
  );
  await press({ x: 100, y: 100 });
  await move({ x: 140, y: 100 });
  // The zone ends at x = 150, so this point is far outside it.
  await move({ x: 400, y: 110 });
  await lift();
  await vi.waitFor(() => expect(told).toHaveLength(4));
  // The two kinds of delta have opposite signs. A move reports the previous point minus the
  // current one: 100 - 140 = -40, then 140 - 400 = -260. The end reports the last point minus the
  // first: 400 - 100 = 300.
  expect(told).toEqual([
    { name: 'start', start: { x: 100, y: 100 }, touchId: 0 },
    { name: 'move', current: { x: 140, y: 100 }, delta: { x: -40, y: 0 }, touchId: 0 },
    { name: 'move', current: { x: 400, y: 110 }, delta: { x: -260, y: -10 }, touchId: 0 },
    { name: 'end', start: { x: 100, y: 100 }, end: { x: 400, y: 110 }, delta: { x: 300, y: 10 }, touchId: 0 },
  ]);
});

test('a mask uses the shape of its picture, not the colours', () => {
  // Pure blue has no red, so a mask that took its strength from the red channel would hide the
  // whole box.
  addPicture('blue', 50, 50, 0x0000ff);
  const root = DraftBuilder.build({
    children: [
      { type: DB.SPRITE, name: 'window', key: 'blue' },
      { type: DB.SPRITE, key: 'box', mask: 'window' },
    ],
  });
  // The first point lies inside the window of 50 by 50. The second lies outside it but still
  // within the box, so only the mask can make it transparent.
  expect([pixelOf(root, 25, 25), pixelOf(root, 75, 25)]).toEqual([
    [255, 0, 0, 255],
    [0, 0, 0, 0],
  ]);
});

test('the anchor of a nine-slice plane changes its position', () => {
  const { plane } = DraftBuilder.build({
    children: [{ type: DB.NINE_SLICE_PLANE, name: 'plane', key: 'box', rect: borders, size: [200, 100], pos: [500, 500], anchor: 0.5 }],
  }).content;
  // The anchor is turned into an offset of the position: 500 - 0.5 * 200 = 400 and 500 - 0.5 * 100
  // = 450.
  expect([plane.x, plane.y, plane.width, plane.height]).toEqual([400, 450, 200, 100]);
});

test('a button is enabled unless its draft disables it', () => {
  // `interactive` is set to the opposite of the expected result in both buttons, to show that
  // `enabled` decides.
  const button: DraftNode = { type: DB.BUTTON, frames, interactive: false };
  const { on, off } = DraftBuilder.build({
    children: [
      { ...button, name: 'on' },
      { ...button, name: 'off', interactive: true, enabled: false },
    ],
  }).content;
  expect([on.eventMode, off.eventMode]).toEqual(['static', 'passive']);
});

test('a tiled frame of a sheet does not show its neighbours', () => {
  // Red and blue touch without a gap. In the smaller mipmap levels their colours can mix, which
  // would show as blue at the edges of the red tile.
  const sheet = new Graphics().rect(0, 0, 64, 64).fill(0xff0000).rect(64, 0, 64, 64).fill(0x0000ff);
  const { source } = Game.renderer.renderer.generateTexture({ target: sheet, textureSourceOptions: { autoGenerateMipmaps: true } });
  source.updateMipmaps();
  Game.cache.addTexture('tile', new Texture({ source, frame: new Rectangle(0, 0, 64, 64) }));
  const { strip } = DraftBuilder.build(
    { children: [{ type: DB.TILING_SPRITE, name: 'strip', key: 'tile', size: [320, 64] }] },
    Game.stage,
  ).content;
  // The tile repeats every 64 pixels, so these are the pixels on both sides of the first three
  // seams.
  const seams = [63, 64, 127, 128, 191, 192].map((x) => pixelOf(strip, x, 32));
  expect(seams).toEqual(seams.map(() => [255, 0, 0, 255]));
});
