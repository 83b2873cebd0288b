import { mkdirSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { beforeAll, expect, test } from 'vitest';
import { LOCALES, type Locale } from '#engine/languages';
import type { Art } from '../art.ts';
import { box } from '../drawing/path.ts';
import type { Prop } from '../figures/prop.ts';
import { type Job, pathsOf } from '../job.ts';
import { Catalogue } from '../making/catalogue.ts';
import { encodeMp3 } from '../sound/mp3.ts';
import { RATE } from '../sound/samples.ts';
import { checkOwnFiles } from './check.ts';

const shapes = [{ d: box(0, 0, 40, 30), fill: '#ff0000', line: 0 }];
const hen: Prop = {
  name: 'hen',
  parts: [
    { name: 'body', at: [0, 0], shapes },
    { name: 'nest', at: [0, 0] },
  ],
  clips: { walk: { length: 1, events: [[0.5, 'step']] } },
};
const art: Art = {
  texts: { hello: Object.fromEntries(LOCALES.map((locale) => [locale, 'Hello'])) as Record<Locale, string> },
  skeletons: { 'farm/hen': hen },
  atlases: { 'farm/birds': { duck: hen, goose: hen } },
  sheets: { 'farm/hats': { red: { size: [40, 30], shapes }, blue: { size: [40, 30], shapes } } },
  pictures: { 'farm/yard.jpg': { w: 64, h: 64, sky: ['#ffffff'], shapes: [] } },
  effects: { 'farm/cluck': [] },
  json: { 'farm/rain': {} },
  words: { 'farm/<lang>/hen': { en: 'hen' } },
  pageNames: { 'farm/hen': 'hen-src.png' },
};

type Files = Record<string, string | Buffer>;
/** The generated files, by their paths. */
const made: Files = {};
const text = (path: string) => made[path]!.toString();
const font = readFileSync('node_modules/@fontsource/jua/files/jua-latin-400-normal.woff2');
let picture: Buffer;
let sound: Buffer;

/** Returns a tone as people record it. `npm run record` would write another number into the first frame. */
async function recorded(loudness: number): Promise<Buffer> {
  const tone = Float32Array.from({ length: RATE }, (_, i) => loudness * Math.sin(i / 10));
  const mp3 = await encodeMp3([tone], RATE, 32);
  mp3[20] = 15;
  return mp3;
}

beforeAll(async () => {
  sound = await recorded(0.1);
  picture = await sharp({ create: { width: 64, height: 64, channels: 4, background: 'red' } })
    .png()
    .toBuffer();
  for (const job of new Set<Job>(new Catalogue({ art }, '').jobs.values())) {
    if (!job.to.startsWith('farm/') || job.kind === 'effects') continue;
    const contents: Files = await (await import(`../making/kinds/${job.kind}.ts`)).make(job.record, job.to.slice('farm/'.length));
    for (const [key, path] of Object.entries(pathsOf(job))) made[path] = contents[key]!;
  }
});

/** Returns a file of which a broken copy has written all but the end. */
const brokenCopy = (file: Buffer): Buffer => Buffer.from(file).fill(0, Math.floor(file.length * 0.9));

/** Writes own files, and returns what is said about them. */
async function check(own: Files) {
  const root = mkdtempSync(join(tmpdir(), 'own-'));
  const write = (folder: string, files: Files) => {
    for (const [path, content] of Object.entries(files)) {
      mkdirSync(dirname(join(root, folder, path)), { recursive: true });
      writeFileSync(join(root, folder, path), content);
    }
  };
  write('made', made);
  write('assets', own);
  const catalogue = new Catalogue({ art }, join(root, 'assets'));
  const need = async (path: string) => catalogue.handmade.get(path) ?? (path in made ? join(root, 'made', path) : undefined);
  const findings = await checkOwnFiles({ catalogue, need }, root);
  return [...new Set(findings.map(({ text }) => text))];
}

test('ordinary exports are used without a word', async () => {
  const atlas = text('farm/hen.atlas').replace(/.*/, 'Hühner #1.png');
  expect(
    await check({
      'farm/hen.json': `\ufeff${text('farm/hen.json')}`,
      'farm/hen.atlas': `${atlas}\r\n\r\nhen2.png\r\nsize: 64, 64\r\nfeather\r\nbounds: 0, 0, 9, 9\r\n`,
      ['farm/Hühner #1.png'.normalize('NFD')]: made['farm/hen-src.png']!,
      'farm/hen2.png': picture,
      'farm/yard.jpg': picture,
      'farm/cluck.mp3': await recorded(0),
      '../recordings/en/Hen.mp3': await recorded(0.002),
      'localizations/zs2/de.json': '\ufeff{ "hello": "Hallo" }',
      'farm/.DS_Store': 'x',
    }),
  ).toEqual([]);
});

test.each<[what: string, own: () => Files | Promise<Files>, said: string | RegExp]>([
  ['half a picture', () => ({ 'farm/yard.jpg': picture.subarray(0, 90) }), /^assets\/farm\/yard.jpg: the picture is damaged/],
  ['a PNG without its end', () => ({ 'farm/yard.jpg': picture.subarray(0, -12) }), /yard.jpg: the picture is damaged/],
  [
    'a broken copy of a JPEG',
    async () => ({ 'farm/yard.jpg': brokenCopy(await sharp(picture).jpeg().toBuffer()) }),
    /yard.jpg: .* damaged/,
  ],
  ['a broken copy of a font', () => ({ 'fonts/1999.woff2': brokenCopy(font) }), /1999.woff2: this is not a whole font/],
  [
    'a large picture',
    async () => ({ 'farm/yard.jpg': await sharp(picture).resize(5000, 9).toBuffer() }),
    /yard.jpg: not every phone can show 5000 × 9/,
  ],
  [
    'a format for printing',
    async () => ({ 'farm/yard.jpg': await sharp(picture).tiff().toBuffer() }),
    /yard.jpg: this is not a PNG, JPEG or WebP picture/,
  ],
  ['half a sound', () => ({ 'farm/cluck.mp3': sound.subarray(0, sound.length / 2) }), /cluck.mp3: the sound is incomplete/],
  ['a renamed sound', () => ({ 'farm/cluck.mp3': 'OggS and so on' }), /cluck.mp3: not every phone can play/],
  ['half a font', () => ({ 'fonts/1999.woff2': 'wOF2OTTO\0\0\x09\x09' }), /1999.woff2: this is not a whole font/],
  [
    'half a font without compression',
    () => ({ 'fonts/1999.woff2': `\0\x01\0\0\0\x01${'9'.repeat(30)}` }),
    /1999.woff2: this is not a whole font/,
  ],
  ['the first bytes of a font', () => ({ 'fonts/1999.woff2': 'wOF2' }), /1999.woff2: the file is incomplete/],
  ['an empty file', () => ({ 'farm/rain.json': '' }), /rain.json: the file is empty/],
  [
    'texts without a comma',
    () => ({ 'localizations/zs2/de.json': '{\n"a": "A"\n"b": "B"\n}' }),
    /zs2\/de.json: line 3 is not correct JSON/,
  ],
  ['texts in an old encoding', () => ({ 'localizations/zs2/uk.json': Buffer.from('{"a": "\xcf"}', 'latin1') }), /uk.json: .*UTF-8/],
  [
    'a skeleton of another version',
    () => ({ 'farm/hen.json': text('farm/hen.json').replace('4.0.64', '4.1.20') }),
    /hen.json is of version 4.1.20/,
  ],
  [
    'a skeleton with a picture that its atlas lacks',
    () => ({ 'farm/duck.json': text('farm/duck.json').replaceAll('duck/body', 'wing') }),
    'the generated birds.atlas lacks the pictures "wing", which assets/farm/duck.json uses',
  ],
  [
    'a skeleton without what the game needs',
    () => ({ 'farm/hen.json': text('farm/hen.json').replaceAll('walk', 'run').replaceAll('step', 'stop') }),
    'assets/farm/hen.json lacks the animations "walk", the events "step"',
  ],
  [
    'an atlas without its picture',
    () => ({ 'farm/hen.atlas': text('farm/hen.atlas') }),
    'assets/farm/hen.atlas needs the picture "hen.png", which is not in the same folder',
  ],
  [
    'an atlas with another picture',
    () => ({ 'farm/hen-src.png': picture }),
    /hen-src.png has 64 × 64 pixels, but the generated hen.atlas was written for/,
  ],
  [
    'a sheet without a picture that the game needs',
    () => ({ 'farm/hats.json': text('farm/hats.json').replace('red', 'pink'), 'farm/hats.png': made['farm/hats.png']! }),
    'assets/farm/hats.json lacks the pictures "red"',
  ],
  [
    'a picture in twice the size',
    async () => ({ 'farm/yard.jpg': await sharp(picture).resize(128).toBuffer() }),
    /^assets\/farm\/yard.jpg has 128 × 128 pixels, and the generated picture 64 × 64/,
  ],
  [
    'a sheet in twice the size',
    () => ({ 'farm/hats.json': text('farm/hats.json').replace('"scale":"1"', '"scale":"0.5"') }),
    /^assets\/farm\/hats.json has pictures that are 2.0 times as wide/,
  ],
  [
    'a text that the app does not have',
    () => ({ 'localizations/zs2/de.json': '{ "helo": "Hallo" }' }),
    'assets/localizations/zs2/de.json: the app does not use the texts "helo"',
  ],
  ['another file format', () => ({ 'farm/yard.png': picture }), 'assets/farm/yard.png is not used. Save it as assets/farm/yard.jpg'],
  [
    'capital letters and spaces',
    () => ({ 'Farm/Cluck .MP3': sound }),
    'assets/Farm/Cluck .MP3 is not used. Save it as assets/farm/cluck.mp3',
  ],
  ['another folder', () => ({ 'cluck.mp3': sound }), 'assets/cluck.mp3 is not used. Save it as assets/farm/cluck.mp3'],
  [
    'an archive in a folder of its own',
    () => ({ 'Export 2/farm/yard.jpg': picture, 'Export 2/farm/hens.png': picture, 'Export 2/read me.txt': 'Hello' }),
    'assets/Export 2/ is not used. Move the folders that are in it to assets/',
  ],
  [
    'an atlas for one of several skeletons that share one',
    () => ({ 'farm/duck.atlas': text('farm/birds.atlas') }),
    'assets/farm/duck.atlas is not used. Save it as assets/farm/birds.atlas',
  ],
  [
    'the file from which a picture was exported',
    () => ({ 'farm/yard.jpg': picture, 'farm/yard.psd': '8BPS' }),
    'assets/farm/yard.psd is not used. The app uses assets/farm/yard.jpg',
  ],
  ['an empty recording', () => ({ '../recordings/en/Hen.mp3': '' }), 'recordings/en/Hen.mp3: the file is empty'],
  [
    'a muted microphone',
    async () => ({ '../recordings/en/Hen.mp3': await recorded(0.0002) }),
    /^recordings\/en\/Hen.mp3: the recording is silent/,
  ],
  ['a recording that no phrase has', () => ({ '../recordings/en/Hen (1).mp3': 'ID3' }), /^recordings\/en\/Hen \(1\).mp3 is not heard/],
  [
    'a file that no game requests',
    () => ({ 'farm/cow.png': 'not even a picture' }),
    'assets/farm/cow.png is not used. The app has no file with this name',
  ],
])('one sentence reports %s', async (_what, own, said) => {
  expect(await check(await own())).toEqual([typeof said === 'string' ? said : expect.stringMatching(said)]);
});
