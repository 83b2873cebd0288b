/*
 * Builds drafts with the rarer node types on a real stage and checks them by the colour of single
 * pixels, by simulated taps, swipes and wheel turns, and by the events that they emit. The tests
 * share one stage and one fake audio player. Both are reset before each test, so a test sees only
 * its own nodes and sounds. Scrolling and video need real time, so those tests poll until the
 * expected state is reached.
 */
import { Texture, VideoSource } from 'pixi.js';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { addPicture, lift, move, openStage, pixelOf, press, tap } from '#test/stage';
import type { AudioManager } from '../audioManager.ts';
import { Game } from '../game/index.ts';
import { Input } from '../game/input.ts';
import { destroyChildren } from '../utils/bakedTextures.ts';
import { DB, DraftBuilder, type DraftNode } from './draftBuilder.ts';
import './rareNodes.ts';
import type { Button9 } from './widgets/button9.ts';
import type { ScrollContainer } from './widgets/scrollContainer.ts';
import type { VideoSprite } from './widgets/videoSprite.ts';

const play = vi.fn(() => 1);

beforeAll(async () => {
  await openStage();
  // Only the two methods given here exist on the fake player. `play` records the click sounds.
  Game.audio = { play, clearTags() {} } as unknown as AudioManager;
  new Input().subscribe();
  addPicture('box', 100, 100);
  Game.time.on('update', () => Game.tween.update(Game.time.lastTime)).start();
});
beforeEach(() => {
  // Leftover nodes would colour the probed pixels or take the taps of the next test.
  destroyChildren(Game.stage);
  play.mockClear();
});

/**
 * `T` is an unchecked cast, so the caller must name the class that fits `node.type`.
 */
const build = <T>(node: DraftNode): T => DraftBuilder.build({ children: [node] }, Game.stage).children[0] as T;
const red = { color: 0xff0000 };
const shape = { pos: [500, 500], beginFill: red, interactive: true };

// The points are relative to `pos`. The triangle of 100 by 80 has its tip at y = -40: at y = 32 it
// reaches 45 to each side, so x = 36 is inside, but at y = -32 it reaches only 5. The corner point
// (4, 4) is about 51 away from the centre (40, 40) of the rounding, which is more than the radius
// 40. With `anchor: 0` the button spans 0 to 300. Centred, it would end at 150 and miss x = 280.
test.each<[name: string, node: DraftNode, inside: number[], outside: number[]]>([
  ['rounded rectangle', { ...shape, type: DB.ROUNDED_RECT, rect: { x: 0, y: 0, w: 100, h: 100, radius: 40 } }, [50, 6], [4, 4]],
  ['arc', { ...shape, type: DB.ARC, arc: { cx: 0, cy: 0, radius: 60, startAngle: 0, endAngle: Math.PI } }, [0, 30], [0, -30]],
  ['triangle', { ...shape, type: DB.TRIANGLE, size: [100, 80] }, [36, 32], [36, -32]],
  ['polygon', { ...shape, type: DB.POLYGON, points: [0, 0, 100, 0, 0, 100] }, [20, 20], [80, 80]],
  [
    'nine-slice button',
    { ...shape, type: DB.BUTTON_9, frames: { out: 'box' }, rect: { l: 9, t: 9, r: 9, b: 9 }, size: [300, 60], anchor: 0 },
    [280, 30],
    [-20, 30],
  ],
])('a %s is drawn, and only its area can be clicked', async (_name, node, inside, outside) => {
  const click = vi.fn();
  build({ ...node, events: { click } } as DraftNode);
  const [hit, missed] = [inside, outside].map(([x, y]) => ({ x: 500 + x!, y: 500 + y! }));
  expect([hit!, missed!].map(({ x, y }) => pixelOf(Game.stage, x, y)[0])).toEqual([255, 0]);
  await tap(missed!);
  await tap(hit!);
  expect(click).toHaveBeenCalledOnce();
  // The sound must also play just once, so the tap outside has to stay silent.
  expect(play).toHaveBeenCalledExactlyOnceWith('main_click');
});

