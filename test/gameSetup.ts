import { chromium } from 'playwright-core';
import type { TestProject } from 'vitest/node';
import { makeKey, publicKeyOf } from '../tools/signing.ts';
import { launchOptions } from './browser.ts';
import { serveBuild } from './serveBuild.ts';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the built app is served. */
    address: string;
    /** Where the browser that all game tests share can be reached. */
    browser: string;
    /** The private key of the publisher whom the built app trusts; it lives as long as this run. */
    publisher: string;
  }
}

/** The game tests play what children get: the built app. */
export default async function setup(project: TestProject) {
  const key = makeKey();
  const build = await serveBuild(publicKeyOf(key));
  project.provide('publisher', key);
  const browser = await chromium.launchServer(launchOptions);
  project.provide('address', build.address);
  project.provide('browser', browser.wsEndpoint());
  return async () => {
    await browser.close();
    await build.close();
  };
}
