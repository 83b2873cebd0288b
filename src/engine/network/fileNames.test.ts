import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { packOf } from '../../../tools/assets/making/packFile.ts';

const LIST = 'static/files.pack.aaaaaa.bin';
const server = vi.fn<(address: string) => Promise<Response>>();

beforeEach(() => {
  const picture = { getAttribute: (name: string) => (name === 'src' ? 'static/splash.bbbbbb.png' : null) };
  vi.stubGlobal('document', {
    querySelectorAll: () => [picture],
    documentElement: { dataset: { files: `${LIST} static/texts/zh-tw.json.cccccc.txt` } },
  });
  vi.stubGlobal('location', { protocol: 'https:' });
  vi.stubGlobal('fetch', server);
  server.mockReset().mockImplementation(async () => new Response(new Uint8Array(packOf({ 'static/a.pack': 'Dddddd', '': 'eeeeee' }))));
  vi.resetModules();
});
afterEach(() => vi.unstubAllGlobals());

test('the page has the names of the files that the map needs, and the list has all others; files on other hosts keep their names', async () => {
  const { nameOf } = await import('./fileNames.ts');
  const namesOf = (...paths: string[]) => Promise.all(paths.map(nameOf));
  expect(await namesOf('static/splash.png', 'static/texts/zh-TW.json', 'https://host/static/a.pack')).toEqual([
    'static/splash.bbbbbb.png',
    'static/texts/zh-tw.json.cccccc.txt',
    'https://host/static/a.pack',
  ]);
  expect(server).not.toHaveBeenCalled();
  expect(await namesOf('static/a.pack', 'static/only/packed.de.mp3', 'static/aB.atlas')).toEqual([
    'static/a.pack.dddddd.bin',
    'static/only/packed.de.eeeeee.mp3',
    'static/ab.atlas.eeeeee.txt',
  ]);
  expect(server.mock.calls.map(([address]) => address)).toEqual([LIST]);
});

test("a list that could not be loaded is requested again, past the browser's cache", async () => {
  const { nameOf } = await import('./fileNames.ts');
  server.mockResolvedValueOnce(new Response('<!doctype html>Please log in'));
  await expect(nameOf('static/a.pack')).rejects.toThrow(LIST);
  expect(await nameOf('static/a.pack')).toBe('static/a.pack.dddddd.bin');
  expect(server).toHaveBeenLastCalledWith(LIST, expect.objectContaining({ cache: 'reload' }));
});
