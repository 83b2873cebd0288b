import type { TestProject } from 'vitest/node';
import { makeKey, publicKeyOf } from '../tools/signing.ts';
import { serveBuild } from './serveBuild.ts';

declare module 'vitest' {
  interface ProvidedContext {
    /** Address of the built app. */
    address: string;
    /** Additional command-line flags for the browser. */
    browserFlags?: string[];
    /** Private key of the publisher whom the built app trusts. It is created for each run. */
    publisher: string;
  }
}

/** Builds and serves the app for the game tests. */
export default async function setup(project: TestProject) {
  const key = makeKey();
  const build = await serveBuild(publicKeyOf(key));
  project.provide('publisher', key);
  project.provide('address', build.address);
  return build.close;
}