test('a line connects its two points', () => {
  // The probes lie 5 pixels before and behind each end of the line, which runs from x = 10 to x =
  // 100.
  build({ type: DB.LINE, pos: [10, 20], posTo: [100, 20], lineStyle: { ...red, width: 6 } });
  expect([5, 15, 95, 105].map((x) => pixelOf(Game.stage, x, 20)[0])).toEqual([0, 255, 255, 0]);
});

test('a nine-slice button can change its size and reset its height', () => {
  // Without an anchor the picture is centred, so `initialX` is -300 * 0.5 = -150. Changing the
  // width later leaves that value alone.
  const button = build<Button9>({ type: DB.BUTTON_9, frames: { out: 'box' }, rect: { l: 9, t: 9, r: 9, b: 9 }, size: [300, 60] });
  button.changeWidth(200);
  button.changeHeight(90);
  expect([button.width, button.height]).toEqual([200, 90]);
  button.resetHeight();
  expect([button.height, button.initialX]).toEqual([60, -150]);
});

function buildRow(length: number, click = () => {}): ScrollContainer {
  const item: DraftNode = { type: DB.RECT, rect: { x: 0, y: 0, w: length, h: 400 }, interactive: true, events: { click } };
  const scroll = { type: 'horizontal', rectOffset: { x: 0, y: 0, w: 0, h: 0 }, rectFrame: { w: 1000, h: 400 } } as const;
  return build({ type: DB.SCROLL_CONTAINER, scroll, interactive: true, children: [item] });
}

/**
 * Several moves are needed, because `ScrollContainer.follow` measures a distance of 0 at the first
 * one and ignores it.
 */
async function swipe(from: number, step: number): Promise<void> {
  await press({ x: from, y: 200 });
  for (let i = 1; i <= 4; i++) await move({ x: from + i * step, y: 200 });
  await lift();
}

test('a long row scrolls to its end and back, and dragging does not click its items', async () => {
  const click = vi.fn();
  const row = buildRow(1200, click);
  await swipe(800, -60);
  // The row is 200 longer than its frame of 1000, so its end is reached at x = 1000 - 1200 = -200.
  await expect.poll(() => row.x, { timeout: 20_000 }).toBe(-200);
  window.dispatchEvent(new WheelEvent('wheel', { deltaY: -400 }));
  // The roll-back goal is the negated position of the touch area, which can be -0. `toBe` tells -0
  // from 0, hence `Math.abs`.
  await expect.poll(() => Math.abs(row.x), { timeout: 20_000 }).toBe(0);
  expect(click).not.toHaveBeenCalled();
  // Items can be clicked again once the finger is lifted.
  await tap({ x: 300, y: 200 });
  expect(click).toHaveBeenCalledOnce();
});

test('a row that fits into its frame does not scroll, and a destroyed row removes its listeners', async () => {
  // Counted before the row exists, so that the count after `destroy` must match it.
  const listeners = Game.broadcast.getCount();
  const row = buildRow(900);
  await swipe(800, -60);
  expect(row.x).toBe(0);
  row.destroy();
  expect(Game.broadcast.getCount()).toBe(listeners);
});

test('a video emits events when it starts and stops, and other textures are rejected', async () => {
  const canvas = document.createElement('canvas');
  canvas.getContext('2d')!.fillRect(0, 0, 10, 10);
  // The canvas stream stands in for a film, so no video file has to be loaded.
  const resource = Object.assign(document.createElement('video'), { srcObject: canvas.captureStream() });
  Game.cache.addTexture('film', new Texture({ source: new VideoSource({ resource, autoLoad: false, autoPlay: false }) }));
  const heard: string[] = [];
  const events = Object.fromEntries(['play', 'resume', 'pause', 'stop'].map((event) => [event, () => void heard.push(event)]));
  const video = build<VideoSprite>({ type: DB.VIDEO, key: 'film', autoPlay: true, loop: true, events });
  await expect.poll(() => heard).toEqual(['play', 'resume']);
  // Browsers generally let a video start without a user gesture only if it is muted.
  expect([resource.muted, video.loop]).toEqual([true, true]);
  video.stop();
  await expect.poll(() => heard).toEqual(['play', 'resume', 'pause', 'stop']);
  expect(() => build({ type: DB.VIDEO, key: 'box' })).toThrow('Invalid video source type');
});
