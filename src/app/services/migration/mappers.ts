/** Converts the preferences of the three earlier apps to those of this app. */
import { Game } from '#engine/game';
import { isLocale } from '#engine/languages';
import { Localization } from '#engine/localization';
import { PrefsKeys } from '#engine/prefs/prefsKeys';
import type { OldPrefs, OldValue } from './oldFiles.ts';
import { CRUMBIXGames, type OldGames, ZS2Games, ZS3Games } from './oldGames.ts';

/**
 * `move` ignores the result, so a rule can be written as `condition && action`.
 */
type Rule = (value: OldValue) => unknown;

interface OldApp {
  rules: Readonly<Record<string, Rule>>;
  games: OldGames;
  /** Finds the old ID of a game in the keys that count how often it was started. */
  launches: RegExp;
}

/**
 * Codes that are not listed are tried as they are, so "pt" becomes "pt-BR", while "xx" reaches
 * `isLocale` unchanged.
 */
const LANGUAGES: Record<string, string> = { ru: 'ru-ru', en: 'en-us', zh: 'zh-cn', es: 'es-MX', pt: 'pt-BR' };
/** Keys that identify a user or a device are not taken over. */
const PRIVATE = /token|secret|password|uuid|(user|device|session|install|advertising|player)[\W_]?id/i;

/** Converts a value to an integer. If the value does not begin with a number, the result is NaN, for which every comparison is false. */
const int = (value: OldValue): number => Number.parseInt(String(value), 10);

const set = (key: string, value: boolean): void => Game.prefs.setBoolean(key, value);

/**
 * Makes a rule that stores one old count under several new keys. Only the leading integer counts:
 * "9x" stores 9, and "many" stores nothing.
 */
const counter =
  (...keys: string[]): Rule =>
  (value) => {
    if (!Number.isNaN(int(value))) for (const key of keys) Game.prefs.setNumber(key, int(value));
  };
const appLaunches = counter(PrefsKeys.gameStartKey);
const gamesStarted = counter(PrefsKeys.minigameStartKey, 'rateus.startCounter');
const gamesFinished = counter('minigame.finish');

/**
 * Stores the language and also switches to it at once. An unsupported one leaves both as they
 * were.
 */
const language: Rule = (value) => {
  const locale = LANGUAGES[String(value)] ?? String(value);
  if (!isLocale(locale)) return;
  Game.prefs.setString(PrefsKeys.langKey, locale);
  Localization.setLanguage(locale);
};

function music(isOn: boolean): void {
  set('music.enabled', isOn);
  Game.audio.toggleMusic(isOn);
}

/**
 * The preference and the running audio must change together, or the sound would not match the
 * setting until something reads it again.
 */
function soundAndMusic(isOn: boolean): void {
  set('sound.enabled', isOn);
  Game.audio.toggleSound(isOn);
  music(isOn);
}

/**
 * Sets only the preferences. Unlike `settleConsent`, it does not publish "consent.allow".
 */
function consented(): void {
  set(PrefsKeys.consentCompleteKey, true);
  set(PrefsKeys.consentAllowedKey, true);
}

function rated(): void {
  set('rateus.complete', true);
  set('rateus.first', true);
}

/**
 * Gives several old keys the same rule, as an object to spread into `rules`.
 */
const same = (rule: Rule, ...keys: string[]) => Object.fromEntries(keys.map((key) => [key, rule]));

/**
 * The comparisons with 1 and "True" are strict, so they depend on the types that the readers in
 * `oldFiles.ts` produce: a string "1" does not count as 1 here.
 */
const zs2: OldApp = {
  games: ZS2Games,
  launches: /^(.*)_LoadCount/,
  rules: {
    'Total/Analytics/GameLaunchCounter': appLaunches,
    'Total/GamesStarted': gamesStarted,
    'ZS2/HelpHand': (value) => set('helperHand.enabled', value === 1),
    'ZS2/GameLang': language,
    musicEnabled: (value) => music(value === 1),
    PrivacyBannerPass: (value) => value === 1 && consented(),
    'ZS2/AppRated': (value) => value === 'True' && rated(),
    'ZS2/RW_Shown': (value) => set('rateus.first', value === 1),
  },
};

