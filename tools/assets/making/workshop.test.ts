import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { expect, test, vi } from 'vitest';
import { filesIn } from '../../../src/app/scenes/games/kit/files.ts';
import { Pack } from '../../../src/engine/network/pack.ts';
import type { Art } from '../art.ts';
import { box } from '../drawing/path.ts';
import { Figure } from '../figures/madeFigure.ts';
import type { Prop } from '../figures/prop.ts';
import { RECORDINGS, recordingOf } from '../speech/recordings.ts';
import { marked } from '../speech/untranslated.ts';
import { Catalogue } from './catalogue.ts';
import { readArts } from './records.ts';
import { Store } from './store.ts';
import { Workshop } from './workshop.ts';

/** Files are made in child processes, which can take seconds to start on a busy machine. */
vi.setConfig({ testTimeout: 60_000 });

vi.mock('node:fs', { spy: true });

const folder = mkdtempSync(join(tmpdir(), 'workshop-'));
const assets = join(folder, 'assets');
mkdirSync(assets);

/** Makes the files of a small project that are missing. Returns the number of jobs that this took, and a function that reads a file. */
async function build(art: Art) {
  const workshop = new Workshop(new Catalogue({ art }, assets), new Store(join(folder, 'made')));
  let jobs = 0;
  await workshop.all((done) => (jobs = done)).finally(() => workshop.close());
  const read = async (path: string): Promise<Buffer> => readFileSync((await workshop.need(path))!);
  return { jobs, read, text: async (path: string) => (await read(path)).toString(), workshop };
}

test('only what has changed is made, an undone change finds its old files, and packs have the files of now', async () => {
  const art = (one: number): Art => ({ json: { 'a/one': one, 'a/two': 2 }, packs: { both: ['a/*'] } });
  const packed = async (one: number) => {
    const { jobs, read } = await build(art(one));
    const pack = new Pack(new Blob([new Uint8Array(await read('both.pack'))]).stream());
    return [jobs > 0, ...(await Promise.all(['one', 'two'].map((name) => pack.get(`static/a/${name}.json`))))];
  };
  expect(await packed(1)).toEqual([true, '1', '2']);
  expect((await build(art(3))).jobs).toBe(1);
  expect(await packed(3)).toEqual([false, '3', '2']);
  expect(await packed(1)).toEqual([false, '1', '2']);
  const { workshop } = await build({ json: { 'a/one': 3 } });
  expect(await workshop.need('a/two.json')).toBeUndefined();
});

test('files that were emptied by a power failure, or deleted, are made again', async () => {
  const art: Art = { json: { 'a/hen': 'hen', 'a/duck': 'duck' } };
  const { workshop } = await build(art);
  writeFileSync((await workshop.need('a/hen.json'))!, '');
  rmSync((await workshop.need('a/duck.json'))!);
  const { jobs, text } = await build(art);
  expect([jobs, await text('a/hen.json'), await text('a/duck.json')]).toEqual([2, '"hen"', '"duck"']);
});

test('a file is kept even if a virus scanner on Windows reads it for a moment', async () => {
  vi.mocked(renameSync).mockImplementationOnce(() => {
    throw new Error('EPERM: operation not permitted');
  });
  expect(await (await build({ json: { scanned: 1 } })).text('scanned.json')).toBe('1');
});

test('what would silently be drawn wrongly, or said in another language, is an error that tells where it is', async () => {
  const slips = {
    'pictures > hen > w is NaN, which cannot be drawn': '{ pictures: { hen: { w: 2 * undefined } } }',
    'sheets > hen > fill is #ff5d5, which cannot be drawn': "{ sheets: { hen: { fill: '#ff5d5' } } }",
    'sheets > hen > 0 > d is M0 NaN, which cannot be drawn': '{ sheets: { hen: [{ d: "M0 NaN" }] } }',
    'not translated yet ("npm run translate" lists what is missing): hen in de': `{ words: { hen: { de: '${marked('hen', 'en', 'hen in de')}' } } }`,
  };
  const files = Object.values(slips).map((record, i) => {
    const file = join(folder, `${i}.ts`);
    writeFileSync(file, `export default ${record}`);
    return file;
  });
  const store = new Store(join(folder, 'made'));
  const results = [...(await readArts(files, undefined, store)).values()];
  store.close();
  const faults = results.map((result) => result.status === 'rejected' && result.reason.message);
  expect(faults).toEqual(Object.keys(slips));
});

