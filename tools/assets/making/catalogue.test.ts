import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { LOCALES, VOICES } from '#engine/languages';
import { FriendTypes as zs2Friends } from '../../../src/app/components/friend/zs2/config.ts';
import { FriendTypes as zs3Friends } from '../../../src/app/components/friend/zs3/config.ts';
import { PersTypes as crumbixCharacters } from '../../../src/app/components/pers/crumbixPersConfig.ts';
import { PersTypes as zs2Characters } from '../../../src/app/components/pers/zs2PersConfig.ts';
import { PersTypes as zs3Characters } from '../../../src/app/components/pers/zs3PersConfig.ts';
import type { Art } from '../art.ts';
import { writtenTexts } from '../speech/words.ts';
import { Catalogue, withoutRepeats } from './catalogue.ts';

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
  const catalogue = new Catalogue({ art }, '');
  expect(catalogue.jobs.get('audio/ko/hello.mp3')).toMatchObject({ kind: 'words', record: { text: 'hello in ko', lang: 'ko' } });
  expect(catalogue.packs.get('packs/shop_ko.pack')).toEqual(['audio/ko/hello.mp3', 'shop/prices.json', 'shop/opening.json']);
  expect(catalogue.missing(['static/other.json', 'static/packs/shop_de.pack', 'static/audio/xx/hello.mp3', 'other.json'])).toEqual([
    'static/audio/xx/hello.mp3',
    'other.json',
  ]);
});

test('hand-made files count', () => {
  const assets = mkdtempSync(join(tmpdir(), 'assets-'));
  writeFileSync(join(assets, 'logo.png'), '');
  expect(new Catalogue({}, assets).missing(['static/logo.png'])).toEqual([]);
});

test('a slip in a record is named with its file, and all else can be made', () => {
  const [hallo] = Object.values(writtenTexts(`hallo ${'| Hallo '.repeat(LOCALES.length)}`));
  const slips: [slip: Art, fault: string][] = [
    [{ packs: { all: ['nothing.png'] } }, 'static/all.pack asks for static/nothing.png'],
    [{ pageNames: { typo: 'page.png' } }, 'static/typo'],
    [{ json: { a: 2 } }, 'farm/art.ts makes another static/a.json'],
    [{ texts: { hallo: { ...hallo!, uk: '' } } }, '"hallo" is not written in uk'],
    [{ texts: { hallo: { ...hallo!, uk: 'Hi' } } }, 'farm/art.ts has another text "hallo"'],
  ];
  const farm: Art = { json: { a: 1 }, texts: { hallo: hallo! } };
  for (const [slip, fault] of slips) {
    const catalogue = new Catalogue({ 'farm/art.ts': farm, 'pond/art.ts': { ...slip, effects: { splash: [] } } }, '');
    expect(catalogue.faults).toEqual([expect.stringMatching(/^pond\/art\.ts: /)]);
    expect(catalogue.faults[0]).toContain(fault);
    expect(catalogue.missing(['static/a.json', 'static/splash.mp3'])).toEqual([]);
  }
  // A game's copy is whole before anything in it has been renamed.
  expect(new Catalogue({ farm, copy: farm }, '').faults).toEqual([]);
});

test('one error is reported once, and what follows from it is not', () => {
  const broken = ['farm', 'pond', 'pond'].map((folder, i) => `${folder}/art.ts: ${i < 2 ? 'hen is not defined' : 'no duck'}`);
  const packsBrokenFiles: Art = { packs: { all: ['farm/hen.png'] } };
  const { faults } = new Catalogue({ 'shop/art.ts': packsBrokenFiles }, '', broken);
  expect(withoutRepeats(faults)).toEqual(['farm/art.ts: hen is not defined', 'pond/art.ts: no duck']);
});

test("a game takes along every page of a studio's atlas", () => {
  const assets = mkdtempSync(join(tmpdir(), 'zs2-assets-'));
  const hen = ['hen.png', 'size:64,64', 'head', 'bounds:0,0,9,9', '', 'hen2.png', 'size:64,64', 'tail', 'bounds:0,0,9,9'];
  for (const [name, content] of Object.entries({ 'hen.atlas': hen.join('\r\n'), 'hen2.png': '', 'other.png': '' }))
    writeFileSync(join(assets, name), content);
  const art: Art = { skeletons: { hen: {} as never } };
  expect(new Catalogue({ 'hen/art.ts': art }, assets).madeBy(art).sort()).toEqual(['hen.atlas', 'hen.json', 'hen.png', 'hen2.png']);
});
