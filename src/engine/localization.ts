import { Game } from './game/index.ts';
import { isLocale, LOCALES, type Locale, NOUN_FIRST, type VoiceLanguage, voiceOf } from './languages.ts';
import { Files } from './network/files.ts';
import { Fonts } from './network/fonts.ts';
import { insist } from './network/insist.ts';
import { PrefsKeys } from './prefs/prefsKeys.ts';

const DEFAULT: Locale = 'en-us';

let texts: Readonly<Record<string, string>> = {};
let ready = Promise.resolve();
/** Counts how often a language has been selected. */
let selections = 0;

/** Loads the texts of a language. They are requested until they arrive or a language is selected again. */
function load(language: Locale): Promise<void> {
  const selection = ++selections;
  const isOver = () => selection !== selections;
  const letters = Fonts.setLanguage(language);
  const address = `static/localizations/${Game.gameName.toLowerCase()}/${language}.json`;
  return insist(async () => {
    if (isOver()) return;
    const [table] = await Promise.all([Files.json(address), letters]);
    if (isOver()) return;
    texts = { ...(table as Record<string, string>) };
    Game.broadcast.publish('localization.changed', language);
  });
}

/** The app's language and its texts. */
export const Localization = {
  /** Empty until `init` is called. */
  lang: '' as Locale,

  /**
   * Selects the stored language or, if there is none, that of the device. The website around the app may have stored a language of its own under the same
   * key, such as "ru", which counts as none.
   */
  init(): void {
    const stored = Game.prefs.getString(PrefsKeys.langKey);
    Localization.setLanguage(isLocale(stored) ? stored : Localization.systemLanguage());
  },

  /** Resolves when the texts have loaded or failed to load. */
  ready: (): Promise<void> => ready,

  systemLanguage(): Locale {
    const tag = navigator.language.toLowerCase();
    return (
      LOCALES.find((language) => language.toLowerCase() === tag) ??
      LOCALES.find((language) => language.slice(0, 2) === tag.slice(0, 2)) ??
      DEFAULT
    );
  },

  setLanguage(language: string): void {
    if (language === Localization.lang || !isLocale(language)) return;
    Localization.lang = language;
    Game.prefs.setString(PrefsKeys.langKey, language);
    ready = load(language);
  },

  getLanguages: (): readonly Locale[] => LOCALES,

  getTextPrefix: (language?: Locale): Locale => language ?? Localization.lang,

  getAudioPrefix: (language?: Locale): VoiceLanguage => voiceOf(language ?? Localization.lang),

  isReverseWordOrder: (audioPrefix?: VoiceLanguage): boolean => NOUN_FIRST.includes(audioPrefix ?? Localization.getAudioPrefix()),

  /** Returns the text for a key. The first argument replaces `${0}` or `{{0}}`, the second one `${1}` or `{{1}}`, and so on. */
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
