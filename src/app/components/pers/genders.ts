import { GrammaticalGender, type PersType } from './baseConfig';

/** Seven letters for a word: he, she or it in the gendered languages. */
export type Nouns = Readonly<Record<string, string>>;

/** Languages whose nouns have genders, in the order of the letters below; in the others every word is "it". */
const GENDERED = ['ru', 'de', 'uk', 'es', 'fr', 'pt', 'it'] as const;
const UNGENDERED = ['en', 'ch', 'hi', 'ms', 'ja', 'tr', 'ko', 'id'] as const;

const nouns: Nouns = {
  apple: 'ihissss',
  banana: 'hshhsss',
  bellpepper: 'hshhhhh',
  blackberry: 'ssshhsh',
  blueberry: 'ssssssh',
  broccoli: 'hhhhhhh',
  cabbage: 'shshhsh',
  candy: 'hihhhhh',
  carrot: 'sssssss',
  cauliflower: 'shshhhh',
  cheese: 'hhhhhhh',
  chilipepper: 'hshshsh',
  chocolate: 'hshhhhh',
  coconut: 'hshhhhh',
  corn: 'shshhhs',
  cucumber: 'hshhhhh',
  daikon: 'hihhhhs',
  egg: 'iiihhhh',
  eggplant: 'hshssss',
  fig: 'hshhshh',
  garlic: 'hhhhhhh',
  grapes: 'hihshhs',
  icecream: 'iiihshh',
  jelly: 'isissss',
  lemon: 'hshhhhh',
  mafin: 'hhhshhh',
  marshmallow: 'hihshhh',
  melon: 'ssshshs',
  mulberry: 'sisssss',
  mushroom: 'hhhhhhh',
  onion: 'hssshss',
  orange: 'hshssss',
  pear: 'sssssss',
  peas: 'hhhhhhh',
  plum: 'sssssss',
  pomegranate: 'hhhssss',
  potato: 'sssssss',
  pumpkin: 'shsssss',
  radish: 'sisshhh',
  raspberry: 'sissssh',
  strawberry: 'ssssshs',
  tomato: 'hshhshh',
  walnut: 'hihssss',
  watermelon: 'hihshhh',
  yogurt: 'hhhhhhh',
};

const letters: Record<string, GrammaticalGender> = { h: GrammaticalGender.He, s: GrammaticalGender.She, i: GrammaticalGender.It };

/** The gender of a spoken word by voice language; it decides which colour and size words go with it. */
export function genders(word: string, special?: Nouns): PersType['sex'] {
  const noun = special?.[word] ?? nouns[word]!;
  return Object.fromEntries([
    ...UNGENDERED.map((language) => [language, GrammaticalGender.It]),
    ...GENDERED.map((language, i) => [language, letters[noun[i]!]!]),
  ]);
}
