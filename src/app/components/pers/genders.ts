/*
 * Answers which grammatical gender the spoken name of a character has in each voice language.
 * `NOUNS` is written for people, with a list of nouns per gender; `GENDERS` turns it around once
 * at load into a map from noun to gender for each language. `genderOf` looks up one noun in one
 * language, and `genders` collects the answers for all voices into the form that a character's
 * type stores. A new food or shape has to be added to every language that has lists, or the lookup
 * throws.
 */
import { VOICES, type VoiceLanguage } from '#engine/languages';
import { GrammaticalGender, type PersType } from './baseConfig.ts';

/**
 * Foods and shapes by the grammatical gender of their spoken names, with which colours and sizes must agree. In a language without genders, every noun
 * is "it".
 */
const NOUNS: Record<VoiceLanguage, 'it' | Partial<Record<GrammaticalGender, string>>> = {
  en: 'it',
  ru: {
    he: `banana bellpepper candy cheese chilipepper chocolate coconut cucumber daikon eggplant fig garlic grapes lemon mafin marshmallow
      mushroom onion orange peas pomegranate tomato walnut watermelon yogurt semicircle rectangle triangle square romb oval circle`,
    she: `blackberry blueberry broccoli cabbage carrot cauliflower corn melon mulberry pear plum potato pumpkin radish raspberry strawberry
      star`,
    it: 'apple egg icecream jelly heart',
  },
  ch: 'it',
  de: {
    he: 'apple broccoli cabbage candy cauliflower cheese corn daikon garlic mafin mushroom pomegranate pumpkin yogurt semicircle star circle',
    she: `banana bellpepper blackberry blueberry carrot chilipepper chocolate coconut cucumber eggplant fig grapes jelly lemon melon
      mulberry onion orange pear peas plum potato raspberry strawberry tomato walnut watermelon romb`,
    it: 'egg icecream marshmallow radish rectangle triangle square heart oval',
  },
  hi: {
    he: `apple banana candy cheese coconut corn cucumber egg eggplant fig garlic grapes lemon mafin marshmallow melon mulberry mushroom
      onion orange peas plum pomegranate potato pumpkin tomato walnut watermelon yogurt semicircle rectangle star triangle square heart romb
      oval circle`,
    she: `bellpepper blackberry blueberry broccoli cabbage carrot cauliflower chilipepper chocolate daikon icecream jelly pear radish
      raspberry strawberry`,
  },
  ms: 'it',
  uk: {
    he: `banana bellpepper candy cheese chilipepper chocolate coconut cucumber daikon eggplant fig garlic grapes lemon mafin marshmallow
      mushroom orange peas pomegranate pumpkin tomato walnut watermelon yogurt semicircle rectangle triangle square romb oval circle`,
    she: `blackberry blueberry broccoli cabbage carrot cauliflower corn melon mulberry onion pear plum potato radish raspberry strawberry
      star`,
    it: 'apple egg icecream jelly heart',
  },
  ja: 'it',
  es: {
    he: `banana bellpepper blueberry broccoli cabbage cheese chilipepper chocolate coconut corn cucumber daikon egg fig garlic icecream
      lemon mafin marshmallow melon mushroom peas radish tomato yogurt semicircle rectangle triangle square heart romb oval circle`,
    she: `apple blackberry candy carrot cauliflower eggplant grapes jelly mulberry onion orange pear plum pomegranate potato pumpkin
      raspberry strawberry walnut watermelon star`,
  },
  fr: {
    he: `bellpepper broccoli cabbage cauliflower cheese chilipepper chocolate corn cucumber daikon egg garlic grapes lemon mafin melon
      mushroom onion peas radish yogurt semicircle rectangle triangle square heart romb oval circle`,
    she: `apple banana blackberry blueberry candy carrot coconut eggplant fig icecream jelly marshmallow mulberry orange pear plum
      pomegranate potato pumpkin raspberry strawberry tomato walnut watermelon star`,
  },
  pt: {
    he: `bellpepper blueberry broccoli cabbage candy cheese chocolate coconut corn cucumber daikon egg fig garlic icecream lemon mafin
      marshmallow melon mushroom radish strawberry tomato yogurt semicircle rectangle triangle square heart romb oval circle`,
    she: `apple banana blackberry carrot cauliflower chilipepper eggplant grapes jelly mulberry onion orange pear peas plum pomegranate
      potato pumpkin raspberry walnut watermelon star`,
  },
  tr: 'it',
  it: {
    he: `bellpepper blueberry broccoli cabbage candy cauliflower cheese chilipepper chocolate coconut cucumber daikon egg fig garlic
      icecream lemon mafin marshmallow melon mushroom peas radish raspberry tomato yogurt semicircle rectangle triangle square heart romb
      oval circle`,
    she: `apple banana blackberry carrot corn eggplant grapes jelly mulberry onion orange pear plum pomegranate potato pumpkin strawberry
      walnut watermelon star`,
  },
  ko: 'it',
  id: 'it',
};

/** Gender of each noun by language. The lists are read only once, because every character asks for the gender of its name. */
const GENDERS = new Map(
  VOICES.map((language) => {
    // A language marked "it" gets an empty map, which is never consulted because `genderOf`
    // answers before the lookup. The cast is needed because `Object.entries` reduces the gender
    // keys to plain strings.
    const lists = Object.entries(NOUNS[language] === 'it' ? {} : NOUNS[language]) as [GrammaticalGender, string][];
    // Splitting on any run of whitespace matters because the longer lists wrap over several
    // indented lines; splitting on a single space would leave line breaks and empty strings among
    // the nouns. Each noun belongs in one list per language: if it stood in two, the later list
    // would win without an error.
    return [language, new Map(lists.flatMap(([gender, nouns]) => nouns.split(/\s+/).map((noun) => [noun, gender])))];
  }),
);

/**
 * Expects the bare noun as it stands in the lists, without a colour: "cabbage" is found, while
 * "cabbage_green" would throw in Russian and return "it" in English.
 */
export function genderOf(noun: string, language: VoiceLanguage): GrammaticalGender {
  // This comes before the lookup, so a language without genders accepts any noun, even one that is
  // in no list. A missing noun therefore shows up only in languages such as Russian or German.
  if (NOUNS[language] === 'it') return GrammaticalGender.It;
  // The map has an entry for each language in `VOICES`, hence the assertion; only the noun itself
  // may be absent.
  const gender = GENDERS.get(language)!.get(noun);
  // Failing here keeps a forgotten noun from silently getting a wrong gender, with which colours
  // and sizes would then agree. Since `genders` asks for all voices, one gap in one language is
  // enough to stop it, and the message names both the noun and the language.
  if (!gender) throw new Error(`genders.ts has no gender for "${noun}" in the language "${language}"`);
  return gender;
}

/** Returns the gender of a noun in each language. */
export const genders = (noun: string): PersType['sex'] =>
  Object.fromEntries(VOICES.map((language) => [language, genderOf(noun, language)])) as PersType['sex'];
