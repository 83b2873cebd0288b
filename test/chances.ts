/** Seeds the random numbers before each test in Node or in a page, so that they do not depend on the tests before it. */
import { beforeEach, inject } from 'vitest';

declare module 'vitest' {
  interface ProvidedContext {
    /** The environment variable `SEED`, or else a random number for each run. */
    seed: number;
  }
}

const seed = inject('seed');
let random = seed;
Math.random = () => (random = (random * 48_271) % 2_147_483_647) / 2_147_483_647;
beforeEach(() => void (random = seed));
