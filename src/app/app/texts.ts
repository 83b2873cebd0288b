import { LOCALES, type Locale } from '#engine/languages';
import type { Art } from '#workshop/art';
import { writtenTexts } from '#workshop/speech/words';

/** The name of each language is the same in all translations, so that users can find their own language even if another one has been chosen. */
const ownNames: Record<Locale, string> = {
  'en-us': 'English',
  'ru-ru': 'Русский',
  'zh-cn': '简体中文',
  de: 'Deutsch',
  hi: 'हिन्दी',
  ms: 'Melayu',
  'zh-TW': '繁體中文',
  uk: 'Українська',
  ja: '日本語',
  'es-MX': 'Español',
  fr: 'Français',
  'pt-BR': 'Português',
  tr: 'Türkçe',
  it: 'Italiano',
  ko: '한국어',
  id: 'Indonesia',
};
const inAllTables = (text: string) => Object.fromEntries(LOCALES.map((locale) => [locale, text])) as Record<Locale, string>;

export const appTexts: NonNullable<Art['texts']> = {
  ...Object.fromEntries(LOCALES.map((locale) => [`language_${locale}`, inAllTables(ownNames[locale])])),
  ...writtenTexts(`
    | en-us | ru-ru | zh-cn | de | hi | ms | zh-TW | uk | ja | es-MX | fr | pt-BR | tr | it | ko | id
    zs2_settings_music | Music | Музыка | 音乐 | Musik | संगीत | Muzik | 音樂 | Музика | 音楽 | Música | Musique | Música | Müzik | Musica | 음악 | Musik
    settings_lang | Language | Язык | 语言 | Sprache | भाषा | Bahasa | 語言 | Мова | 言語 | Idioma | Langue | Idioma | Dil | Lingua | 언어 | Bahasa
    parental_gate_title | For parents | Для родителей | 家长专用 | Für Eltern | माता-पिता के लिए | Untuk ibu bapa | 家長專用 | Для батьків | おうちの方へ | Para papás | Pour les parents | Para os pais | Ebeveynler için | Per i genitori | 부모님께 | Untuk orang tua
  `),
};
