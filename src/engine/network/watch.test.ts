import { afterEach, beforeEach, expect, test, vi } from 'vitest';

let Watch: typeof import('./watch.ts').Watch;

beforeEach(async () => {
  vi.stubEnv('DEV', false);
  vi.resetModules();
  ({ Watch } = await import('./watch.ts'));
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test('a slow request and one that waits behind it continue; one that has stopped in the middle is cancelled', () => {
  const givenUp: string[] = [];
  const [slow, , stopped] = ['slow', 'waiting', 'stopped'].map((name) => new Watch(() => givenUp.push(name)));
  stopped!.progress();
  for (let i = 0; i < 10; i++) {
    vi.advanceTimersByTime(8000);
    slow!.progress();
  }
  expect(givenUp).toEqual(['stopped']);
  slow!.end();
  vi.advanceTimersByTime(60_000);
  expect(givenUp).toEqual(['stopped', 'waiting']);
});
