import { beforeEach, expect, test, vi } from 'vitest';
import { Files } from './files.ts';

vi.mock('./fileNames.ts', () => ({ nameOf: async (path: string) => `${path}?marked` }));

const lostConnection = async (): Promise<Response> => {
  throw new TypeError('Failed to fetch');
};
const errorPage = async () => new Response('<!doctype html>Please log in');
const server = vi.fn<(url: string, options: RequestInit) => Promise<Response>>();

beforeEach(() => {
  vi.stubGlobal('location', { protocol: 'https:' });
  vi.stubGlobal('fetch', server);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  server.mockReset();
});

test("the browser's cached files are used until a wrong one, which is replaced, and a lost connection does not change that", async () => {
  const ruleAfter = async (answer: typeof errorPage) => {
    server.mockImplementation(answer);
    await Files.openPack(`${answer.name}.pack`);
    await Files.read('picture.png').catch(() => {});
    return server.mock.lastCall![1].cache;
  };
  expect(await ruleAfter(lostConnection)).toBe('force-cache');
  expect(await ruleAfter(errorPage)).toBe('no-cache');
  const replaced = server.mock.calls.filter(([, { cache }]) => cache === 'reload');
  expect(replaced.map(([url]) => url)).toEqual(['errorPage.pack?marked']);
});

test('a pack that is kept for several games is requested again if it could not be loaded', async () => {
  server.mockImplementation(lostConnection);
  await Files.keepPack('voices.pack');
  await Files.openPack('voices.pack');
  await Files.keepPack('voices.pack');
  Files.closePack('voices.pack');
  await Files.keepPack('voices.pack');
  expect(server).toHaveBeenCalledTimes(3);
});
