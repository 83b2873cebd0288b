import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { VOICES } from '#engine/languages';
import { FriendTypes as zs2Friends } from '../../../src/app/components/friend/zs2/config.ts';
import { FriendTypes as zs3Friends } from '../../../src/app/components/friend/zs3/config.ts';
import { PersTypes as crumbixCharacters } from '../../../src/app/components/pers/crumbixPersConfig.ts';
import { PersTypes as zs2Characters } from '../../../src/app/components/pers/zs2PersConfig.ts';
import { PersTypes as zs3Characters } from '../../../src/app/components/pers/zs3PersConfig.ts';
import type { Art } from '../art.ts';
import { Catalogue } from './catalogue.ts';

/** The records of the whole app are read. */
vi.setConfig({ testTimeout: 60_000 });

const hello = Object.fromEntries(VOICES.map((lang) => [lang, `hello in ${lang}`])) as Record<(typeof VOICES)[number], string>;

test('every character and friend of every edition has its pictures and bones', async () => {
  const tables = [zs2Characters, zs3Characters, crumbixCharacters, zs2Friends, zs3Friends];
  const spines = tables.flatMap((table) => Object.values(table).map((row) => row.path.spine));
  expect(spines).toHaveLength(50 + 50 + 49 + 7 + 7);
  const files = spines.flatMap(({ textureUrl, jsonUrl, atlasUrl }) => [textureUrl, jsonUrl, atlasUrl]);
  expect((await Catalogue.read()).missing(files)).toEqual([]);
});

test('words are spoken and packed in every language', () => {
  const art: Art = {
    words: { 'audio/<lang>/hello': hello },
    json: { 'shop/prices': {}, 'shop/opening': {}, other: {} },
    packs: { 'packs/shop_<lang>': ['audio/<lang>/hello.mp3', 'shop/*'] },
  };
  const catalogue = new Catalogue([art], '');
  expect(catalogue.jobs.get('audio/ko/hello.mp3')).toMatchObject({ kind: 'words', record: { text: 'hello in ko', lang: 'ko' } });
  expect(catalogue.packs.get('packs/shop_ko.pack')).toEqual(['audio/ko/hello.mp3', 'shop/prices.json', 'shop/opening.json']);
  expect(catalogue.missing(['static/other.json', 'static/packs/shop_de.pack', 'static/audio/xx/hello.mp3', 'other.json'])).toEqual([
    'static/audio/xx/hello.mp3',
    'other.json',
  ]);
});

test('hand-made files count; a pack that asks for nothing, or two records for one file, stop the build', () => {
  const assets = mkdtempSync(join(tmpdir(), 'assets-'));
  writeFileSync(join(assets, 'logo.png'), '');
  expect(new Catalogue([], assets).missing(['static/logo.png'])).toEqual([]);
  expect(() => new Catalogue([{ packs: { all: ['nothing.png'] } }], assets)).toThrow('static/nothing.png');
  expect(() => new Catalogue([{ pageNames: { typo: 'page.png' } }], assets)).toThrow('static/typo');
  expect(() => new Catalogue([{ json: { a: 1 } }, { json: { a: 1 } }], assets)).not.toThrow();
  expect(() => new Catalogue([{ json: { a: 1 } }, { json: { a: 2 } }], assets)).toThrow('static/a.json');
});

test("a game takes along every page of a studio's atlas", () => {
  const assets = mkdtempSync(join(tmpdir(), 'zs2-assets-'));
  const hen = ['hen.png', 'size:64,64', 'head', 'bounds:0,0,9,9', '', 'hen2.png', 'size:64,64', 'tail', 'bounds:0,0,9,9'];
  for (const [name, content] of Object.entries({ 'hen.atlas': hen.join('\r\n'), 'hen2.png': '', 'other.png': '' }))
    writeFileSync(join(assets, name), content);
  const art: Art = { skeletons: { hen: {} as never } };
  expect(new Catalogue([art], assets).madeBy(art).sort()).toEqual(['hen.atlas', 'hen.json', 'hen.png', 'hen2.png']);
});
