import { Container, Sprite } from 'pixi.js';
import { beforeAll, expect, test } from 'vitest';
import { openStage, pixelOf } from '#test/stage';
import { Game } from '../game/index.ts';
import type { SceneManager } from '../scene/sceneManager.ts';
import { decodePicture } from './picture.ts';

const SIZE = 900;

/** Returns a picture in which each band of 100 rows has a different shade of red. */
async function bands(): Promise<Uint8Array<ArrayBuffer>> {
  const canvas = new OffscreenCanvas(SIZE, SIZE);
  const pen = canvas.getContext('2d')!;
  for (let y = 0; y < SIZE; y += 100) {
    pen.fillStyle = `rgb(${y / 4}, 255, 0)`;
    pen.fillRect(0, y, SIZE, 100);
  }
  return new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer());
}

beforeAll(openStage);

test.each([
  { when: 'before a scene runs', isRunning: false, frames: 0 },
  { when: 'while a scene runs', isRunning: true, frames: 9 },
])('a large picture that is loaded $when is ready after $frames frames', async ({ isRunning, frames }) => {
  Game.sceneManager = { active: { isRunning } } as SceneManager;
  let isThere = false;
  const decoded = decodePicture(await bands()).finally(() => (isThere = true));
  let passed = 0;
  while (!isThere) {
    await new Promise((done) => setTimeout(done, 20));
    if (Game.time.emit('update', 16, 16)) passed++;
  }
  expect(passed).toBe(frames);
  const sprite = new Sprite(await decoded);
  for (let y = 50; y < SIZE; y += 100) expect(pixelOf(sprite, 450, y), `row ${y}`).toEqual([(y - 50) / 4, 255, 0, 255]);
  sprite.scale.set(0.25);
  expect(pixelOf(new Container({ children: [sprite] }), 110, 212)).toEqual([200, 255, 0, 255]);
});
