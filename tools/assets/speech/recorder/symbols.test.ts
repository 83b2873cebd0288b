/*
 * Checks that eSpeak's sounds and numbered pinyin become the model's symbols, one sample phrase
 * for each rule or exception.
 */
import { expect, test } from 'vitest';
import type { VoiceLanguage } from '../../art.ts';
import { fromPinyin, fromSounds } from './symbols.ts';

test.each<[VoiceLanguage, string, string]>([
  ['de', 'kˈatsə', 'kʰˈaʦə'],
  ['de', 'ɡˈuːt ɡəmˈaxt', 'ɡˈuːt ɡəmˈaxtʰ'],
  ['de', 'hʊrˈɑː', 'hʊɾˈaː'],
  ['de', 'pˈɪtsɑː fyːɾ tsvˈaɪ', 'pˈɪʦa fyːɾ ʦʰvˈaɪ'],
  ['fr', 'œ̃ yitjˈɛm', 'œ̃ ɥitjˈɛm'],
  ['hi', 'bˈʌr.i', 'bˈʌɽiː'],
  ['hi', 'bˈɪlli', 'bˈɪlliː'],
  ['ja', 'te̞ˈũbiɴ', 'tˈembiɴ'],
  ['ja', 'kˈɯᵝkkiː', 'kˈɯʔkiː'],
  ['ko', 'sˈɐmbunˌɯj ˈiɫ', 'sˈambunˌe ˈil'],
  ['ms', 'kˈubes', 'kˈubis'],
  ['ms', 'kˈosoŋ', 'kˈosoŋ'],
  ['ms', 'sˈatu pəɹ əmpˈat', 'sˈatu pərəmpˈat'],
])("%s: eSpeak's %s becomes %s", (language, sounds, symbols) => {
  expect(fromSounds(sounds, language)).toBe(symbols);
});

test('the first of two third tones changes in a doubled Chinese syllable only', () => {
  // The second "xiao3" stays a third tone although "gou3" follows, because the pattern needs the
  // same syllable twice.
  expect(fromPinyin('xiao3 xiao3 gou3')).toEqual(['ɕjau↗', 'ɕjau↓', 'kou↓']);
});
