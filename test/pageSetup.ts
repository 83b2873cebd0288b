/** Runs before each test file in a page. */
import { beforeAll, vi } from 'vitest';
import { cdp } from 'vitest/browser';
import './chances.ts';

/** Default timeout of `vi.waitFor`. On a busy machine, a touch can take longer than the usual one second. */
const PATIENCE_MS = 50_000;
const { waitFor } = vi;
vi.waitFor = (check, options = PATIENCE_MS) => waitFor(check, options);

// All test files run in the same tab, which would keep the preferences and the touch emulation of the previous file.
beforeAll(async () => {
  localStorage.clear();
  await cdp().send('Emulation.setTouchEmulationEnabled', { enabled: false });
});
