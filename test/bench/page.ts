import type { Result } from './measure.ts';

declare global {
  interface Window {
    /** Resolves when all measurements are done. */
    benchmark: Promise<Result[]>;
  }
}

window.benchmark = import('./measure.ts').then(({ benchmark }) => benchmark());
