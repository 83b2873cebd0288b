/*
 * Checks how stress marks turn into accents for RHVoice, and that a program which is absent or
 * silent ends in advice on installing it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { nativeVoice, withAccents } from './nativeVoice.ts';

afterEach(() => vi.unstubAllEnvs());

test.each([
  ['цветˈа', 'цвета́'],
  ['Формы и цветˈа', 'Формы и цвета́'],
  ['ˈяблуко', 'я́блуко'],
  ['давˈай подˈивимось!', 'дава́й поди́вимось!'],
  ['телефон', 'телефон'],
])('a stressed vowel gets an accent (%s)', (reading, text) => {
  expect(withAccents(reading)).toBe(text);
});

test.each([
  ['no RHVoice', '/nowhere/RHVoice-test'],
  ['no voice, so that RHVoice ends without a sound', 'true'],
])('with %s, an error says what to install', async (_, program) => {
  // `true` ends without any output, so the length check in `speak` throws.
  vi.stubEnv('RHVOICE', program);
  await expect(nativeVoice()).rejects.toThrow(/Install .*Elena and Natalia.*set RHVOICE/);
});
