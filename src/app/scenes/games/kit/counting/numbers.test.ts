/*
 * Checks which recording is queued for a number, using a stub loader that notes the URL under each
 * sound key. The key stays `number_6` in every case, so only the file depends on the language and
 * on `readOut`.
 */
import { expect, test } from 'vitest';
import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import { preloadNumbers } from './numbers.ts';

test.each([
  { language: 'ko', readOut: true, file: 'ko/digit_6.mp3' },
  { language: 'ko', readOut: false, file: 'ko/6.mp3' },
  { language: 'de', readOut: true, file: 'de/6.mp3' },
] as const)('only Korean has different words for reading out digits and for counting: %o', ({ language, readOut, file }) => {
  Localization.lang = language;
  const files: Record<string, string> = {};
  const loader = { addPack() {}, addSound: (key: string, url: string) => (files[key] = url) };
  preloadNumbers([6], loader as unknown as Loader, { readOut });
  expect(files).toEqual({ number_6: `static/audio/shared/numbers/${file}` });
});
