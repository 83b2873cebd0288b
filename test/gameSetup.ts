import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { build, preview } from 'vite';
import type { TestProject } from 'vitest/node';
import { launchOptions } from './browser.ts';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the built app is served. */
    address: string;
    /** Where the browser that all game tests share can be reached. */
    browser: string;
  }
}

/** The game tests play what children get: the built app, served from a folder of its own. */
export default async function setup(project: TestProject) {
  const outDir = await mkdtemp(join(tmpdir(), 'zs2-'));
  await build({ logLevel: 'warn', build: { outDir } });
  const server = await preview({ logLevel: 'warn', build: { outDir }, preview: { port: 0 } });
  const browser = await chromium.launchServer(launchOptions);
  project.provide('address', server.resolvedUrls!.local[0]!);
  project.provide('browser', browser.wsEndpoint());
  return async () => {
    await browser.close();
    await server.close();
    await rm(outDir, { recursive: true });
  };
}
