import { expect, test, vi } from 'vitest';
import { makePack } from '#test/files';
import { Files } from './files.ts';
import { Fonts } from './fonts.ts';

const faces = () => [...document.fonts].filter(({ family }) => family === 'Round');

test('a font is loaded once, with the letters of the language, which are used before those of other languages', async () => {
  const font = Files.bytes('/node_modules/@fontsource/jua/files/jua-latin-400-normal.woff2');
  await Files.openPack(await makePack({ 'round.woff2': font, 'round.ja.woff2': font, 'round.zh-cn.woff2': font }));
  await Fonts.setLanguage('ja');
  await Fonts.add('Round', 'round.woff2');
  await Fonts.add('Round', 'round.woff2');
  expect(faces()).toHaveLength(2);
  const japanese = faces().at(-1);
  await Fonts.setLanguage('zh-cn');
  expect([faces().length, faces().at(-1) === japanese]).toEqual([3, false]);
  await Fonts.setLanguage('ja');
  expect([faces().length, faces().at(-1) === japanese]).toEqual([3, true]);
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  await Fonts.setLanguage('ko');
  expect(report.mock.calls).toEqual([[expect.stringContaining('round.ko.woff2')]]);
  await Fonts.setLanguage('de');
  expect(report).toHaveBeenCalledOnce();
  await Fonts.add('Figures', 'round.woff2');
  expect([...document.fonts].map(({ family }) => family)).toContain('Figures');
});
