import type { Result } from './measure';

declare global {
  interface Window {
    /** All measurements, once they are done. */
    benchmark: Promise<Result[]>;
  }
}

window.benchmark = import('./measure').then(({ benchmark }) => benchmark());
