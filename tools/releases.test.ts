import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, truncateSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { hashOfApp } from './gameCode.ts';
import { faultOfNumber, placeOfRelease, type Release, readReleases } from './releases.ts';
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

const release = (next: string): Release => ({ key: publicKeyOf(key), next, games: {}, own: [], kit: '' });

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
  [{ ...headers, 'Access-Control-Allow-Origin': 'https://localhost' }, undefined],
  [{ ...headers, 'Access-Control-Allow-Origin': '' }, /Access-Control-Allow-Origin/],
  [{ ...headers, 'Cache-Control': 'max-age=3600' }, /old copies .*no-cache/],
])('a server that sends the headers %o', (sent, fault) => {
  expect(faultOfHeaders(new Headers(sent)) ?? '').toMatch(fault ?? /^$/);
});

const tree = {
  'vite.config.ts': '',
  'src/engine/drag.ts': 'export class Drag { constructor(readonly thing: object) {} end() {} }\nexport class Throw {}',
  'src/engine/drag.test.ts': '',
  'src/app/components/pers/art.ts': '',
  'src/app/scenes/games/one/entry.ts': `import { Drag } from '../../../../engine/drag.ts';\nexport default new Drag({});`,
};

/** Writes these files, one of them with a change. */
function writeTree(changed?: string, from = '', to = ''): void {
  for (const [file, code] of Object.entries(tree)) {
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, file === changed ? code.replace(from, to) : code);
  }
}

test.each<[what: string, isSame: boolean, file: keyof typeof tree, from: string, to: string]>([
  ['a comment', true, 'src/engine/drag.ts', 'end', '/** Drops the thing. */\n  end'],
  ['a test', true, 'src/engine/drag.test.ts', '', 'test();'],
  ['a drawing', true, 'src/app/components/pers/art.ts', '', 'draw();'],
  ['a game', true, 'src/app/scenes/games/one/entry.ts', '({})', '({ x: 1 })'],
  ['the name of a method', false, 'src/engine/drag.ts', 'end', 'drop'],
  ['the name of a property', false, 'src/engine/drag.ts', 'thing', 'object'],
  ['what a game imports', false, 'src/app/scenes/games/one/entry.ts', '{ Drag }', '{ Throw as Drag }'],
])('if %s changes, games can still be published for the released app: %s', async (_what, isSame, ...change) => {
  const home = process.cwd();
  onTestFinished(() => process.chdir(home));
  process.chdir(server);
  writeTree();
  const released = await hashOfApp();
  writeTree(...change);
  expect((await hashOfApp()) === released).toBe(isSame);
});
