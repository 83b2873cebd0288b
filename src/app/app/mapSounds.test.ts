import { expect, test, vi } from 'vitest';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Cache } from '#engine/network/cache';
import type { Loader } from '#engine/network/loader';
import type { Listed } from './listedGames.ts';
import { loadNames, nameKey } from './mapSounds.ts';

/** Addresses of the requested sounds, each with a function that lets the sound arrive. */
const asked: [url: string, arrive: () => void][] = [];
vi.mock('./lobbyFiles.ts', () => ({
  async loadForMap(queue: (loader: Loader) => void, use: () => void, cache: Cache) {
    const addRareSound = (key: string, url: string) => {
      cache.addSound(key, { url, unload() {} } as never);
      asked.push([url, use]);
    };
    queue({ addRareSound } as unknown as Loader);
  },
}));

test('a spoken name is used when it arrives, even if late, and only if its language is still selected', async () => {
  Game.cache = new Cache();
  const games = [['shop', { metadata: { icon: { nameSound: '<lang>/shop.mp3' }, baseUrl: '' } }]] as unknown as Listed[];
  const voice = vi.spyOn(Localization, 'getAudioPrefix');
  const heard: unknown[] = [];
  for (const language of ['en', 'en', 'de', 'fr']) {
    voice.mockReturnValue(language as 'en');
    await loadNames(games);
  }
  expect(asked.map(([url]) => url)).toEqual(['en/shop.mp3', 'de/shop.mp3', 'fr/shop.mp3']);
  for (const [, arrive] of asked.toReversed()) {
    arrive();
    heard.push(Game.cache.getSound(nameKey('shop')));
  }
  expect(heard).toEqual(Array(3).fill(expect.objectContaining({ url: 'fr/shop.mp3' })));
});
