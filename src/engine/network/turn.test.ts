import { beforeEach, expect, test } from 'vitest';
import { Game } from '../game/index.ts';
import type { Renderer } from '../game/renderer.ts';
import type { SceneManager } from '../scene/sceneManager.ts';
import { Time } from '../time.ts';
import { turn } from './turn.ts';

const screen = { isTouched: false };

beforeEach(() => {
  Game.time = new Time();
  Game.renderer = screen as Renderer;
  Game.sceneManager = { active: { isRunning: true } } as SceneManager;
});

/** Runs this number of frames, each of which lasts `ms`, and returns how many tasks are done after each of them. */
async function doneAfter(frames: number, done: readonly unknown[], ms = 16): Promise<number[]> {
  const counts: number[] = [];
  for (let i = 0; i < frames; i++) {
    Game.time.emit('update', ms, ms);
    await new Promise((next) => setTimeout(next));
    counts.push(done.length);
  }
  return counts;
}

test('tasks run one per frame and wait while a finger is down, but for half a second at most', async () => {
  const done: number[] = [];
  for (let i = 0; i < 5; i++) void turn().then(() => done.push(i));
  await new Promise((next) => setTimeout(next));
  expect(await doneAfter(2, done)).toEqual([1, 2]);
  screen.isTouched = true;
  expect(await doneAfter(20, done)).toEqual(Array(20).fill(2));
  screen.isTouched = false;
  expect(await doneAfter(1, done)).toEqual([3]);
  screen.isTouched = true;
  expect(await doneAfter(20, done, 50)).toEqual([...Array(9).fill(3), ...Array(10).fill(4), 5]);
  expect(done).toEqual([0, 1, 2, 3, 4]);
});
