import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.unstubAllGlobals());

test('the page has the names of all files, and one mark for those that are also part of a pack; files on other hosts keep their names', async () => {
  const files = 'eeeeee static/img/my%20hen.bbbbbb.png static/texts/zh-tw.json.cccccc.txt static/a.pack.dddddd.bin';
  vi.stubGlobal('document', { body: { dataset: { files } } });
  vi.resetModules();
  const { nameOf } = await import('./fileNames.ts');
  const paths = ['img/my hen.png', 'texts/zh-TW.json', 'a.pack', 'only/packed.de.mp3', 'aB.atlas'].map((path) => `static/${path}`);
  expect([...paths, 'https://host/static/a.pack'].map(nameOf)).toEqual([
    'static/img/my%20hen.bbbbbb.png',
    'static/texts/zh-tw.json.cccccc.txt',
    'static/a.pack.dddddd.bin',
    'static/only/packed.de.eeeeee.mp3',
    'static/ab.atlas.eeeeee.txt',
    'https://host/static/a.pack',
  ]);
});
