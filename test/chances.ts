/** Whatever a test in Node or in a page draws by lot depends on the run's seed alone, and not on the tests before it. */
import { beforeEach, inject } from 'vitest';

declare module 'vitest' {
  interface ProvidedContext {
    /** `SEED` in the environment, or else drawn anew for each run. */
    seed: number;
  }
}

const seed = inject('seed');
let random = seed;
Math.random = () => (random = (random * 48_271) % 2_147_483_647) / 2_147_483_647;
beforeEach(() => void (random = seed));
