import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { Pack } from '../../../src/engine/network/pack.ts';
import type { Art } from '../art.ts';
import { Catalogue } from './catalogue.ts';
import { Workshop } from './workshop.ts';

/** Makers are processes of their own: on a busy machine their start takes seconds. */
vi.setConfig({ testTimeout: 60_000 });

const folder = mkdtempSync(join(tmpdir(), 'workshop-'));
const assets = join(folder, 'assets');
const made = (path: string) => join(folder, 'static', path);
mkdirSync(assets);

/** Brings a small project up to date and tells how many jobs that took. */
async function build(art: Art): Promise<number> {
  const workshop = new Workshop(new Catalogue([art], assets), join(folder, 'static'), join(folder, 'memory.json'));
  let jobs = 0;
  await workshop.all((done) => (jobs = done)).finally(() => workshop.close());
  return jobs;
}

test('only what changed is made again, and what is gone disappears', async () => {
  const art: Art = { json: { 'a/one': 1, 'a/two': 2 }, packs: { both: ['a/*'] } };
  expect(await build(art)).toBeGreaterThanOrEqual(2);
  expect(readFileSync(made('a/one.json'), 'utf8')).toBe('1');

  const pack = new Pack(Promise.resolve(new Blob([readFileSync(made('both.pack'))]).stream()));
  const packed = await Promise.all(['one', 'two'].map((name) => pack.get(`static/a/${name}.json`)));
  expect(packed).toEqual(['1', '2']);

  expect(await build(art)).toBe(0);
  const { mtimeMs } = statSync(made('a/two.json'));
  expect(await build({ json: { 'a/one': 3, 'a/two': 2 } })).toBe(1);
  expect(statSync(made('a/two.json')).mtimeMs).toBe(mtimeMs);
  await build({ json: { 'a/one': 3 } });
  expect(existsSync(made('a/two.json'))).toBe(false);
});

test('a hand-made file replaces the made one until it is taken away', async () => {
  const art: Art = { json: { price: 'made' } };
  writeFileSync(join(assets, 'price.json'), '"by hand"');
  await build(art);
  expect(readFileSync(made('price.json'), 'utf8')).toBe('"by hand"');
  rmSync(join(assets, 'price.json'));
  await build(art);
  expect(readFileSync(made('price.json'), 'utf8')).toBe('"made"');
});

test('a record that cannot be made is named, and the others are made all the same', async () => {
  const broken: Art = {
    skeletons: { broken: { name: 'broken', parts: [{ name: 'a', at: [0, 0], on: 'nobody' }], clips: {} } },
    json: { fine: 1 },
  };
  await expect(build(broken)).rejects.toThrow(/static\/broken.*no bone nobody/s);
  expect(existsSync(made('fine.json'))).toBe(true);
});
