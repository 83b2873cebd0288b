import { Game } from './game';
import { Files } from './network/files';
import { Fonts } from './network/fonts';
import { PrefsKeys } from './prefs/prefsKeys';

/** Every language with the folder of its voices; its texts lie under its own name. */
const AUDIO_PREFIXES: Readonly<Record<string, string>> = {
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
};
const LANGUAGES = Object.keys(AUDIO_PREFIXES);
const DEFAULT = 'en-us';
/** Voices that say the noun before its colour or size. */
const NOUN_FIRST = ['ms', 'id', 'es', 'fr', 'it', 'pt'];

let texts: Readonly<Record<string, string>> = {};
/** The language whose texts did not come: whoever chooses it again asks for them again. */
let lacking = '';
let settle: () => void;
const settled = new Promise<void>((done) => {
  settle = done;
});

async function load(language: string): Promise<void> {
  try {
    const address = `static/localizations/${Game.gameName.toLowerCase()}/${language}.json`;
    const [table] = await Promise.all([Files.json(address), Fonts.setLanguage(language)]);
    // Another language may have been chosen meanwhile.
    if (language !== Localization.lang) return;
    texts = { ...(table as Record<string, string>) };
    Game.broadcast.publish('localization.changed', language);
  } catch (error) {
    lacking = language;
    console.error(`The texts of "${language}" could not be loaded:`, error);
  }
  settle();
}

/** The app's language: its texts, and where its voices lie. */
export const Localization = {
  /** Empty until `init`. */
  lang: '',

  init(): void {
    const language = Game.prefs.getString(PrefsKeys.langKey, Localization.systemLanguage());
    Localization.setLanguage(LANGUAGES.includes(language) ? language : DEFAULT);
  },

  /** Completes once the first texts are there, or cannot be had. */
  ready: (): Promise<void> => settled,

  systemLanguage(): string {
    const tag = navigator.language.toLowerCase();
    return (
      LANGUAGES.find((language) => language.toLowerCase() === tag) ??
      LANGUAGES.find((language) => language.slice(0, 2) === tag.slice(0, 2)) ??
      DEFAULT
    );
  },

  setLanguage(language: string): void {
    if ((language === Localization.lang && language !== lacking) || !LANGUAGES.includes(language)) return;
    lacking = '';
    Localization.lang = language;
    Game.prefs.setString(PrefsKeys.langKey, language);
    void load(language);
  },

  getLanguages: (): readonly string[] => LANGUAGES,

  getTextPrefix: (language?: string): string => language ?? Localization.lang,

  getAudioPrefix: (language?: string): string => AUDIO_PREFIXES[language ?? Localization.lang]!,

  isReverseWordOrder: (audioPrefix?: string): boolean => NOUN_FIRST.includes(audioPrefix ?? Localization.getAudioPrefix()),

  /** The text of a key; `${0}` and `{{0}}` in it stand for the first argument. */
  getLoc(key: string, ...args: unknown[]): string {
    const text = texts[key];
    if (!text) {
      console.error(`no_loc: ${key}`);
      return `[${key}]`;
    }
    const fill = (template: string, mark: (i: number) => string): string =>
      args.reduce((filled: string, value, i) => filled.replace(mark(i), () => String(value)), template);
    return fill(
      fill(text, (i) => `\${${i}}`),
      (i) => `{{${i}}}`,
    );
  },

  toTitleCase: (text: string): string => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase(),
};
