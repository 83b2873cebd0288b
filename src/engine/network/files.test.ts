import { beforeEach, expect, test, vi } from 'vitest';
import { encodeMp3 } from '#workshop/sound/mp3';
import { Files } from './files.ts';

vi.mock('./fileNames.ts', () => ({ nameOf: (path: string) => `${path}?marked` }));

const song = new Uint8Array(await encodeMp3([new Float32Array(22050)], 22050, 32));
const lostConnection = async (): Promise<Response> => {
  throw new TypeError('Failed to fetch');
};
const server = vi.fn<(url: string, options: RequestInit) => Promise<Response>>();

beforeEach(() => {
  vi.stubGlobal('location', { protocol: 'https:' });
  vi.stubGlobal('fetch', server);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  server.mockReset();
});

/** Replaces the server by a browser's cache that keeps `copy` until it is told to ask the server, which has `file`. */
function keepCopy(copy: () => Response, file: () => Response): void {
  let kept = copy;
  server.mockImplementation(async (_url, { cache }) => {
    if (cache === 'reload') kept = file;
    return kept();
  });
}

test.each<[what: string, copy: () => Response]>([
  ['an error', () => new Response('', { status: 404 })],
  ['the login page of a network', () => new Response('<!doctype html>Please log in')],
  ['half of a file', () => new Response('{ "hello": "Go')],
])('if the browser has kept %s, the file is requested from the server, and the copy is replaced', async (_what, copy) => {
  keepCopy(copy, () => new Response('{ "hello": "Good morning!" }'));
  expect(await Files.json('texts.json')).toEqual({ hello: 'Good morning!' });
  expect(await Files.json('texts.json')).toEqual({ hello: 'Good morning!' });
  expect(server.mock.calls.filter(([, { cache }]) => cache === 'reload')).toHaveLength(1);
});

test('if the browser has kept half of a sound, it is loaded again, and half of it is used only if the server has no more', async () => {
  const half = () => new Response(song.subarray(0, song.length / 2));
  keepCopy(half, () => new Response(song));
  expect((await Files.bytes('song.mp3')).length).toBe(song.length);
  keepCopy(half, half);
  expect((await Files.bytes('song.mp3')).length).toBe(Math.floor(song.length / 2));
});

test('a wrong copy of a pack is replaced, but not after a lost connection', async () => {
  const replaced = () => server.mock.calls.flatMap(([url, { cache }]) => (cache === 'reload' ? [url] : []));
  server.mockImplementation(lostConnection);
  await Files.openPack('lost.pack');
  expect(replaced()).toEqual([]);
  server.mockImplementation(async () => new Response('<!doctype html>Please log in'));
  await Files.openPack('login.pack');
  expect(replaced()).toEqual(['login.pack?marked']);
});

test('a pack that is kept for several games is requested again if it could not be loaded', async () => {
  server.mockImplementation(lostConnection);
  const keep = () => expect(Files.keepPack('voices.pack')).rejects.toThrow('voices.pack could not be loaded');
  await keep();
  await Files.openPack('voices.pack');
  await keep();
  Files.closePack('voices.pack');
  await keep();
  expect(server).toHaveBeenCalledTimes(3);
});
