/*
 * Drags a simulated finger along a `CutLine` through a `Knife` and expects the whole line to count
 * as cut. The knife passes each touch to the line by `onTouch`, and the texture and trail data are
 * cached first for its emitter.
 */
import { Container, Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import { Game } from '#engine/game';
import { fingerOn, openScene } from '#test/characters';
import { line } from '#test/hands';
import { CutLine } from './cutLine.ts';
import { Knife } from './knife.ts';

test.each([1, 2, 3])('a slash of 200 ms cuts the whole line if the finger is reported every %i sixtieths of a second', (every) => {
  const { scope, root } = openScene();
  Game.cache.addTexture('spark', Texture.EMPTY);
  Game.cache.addJSON('trail', { lifetime: { min: 1, max: 1 }, frequency: 1, pos: { x: 0, y: 0 }, behaviors: [] });
  const [from, to] = [
    { x: 500, y: 500 },
    { x: 1300, y: 600 },
  ];
  const dashes = root.addChild(new CutLine(from, to));
  const surface = root.addChild(new Container());
  const trail = { layer: root.addChild(new Container()), particles: { picture: 'spark', file: 'trail' } };
  new Knife(scope, { surface, trail, onTouch: (at) => void dashes.touch(at) });

  const touch = fingerOn(surface, (every * 1000) / 60);
  // Keeping every third of the points leaves indexes 0, 3, 6 and so on, 50 ms apart, so the gaps
  // must be filled.
  const slash = line(from, to, 12).filter((_, i) => i % every === 0);
  for (const [i, at] of slash.entries()) touch(i ? 'move' : 'down', at);
  expect(dashes.share).toBe(1);
});
