import { beforeAll, expect, test, vi } from 'vitest';
import type { VoiceLanguage } from '../art.ts';
import { RATE } from '../sound/samples.ts';
import { readerOf, readingOf } from './readings.ts';
import { type Speaker, speaker } from './voice.ts';

vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 });

let voices: Speaker;
beforeAll(async () => {
  voices = await speaker();
});

test.each<[string, VoiceLanguage, string]>([
  ['an abbreviation', 'en', 'TV'],
  ['an abbreviation', 'ru', 'ТВ'],
  ['Chinese characters in a Japanese word', 'ja', '林檎'],
  ['a word of another language', 'uk', 'apple'],
  ['a character that the engine does not know', 'ch', '穷'],
  ['an empty phrase', 'fr', ''],
])('%s is an error, and the message has the word and the language (%s)', (_, language, word) => {
  expect(() => voices.say(word, language)).toThrow(`the voice for "${language}" cannot read "${word}"`);
});

test('short words, words of one letter and marked stresses are read correctly', () => {
  for (const [language, word] of [
    ['en', "That's it"],
    ['uk', "п'ять"],
    ['uk', 'Ой!'],
    ['pt', 'é igual a'],
    ['hi', 'आलू'],
  ] as const) {
    expect(voices.read(word, language)).not.toBe('');
  }
  expect(voices.read('помідор', 'uk')).toBe('pomiːdˈor');
  expect(voices.read('熊猫', 'ch')).toBe('ɕˈonɡɜ mˈɑu5');
  expect(voices.read('Karotte', 'de')).toBe('karˈɔtə');
});

test.each<[VoiceLanguage, string, string]>([
  ['de', 'Bunte KEKSE', 'Bunte Keeksse'],
  ['fr', 'Plus de poids !', 'plusse de poids !'],
  ['fr', 'est plus grand que', 'est plus grand que'],
  ['fr', 'surplus', 'surplus'],
  ['uk', 'до п’яти', 'до пйатˈи'],
  ['ja', 'たりないのは だれ？', 'たりないのわ だれ？'],
  ['ja', 'まほうのはたけ', 'まほうのはたけ'],
])('a word that would be misread is respelled, but not inside other words (%s: %s)', (language, phrase, reading) => {
  expect(readingOf(phrase, language)).toBe(reading);
});

test('the reading of a whole sentence applies to it, whatever signs and apostrophes it has', () => {
  const read = readerOf('Wer fehlt? = Weer fehlt?, Los (jetzt)! = Loos jetzt!, wie geht’s = wie geets');
  expect(['Wer fehlt?', 'Los (jetzt)!', "Wie geht's?"].map(read)).toEqual(['Weer fehlt?', 'Loos jetzt!', 'wie geets?']);
});

test('a phrase with several clauses is read completely', () => {
  const clauses = ['Uno,', 'due,', 'tre:', 'via!', 'Togline qualcuno!'];
  expect(voices.read(clauses.join(' '), 'it').split('\n')).toEqual(clauses.map((clause) => voices.read(clause, 'it')));
});

test('a word always sounds the same, begins without silence and is as loud as other words', () => {
  const first = voices.say('яблоко', 'ru');
  voices.say('Kartoffel', 'de');
  expect(voices.say('яблоко', 'ru')).toEqual(first);

  for (const [word, language] of [
    ['pumpkin', 'en'],
    ['яблоко', 'ru'],
    ['すいか', 'ja'],
  ] as const) {
    const samples = voices.say(word, language);
    const loudness = (from: number, to: number) => Math.hypot(...samples.subarray(from * RATE, to * RATE)) / Math.sqrt((to - from) * RATE);
    expect(loudness(0, 0.15)).toBeGreaterThan(0.01);
    expect(loudness(0, samples.length / RATE)).toBeCloseTo(0.14, 1);
  }
});
