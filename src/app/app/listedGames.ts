import { Game } from '#engine/game';
import type { GameEntry, GameUnit, RegistryEntry } from '#engine/game/gamesRegistry';
import { Cache } from '#engine/network/cache';
import type { Loader } from '#engine/network/loader';
import { type CouplesConfig, fillCatalogs, type MapConfig, normaliseUnits, unitsOfMap } from './gameList.ts';
import { LONG_MAP_PACK, load } from './lobbyFiles.ts';
import { iconSoundKey } from './mapSounds.ts';

export type Listed = [id: string, entry: RegistryEntry];

/** Returns all registered games and catalogs. Each catalog is followed by its games. */
const allListed = (): Listed[] =>
  [...Game.gamesRegistry.getList()].flatMap((pair) => ('children' in pair[1] ? [pair, ...pair[1].children] : [pair]));

/** Returns the games and catalogs that can be shown. An entry is not available if its icon could not be loaded. */
export const onMap = (): Listed[] => allListed().filter(([, { metadata }]) => metadata.available);

/** Registers the games that are listed in the settings, and loads their icons. The map decides how many are registered at a time. */
export class ListedGames {
  private waiting: GameUnit[] = [];
  /** Games on the map for which the server may have a newer version. */
  private readonly outdated: GameUnit[] = [];
  /** Newer versions that have been downloaded, with their icons. They are used when the map is shown the next time. */
  private readonly newer: { unit: GameUnit; game: GameEntry; icon: Cache }[] = [];

  get stillToCome(): number {
    return this.waiting.length;
  }

  async read(): Promise<void> {
    const { remotes, prefs, broadcast } = Game;
    const base = (await remotes.getString('app_base_url')) ?? '';
    prefs.setString('boot.baseUrl', base);
    const units = unitsOfMap((await remotes.getObject<MapConfig>('app_gp_MapConfig'))?.Units);
    const couples = await remotes.getObject<CouplesConfig>('app_gp_CouplesConfig');
    if (couples?.Games?.length) {
      let catalogGame = '';
      broadcast.publish('map.getCatalogGame', (name) => (catalogGame = name));
      fillCatalogs(units, couples, catalogGame);
    }
    this.waiting = normaliseUnits(units, base);
  }

  /** Registers the next `count` games of the list and loads their icons. */
  async register(count: number): Promise<void> {
    const { broadcast, gamesRegistry } = Game;
    const units = this.waiting.slice(0, count);
    await gamesRegistry.addList(units);
    this.waiting.splice(0, count);
    this.outdated.push(...units.flatMap((unit) => [unit, ...(unit.children ?? [])]));
    if (!this.waiting.length) {
      gamesRegistry.isComplete = true;
      console.log('game list load complete');
      broadcast.publish('lobby.gameListLoadComplete', gamesRegistry);
    }
    await Promise.all(
      onMap().map(async (listed) => {
        if (!(await loadIcon(listed))) listed[1].metadata.available = false;
      }),
    );
  }

  /** Downloads newer versions of games that come with the app. The map uses them when it is shown the next time. */
  async fetchNewer(): Promise<void> {
    for (let unit = this.outdated.shift(); unit; unit = this.outdated.shift()) {
      const game = await Game.gamesRegistry.fetchNewer(unit);
      const icon = new Cache(true);
      if (game && (await loadIcon([unit.name, game], unit.baseUrl, icon))) this.newer.push({ unit, game, icon });
    }
  }

  /** Tries again to load icons that could not be loaded before. Games without an icon are not on the map. */
  async fetchLostIcons(): Promise<void> {
    await Promise.all(allListed().map((listed) => listed[1].metadata.available || loadIcon(listed)));
  }

  /**
   * Starts to use the icons and the newer versions of games that have been loaded since the last visit to the map. This must happen before the map
   * creates its plates.
   */
  useNews(): void {
    const { gamesRegistry, cache } = Game;
    for (const [id, { metadata }] of allListed()) metadata.available ||= cache.own.hasSpine(`icon_${id}`);
    for (const { unit, game, icon } of this.newer.splice(0)) {
      gamesRegistry.useNewer(unit, game);
      cache.own.adopt(icon);
      cache.own.removeSound(iconSoundKey(unit.name));
    }
  }
}

/** Loads the icon of a game. Resolves to false if the icon is missing or has an unsupported format. */
async function loadIcon([id, { metadata }]: Listed, baseUrl = metadata.baseUrl, cache = Game.cache.own): Promise<boolean> {
  const key = `icon_${id}`;
  const { spine, image } = metadata.icon ?? {};
  if (!spine) {
    if (image) console.error(`The icon of "${id}" is a picture: Not implemented`);
    return !image;
  }
  const queue = (loader: Loader) => {
    loader.expectIn(LONG_MAP_PACK);
    loader.baseUrl = baseUrl;
    loader.addSpine(key, spine.imgPath, spine.jsonPath, spine.atlasPath);
  };
  return cache.hasSpine(key) || load(queue, cache);
}
