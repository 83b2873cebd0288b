import { readFileSync } from 'node:fs';
import { expect, test, vi } from 'vitest';

test('the app reads every build setting that the publisher finds in the documentation', async () => {
  const rows = readFileSync('docs/publishing.md', 'utf8').match(/^\| `VITE_.+/gm)!;
  const names = rows.join().match(/VITE_\w+/g)!;
  for (const name of names) vi.stubEnv(name, name);
  const { deployment } = await import('./deployment.ts');
  expect(Object.values(deployment).sort()).toEqual(names.sort());
});
