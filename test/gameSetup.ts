import { execFileSync } from 'node:child_process';
import { mkdtemp, rm, symlink } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { chromium } from 'playwright-core';
import { preview } from 'vite';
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
  const env = { ...process.env, NODE_ENV: 'production' };
  const options = ['--mode=test', '--logLevel=warn', '--emptyOutDir', `--outDir=${outDir}`];
  execFileSync(process.execPath, ['node_modules/vite/bin/vite.js', 'build', ...options], { env, stdio: 'inherit' });
  await symlink(resolve('static'), join(outDir, 'static'), 'junction');
  const server = await preview({ mode: 'test', logLevel: 'warn', build: { outDir }, preview: { port: 0 } });
  const browser = await chromium.launchServer(launchOptions);
  project.provide('address', server.resolvedUrls!.local[0]!);
  project.provide('browser', browser.wsEndpoint());
  return async () => {
    await browser.close();
    await server.close();
    await rm(outDir, { recursive: true });
  };
}
