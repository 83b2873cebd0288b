import { createRequire } from 'node:module';
import { posix, relative, sep } from 'node:path';
import { expect, test } from 'vitest';

/** Source code of all modules of the app and the tools, by their paths from the project's root. */
const modules = import.meta.glob<string>(['/src/**/*.ts', '/tools/**/*.ts', '!/**/*.test.ts'], {
  query: '?raw',
  import: 'default',
  eager: true,
});

interface Import {
  from: string;
  /** Path from the project's root, or name of a package. */
  to: string;
  isType: boolean;
  /** Whether it is a dynamic import. */
  isLate: boolean;
}

const STATEMENT = /\b(?:import|export)\b(\s+type\b)?(?:[\w\s{},*$]*?\bfrom)?\s*(\()?\s*'([^'?]+)'/g;

const imports = Object.entries(modules).flatMap(([from, text]) =>
  [...text.matchAll(STATEMENT)].map(([, type, late, path]): Import => ({ from, to: resolve(from, path!), isType: !!type, isLate: !!late })),
);

function resolve(from: string, path: string): string {
  if (path.startsWith('#')) return `/${relative('.', createRequire(import.meta.url).resolve(path)).replaceAll(sep, '/')}`;
  if (!path.startsWith('.')) return path;
  const target = posix.join(from, '..', path);
  return [`${target}.ts`, `${target}/index.ts`].find((file) => file in modules) ?? target;
}

const ENGINE = '/src/engine/';
const GAMES = /^\/src\/app\/scenes\/games\/([^/]+)\//;
const isArt = (file: string): boolean => file.endsWith('/art.ts');

/** Returns the folder of the game to which a module belongs. Folders that games share have no game.ts. */
function gameOf(file: string): string | undefined {
  const folder = GAMES.exec(file)?.[0];
  return folder && `${folder}game.ts` in modules ? folder : undefined;
}

/** If two modules are in different folders of the workshop, returns the names of these folders. */
function wayOf(from: string, to: string): string | undefined {
  const [start, end] = [from, to].map((file) => /^\/tools\/assets\/(\w+)\//.exec(file)?.[1]);
  return start && end && start !== end ? `${start} > ${end}` : undefined;
}

const ways = new Set(imports.flatMap(({ from, to }) => wayOf(from, to) ?? []));

/** Returns the given modules and all that they import directly or indirectly, except for types. */
function runningWith(roots: string[]): Set<string> {
  const found = new Set(roots);
  for (const file of found) for (const { from, to, isType } of imports) if (from === file && !isType) found.add(to);
  return found;
}

test('modules are found and read', () => {
  expect(imports).toContainEqual({ from: '/src/boot.ts', to: '/src/app/app/index.ts', isType: false, isLate: false });
});

test.each<[rule: string, broken: (link: Import) => boolean]>([
  ['the engine does not import the app', ({ from, to }) => from.startsWith(ENGINE) && to.startsWith('/') && !to.startsWith(ENGINE)],
  [
    'only the list of games imports a game',
    ({ from, to }) => !!gameOf(to) && gameOf(from) !== gameOf(to) && from !== '/src/app/scenes/games/index.ts',
  ],
  [
    'only one module of the app imports the skeletal runtime',
    ({ from, to }) => to.startsWith('@esotericsoftware/') && from.startsWith('/src/') && from !== '/src/engine/animations/skeletonView.ts',
  ],
  ['no two folders of the workshop import each other', ({ from, to }) => ways.has(wayOf(to, from) ?? '')],
])('%s', (_rule, broken) => {
  expect(imports.filter(broken)).toEqual([]);
});

test('the app does not import the workshop', () => {
  const app = runningWith(Object.keys(modules).filter((file) => file === '/src/boot.ts' || /^\/src\/.*\/(game|entry)\.ts$/.test(file)));
  expect([...app].filter((file) => isArt(file) || file.startsWith('/tools/'))).toEqual([]);
});

test('there are no circular imports', () => {
  const needs = new Map(Object.keys(modules).map((file) => [file, [] as string[]]));
  for (const { from, to, isType, isLate } of imports) if (!isType && !isLate) needs.get(from)!.push(to);
  const circles: string[][] = [];
  const seen = new Set<string>();
  const follow = (file: string, way: string[]): void => {
    if (way.includes(file)) circles.push(way.slice(way.indexOf(file)));
    if (seen.has(file)) return;
    seen.add(file);
    for (const next of needs.get(file) ?? []) follow(next, [...way, file]);
  };
  for (const file of needs.keys()) follow(file, []);
  expect(circles).toEqual([]);
});
