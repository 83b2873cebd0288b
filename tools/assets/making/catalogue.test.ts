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
import { type Frame, picture, type Sheet } from '../drawing/sheet.ts';
import { writtenTexts } from '../speech/words.ts';
import { Catalogue, withoutRepeats } from './catalogue.ts';

/** Reading the records of the whole app takes time. */
vi.setConfig({ testTimeout: 60_000 });

const hello = Object.fromEntries(VOICES.map((lang) => [lang, `hello in ${lang}`])) as Record<(typeof VOICES)[number], string>;

const app = Catalogue.read();

test('every character and friend of every edition has its pictures and bones', async () => {
  const tables = [zs2Characters, zs3Characters, crumbixCharacters, zs2Friends, zs3Friends];
  const spines = tables.flatMap((table) => Object.values(table).map((row) => row.path.spine));
  expect(spines).toHaveLength(50 + 50 + 49 + 7 + 7);
  const files = spines.flatMap(({ textureUrl, jsonUrl, atlasUrl }) => [textureUrl, jsonUrl, atlasUrl]);
  expect((await app).missing(files)).toEqual([]);
});

test('no arrow, sign or cloud is cut off by the edge of its picture', async () => {
  const isCut = (frame: Frame) => {
    const canvas = picture(frame);
    const { data, width, height } = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height);
    const isEdge = (x: number, y: number) => !x || !y || x === width - 1 || y === height - 1;
    return data.some((value, i) => i % 4 === 3 && value > 40 && isEdge((i >> 2) % width, Math.floor((i >> 2) / width)));
  };
  const sheets = [...new Set((await app).jobs.values())].filter(({ kind }) => kind === 'sheets');
  const frames = sheets.flatMap(({ record }) => Object.entries(record as Sheet));
  const floating = frames.filter(([name]) => /arrow|sign|oblako|tucha|cloud(?!_back)/i.test(name));
  expect(floating.length).toBeGreaterThan(10);
  expect(floating.filter(([, frame]) => isCut(frame)).map(([name]) => name)).toEqual([]);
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

test('a handmade file is not reported as missing', () => {
  const assets = mkdtempSync(join(tmpdir(), 'assets-'));
  writeFileSync(join(assets, 'logo.png'), '');
  expect(new Catalogue({}, assets).missing(['static/logo.png'])).toEqual([]);
});

test('an error in a record is reported with its file, and everything else can still be made', () => {
  const [hallo] = Object.values(writtenTexts(`| ${LOCALES.join(' | ')}\n hallo ${'| Hallo '.repeat(LOCALES.length)}`));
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
  // Developers start a new game with a copy of another one, so identical records are no error.
  expect(new Catalogue({ farm, copy: farm }, '').faults).toEqual([]);
});

test('an error is reported once, without the errors that follow from it', () => {
  const broken = ['farm', 'pond', 'pond'].map((folder, i) => `${folder}/art.ts: ${i < 2 ? 'hen is not defined' : 'no duck'}`);
  const packsBrokenFiles: Art = { packs: { all: ['farm/hen.png'] } };
  const { faults } = new Catalogue({ 'shop/art.ts': packsBrokenFiles }, '', broken);
  expect(withoutRepeats(faults)).toEqual(['farm/art.ts: hen is not defined', 'pond/art.ts: no duck']);

  const unfinished = { sheets: undefined, packs: { all: ['farm/hen.png'] } } as unknown as Art;
  const catalogue = new Catalogue({ 'farm/art.ts': unfinished, 'shop/art.ts': { json: { price: 1 } } }, '');
  expect(withoutRepeats(catalogue.faults)).toEqual(['farm/art.ts: "sheets" is undefined']);
  expect(catalogue.has('price.json')).toBe(true);
});

test('a game includes every page of a handmade atlas', () => {
  const assets = mkdtempSync(join(tmpdir(), 'zs2-assets-'));
  const hen = ['hen.png', 'size:64,64', 'head', 'bounds:0,0,9,9', '', 'hen2.png', 'size:64,64', 'tail', 'bounds:0,0,9,9'];
  for (const [name, content] of Object.entries({ 'hen.atlas': hen.join('\r\n'), 'hen2.png': '', 'other.png': '' }))
    writeFileSync(join(assets, name), content);
  const art: Art = { skeletons: { hen: {} as never } };
  expect(new Catalogue({ 'hen/art.ts': art }, assets).madeBy('hen/art.ts').sort()).toEqual([
    'hen.atlas',
    'hen.json',
    'hen.png',
    'hen2.png',
  ]);
});

test('files of the example are published if a copy of it still uses their names', () => {
  const example: Art = { json: { 'example/sky': 1, 'example/hen': 2 } };
  const copy: Art = { json: { 'example/sky': 1, 'copy/hen': 2 } };
  expect([...new Catalogue({ copy, example }, '').madeOnlyBy('example')]).toEqual(['example/hen.json']);
});
