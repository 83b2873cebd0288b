/*
 * Logs one error 800 times and then another under the same message, because counts are kept per
 * message and error text.
 */
import { expect, test, vi } from 'vitest';
import { logRepeated } from './repeatedErrors.ts';

test('an error that occurs in every frame is logged only a few times, with its count', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const error = new Error('no cart');
  for (let frame = 0; frame < 800; frame++) logRepeated('A step failed', error);
  logRepeated('A step failed', new Error('no horse'));
  // Of the 800 calls, only 1, 10 and 100 are powers of ten.
  expect(log.mock.calls).toEqual([
    ['A step failed:', error],
    ['A step failed (10 times so far):', error],
    ['A step failed (100 times so far):', error],
    ['A step failed:', new Error('no horse')],
  ]);
});
