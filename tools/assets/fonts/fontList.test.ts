import { createRequire } from 'node:module';
import { Font } from 'fonteditor-core';
import { expect, test, vi } from 'vitest';
import { decompress } from 'wawoff2';
import { LOCALES, type Locale } from '#engine/languages';
import { Catalogue } from '../making/catalogue.ts';
import { buildFont, type FontRecord } from './fontFile.ts';

/** The tests build nine fonts, which takes longer than the default timeout. */
vi.setConfig({ testTimeout: 120_000 });

function lettersOf(font: Uint8Array): string[] {
  const { glyf } = Font.create(Buffer.from(font), { type: 'ttf' }).get();
  return glyf.flatMap((glyph) => glyph.unicode ?? []).map((code) => String.fromCodePoint(code));
}

test('the common file of a font and that of the language together have every letter of the texts', async () => {
  const catalogue = await Catalogue.read();
  const record = (path: string) => catalogue.jobs.get(path)?.record;
  const lettersIn = async (path: string) => {
    const font = record(path) as FontRecord | undefined;
    if (!font) return [];
    return lettersOf(await decompress(await buildFont({ ...font, own: undefined })));
  };
  const common = await lettersIn('fonts/quib_round_bold.woff2');
  const missing = async (locale: Locale) => {
    const letters = new Set([...common, ...(await lettersIn(`fonts/quib_round_bold.${locale}.woff2`))]);
    const texts = Object.values(record(`localizations/zs2/${locale}.json`) as Record<string, string>);
    return [...texts.join('').replace(/\s/g, '')].filter((letter) => !letters.has(letter));
  };
  for (const locale of LOCALES) expect(await missing(locale), locale).toEqual([]);
});

test('letters that an own font has are left out, so that the app shows those of the own font', async () => {
  const own = { file: createRequire(import.meta.url).resolve('@fontsource/jua/files/jua-latin-400-normal.woff2'), hash: '' };
  const file = await buildFont({
    family: 'Any',
    letters: 'aя',
    sources: [
      ['baloo-2', 'latin', 800],
      ['m-plus-rounded-1c', 'cyrillic', 800],
    ],
    own,
  });
  expect(lettersOf(await decompress(file))).toEqual([' ', '¦', 'я']);
});

test('a letter that no font has causes an error', async () => {
  await expect(buildFont({ family: 'Any', letters: 'aع', sources: [['baloo-2', 'latin', 800]] })).rejects.toThrow('"ع"');
});
