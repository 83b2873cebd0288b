/** Languages of the app. This module must not import anything, because the asset tools load it in Node. */

/** Voice for each written language, in the order of the settings. Both kinds of Chinese use the same voice. */
const VOICE_OF = {
  'en-us': 'en',
  'ru-ru': 'ru',
  'zh-cn': 'ch',
  de: 'de',
  hi: 'hi',
  ms: 'ms',
  'zh-TW': 'ch',
  uk: 'uk',
  ja: 'ja',
  'es-MX': 'es',
  fr: 'fr',
  'pt-BR': 'pt',
  tr: 'tr',
  it: 'it',
  ko: 'ko',
  id: 'id',
} as const;

/** A written language. The file with its texts has this name. */
export type Locale = keyof typeof VOICE_OF;
/** A spoken language. Its folders of recorded words have this name. */
export type VoiceLanguage = (typeof VOICE_OF)[Locale];

export const LOCALES = Object.keys(VOICE_OF) as readonly Locale[];
export const VOICES: readonly VoiceLanguage[] = [...new Set(Object.values(VOICE_OF))];

export const isLocale = (language: string): language is Locale => Object.hasOwn(VOICE_OF, language);

export const voiceOf = (locale: Locale): VoiceLanguage => VOICE_OF[locale];

/** Languages with an additional font file. For example, "font.ja.woff2" contains the Japanese characters that "font.woff2" lacks. */
export const OWN_LETTERS = ['ru-ru', 'uk', 'hi', 'ja', 'ko', 'zh-cn', 'zh-TW'] as const satisfies readonly Locale[];

/** Languages in which the noun precedes its colour or size, such as French: "pomme rouge". */
export const NOUN_FIRST: readonly VoiceLanguage[] = ['ms', 'id', 'es', 'fr', 'it', 'pt'];
