import { VOICES } from '#engine/languages';
import { GrammaticalGender, type PersType } from './baseConfig.ts';

/** Languages with grammatical genders, in the order of the letters below. In all other languages, every word is "it". */
const GENDERED = ['ru', 'de', 'uk', 'es', 'fr', 'pt', 'it', 'hi'] as const;

/** Genders of each noun in the languages of `GENDERED`, with one letter for each language: "h" for he, "s" for she, "i" for it. */
const nouns: Readonly<Record<string, string>> = {
  apple: 'ihissssh',
  banana: 'hshhsssh',
  bellpepper: 'hshhhhhs',
  blackberry: 'ssssssss',
  blueberry: 'ssshshhs',
  broccoli: 'shshhhhs',
  cabbage: 'shshhhhs',
  candy: 'hhhsshhh',
  carrot: 'ssssssss',
  cauliflower: 'shsshshs',
  cheese: 'hhhhhhhh',
  chilipepper: 'hshhhshs',
  chocolate: 'hshhhhhs',
  coconut: 'hshhshhh',
  corn: 'shshhhsh',
  cucumber: 'hshhhhhh',
  daikon: 'hhhhhhhs',
  egg: 'iiihhhhh',
  eggplant: 'hshssssh',
  fig: 'hshhshhh',
  garlic: 'hhhhhhhh',
  grapes: 'hshshssh',
  icecream: 'iiihshhs',
  jelly: 'isisssss',
  lemon: 'hshhhhhh',
  mafin: 'hhhhhhhh',
  marshmallow: 'hihhshhh',
  melon: 'ssshhhhh',
  mulberry: 'sssssssh',
  mushroom: 'hhhhhhhh',
  onion: 'hssshssh',
  orange: 'hshssssh',
  pear: 'ssssssss',
  peas: 'hshhhshh',
  plum: 'sssssssh',
  pomegranate: 'hhhssssh',
  potato: 'sssssssh',
  pumpkin: 'shhssssh',
  radish: 'sishhhhs',
  raspberry: 'sssssshs',
  strawberry: 'ssssshss',
  tomato: 'hshhshhh',
  walnut: 'hshssssh',
  watermelon: 'hshssssh',
  yogurt: 'hhhhhhhh',
};

const letters: Record<string, GrammaticalGender> = { h: GrammaticalGender.He, s: GrammaticalGender.She, i: GrammaticalGender.It };

/** Returns the gender of a spoken word by voice language. Words for colours and sizes must agree with it. */
export function genders(word: string): PersType['sex'] {
  const noun = nouns[word]!;
  return Object.fromEntries([
    ...VOICES.map((language) => [language, GrammaticalGender.It]),
    ...GENDERED.map((language, i) => [language, letters[noun[i]!]!]),
  ]);
}
