import { Spritesheet, Texture, TextureSource } from 'pixi.js';
import { afterEach, expect, test } from 'vitest';
import { Game } from '../game/index.ts';
import type { SceneManager } from '../scene/sceneManager.ts';
import { Cache } from './cache.ts';

const picture = () => new Texture({ source: new TextureSource({ width: 8, height: 8 }) });

afterEach(() => {
  Game.sceneManager = undefined as never;
});

test('the global cache returns the assets of the running scene before its own', () => {
  const [global, lobby, game] = [new Cache(), new Cache(true), new Cache(true)];
  const [own, shadowing] = [picture(), picture()];
  global.addTexture('hat', own);
  game.addTexture('hat', shadowing);
  lobby.addText('only', 'in the lobby');
  Game.sceneManager = { active: { cache: game } } as SceneManager;
  expect([global.getTexture('hat'), global.own.getTexture('hat'), global.hasText('only')]).toEqual([shadowing, own, false]);
  global.removeTexture('hat');
  expect([global.getTexture('hat'), own.destroyed, shadowing.destroyed]).toEqual([shadowing, true, false]);
  Game.sceneManager = { active: { cache: lobby } } as SceneManager;
  expect([global.getTexture('hat'), global.getText('only')]).toEqual([undefined, 'in the lobby']);
});

test('an empty value counts as absent', () => {
  const cache = new Cache();
  cache.addText('note', '');
  cache.addJSON('flag', false);
  expect([cache.hasText('note'), cache.hasJSON('flag'), cache.getSpine('none')]).toEqual([false, false, undefined]);
});

test('an emptied cache releases sheets, their frames and the picture behind them', () => {
  const cache = new Cache(true);
  const page = picture();
  const { source } = page;
  const sheet = new Spritesheet(page, { frames: { star: { frame: { x: 0, y: 0, w: 4, h: 4 } } }, meta: { scale: '1' } });
  const { star } = sheet.parseSync();
  cache.addTexture('sheet', page);
  cache.addSpriteSheet('sheet', sheet);
  cache.addTexture('star', star!);
  cache.destroy();
  expect([cache.size, star!.destroyed, page.destroyed, source.destroyed]).toEqual([0, true, true, true]);
});
