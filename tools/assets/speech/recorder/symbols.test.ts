import { beforeAll, expect, test, vi } from 'vitest';
import type { VoiceLanguage } from '../../art.ts';
import { type Speaker, speaker } from '../voice.ts';
import { fromPinyin, fromSounds } from './symbols.ts';

vi.setConfig({ hookTimeout: 60_000 });

let voices: Speaker;
beforeAll(async () => {
  voices = await speaker();
});

test.each<[VoiceLanguage, string, string]>([
  ['de', 'Katze', 'kʰˈaʦə'],
  ['de', 'Gut gemacht!', 'ɡˈuːt ɡəmˈaxtʰ'],
  ['de', 'Hurra!', 'hʊɾˈaː'],
  ['de', 'Pizza für zwei', 'pˈɪʦa fyːɾ ʦʰvˈaɪ'],
  ['fr', 'un huitième', 'œ̃ ɥitjˈɛm'],
  ['hi', 'बड़ी', 'bˈʌɽiː'],
  ['hi', 'बिल्ली', 'bˈɪlliː'],
  ['ja', 'てんびん', 'tˈembiɴ'],
  ['ja', 'クッキー', 'kˈɯʔkiː'],
  ['ko', '삼분의 일', 'sˈambunˌe ˈil'],
  ['ms', 'kubis', 'kˈubis'],
  ['ms', 'kosong', 'kˈosoŋ'],
  ['ms', 'satu perempat', 'sˈatu pərəmpˈat'],
  ['ru', 'синий', 'sˈinij'],
  ['ru', 'десять', 'dʲˈesʲat'],
  ['ru', 'Пицца', 'pʲˈiʦʦa'],
  ['uk', 'квадрат', 'kvadrˈat'],
  ['uk', 'гриб', 'ɣrˈɪb'],
])('%s: "%s" has the sounds %s', (language, phrase, symbols) => {
  expect(fromSounds(voices.read(phrase, language), language)).toBe(symbols);
});

test('the first of two third tones changes in a doubled Chinese syllable only', () => {
  expect(fromPinyin('xiao3 xiao3 gou3')).toEqual(['ɕjau↗', 'ɕjau↓', 'kou↓']);
});
