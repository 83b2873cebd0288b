/*
 * Checks speech with the real eSpeak engine, from the spelling of a phrase to its samples. Some
 * cases go through one shared speaker, which refuses phrases that a voice would misread. Others
 * call the engine or the respelling of words directly, so that a failure points to one of these
 * steps.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import type { VoiceLanguage } from '../art.ts';
import { RATE } from '../sound/samples.ts';
import { espeak } from './espeak.ts';
import { readerOf } from './readings.ts';
import { type Speaker, speaker } from './voice.ts';

vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 });

/**
 * The tests share this speaker, so what one phrase leaves behind in the engine could reach the
 * next.
 */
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
  // Only the common start of the message is compared, not the reason after it. "穷" passes the
  // check of the script and is refused for its sounds, whereas "林檎" is refused before the engine
  // is asked.
  expect(() => voices.say(word, language)).toThrow(`the voice for "${language}" cannot read "${word}"`);
});

// Words are cut at apostrophes, so "That's" gives "That" and "s". Single letters must skip the
// comparison with spelled letters, since they would equal themselves.
test('short words and words of one letter are read', () => {
  for (const [language, word] of [
    ['en', "That's it"],
    ['uk', "п'ять"],
    ['uk', 'Ой!'],
    ['pt', 'é igual a'],
    ['hi', 'आलू'],
  ] as const) {
    expect(voices.read(word, language)).not.toBe('');
  }
});

test.each([
  ['uk', 'помідˈор', 'pomiːdˈor'],
  ['de', 'Karˈotte', 'karˈɔtə'],
  ['cmn', '熊猫', 'ɕˈonɡɜ mˈɑu5'],
])('eSpeak stresses the marked syllable, and reads syllables for which it has no rule (%s: %s)', async (voice, word, sounds) => {
  // The engine takes its own voice names here, such as "cmn" for "ch", and no respelling comes
  // before it.
  expect((await espeak())(voice).sounds(word)).toBe(sounds);
});

test.each([
  ['Bunte KEKSE', 'Bunte Keeksse'],
  ['Plus de poids !', 'plusse de poids !'],
  ['est plus grand que', 'est plus grand que'],
  ['surplus', 'surplus'],
  ['до п’яти', 'до пйатˈи'],
])('a word that would be misread is respelled, but not inside other words (%s)', (phrase, reading) => {
  // The longer entry "plus grand" maps to itself, which protects it from the entry "plus".
  expect(readerOf("Kekse = Keeksse, plus = plusse, plus grand = plus grand, п'яти = пйатˈи")(phrase)).toBe(reading);
});

test('in a language without spaces, a word is also respelled beside other letters', () => {
  expect(readerOf('いのは = いのわ', false)('たりないのは だれ？')).toBe('たりないのわ だれ？');
});

test('the reading of a whole sentence applies to it, whatever signs and apostrophes it has', () => {
  const read = readerOf('Wer fehlt? = Weer fehlt?, Los (jetzt)! = Loos jetzt!, wie geht’s = wie geets');
  // An entry without a final sign leaves that of the phrase in place: "Wie geht's?" keeps its
  // question mark.
  expect(['Wer fehlt?', 'Los (jetzt)!', "Wie geht's?"].map(read)).toEqual(['Weer fehlt?', 'Loos jetzt!', 'wie geets?']);
});

test('a phrase with several clauses is read completely', () => {
  const clauses = ['Uno,', 'due,', 'tre:', 'via!', 'Togline qualcuno!'];
  // The phonetic symbols have one line for each clause, so a clause that is dropped or merged
  // changes the list.
  expect(voices.read(clauses.join(' '), 'it').split('\n')).toEqual(clauses.map((clause) => voices.read(clause, 'it')));
});

test('a word always sounds the same, begins without silence and is as loud as other words', () => {
  const first = voices.say('яблоко', 'ru');
  // A phrase in another voice comes between the two, to show that the engine carries nothing over.
  voices.say('Kartoffel', 'de');
  expect(voices.say('яблоко', 'ru')).toEqual(first);

  for (const [word, language] of [
    ['pumpkin', 'en'],
    ['яблоко', 'ru'],
    ['すいか', 'ja'],
  ] as const) {
    const samples = voices.say(word, language);
    // This is the root mean square of the samples between two times in seconds.
    const loudness = (from: number, to: number) => Math.hypot(...samples.subarray(from * RATE, to * RATE)) / Math.sqrt((to - from) * RATE);
    expect(loudness(0, 0.15)).toBeGreaterThan(0.01);
    // With one decimal, the difference must be below 0.05, so values between 0.09 and 0.19 pass.
    expect(loudness(0, samples.length / RATE)).toBeCloseTo(0.14, 1);
  }
});
