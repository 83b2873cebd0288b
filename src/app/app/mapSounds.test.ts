import { expect, test, vi } from 'vitest';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Cache } from '#engine/network/cache';
import type { Loader } from '#engine/network/loader';
import type { Listed } from './listedGames.ts';
import { loadNames } from './mapSounds.ts';

const asked: string[] = [];
let isOnline = true;
vi.mock('./lobbyFiles.ts', () => ({
  loadForMap: async (queue: (loader: Loader) => void) => {
    queue({ addRareSound: (_key: string, url: string) => asked.push(url) } as unknown as Loader);
    return isOnline;
  },
}));

test('spoken names that could not be loaded in a new language are requested again', async () => {
  Game.cache = new Cache();
  const games = [['shop', { metadata: { icon: { nameSound: '<lang>/shop.mp3' }, baseUrl: '' } }]] as unknown as Listed[];
  const voice = vi.spyOn(Localization, 'getAudioPrefix').mockReturnValue('en');
  await loadNames(games);
  voice.mockReturnValue('de');
  isOnline = false;
  await loadNames(games);
  isOnline = true;
  await loadNames(games);
  await loadNames(games);
  expect(asked).toEqual(['en/shop.mp3', 'de/shop.mp3', 'de/shop.mp3']);
});
