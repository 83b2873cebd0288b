/** The languages of the app. The workshop reads them in Node, so this file imports nothing. */

/** Every written language with the voice that reads it; both Chinese ones share a voice. */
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

/** A written language: its table of texts has this name. */
export type Locale = keyof typeof VOICE_OF;
/** A spoken language: the folders of its words have this name. */
export type VoiceLanguage = (typeof VOICE_OF)[Locale];

export const LOCALES = Object.keys(VOICE_OF) as readonly Locale[];
export const VOICES: readonly VoiceLanguage[] = [...new Set(Object.values(VOICE_OF))];

export const isLocale = (language: string): language is Locale => Object.hasOwn(VOICE_OF, language);

export const voiceOf = (locale: Locale): VoiceLanguage => VOICE_OF[locale];

/** Languages whose letters are in a file of their own beside each font: "font.woff2", "font.ja.woff2". */
export const OWN_LETTERS = ['ru-ru', 'uk', 'hi', 'ja', 'ko', 'zh-cn', 'zh-TW'] as const satisfies readonly Locale[];
