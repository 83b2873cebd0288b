import { Container, Text } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { makePack } from '#test/files';
import { Game } from '../game/index.ts';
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

test('texts that have been drawn with another font are drawn again when their font arrives', async () => {
  const text = new Text({ text: 'Hello' });
  Game.stage = new Container({ children: [new Container({ children: [text] })] }) as never;
  const draw = vi.fn();
  text.style.on('update', draw);
  await Fonts.add('Late', '/node_modules/@fontsource/jua/files/jua-latin-400-normal.woff2');
  expect(draw).toHaveBeenCalled();
});

test('a font that arrives only at the third request has its letters once', async () => {
  const font = Files.bytes('/node_modules/@fontsource/jua/files/jua-latin-400-normal.woff2');
  await Files.openPack(await makePack({ 'slow.woff2': font, 'slow.ja.woff2': font }));
  await Fonts.setLanguage('ja');
  const lost = async () => Promise.reject(new Error('No answer'));
  for (let i = 0; i < 2; i++) await expect(Fonts.add('Slow', 'slow.woff2', lost)).rejects.toThrow('No answer');
  await Fonts.add('Slow', 'slow.woff2');
  expect([...document.fonts].filter(({ family }) => family === 'Slow')).toHaveLength(2);
});

test('while nothing arrives, only the letters of the last choice are requested again', async () => {
  await Fonts.setLanguage('de');
  await Fonts.add('Lonely', '/node_modules/@fontsource/jua/files/jua-latin-400-normal.woff');
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const request = vi.spyOn(Files, 'bytes').mockRejectedValue(new Error('No answer'));
  for (const language of ['hi', 'ko', 'hi']) void Fonts.setLanguage(language);
  request.mockClear();
  await vi.advanceTimersByTimeAsync(2000);
  vi.useRealTimers();
  expect(request.mock.calls.flat().filter((url) => /\.(hi|ko)\.woff$/.test(url))).toEqual(Array(2).fill(expect.stringContaining('.hi.')));
});
