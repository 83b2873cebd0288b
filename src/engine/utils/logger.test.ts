/*
 * Logs errors to a mocked console, first without a phone and then with one, to check which part of
 * a message reaches each.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Logger } from './logger.ts';

afterEach(() => {
  globalThis.phone = undefined;
  vi.restoreAllMocks();
});

test("messages go to the console with their values, and to the phone's crash log without them", () => {
  const crashLog = { log: vi.fn(), error: vi.fn() };
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  Logger.error('No phone', 1);
  globalThis.phone = { platformId: 'android', crashLog };
  Logger.error('Broken', { file: 'a' });
  expect(error.mock.calls).toEqual([
    ['No phone', 1],
    ['Broken', { file: 'a' }],
  ]);
  expect([crashLog.error.mock.calls, crashLog.log.mock.calls]).toEqual([[['Broken']], []]);

  // The prefix is module state that `afterEach` does not reset, so it also applies to tests added
  // below.
  Logger.init('game');
  Logger.error('Broken');
  expect(error.mock.lastCall![0]).toBe('%c[game]: %cBroken');
});
