/** The ways in which the lobby's files come. All of them go into the global cache, beside whatever scene runs. */
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import { Loader } from '#engine/network/loader';
import type { Scope } from '#engine/scene';

type Queue = (loader: Loader) => void;

/** How long the lobby waits until it asks again for what it cannot do without. */
const RETRY_MS = { first: 2000, longest: 15_000 };

/** False when a file is missing, which the loader has reported. */
export const load = (queue: Queue, cache = Game.cache.own): Promise<boolean> => Loader.run(cache, queue, { givesWay: true });

/** Loads what there is no map without, again and again until it is there. */
export async function insist(scope: Scope, queue: Queue): Promise<void> {
  for (let ms = RETRY_MS.first; !(await load(queue)); ms = Math.min(2 * ms, RETRY_MS.longest)) await scope.wait(ms);
}

/** The built-in settings, then those that a server has for this app. */
export async function readSettings(scope: Scope): Promise<void> {
  await insist(scope, (loader) => loader.addJSON('remotes_default_config', 'static/config/remotes_default.json'));
  Game.remotes.setDefaults(Game.cache.getJSON('remotes_default_config'));
  if (new URLSearchParams(location.search).get('games') === 'all') {
    await insist(scope, (loader) => loader.addJSON('remotes_all_games', 'static/config/remotes_all_games.json'));
    Game.remotes.setDefaults(Game.cache.getJSON('remotes_all_games'));
  }
  await Game.remotes.fetchAndActivate();
}

/** The icons of the games that only a long map has. */
export const LONG_MAP_PACK = 'static/img/map_icons.pack';

/** Follows the map, with its sounds, its spoken names and the menus' pictures. */
export const mapPack = (): string => `static/audio/zs2/map/${Localization.getAudioPrefix()}.pack`;

/** Loads what may be in that pack. */
export const loadForMap = (queue: Queue, cache = Game.cache.own): Promise<boolean> =>
  load((loader) => {
    loader.expectIn(mapPack());
    queue(loader);
  }, cache);
