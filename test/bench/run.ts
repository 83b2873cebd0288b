/** Prints how long a frame takes on this machine, to compare it with earlier runs. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { launchOptions } from '../browser.ts';
import { serveBuild } from '../serveBuild.ts';
import type { Result } from './measure.ts';

/** Returns the size of the scripts in index.html, which are loaded before anything is visible. */
function firstScripts(folder: string): Result {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/(?:src|href)="([^"]+\.js)"/g)].map(([, path]) => readFileSync(join(folder, path!)));
  const size = scripts.reduce((sum, script) => sum + gzipSync(script).length, 0);
  return { what: 'first scripts, gzipped', value: `${(size / 1000).toFixed(0)} KB`, aim: 'at most 235 KB' };
}

const build = await serveBuild();
const browser = await chromium.launch(launchOptions);
try {
  const page = await browser.newPage();
  page.on('pageerror', (error) => console.error(error));
  await page.goto(`${build.address}test/bench/index.html`);
  const results = [...(await page.evaluate(() => window.benchmark)), firstScripts(build.folder)];
  const width = Math.max(...results.map(({ what }) => what.length));
  for (const { what, value, aim = '' } of results) console.log(`${what.padEnd(width)}  ${value.padStart(8)}   ${aim}`);
} finally {
  await browser.close();
  await build.close();
}
