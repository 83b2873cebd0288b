import { beforeAll, expect, test, vi } from 'vitest';
import type { VoiceLanguage } from '../art.ts';
import { type Speaker, speaker } from './voice.ts';

/** Two engines are compiled. */
vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 });

let voices: Speaker;
beforeAll(async () => {
  voices = await speaker();
});

test.each<[string, VoiceLanguage, string]>([
  ['an abbreviation', 'en', 'TV'],
  ['an abbreviation', 'ru', 'ТВ'],
  ['Chinese signs in a Japanese word', 'ja', '林檎'],
  ['a word of another language', 'uk', 'apple'],
  ['a sign that the engine does not know', 'ch', '穷'],
  ['nothing', 'fr', ''],
])('%s stops the build, and the message names word and language (%s)', async (_, language, word) => {
  await expect(voices.say(word, language)).rejects.toThrow(`the voice for "${language}" cannot read "${word}"`);
});

test('short words, letters that are words, and marked stresses are read as they should be', () => {
  for (const [language, word] of [
    ['en', "That's it"],
    ['uk', "п'ять"],
    ['uk', 'Ой!'],
    ['pt', 'é igual a'],
    ['hi', 'आलू'],
  ] as const) {
    expect(voices.read(word, language)).not.toBe('');
  }
  expect(voices.read('помідор', 'uk')).toBe('pomˈiːdor');
  expect(voices.read('помідˈор', 'uk')).toBe('pomiːdˈor');
  expect(voices.read('熊猫', 'ch')).toBe('ɕˈonɡɜ mˈɑu5');
  expect(voices.read('Karˈotte', 'de')).toBe('karˈɔtə');
});

test('what stands behind a comma, a colon or a full stop is read like the rest', () => {
  const clauses = ['Uno,', 'due,', 'tre:', 'via!', 'Togline qualcuno!'];
  expect(voices.read(clauses.join(' '), 'it').split('\n')).toEqual(clauses.map((clause) => voices.read(clause, 'it')));
});

test('a word always sounds the same, begins at once and is as loud as others', async () => {
  const first = await voices.say('яблоко', 'ru');
  await voices.say('Kartoffel', 'de');
  expect(await voices.say('яблоко', 'ru')).toEqual(first);

  for (const [word, language] of [
    ['pumpkin', 'en'],
    ['яблоко', 'ru'],
    ['すいか', 'ja'],
  ] as const) {
    const { samples, rate } = await voices.say(word, language);
    const loudness = (from: number, to: number) => Math.hypot(...samples.subarray(from * rate, to * rate)) / Math.sqrt((to - from) * rate);
    expect(loudness(0, 0.15)).toBeGreaterThan(0.01);
    expect(loudness(0, samples.length / rate)).toBeCloseTo(0.14, 1);
  }
});
