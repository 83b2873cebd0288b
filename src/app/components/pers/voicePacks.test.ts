/*
 * Preloads one character, Tomato, in each of three editions with a fake loader that only records
 * pack addresses. The audio addresses must then equal the list in voicePacks.ts, in the same
 * order: cries first, names second.
 */
import { expect, test, vi } from 'vitest';
import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import { openScene } from '#test/characters';
import { Excited, Happy, Surprise, Unhappy } from './baseConfig.ts';
import * as crumbix from './crumbixPersConfig.ts';
import { PersHelper } from './persHelper.ts';
import { crumbixPersVoices, persVoices, zs3PersVoices } from './voicePacks.ts';
import * as zs2 from './zs2PersConfig.ts';
import * as zs3 from './zs3PersConfig.ts';

test.each([
  { edition: 'zs2', table: zs2, voices: persVoices },
  { edition: 'zs3', table: zs3, voices: zs3PersVoices },
  { edition: 'crumbix', table: crumbix, voices: crumbixPersVoices },
])('the listed voice packs are those that characters of $edition load', ({ table, voices }) => {
  openScene();
  // Keeps the placeholder in the addresses, because voicePacks.ts lists them with a literal
  // `<lang>`.
  vi.spyOn(Localization, 'getAudioPrefix').mockReturnValue('<lang>' as never);
  const packs: string[] = [];
  PersHelper.preloadMany([table.PersTypes.Tomato], {
    addPack: (url: string) => packs.push(url),
    addSound() {},
    addSpine() {},
  } as unknown as Loader);
  expect(packs.filter((url) => url.includes('/audio/'))).toEqual(voices.map((pack) => `static/${pack}.pack`));
  // Code that takes these four animations from baseConfig.ts works in an edition only while its
  // table has equal values.
  expect(table.PersAnimation).toMatchObject({ Excited, Happy, Surprise, Unhappy });
});
