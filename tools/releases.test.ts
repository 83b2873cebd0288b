import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, truncateSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { faultOfNumber, lackingIn, placeOfRelease, type Release, readReleases } from './releases.ts';
import { faultOfHeaders } from './server.ts';
import { makeKey, publicKeyOf } from './signing.ts';
import { writeUpdate } from './update.ts';

const key = makeKey();
const server = mkdtempSync(join(tmpdir(), 'zs2-server-'));
afterAll(() => rmSync(server, { recursive: true }));
const headers = { 'Access-Control-Allow-Origin': '*', 'Cache-Control': 'no-cache' };
const fileOf = (address: string) => join(server, /(releases|bundles)\/.*/.exec(address)![0]);

beforeEach(() => {
  rmSync(server, { recursive: true });
  mkdirSync(join(server, 'releases'), { recursive: true });
  // Some servers answer with a page if a file is missing.
  const answer = (address: string) => (existsSync(fileOf(address)) ? readFileSync(fileOf(address)) : '<!doctype html>');
  vi.stubGlobal('fetch', async (address: string) => new Response(answer(address), { headers }));
  return () => vi.unstubAllGlobals();
});

const release = (next: string, lends = {}): Release => ({ key: publicKeyOf(key), next, games: {}, lends, own: [], kit: '' });

function copyToServer(version: string, next = String(Number(version) + 1)): void {
  writeUpdate(Buffer.from(`the app ${version}`), version, key, server);
  writeFileSync(join(server, placeOfRelease(version)), JSON.stringify(release(next)));
}

const damage = (file: string) => () => truncateSync(join(server, file), 5);
const updateFile = (name: string) => `bundles/applications/${name}`;

test.each<[number: number, published: string, first: number | undefined, change?: () => void]>([
  [2, '', undefined],
  [3, '', 2],
  [2, '1', undefined],
  [3, '1', undefined],
  [4, '1', 3],
  [2, '1 2', undefined],
  [4, '1 2 3', undefined],
  [5, '1 2 3', undefined],
  [6, '1 2 3', 5],
  // Interrupted copies. The same number can be published again.
  [5, '1 2 3', 4, damage(placeOfRelease('3'))],
  [4, '1 2 3', undefined, damage(placeOfRelease('3'))],
  [5, '1 2 3', 4, damage(updateFile('3-ios.zip'))],
  [5, '1 2 3', 4, damage(updateFile('3-android.zip.sig'))],
  [4, '1 2 3', undefined, damage(updateFile('3-ios.zip'))],
  [5, '1 2 3', 4, () => rmSync(join(server, updateFile('3-ios.zip.sig')))],
  // Earlier tools could leave out numbers, for which no app looks then.
  [5, '1 2', undefined, () => copyToServer('2', '4')],
  [3, '1 2', 5, () => copyToServer('2', '4')],
])('release %i after the versions [%s] needs release %s first', async (number, published, first, change) => {
  for (const version of published.split(' ').filter(Boolean)) copyToServer(version);
  change?.();
  const fault = await faultOfNumber(number, await readReleases(), key);
  if (first) expect(fault).toContain(`"app_core_version": ${first} `);
  else expect(fault).toBeUndefined();
});

test.each<[headers: Record<string, string>, fault: RegExp | undefined]>([
  [headers, undefined],
  [{ ...headers, 'Access-Control-Allow-Origin': '' }, /Access-Control-Allow-Origin/],
  [{ ...headers, 'Cache-Control': 'max-age=3600' }, /old copies .*no-cache/],
])('a server that sends the headers %o', (sent, fault) => {
  expect(faultOfHeaders(new Headers(sent)) ?? '').toMatch(fault ?? /^$/);
});

test('a game can only use what the released app lends', () => {
  const app = release('2', { engine: ['Game', 'Scene'] });
  expect(lackingIn(app, { engine: ['Game'] })).toBe('');
  expect(lackingIn(app, { engine: ['Game', 'Film'], physics: [] })).toBe('Film of engine, physics');
});
