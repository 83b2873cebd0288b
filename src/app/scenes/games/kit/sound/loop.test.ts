/*
 * Checks that loops with the same key stay independent. The replaced audio functions keep the ids
 * of running sounds in a set, and `fade` calls its callback at once, so a faded stop takes effect
 * immediately.
 */
import { expect, test } from 'vitest';
import { type PlayOptions, SoundState } from '#engine/audioManager';
import { Game } from '#engine/game';
import { openScene } from '#test/characters';
import { Loop } from './loop.ts';

test('the sounds of two vehicles with the same motor play at the same time, each of them once', () => {
  const { scope } = openScene();
  const humming = new Set<number>();
  let plays = 0;
  Object.assign(Game.audio, {
    play(_key: string, _loop: boolean, { soundState }: PlayOptions) {
      if (soundState === SoundState.ForceRestart) humming.clear();
      humming.add(++plays);
      return plays;
    },
    stop: (_key: string, id: number) => humming.delete(id),
    fade: (_key: string, _id: number, _to: number, _ms: number, done?: () => void) => done?.(),
  });
  const first = new Loop(scope, 'motor').start();
  const second = new Loop(scope, 'motor').start();
  expect([...humming]).toEqual([1, 2]);
  // Starting again stops the loop's own sound 1 and adds sound 3, while sound 2 goes on.
  first.start();
  expect([...humming]).toEqual([2, 3]);
  second.stop();
  expect([...humming]).toEqual([3]);
});
