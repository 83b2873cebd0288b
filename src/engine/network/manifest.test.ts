import { expect, test } from 'vitest';
import type { Loader } from './loader.ts';
import { queueAssets, queueManifest } from './manifest.ts';

/** Returns a loader that records what is queued, in order. */
function recorder() {
  const queued: string[] = [];
  const loader = new Proxy(
    {},
    {
      get:
        (_, method) =>
        (...args: unknown[]) =>
          void queued.push([method, ...args].flat().join(' ')),
    },
  );
  return { queued, loader: loader as Loader };
}

test('the files of a game can be listed in each of the supported forms', () => {
  const { queued, loader } = recorder();
  queueManifest(loader, {
    sprites: [{ key: 'sky', texture: 'sky.png' }],
    atlases: [{ key: 'ui', json: 'ui.json', texture: 'ui.png' }],
    spine: [{ key: 'cart', sprites: ['cart.png'], json: 'cart.json', atlas: 'cart.atlas' }],
    music: [{ key: 'song', path: 'song.mp3' }],
    sound: [{ key: 'bell', path: 'bell.mp3' }],
    json: [
      { key: 'one', json: 'one.json' },
      { key: 'two', path: 'two.json' },
    ],
    font: { key: 'Round', url: 'round.woff2' },
    particleCfg: { key: 'stars', url: 'stars.json' },
  });
  expect(queued).toEqual([
    'addTexture sky sky.png',
    'addSpriteSheet ui ui.json ui.png',
    'addSpine cart cart.png cart.json cart.atlas',
    'addSound song song.mp3 music',
    'addSound bell bell.mp3',
    'addJSON one one.json',
    'addJSON two two.json',
    'addJSON stars stars.json',
    'addFont Round round.woff2',
  ]);
});

test('a service queues its files kind by kind', () => {
  const { queued, loader } = recorder();
  queueAssets(loader, {
    sound: [
      { key: 'bell', soundPath: 'bell.mp3', group: 'music' },
      { key: 'bang', soundPath: 'bang.mp3', isRare: true },
    ],
    json: [{ key: 'stars', jsonPath: 'stars.json' }],
    spritesheet: [{ key: 'ui', jsonPath: 'ui.json', texturePath: 'ui.png' }],
    texture: [{ key: 'sky', texturePath: 'sky.png' }],
    spine: [{ key: 'hand', texturePaths: ['hand.png'], jsonPath: 'hand.json', atlasPath: 'hand.atlas' }],
  });
  expect(queued).toEqual([
    'addSpine hand hand.png hand.json hand.atlas',
    'addTexture sky sky.png',
    'addSpriteSheet ui ui.json ui.png',
    'addJSON stars stars.json',
    'addSound bell bell.mp3 music',
    'addRareSound bang bang.mp3',
  ]);
});
