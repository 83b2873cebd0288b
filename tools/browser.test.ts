import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { findBrowser } from './browser.mjs';

test.skipIf(process.platform === 'win32')('a program that only says how to install a browser does not hide one that works', () => {
  const folder = mkdtempSync(join(tmpdir(), 'browsers-'));
  const put = (name: string, says: string) => writeFileSync(join(folder, name), `#!/bin/sh\necho ${says}\n`, { mode: 0o755 });
  put('chromium', 'Please install the snap.');
  put('google-chrome', 'Google Chrome 150.0.1.2');
  vi.stubEnv('CHROMIUM', '');
  vi.stubEnv('PATH', folder);
  expect(findBrowser()).toBe(join(folder, 'google-chrome'));
  vi.unstubAllEnvs();
  rmSync(folder, { recursive: true });
});
