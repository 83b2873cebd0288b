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

/** The records of the whole app are read. */
vi.setConfig({ testTimeout: 60_000 });

test('every character can say its name, its size and its colour in every language, and cries out; so do the friends', async () => {
  const characters = [zs2, zs3, crumbix].flatMap((table) => Object.values(table));
  const words = characters.flatMap(({ path, color, sex }) =>
    VOICES.flatMap((language) => [
      `pers_name/${language}/${path.audio.name}`,
      `colors/${language}/${sex[language]}_${PersColor[color]!.toLowerCase()}`,
      ...['little', 'middle', 'big'].map((size) => `pers_size/${language}/${sex[language]}_${size}`),
    ]),
  );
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
  expect(catalogue.missing([...words.map((word) => `static/audio/shared/${word}.mp3`), ...cries, ...friendSounds])).toEqual([]);
});

test.each([
  ['ru', 'жёлтая дыня'],
  ['de', 'gelbe Melone'],
  ['es', 'amarillo melón'],
  ['it', 'giallo melone'],
  ['hi', 'पीला खरबूजा'],
] as const)('in every edition the colour agrees with the noun (%s)', (language, expected) => {
  for (const { sex } of [zs2.Melon, zs3.Melon, crumbix.Melon]) {
    const words = [`colors/<lang>/${sex[language]}_yellow`, 'pers_name/<lang>/melon'];
    expect(words.map((word) => persSounds.words[`audio/shared/${word}`]?.[language]).join(' ')).toBe(expected);
  }
});

test.each([
  ['en', 'yellow'],
  ['ru', 'жёлтый'],
  ['it', 'giallo'],
  ['de', 'gelb'],
  ['id', 'kuning'],
] as const)('a colour can be said without a noun (%s)', (language, expected) => {
  expect(persSounds.words['audio/shared/colors/<lang>/alone_yellow']?.[language]).toBe(expected);
});

test('the app knows which names are one word in some language (after a change of the words, run this with -u)', async () => {
  const named = Object.entries(persSounds.words).filter(([path]) => path.includes('/pers_name/'));
  const rows = named.flatMap(([path, words], i) =>
    named
      .slice(i + 1)
      .filter(([, others]) => VOICES.some((language) => words[language] === others[language]))
      .map(([other]) => [path, other].map((it) => it.split('/').at(-1)).join(' ')),
  );
  await expect(`/** Characters that have one name in some language, found among the spoken words by the test beside this file. */
export const homonyms: readonly string[] = [${rows.map((row) => `'${row}'`).join(', ')}];
`).toMatchFileSnapshot('homonyms.ts');
});
