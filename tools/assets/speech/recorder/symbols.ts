/** Converts readings to the phonetic symbols that the model was trained on. */
import type { VoiceLanguage } from '../../art.ts';

type Replacements = readonly (readonly [found: string | RegExp, instead: string])[];

const replaced = (text: string, replacements: Replacements): string =>
  replacements.reduce((rest, [found, instead]) => rest.replaceAll(found, instead), text);

/** Replacements for both Malay and Indonesian. */
const MALAY: Replacements = [
  // In some readings, a prefix is a word of its own, because eSpeak would otherwise misread the vowel after it.
  [/(?<!\S)kə (?=ə)/g, 'kə'],
  ['pəɹ ', 'pər'],
  [/ɛ(?!\s|$)/g, 'e'],
];

/** Differences from eSpeak's symbols. Those of the language are applied first, then the shared ones. */
const OWN: Partial<Record<VoiceLanguage, Replacements>> = {
  en: [
    ['aɪ', 'I'],
    ['aʊ', 'W'],
    ['eɪ', 'A'],
    ['ɔɪ', 'Y'],
    ['oʊ', 'O'],
    ['əʊ', 'Q'],
    [/ɚɹ?/g, 'əɹ'],
    ['ɜː', 'ɜɹ'],
    ['ɪə', 'iə'],
    ['ː', ''],
    ['r', 'ɹ'],
    ['ɐ', 'ə'],
    ['ɾ', 'T'],
    ['ʔ', 't'],
    ['o', 'ɔ'],
    ['tˈu', 'tʰˈu'],
  ],
  pt: [
    ['ɾə', 'ɾ'],
    ['y', 'i'],
  ],
  hi: [
    ['r.', 'ɽ'],
    // eSpeak shortens nasal vowels and unstressed "ई" and "ऊ". The short vowels have symbols of their own.
    [/([aeiouɛ]\u0303|[iu](?!\u0303))(?!ː)/g, '$1ː'],
    ['pːj', 'pj'],
  ],
  ms: [
    ...MALAY,
    [/ˈə([^aeiouɛɔə ]+)(?=[aeiouɛɔ])/g, 'ə$1ˈ'],
    ['ɾr', 'r'],
    ['ʔ', 'k'],
    // eSpeak lowers "i" and "u" in the last syllable, which makes the words harder to understand.
    [/(?<=[aiuəɪ][^aeiouəɔ\s]*)e(?=[^aeiouəɔ\s]+(\s|$))/g, 'i'],
    [/(?<=[aiuəɪ][^aeiouəɔ\s]*)o(?=[^aeiouəɔ\s]+(\s|$))/g, 'u'],
  ],
  id: MALAY,
  de: [
    ['ɔø', 'ɔɪ'],
    ['ʏ', 'y'],
    ['ɜ', 'ɐ'],
    // The model also knows "ʁ", but swallows it after other consonants.
    ['r', 'ɾ'],
    ['ɑː', 'aː'],
    [/(?<!ˈ)aː(?!\S)/g, 'a'],
    // Aspirated consonants are easier to understand at the start of a word, except before a short i.
    [/(?<!\S)[ptk](?=ˈ[aɑeiouyøœɔɛʊ])/g, '$&ʰ'],
    [/xt(?!\S)/g, 'xtʰ'],
    [/(?<!\S)ts/g, 'tsʰ'],
    ['aʊ', 'au'],
    ['kv', 'kw'],
    ['ʊɐ', 'ʊɾ'],
  ],
  es: [['jj', 'ʝ']],
  fr: [[/y(?=ˈ?i)/g, 'ɥ']],
  tr: [
    ['ø', 'y'],
    ['ɯ', 'ɨ'],
    ['r', 'ɾ'],
    ['ɫ', 'l'],
    ['æ', 'ɛ'],
    ['ɪ', 'i'],
    ['ʊ', 'u'],
    ['ɟ', 'ɡ'],
    ['c', 'k'],
  ],
  ko: [
    [/([ptk])h/g, '$1ʰ'],
    [/t[ʃɕ]h/g, 'ʨʰ'],
    ['d-', 't'],
    [/(?<=^[ˈˌ]?| [ˈˌ]?)ɡ/g, 'k'],
    [/(?<=^[ˈˌ]?| [ˈˌ]?)d(?!ʑ)/g, 't'],
    [/q-|q(?![ˈˌ]?[aeiouwjɐɛɯʌ])/g, 'k'],
    ['q', 'ɡ'],
    ['ɐ', 'a'],
    ['ɫ', 'l'],
    [/s-?(?=[ˈˌ]?[ij])/g, 'ɕ'],
    // The particle "의" sounds like "에".
    [/ɯj(?= )/g, 'e'],
  ],
  ja: [
    [/ũ(?=ˈ?[bpm])/g, 'm'],
    ['ũ', 'ɴ'],
    ['ä', 'a'],
    [/[\u031eᵝ]/g, ''],
    ['ɽ', 'ɾ'],
    [/([aeiouɯ])(ˈ?)\1/g, '$2$1ː'],
    // eSpeak stresses the nasal instead of the vowel before it.
    [/([aeiouɯ])ˈ(?=ɴ|m[bpm])/g, 'ˈ$1'],
    [/([kɡsɕtdpb])(?=ˈ?\1)/g, 'ʔ'],
  ],
};
const SHARED: Replacements = [
  ['\n', ', '],
  ['g', 'ɡ'],
  ['-', ''],
  ['tʃ', 'ʧ'],
  ['dʒ', 'ʤ'],
  ['ts', 'ʦ'],
  ['dz', 'ʣ'],
  ['tɕ', 'ʨ'],
  ['dʑ', 'ʥ'],
];

