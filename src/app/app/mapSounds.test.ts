/*
 * Checks that a spoken name is played only in the language chosen now, while loads for earlier
 * languages are still open. The loader is replaced by a mock that stores each load in `requests`,
 * so the test decides when a sound is requested and when it arrives. Calling an entry once
 * requests the sound, and calling its result delivers it.
 */
import { expect, test, vi } from 'vitest';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Cache } from '#engine/network/cache';
import type { Loader } from '#engine/network/loader';
import type { Listed } from './listedGames.ts';
import { loadNames, sayName } from './mapSounds.ts';

/** Addresses of the requested sounds. */
const asked: string[] = [];
/** For each sound that is loaded, a function that requests it, as the app does until it arrives. Returns a function that lets it arrive. */
const requests: (() => () => void)[] = [];
vi.mock('./lobbyFiles.ts', () => ({
  async loadForMap(queue: (loader: Loader) => void, use: () => void, cache: Cache) {
    const addRareSound = (key: string, url: string) => {
      asked.push(url);
      cache.addSound(key, { url, unload() {} } as never);
    };
    requests.push(() => {
      queue({ addRareSound } as unknown as Loader);
      return use;
    });
  },
}));

test('a game says its name in the current language or not at all, and names in other languages are no longer requested', () => {
  const metadata = { icon: { nameSound: '<lang>/shop.mp3' }, baseUrl: '' } as Listed[1]['metadata'];
  const voice = vi.spyOn(Localization, 'getAudioPrefix');
  const choose = (language: string) => voice.mockReturnValue(language as 'en');
  const load = () => void loadNames([['shop', { metadata }]] as unknown as Listed[]);
  const play = vi.fn((key: string) => Game.cache.getSound(key));
  Object.assign(Game, { cache: new Cache(), audio: { play } });
  const heard = () => {
    play.mockClear();
    sayName('shop', metadata);
    // Without a call to `play` the joined string is empty, so '' stands for silence.
    return play.mock.results.map(({ value }) => value.url).join();
  };

  choose('en');
  load();
  // The address is already wanted, so this adds no entry, and `requests[1]` is the German load.
  load();
  expect(heard()).toBe('');
  requests[0]!()();
  expect(heard()).toBe('en/shop.mp3');

  choose('de');
  expect(heard()).toBe('');
  load();
  const arriveInGerman = requests[1]!();
  choose('fr');
  load();
  arriveInGerman();
  expect(heard()).toBe('');

  // Only French is still wanted, so the older entries request nothing again.
  for (const request of requests) request()();
  expect(heard()).toBe('fr/shop.mp3');
  expect(asked).toEqual(['en/shop.mp3', 'de/shop.mp3', 'fr/shop.mp3']);
});
