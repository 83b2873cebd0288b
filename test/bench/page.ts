import type { Result } from './measure.ts';

declare global {
  interface Window {
    /** All measurements, once they are done. */
    benchmark: Promise<Result[]>;
  }
}

window.benchmark = import('./measure.ts').then(({ benchmark }) => benchmark());
