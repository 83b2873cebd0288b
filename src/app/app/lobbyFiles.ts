/** Functions that load the lobby's files. All files are added to the global cache, even if a game is running. */
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Loader } from '#engine/network/loader';
import { renewPage } from '#engine/network/release';
import type { Scope } from '#engine/scene';
import { OWN_VERSION } from '#engine/version';
import { withVersion } from './gameList.ts';

type Queue = (loader: Loader) => void;

/** Delay in milliseconds before the lobby requests an essential file again. It doubles after each failure, up to `longest`. */
const RETRY_MS = { first: 2000, longest: 15_000 };

/** Loads the queued files. Resolves to false if a file is missing. The loader has then logged the error. */
export const load = (queue: Queue, cache = Game.cache.own): Promise<boolean> => Loader.run(cache, queue, { givesWay: true });

/** Loads essential files of the lobby. Tries again until none of them is missing. */
export async function insist(scope: Scope, queue: Queue): Promise<void> {
  for (let ms = RETRY_MS.first; !(await load(queue)); ms = Math.min(2 * ms, RETRY_MS.longest)) {
    // A new release may have replaced the files after the browser had cached the page.
    await renewPage();
    await scope.wait(ms);
  }
}

/** Returns settings from a file that has been loaded, as this version of the app needs them. */
const settingsIn = (key: string): Record<string, unknown> => withVersion(Game.cache.getJSON(key)!, Number(OWN_VERSION) + 1);

/** Loads the built-in settings, and then the settings from the app's server, if there is one. */
export async function readSettings(scope: Scope): Promise<void> {
  await insist(scope, (loader) => loader.addJSON('remotes_default_config', 'static/config/remotes_default.json'));
  Game.remotes.setDefaults(settingsIn('remotes_default_config'));
  if (new URLSearchParams(location.search).get('games') === 'all') {
    await insist(scope, (loader) => loader.addJSON('remotes_all_games', 'static/config/remotes_all_games.json'));
    Game.remotes.setDefaults(settingsIn('remotes_all_games'));
  }
  await Game.remotes.fetchAndActivate();
}

/** Pack with the icons of the games that only a long map shows. */
export const LONG_MAP_PACK = 'static/img/map_icons.pack';

/** Returns the path of the pack with the map's sounds, the spoken names and the pictures of the menus. The pack is loaded after the map. */
export const mapPack = (): string => `static/audio/zs2/map/${Localization.getAudioPrefix()}.pack`;

/** Loads files for the map. A file that is in the map's pack is taken from there, and any other file is requested separately. */
export const loadForMap = (queue: Queue, cache = Game.cache.own): Promise<boolean> =>
  load((loader) => {
    loader.expectIn(mapPack());
    queue(loader);
  }, cache);
