import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { expect, test, vi } from 'vitest';
import { filesIn } from '../../../src/app/scenes/games/kit/files.ts';
import { Pack } from '../../../src/engine/network/pack.ts';
import type { Art } from '../art.ts';
import { box } from '../drawing/path.ts';
import { Figure } from '../figures/madeFigure.ts';
import type { Prop } from '../figures/prop.ts';
import { recordingOf } from '../speech/recordings.ts';
import { Catalogue } from './catalogue.ts';
import { Workshop } from './workshop.ts';

/** Files are made in child processes, which can take seconds to start on a busy machine. */
vi.setConfig({ testTimeout: 60_000 });

const folder = mkdtempSync(join(tmpdir(), 'workshop-'));
const assets = join(folder, 'assets');
const made = (path: string) => join(folder, 'static', path);
mkdirSync(assets);

/** Makes the files of a small project that are missing or out of date, and returns the number of jobs that this took. */
async function build(art: Art): Promise<number> {
  const workshop = new Workshop(new Catalogue({ art }, assets), join(folder, 'static'), join(folder, 'memory.json'));
  let jobs = 0;
  await workshop.all((done) => (jobs = done)).finally(() => workshop.close());
  return jobs;
}

test('only files whose records have changed are made again, and files without a record are removed', async () => {
  const art: Art = { json: { 'a/one': 1, 'a/two': 2 }, packs: { both: ['a/*'] } };
  expect(await build(art)).toBeGreaterThanOrEqual(2);
  expect(readFileSync(made('a/one.json'), 'utf8')).toBe('1');

  const pack = new Pack(new Blob([readFileSync(made('both.pack'))]).stream());
  const packed = await Promise.all(['one', 'two'].map((name) => pack.get(`static/a/${name}.json`)));
  expect(packed).toEqual(['1', '2']);

  expect(await build(art)).toBe(0);
  const { mtimeMs } = statSync(made('a/two.json'));
  expect(await build({ json: { 'a/one': 3, 'a/two': 2 } })).toBe(1);
  expect(statSync(made('a/two.json')).mtimeMs).toBe(mtimeMs);
  await build({ json: { 'a/one': 3 } });
  expect(existsSync(made('a/two.json'))).toBe(false);
});

test('a handmade file replaces the generated one until it is removed, and an older file can replace it', async () => {
  const art: Art = { json: { price: 'made' } };
  const file = join(assets, 'price.json');
  for (const [content, date] of [
    ['"by hand"', new Date()],
    ['"earlier"', new Date(0)],
  ] as const) {
    writeFileSync(file, content);
    utimesSync(file, date, date);
    await build(art);
    expect(readFileSync(made('price.json'), 'utf8')).toBe(content);
  }
  rmSync(file);
  await build(art);
  expect(readFileSync(made('price.json'), 'utf8')).toBe('"made"');
});

test('a phrase has its recording, a changed phrase is spoken by eSpeak, and a handmade file replaces both', async () => {
  const say = (en: string): Art => ({ words: { '<lang>/fruit': { en } } });
  const recording = readFileSync(recordingOf('apple', 'en'));
  await build(say('apple'));
  expect(readFileSync(made('en/fruit.mp3')).equals(recording)).toBe(true);

  await build(say('no apple'));
  const spoken = readFileSync(made('en/fruit.mp3'));
  expect(spoken.length).toBeGreaterThan(recording.length);

  mkdirSync(join(assets, 'en'));
  writeFileSync(join(assets, 'en/fruit.mp3'), 'by hand');
  await build(say('apple'));
  expect(readFileSync(made('en/fruit.mp3'), 'utf8')).toBe('by hand');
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
  expect(existsSync(made('fine.json'))).toBe(true);
});

test('skeletons that share an atlas keep their own pictures, and files have the names under which games request them', async () => {
  const shapes = (fill: string) => [{ d: box(0, 0, 40, 40), fill, line: 0 }];
  const block = (fill: string): Prop => ({ name: 'block', parts: [{ name: 'body', at: [0, 0], shapes: shapes(fill) }], clips: {} });
  await build({
    atlases: { 'toys/blocks': { red: block('#ff0000'), blue: block('#0000ff') } },
    sheets: { 'toys/bits': { bit: { size: [40, 40], shapes: shapes('#00ff00') } } },
    pictures: { 'toys/floor.jpg': { w: 8, h: 8, sky: ['#ffffff'], shapes: [] } },
    pageNames: { 'toys/blocks': 'blocks-src.png', 'toys/bits': 'bits-src.png' },
  });
  const { picture, sheet, skeleton } = filesIn(made('toys/'));

  for (const [name, color] of Object.entries({ red: [1, 0, 0], blue: [0, 0, 1] })) {
    const { json, atlas, sprites } = skeleton(name, name, { atlas: 'blocks', page: 'blocks-src' });
    const figure = new Figure({ json: readFileSync(json, 'utf8'), atlas: readFileSync(atlas, 'utf8'), page: await loadImage(sprites[0]!) });
    const g = createCanvas(4, 4).getContext('2d');
    figure.pose(undefined, 0).draw(g);
    expect([...g.getImageData(0, 0, 1, 1).data.slice(0, 3)].map((value) => Math.round(value / 255))).toEqual(color);
  }

  const bits = sheet('bits', 'bits', { page: 'bits-src' });
  const files = [bits.json, bits.texture, picture('floor', 'floor.jpg').texture, made('toys/red.json')];
  expect(files.filter(existsSync)).toEqual(files);
  await build({});
  expect(files.filter(existsSync)).toEqual([]);
});
