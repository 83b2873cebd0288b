import { afterEach, expect, test, vi } from 'vitest';
import { FS } from './fs.ts';
import { browserFiles } from './platform/browserFiles.ts';

const fs = new FS();
const served = (text: string) => URL.createObjectURL(new Blob([text]));

afterEach(async () => {
  vi.unstubAllGlobals();
  vi.spyOn(console, 'error').mockReturnValue();
  await fs.clear();
  vi.restoreAllMocks();
});

test('files can be downloaded into new folders, read, listed and removed', async () => {
  const address = (await fs.download(served('first'), 'art/deep/a b.txt'))!;
  await fs.download(served('other'), 'art/top.txt');
  expect(await fs.download('/%', 'art/deep/a b.txt', false)).toBe(address);
  expect([await fs.readTextFile(address), await fs.url('art/deep/a b.txt')]).toEqual(['first', address]);
  await fs.download(served('second'), 'art/deep/a b.txt');
  expect(await fs.readTextFile(address)).toBe('second');
  expect((await fs.fs.list('/art')).sort()).toEqual(['/art/deep/', '/art/top.txt']);
  expect([await fs.exists('art/deep'), await fs.existsDir('art/deep'), await fs.existsDir('art/de')]).toEqual([false, true, false]);

  await fs.removeDir('art/deep');
  expect(await fs.readDirectory(fs.fs.addressOf('art'))).toEqual([await fs.url('art/top.txt')]);
  await fs.clear();
  expect(await fs.existsDir('art')).toBe(false);
});

test.each<[operation: string, run: () => Promise<unknown>, answer: unknown]>([
  ['reading a file', () => fs.readTextFile(fs.fs.addressOf('none')), undefined],
  ['reading a folder', () => fs.readDirectory(fs.fs.addressOf('none')), []],
  ['unlinking', () => fs.unlinkFile(fs.fs.addressOf('none')), false],
  ['finding an address', () => fs.url('none'), ''],
  ['downloading', () => fs.download('/%', 'none'), undefined],
  ['downloading to a path outside the storage', () => fs.download(served('text'), 'a/../../none'), undefined],
])('when %s fails, the result is empty and one error is logged', async (_operation, run, answer) => {
  const report = vi.spyOn(console, 'error').mockReturnValue();
  expect(await run()).toEqual(answer);
  expect(report).toHaveBeenCalledOnce();
});

test('no more than three operations run at the same time', async () => {
  let [running, most] = [0, 0];
  const has = async () => {
    most = Math.max(most, ++running);
    await new Promise((done) => setTimeout(done));
    return running-- > 0;
  };
  vi.stubGlobal('phone', { files: { ...browserFiles, has } });
  await Promise.all(Array.from({ length: 10 }, () => fs.exists('a')));
  expect(most).toBe(3);
});

test('if one of many files cannot be written, the others are finished before the call fails', async () => {
  const write = async (address: string, bytes: Uint8Array<ArrayBuffer>) => {
    if (address.endsWith('bad')) throw new Error('full');
    await new Promise((done) => setTimeout(done, 50));
    await browserFiles.write(address, bytes);
  };
  vi.stubGlobal('phone', { files: { ...browserFiles, write } });
  const files = ['good', 'bad', 'fine'].map((name) => [`many/${name}`, new Uint8Array(1)] as const);
  await expect(fs.fs.writeAll(files)).rejects.toThrow('full');
  expect((await fs.fs.list('/many')).length).toBe(2);
});
