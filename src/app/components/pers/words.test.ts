/*
 * Checks that the spoken words, the character tables and the sound files fit together. The first
 * test derives every expected file from the tables and asks the catalogue which are missing. The
 * next two look up single phrases in `persSounds.words`, and the last one compares homonyms.ts
 * with what the names in words.ts produce.
 */
import { expect, test, vi } from 'vitest';
import { VOICES } from '#engine/languages';
import { Catalogue } from '#workshop/making/catalogue';
import { FriendTypes as zs2Friends } from '../friend/zs2/config.ts';
import { FriendTypes as zs3Friends } from '../friend/zs3/config.ts';
import { PersColor } from './baseConfig.ts';
import { PersTypes as crumbix } from './crumbixPersConfig.ts';
import { persSounds } from './words.ts';
import { PersTypes as zs2 } from './zs2PersConfig.ts';
import { PersTypes as zs3 } from './zs3PersConfig.ts';

/** The first test reads the art records of the whole app, which takes time. */
vi.setConfig({ testTimeout: 60_000 });

test('all characters and friends have all their words in every language, and all their effect sounds', async () => {
  const characters = [zs2, zs3, crumbix].flatMap((table) => Object.values(table));
  // The gender is looked up per language, since one noun differs between them: grapes are "he" in
  // Russian and "she" in German. `PersColor[color]` turns a colour's value back into its name, so
  // RED ends in `_red`.
  const words = characters.flatMap(({ path, color, sex }) =>
    VOICES.flatMap((language) => [
      `pers_name/${language}/${path.audio.name}`,
      `colors/${language}/${sex[language]}_${PersColor[color]!.toLowerCase()}`,
      ...['little', 'middle', 'big'].map((size) => `pers_size/${language}/${sex[language]}_${size}`),
    ]),
  );
  // The register stands directly before the sound name, as in `lowpers_radost.mp3`. The spelling
  // `midle` is part of the file names.
  const cries = characters.flatMap(({ path, animations }) =>
    Object.values(animations).flatMap(({ sounds }) =>
      sounds.flatMap((sound) => ['low', 'midle', 'high'].map((register) => `${path.audio.effects}${register}${sound}.mp3`)),
    ),
  );
  const friends = [zs2Friends, zs3Friends].flatMap((table) => Object.values(table));
  const friendSounds = friends.flatMap(({ name, path, animations }) => [
    ...VOICES.map((language) => `${path.audio.name}${language}/${name}.mp3`),
    ...Object.values(animations).flatMap(({ sounds }) => sounds.map((sound) => `${path.audio.effects}${sound}.mp3`)),
  ]);
  const catalogue = await Catalogue.read();
  // Only the words need the folder and extension here, as the other lists already hold full paths.
  // Comparing with an empty list makes a failure print the missing paths.
  expect(catalogue.missing([...words.map((word) => `static/audio/shared/${word}.mp3`), ...cries, ...friendSounds])).toEqual([]);
});

test.each([
  ['ru', 'жёлтый виноград'],
  ['de', 'gelbe Weintraube'],
  ['es', 'amarilla uva'],
  ['it', 'gialla uva'],
  ['hi', 'पीला अंगूर'],
] as const)('in every edition the colour agrees with the noun (%s)', (language, expected) => {
  for (const { sex } of [zs2.GrapesPink, zs3.GrapesPink, crumbix.GrapesPink]) {
    const words = [`colors/<lang>/${sex[language]}_yellow`, 'pers_name/<lang>/grapes'];
    // A missing word becomes an empty string in `join`, so it fails the comparison instead of
    // throwing.
    expect(words.map((word) => persSounds.words[`audio/shared/${word}`]?.[language]).join(' ')).toBe(expected);
  }
});

test.each([
  ['en', 'yellow'],
  ['ru', 'жёлтый'],
  ['it', 'giallo'],
  ['de', 'gelb'],
  ['id', 'kuning'],
] as const)('there are words for colours without a noun (%s)', (language, expected) => {
  expect(persSounds.words['audio/shared/colors/<lang>/alone_yellow']?.[language]).toBe(expected);
});

test('homonyms.ts matches the spoken words (run this test with -u after changing them)', async () => {
  const named = Object.entries(persSounds.words).filter(([path]) => path.includes('/pers_name/'));
  // `slice(i + 1)` compares each pair once and no name with itself. One shared language is enough:
  // blackberry and mulberry are both "mûre" in French, which gives the row `blackberry mulberry`.
  const rows = named.flatMap(([path, words], i) =>
    named
      .slice(i + 1)
      .filter(([, others]) => VOICES.some((language) => words[language] === others[language]))
      .map(([other]) => [path, other].map((it) => it.split('/').at(-1)).join(' ')),
  );
  await expect(`/** Pairs of characters that have the same name in some language. Generated from the spoken words by words.test.ts. */
export const homonyms: readonly string[] = [${rows.map((row) => `'${row}'`).join(', ')}];
`).toMatchFileSnapshot('homonyms.ts');
});
