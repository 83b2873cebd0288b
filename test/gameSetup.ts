import type { TestProject } from 'vitest/node';
import { makeKey, publicKeyOf } from '../tools/signing.ts';
import { serveBuild } from './serveBuild.ts';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the built app is served. */
    address: string;
    /** What the browser is started with beside the usual. */
    browserFlags?: string[];
    /** The private key of the publisher whom the built app trusts; it lives as long as this run. */
    publisher: string;
  }
}

/** The game tests play what children get: the built app. */
export default async function setup(project: TestProject) {
  const key = makeKey();
  const build = await serveBuild(publicKeyOf(key));
  project.provide('publisher', key);
  project.provide('address', build.address);
  return build.close;
}
