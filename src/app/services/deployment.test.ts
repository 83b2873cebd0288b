/*
 * Checks that the settings match the publisher's documentation and that loosely written values are
 * normalised. Each test stubs the environment first and imports `deployment.ts` only then, because
 * that module reads the variables once, while it loads.
 */
import { readFileSync } from 'node:fs';
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.unstubAllEnvs();
  // Without this, the next import would return the cached module with the values of the test
  // before.
  vi.resetModules();
});

test('the app reads every build setting that the publisher finds in the documentation', async () => {
  const rows = readFileSync('docs/publishing.md', 'utf8').match(/^\| `VITE_.+/gm)!;
  const names = rows.join().match(/VITE_\w+/g)!;
  // Each variable holds its own name, which the normalising functions leave unchanged, so the
  // values of `deployment` show which variables were read.
  for (const name of names) vi.stubEnv(name, name);
  const { deployment } = await import('./deployment.ts');
  expect(Object.values(deployment).sort()).toEqual(names.sort());
});

test.each([
  ['VITE_PLAY_STORE_HOST', 'https://store.example/apps', 'playStoreHost', 'store.example'],
  ['VITE_PLAY_STORE_HOST', 'store.example ', 'playStoreHost', 'store.example'],
  ['VITE_APP_STORE_ID', 'id42', 'appStoreId', '42'],
  ['VITE_PRIVACY_POLICY_URL', 'games.example/privacy.html', 'privacyPolicyUrl', 'https://games.example/privacy.html'],
  ['VITE_PRIVACY_POLICY_URL', 'www.games.example', 'privacyPolicyUrl', 'https://www.games.example'],
  ['VITE_PRIVACY_POLICY_URL', 'https://games.example/privacy', 'privacyPolicyUrl', 'https://games.example/privacy'],
  ['VITE_PRIVACY_POLICY_URL', 'privacy.html', 'privacyPolicyUrl', 'privacy.html'],
  ['VITE_PRIVACY_POLICY_URL', './legal/privacy.html', 'privacyPolicyUrl', './legal/privacy.html'],
] as const)('%s=%s is read as it was meant', async (name, value, setting, meant) => {
  vi.stubEnv(name, value);
  const { deployment } = await import('./deployment.ts');
  expect(deployment[setting]).toBe(meant);
});
