/** Functions that load the lobby's files. All files are added to the global cache, even if a game is running. */
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import type { Cache } from '#engine/network/cache';
import { insist } from '#engine/network/insist';
import { Loader } from '#engine/network/loader';
import { renewPage } from '#engine/network/release';
import { OWN_VERSION } from '#engine/version';
import { defaultSettings } from '../services/defaultSettings.ts';
import { withVersion } from './gameList.ts';

type Queue = (loader: Loader) => void;

const run = (queue: Queue, cache = Game.cache.own): Promise<void> => Loader.run(cache, queue, { givesWay: true });

/**
 * Loads the queued files, and then calls `use`. Files that do not arrive are requested again until they do. The promise does not wait for them: it resolves
 * after the first requests.
 */
export const load = (queue: Queue, use: () => unknown = () => {}, cache?: Cache): Promise<void> =>
  insist(() => run(queue, cache).then(use));

/** Loads files without which there is no map. */
export const needFiles = (queue: Queue): Promise<void> =>
  new Promise((done) => {
    const fail = (error: unknown) => {
      // A new release may have replaced the files after the browser had cached the page.
      void renewPage();
      throw error;
    };
    void insist(() => run(queue).then(done, fail));
  });

/** Returns settings from a file that has been loaded, as this version of the app needs them. */
const settingsIn = (key: string): Record<string, unknown> => withVersion(Game.cache.getJSON(key)!, Number(OWN_VERSION) + 1);

/** Loads the built-in settings, and then the settings from the app's server, if there is one. */
export async function readSettings(): Promise<void> {
  await needFiles((loader) => loader.addJSON('remotes_default_config', 'static/config/remotes_default.json'));
  Game.remotes.setDefaults({ ...defaultSettings, ...settingsIn('remotes_default_config') });
  if (new URLSearchParams(location.search).get('games') === 'all') {
    await needFiles((loader) => loader.addJSON('remotes_all_games', 'static/config/remotes_all_games.json'));
    Game.remotes.setDefaults(settingsIn('remotes_all_games'));
  }
  await Game.remotes.fetchAndActivate();
}

/** Pack with the icons of the games that only a long map shows. */
export const LONG_MAP_PACK = 'static/img/map_icons.pack';

/** Returns the path of the pack with the map's sounds, the spoken names and the pictures of the menus. The pack is loaded after the map. */
export const mapPack = (): string => `static/audio/zs2/map/${Localization.getAudioPrefix()}.pack`;

/** Loads files for the map. A file that is in the map's pack is taken from there, and any other file is requested separately. */
export const loadForMap = (queue: Queue, use?: () => unknown, cache?: Cache): Promise<void> =>
  load(
    (loader) => {
      loader.expectIn(mapPack());
      queue(loader);
    },
    use,
    cache,
  );