/** Converts eSpeak's symbols. */
export const fromSounds = (sounds: string, language: VoiceLanguage): string => replaced(sounds, [...(OWN[language] ?? []), ...SHARED]);

const INITIALS: Record<string, string> = {
  b: 'p',
  p: 'pʰ',
  m: 'm',
  f: 'f',
  d: 't',
  t: 'tʰ',
  n: 'n',
  l: 'l',
  g: 'k',
  k: 'kʰ',
  h: 'x',
  j: 'ʨ',
  q: 'ʨʰ',
  x: 'ɕ',
  zh: 'ꭧ',
  ch: 'ꭧʰ',
  sh: 'ʂ',
  r: 'ɻ',
  z: 'ʦ',
  c: 'ʦʰ',
  s: 's',
};

/** Undoes pinyin's abbreviated finals, and its spelling of syllables without an initial. */
const IN_FULL: Replacements = [
  [/^yu/g, 'ü'],
  [/^yi?/g, 'i'],
  [/^wu?/g, 'u'],
  [/^([jqx])u/g, '$1ü'],
  ['ui', 'uei'],
  ['iu', 'iou'],
  ['un', 'uen'],
  // The usual vowel makes "se" sound like "suo".
  [/^se(?=\d)/g, 'sə'],
];

/** Symbols of the finals that the rules in `fromSyllable` do not cover. */
const FINALS: Record<string, string> = {
  ao: 'au',
  e: 'ɤ',
  en: 'ən',
  eng: 'əŋ',
  er: 'aɚ',
  ian: 'jɛn',
  iao: 'jau',
  iong: 'jʊŋ',
  o: 'wo',
  ong: 'ʊŋ',
  uen: 'wən',
  ueng: 'wəŋ',
  ü: 'y',
  üan: 'ɥɛn',
  üe: 'ɥe',
  ün: 'yn',
};

const TONES = ['', '→', '↗', '↓', '↘'];

/** Converts Chinese in pinyin with numbered tones, such as "xiao3 gou3", syllable by syllable. */
export const fromPinyin = (pinyin: string): string[] =>
  // A third tone before another third tone is spoken as the second. The model does this itself, but not in a doubled syllable.
  pinyin
    .replace(/([^\d ]+)3(?= \1[3])/g, (_, syllable) => `${syllable}2`)
    .split(' ')
    .map(fromSyllable);

function fromSyllable(syllable: string): string {
  const [, initial = '', final, tone] = /^([zcs]h|[bpmfdtnlgkhjqxrzcs])?(\D+)(\d)$/.exec(replaced(syllable, IN_FULL))!;
  const isBuzz = final === 'i' && /^([zcs]h?|r)$/.test(initial);
  const sounds = isBuzz
    ? 'ɨ'
    : (FINALS[final!] ??
      final!
        .replace('ng', 'ŋ')
        .replace(/^i(?=[aeo])/, 'j')
        .replace(/^u(?=[aeo])/, 'w'));
  // The tone follows the vowel.
  return (INITIALS[initial] ?? '') + sounds.replace(/(?=[nŋ]?$)/, TONES[Number(tone)]!);
}
