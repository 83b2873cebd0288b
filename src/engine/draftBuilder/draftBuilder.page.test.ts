import type { Container } from 'pixi.js';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { addPicture, click, openStage, tap } from '../../../test/stage';
import type { AudioManager } from '../audioManager';
import { Game } from '../game';
import { destroyChildren } from '../utils/bakedTextures';
import { DB, DraftBuilder, type DraftNode } from './draftBuilder';

const play = vi.fn(() => 1);

beforeAll(async () => {
  await openStage();
  Game.audio = { play } as unknown as AudioManager;
  addPicture('box', 100, 100);
});

beforeEach(() => {
  destroyChildren(Game.stage);
  play.mockClear();
});

const at = { x: 500, y: 500 };
const shared = { name: 'node', pos: [at.x, at.y] };
const rect = { x: -50, y: -50, w: 100, h: 100 };
const frames = { out: 'box' };
const borders = { l: 10, t: 10, r: 10, b: 10 };

test.each<{ node: DraftNode; sound?: string }>([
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
])('a touch and a mouse click are one click each: $node', async ({ node, sound }) => {
  const clicked = vi.fn();
  DraftBuilder.build({ children: [{ ...node, events: { click: clicked } } as DraftNode] }, Game.stage);
  await tap(at);
  await vi.waitFor(() => expect(clicked).toHaveBeenCalledTimes(1));
  await click(at);
  await vi.waitFor(() => expect(clicked).toHaveBeenCalledTimes(2));
  expect(play.mock.calls).toEqual(sound ? [[sound], [sound]] : []);
});
