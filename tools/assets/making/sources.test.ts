import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { withImports } from './sources.ts';

const folder = mkdtempSync(join(tmpdir(), 'sources-'));
afterAll(() => rmSync(folder, { recursive: true }));

test('finds imported modules with and without a file ending, and leaves out types', () => {
  const write = (name: string, code: string) => writeFileSync(join(folder, name), code);
  write('art.ts', "import { a } from './config';\nimport type { Gone } from './gone';\n");
  write('config.ts', "export { b } from './neighbour.ts';\n");
  write('neighbour.ts', 'export const b = 1;\n');
  expect(withImports([join(folder, 'art.ts')])).toEqual(['art.ts', 'config.ts', 'neighbour.ts'].map((name) => join(folder, name)));
});
