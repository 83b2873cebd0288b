import { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { Game } from '#engine/game';
import { openScene, pass } from '#test/characters';
import { Sideways } from './sideways.ts';

test.each([8, 17, 50])('the map glides on as far as usual if the screen draws a frame every %i ms', (frameMs) => {
  const { scope, root } = openScene();
  const [surface, map] = [root.addChild(new Container()), root.addChild(new Container())];
  new Sideways(scope, surface, map).length = 5000;
  Game.time.frameTime = frameMs;
  const touch = (type: string, x: number) => surface.emit(type, { pointerId: 1, global: { x } } as never);
  touch('pointerdown', 900);
  for (const frame of [10, 11]) touch('globalpointermove', 900 - frame * frameMs);
  touch('pointerup', 0);
  const released = map.x;
  pass(1000);
  expect(map.x - released).toBe(-170);
});
