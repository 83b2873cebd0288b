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

/** Runs this number of frames, and returns how many tasks are done after each of them. */
async function doneAfter(frames: number, done: readonly unknown[]): Promise<number[]> {
  const counts: number[] = [];
  for (let i = 0; i < frames; i++) {
    Game.time.emit('update', 16, 16);
    await new Promise((next) => setTimeout(next));
    counts.push(done.length);
  }
  return counts;
}

test('tasks run one per frame and wait while a finger is down, but not for ever', async () => {
  const done: number[] = [];
  for (let i = 0; i < 5; i++) void turn().then(() => done.push(i));
  await new Promise((next) => setTimeout(next));
  expect(await doneAfter(2, done)).toEqual([1, 2]);
  screen.isTouched = true;
  expect(await doneAfter(20, done)).toEqual(Array(20).fill(2));
  screen.isTouched = false;
  expect(await doneAfter(1, done)).toEqual([3]);
  screen.isTouched = true;
  expect((await doneAfter(60, done)).at(-1)).toBe(5);
  expect(done).toEqual([0, 1, 2, 3, 4]);
});
