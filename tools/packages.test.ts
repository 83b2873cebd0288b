import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { isComplete } from './packages.mjs';

const TOOL = 'node_modules/tool';
const HERE = 'node_modules/for-this-system';
const ELSEWHERE = 'node_modules/for-another-system';
const WANTED = {
  '': {},
  [TOOL]: { version: '2.0.0' },
  [HERE]: { version: '2.0.0', optional: true, os: [process.platform], cpu: [process.arch] },
  [ELSEWHERE]: { version: '2.0.0', optional: true, os: ['another'] },
  'node_modules/for-none': { version: '2.0.0', optional: true },
};

test.each<[complete: boolean, what: string, listed: Record<string, string>, folders: string[]]>([
  [true, 'all that this system needs is there', { [TOOL]: '2.0.0', [HERE]: '2.0.0' }, [TOOL, HERE]],
  [false, 'nothing is there', {}, []],
  [false, 'a package has another version', { [TOOL]: '1.0.0', [HERE]: '2.0.0' }, [TOOL, HERE]],
  [false, 'the folder of a listed package is missing', { [TOOL]: '2.0.0', [HERE]: '2.0.0' }, [HERE]],
  [false, 'the packages are for another system', { [TOOL]: '2.0.0', [ELSEWHERE]: '2.0.0' }, [TOOL, ELSEWHERE]],
])('complete: %s, if %s', (complete, _what, listed, folders) => {
  const folder = mkdtempSync(join(tmpdir(), 'packages-'));
  for (const name of ['node_modules', ...folders]) mkdirSync(join(folder, name), { recursive: true });
  const packages = Object.fromEntries(Object.entries(listed).map(([path, version]) => [path, { version }]));
  writeFileSync(join(folder, 'package-lock.json'), JSON.stringify({ packages: WANTED }));
  writeFileSync(join(folder, 'node_modules/.package-lock.json'), JSON.stringify({ packages }));
  expect(isComplete(folder)).toBe(complete);
  rmSync(folder, { recursive: true });
});