test('a handmade file replaces the generated one until it is removed, or left out because of a fault', async () => {
  const art: Art = { json: { price: 'made' } };
  const file = join(assets, 'price.json');
  writeFileSync(file, '"by hand"');
  const { text, workshop } = await build(art);
  expect(await text('price.json')).toBe('"by hand"');
  workshop.leaveOut(['price.json']);
  expect(await text('price.json')).toBe('"made"');
  workshop.close();
  rmSync(file);
  expect(await (await build(art)).text('price.json')).toBe('"made"');
});

test('a phrase has its recording, a changed phrase is spoken by eSpeak, and a handmade file replaces both', async () => {
  const said = async (en: string) => (await build({ words: { '<lang>/fruit': { en } } })).read('en/fruit.mp3');
  const phrases = readdirSync(join(RECORDINGS, 'en')).map((name) => basename(name, '.mp3'));
  const phrase = phrases.find((it) => existsSync(recordingOf(it, 'en')))!;
  const recording = readFileSync(recordingOf(phrase, 'en'));
  expect((await said(phrase)).equals(recording)).toBe(true);
  expect((await said(`no ${phrase}`)).equals(recording)).toBe(false);

  mkdirSync(join(assets, 'en'));
  writeFileSync(join(assets, 'en/fruit.mp3'), 'by hand');
  expect((await said(phrase)).toString()).toBe('by hand');
});

test('an error names the record that cannot be made, and the files of the others are still made', async () => {
  const broken: Art = {
    skeletons: {
      broken: {
        name: 'cart',
        parts: [
          { name: 'seat', at: [0, 0], on: 'nobody' },
          { name: 'body', at: [0, 0] },
        ],
        clips: {},
      },
    },
    json: { fine: 1 },
  };
  await expect(build(broken)).rejects.toThrow(/^art: static\/broken.*"seat" is on "nobody"/s);
  expect((await build({ json: { fine: 1 } })).jobs).toBe(0);
});

test('if two records make different files with the same name, this is an error of both', async () => {
  const records: Record<string, Art> = { 'farm/art.ts': { json: { hen: 1 } }, 'pond/art.ts': { json: { hen: 2 } }, 'shop/art.ts': {} };
  const workshop = new Workshop(new Catalogue(records, assets), new Store(join(folder, 'made')));
  const fault = 'pond/art.ts: farm/art.ts makes another static/hen.json';
  for (const place of ['farm/', 'pond/', 'assets/']) await expect(workshop.all(() => {}, [place])).rejects.toThrow(fault);
  await workshop.all(() => {}, ['shop/']);
});

test('skeletons that share an atlas keep their own pictures, and files have the names under which games request them', async () => {
  const shapes = (fill: string) => [{ d: box(0, 0, 40, 40), fill, line: 0 }];
  const block = (fill: string): Prop => ({ name: 'block', parts: [{ name: 'body', at: [0, 0], shapes: shapes(fill) }], clips: {} });
  const { workshop, read, text } = await build({
    atlases: { 'toys/blocks': { red: block('#ff0000'), blue: block('#0000ff') } },
    sheets: { 'toys/bits': { bit: { size: [40, 40], shapes: shapes('#00ff00') } } },
    pictures: { 'toys/floor.jpg': { w: 8, h: 8, sky: ['#ffffff'], shapes: [] } },
    pageNames: { 'toys/blocks': 'blocks-src.png', 'toys/bits': 'bits-src.png' },
  });
  const { picture, sheet, skeleton } = filesIn('toys/');

  for (const [name, color] of Object.entries({ red: [1, 0, 0], blue: [0, 0, 1] })) {
    const { json, atlas, sprites } = skeleton(name, name, { atlas: 'blocks', page: 'blocks-src' });
    const figure = new Figure({ json: await text(json), atlas: await text(atlas), page: await loadImage(await read(sprites[0]!)) });
    const g = createCanvas(4, 4).getContext('2d');
    figure.pose(undefined, 0).draw(g);
    expect([...g.getImageData(0, 0, 1, 1).data.slice(0, 3)].map((value) => Math.round(value / 255))).toEqual(color);
  }

  const bits = sheet('bits', 'bits', { page: 'bits-src' });
  const files = [bits.json, bits.texture, picture('floor', 'floor.jpg').texture, 'toys/red.json'];
  expect(await Promise.all(files.map((file) => workshop.need(file)))).toEqual(files.map((file) => expect.stringContaining(basename(file))));
});