/**
 * The sound rule only ever switches off. A volume of 0 gives |0 - 1| = 1 and silences both sound
 * and music, 1 gives 0 and changes nothing, and text gives NaN and changes nothing either.
 * "rateus.first" is set by several keys, so its rule keeps a true value that is already stored.
 */
const crumbix: OldApp = {
  games: CRUMBIXGames,
  launches: zs2.launches,
  rules: {
    'Total/Analytics/GameLaunchCounter': appLaunches,
    'Total/GamesStarted': gamesStarted,
    ...same((value) => Math.abs(int(value) - 1) > 0 && soundAndMusic(false), 'SoundState SoundVolume', 'SoundState MusicVolume'),
    ...same((value) => int(value) >= 1 && consented(), 'zestrelOne/ApplicationLaunches', 'PrivacyBannerPass'),
    ...same(language, 'ZS2/GameLang', 'VornAppUIViewEvent.LangUI'),
    'rnq/rw/IsRated': (value) => int(value) === 1 && rated(),
    ...same(
      (value) => Game.prefs.getBoolean('rateus.first') || set('rateus.first', int(value) === 1),
      'rnq/rw/ShowsCount',
      'rnq/rw/isFirstShowed',
    ),
    'rnq/rw/gameFinishedCount': gamesFinished,
  },
};

/**
 * The ID of a game is what follows the last underscore: "NumberAll_gp_gameStart_Pizza" gives
 * "Pizza". For the music, text such as "loud" becomes NaN and so switches it off.
 */
const zs3: OldApp = {
  games: ZS3Games,
  launches: /NumberAll_gp_gameStart.*_([^_]*)$/,
  rules: {
    CurrentGameLaunchCount: appLaunches,
    'Total/Analytics/MinigamesCounter': gamesStarted,
    'zestrelOne/HelpHandEnable': (value) => set('helperHand.enabled', value === 'True'),
    'ZS2/GameLang': language,
    'Total/musicEnabled': (value) => music(Math.abs(int(value)) > 0),
    PrivacyBannerPass: (value) => value === 1 && consented(),
    'rnq/rw/IsRated': (value) => int(value) === 1 && rated(),
    ...same((value) => set('rateus.first', int(value) > 0), 'rnq/rw/rateAppShowedCount', 'rnq/rw/isFirstShowed'),
    'rnq/rw/gameFinishedCount': gamesFinished,
  },
};

/** Converts the preferences of an earlier app. Keys without a meaning in this app are stored together as "legacy". */
function move(prefs: OldPrefs, { rules, games, launches }: OldApp): void {
  // Pairs keep the old spelling of the key, with its "%2F", although rules are looked up by the
  // decoded one.
  const legacy: [string, OldValue][] = [];
  for (const [oldKey, value] of Object.entries(prefs)) {
    const key = oldKey.replaceAll('%2F', '/').replaceAll('%20', ' ');
    // `Object.hasOwn` keeps a key such as "toString" from finding a method that the object
    // inherits.
    if (Object.hasOwn(rules, key)) rules[key]!(value);
    else if (!PRIVATE.test(key)) legacy.push([oldKey, value]);
    // This runs for every key, so the launch count of a known game is converted and also stays in
    // "legacy".
    const game = launches.exec(key)?.[1] ?? '';
    if (Object.hasOwn(games, game)) counter(`minigame.${games[game]}.start`)(value);
  }
  Game.prefs.setObject('legacy', Object.fromEntries(legacy));
  console.log(`Migration: ${legacy.length} of ${Object.keys(prefs).length} keys are kept as legacy`);
}

export const moveZS2Prefs = (prefs: OldPrefs): void => move(prefs, zs2);
export const moveZS3Prefs = (prefs: OldPrefs): void => move(prefs, zs3);

/**
 * The defaults must come before `move`. Its sound rule can switch sound and music off but not on,
 * so defaults set afterwards would undo it.
 */
export function moveCrumbixPrefs(prefs: OldPrefs): void {
  set('helperHand.enabled', true);
  soundAndMusic(true);
  move(prefs, crumbix);
}
