import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { Sources } from './sources.ts';

const folder = mkdtempSync(join(tmpdir(), 'sources-'));
afterAll(() => rmSync(folder, { recursive: true }));

const at = (name: string): string => join(folder, name);
const write = (name: string, code: string) => writeFileSync(at(name), code);

test('finds imported modules however the import is written, and leaves out types', () => {
  const imports = [
    `import { a } from './plain.ts';`,
    `import { a, // the hen's wings; and "feet"\n  b } from './comment.ts';`,
    `import a from './compiled.js'`,
    `export * from "./short"`,
    `import './effect.ts';`,
    `const { a } = await import('./late.ts');`,
    `import type { A } from './types.ts';`,
    `import type { A, // the hen's\n  B } from './types.ts';`,
  ];
  const names = ['plain', 'comment', 'compiled', 'short', 'effect', 'late', 'types'].map((name) => `${name}.ts`);
  for (const name of names) write(name, '');
  write('art.ts', imports.join('\n'));
  expect(new Sources().withImports([at('art.ts')])).toEqual(['art.ts', ...names.slice(0, -1)].sort().map(at));
});

test('notices a change even if it is undone, and gives the same content the same hash', () => {
  write('hen.ts', 'red');
  write('farm.ts', "import './hen.ts';");
  const before = new Sources();
  const hash = before.hashOf(at('farm.ts'));
  expect(before.isUnchanged(at('farm.ts'))).toBe(true);
  write('hen.ts', 'blue');
  expect(new Sources().hashOf(at('farm.ts'))).not.toBe(hash);
  write('hen.ts', 'red');
  expect(before.isUnchanged(at('farm.ts'))).toBe(false);
  expect(new Sources().hashOf(at('farm.ts'))).toBe(hash);
});
