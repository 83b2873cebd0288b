/*
 * Checks how the app selects its language, when new texts take effect, and how texts and voices
 * depend on the language. Requests for texts stay open until a test answers them through `answer`,
 * so a test decides in which order files arrive or fail. `Localization` keeps its state between
 * tests, so the setup before each test replaces the preferences and the broadcast and clears the
 * selected language.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from './game/index.ts';
import { Localization } from './localization.ts';
import { Files } from './network/files.ts';
import { Fonts } from './network/fonts.ts';
import { Prefs } from './prefs/prefs.ts';
import { Broadcast } from './utils/broadcast.ts';

const stored = new Map<string, string>();
const store = {
  getItem: (key: string) => stored.get(key) ?? null,
  setItem: (key: string, value: string) => void stored.set(key, value),
};
/** Functions that answer the requests for texts, by address. If no table is passed, the request fails. */
let answer: Record<string, (table?: unknown) => Promise<void>>;
let changes: string[];

/**
 * Without `configurable`, a second test could not define the property again with another value.
 */
const speak = (language: string) => Object.defineProperty(navigator, 'language', { value: language, configurable: true });

beforeEach(() => {
  vi.restoreAllMocks();
  speak('en');
  stored.clear();
  answer = {};
  changes = [];
  Localization.lang = '' as never;
  Object.assign(Game, { gameName: 'ZS2', prefs: new Prefs(store as Storage), broadcast: new Broadcast() });
  // Must follow the line above, because it subscribes to the new broadcast.
  Game.broadcast.subscribe('localization.changed', (language) => changes.push(language));
  vi.spyOn(Files, 'json').mockImplementation(
    (url) =>
      new Promise((done, fail) => {
        answer[url] = async (table) => {
          if (table) done(table);
          else fail(new Error('missing'));
          // Waits for one timer, so that the code that reacts to the answer has run before the
          // test goes on.
          await new Promise((next) => setTimeout(next));
        };
      }),
  );
});

/**
 * If the file has not been requested, there is no function and calling the result throws. The
 * repeated attempts with `vi.waitFor` below rely on this.
 */
const texts = (language: string) => answer[`static/localizations/zs2/${language}.json`]!;

test.each([
  ['zh-HK', 'zh-cn'],
  ['pt-PT', 'pt-BR'],
  ['xx-XX', 'en-us'],
  ['ES-mx', 'es-MX'],
  ['en-GB', 'en-us'],
])('on a device set to %s, the first language is %s', (device, language) => {
  speak(device);
  Localization.init();
  expect([Localization.lang, stored.get('lang')]).toEqual([language, language]);
});

// A stored language counts only if it is exactly one of the locales. "ru" and "de-DE" are not, as
// the app has "ru-ru" and "de", so the device decides.
test.each([
  ['ko', 'ko'],
  ['ru', 'fr'],
  ['de-DE', 'fr'],
])('on a French device, a stored language of %s selects %s', (language, chosen) => {
  speak('fr-FR');
  stored.set('lang', language);
  Localization.init();
  expect(Localization.lang).toBe(chosen);
});

test('texts change when their file is loaded, and only if the language is still selected', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  Localization.setLanguage('fr');
  expect(Localization.getLoc('yes')).toBe('[yes]');
  Localization.setLanguage('it');
  // Neither choosing the same language again nor an unknown one may have an effect: "it" is
  // announced once and stays selected.
  Localization.setLanguage('it');
  Localization.setLanguage('nowhere');
  await texts('it')({ yes: 'sì' });
  await texts('fr')({ yes: 'oui' });
  expect([Localization.getLoc('yes'), changes]).toEqual(['sì', ['it']]);
  Localization.setLanguage('de');
  // The request fails. The Italian texts stay in use, although German is already selected.
  await texts('de')();
  expect([Localization.getLoc('yes'), changes, Localization.lang]).toEqual(['sì', ['it'], 'de']);
  // The texts that have not arrived are requested again.
  answer = {};
  await vi.waitFor(() => texts('de')({ yes: 'ja' }), 5000);
  expect([Localization.getLoc('yes'), changes]).toEqual(['ja', ['it', 'de']]);
});

test('while nothing arrives, only the texts of the last choice are requested again, and letters once for each choice', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const request = vi.spyOn(Files, 'json').mockRejectedValue(new Error('No answer'));
  const addLetters = vi.spyOn(Fonts, 'setLanguage');
  for (const language of ['ja', 'ko', 'ja']) Localization.setLanguage(language);
  // Forgets the first request of each choice but keeps the failing answer, so only repetitions are
  // counted.
  request.mockClear();
  await vi.advanceTimersByTimeAsync(2000);
  vi.useRealTimers();
  // Exactly two repetitions for "ja" also show that the first choice of "ja" no longer repeats its
  // own request beside the last one.
  expect(request.mock.calls.flat()).toEqual(Array(2).fill('static/localizations/zs2/ja.json'));
  expect(addLetters).toHaveBeenCalledTimes(3);
});

// The argument "$&" would insert the matched placeholder if it were used as an ordinary
// replacement text, so it must arrive unchanged.
test('each argument replaces only the first placeholder of each kind', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  Localization.setLanguage('en-us');
  // biome-ignore lint/suspicious/noTemplateCurlyInString: placeholders of a text
  await texts('en-us')({ sum: '${0} and {{1}} and ${0}', none: '' });
  // biome-ignore lint/suspicious/noTemplateCurlyInString: placeholders of a text
  expect(Localization.getLoc('sum', 1, '$&')).toBe('1 and $& and ${0}');
  // An empty text is treated like a missing one: its key is shown in brackets and reported.
  expect(Localization.getLoc('none')).toBe('[none]');
  expect(report.mock.calls).toEqual([['no_loc: none']]);
});

test('voice folders and word order depend on the language', () => {
  Localization.setLanguage('es-MX');
  // Without an argument, the selected language counts. Both kinds of Chinese share the voice
  // folder "ch", but each keeps its own texts.
  expect([Localization.getAudioPrefix(), Localization.getAudioPrefix('zh-TW'), Localization.getTextPrefix('zh-TW')]).toEqual([
    'es',
    'ch',
    'zh-TW',
  ]);
  expect([Localization.isReverseWordOrder(), Localization.isReverseWordOrder('ru'), Localization.isReverseWordOrder('en')]).toEqual([
    true,
    false,
    false,
  ]);
});
