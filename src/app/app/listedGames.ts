import { Game } from '#engine/game';
import type { GameUnit, RegistryEntry } from '#engine/game/gamesRegistry';
import { type CouplesConfig, fillCatalogs, type MapConfig, normaliseUnits, unitsOfMap } from './gameList.ts';
import { LONG_MAP_PACK, load } from './lobbyFiles.ts';

export type Listed = [id: string, entry: RegistryEntry];

/** Every available entry of the list, each catalog followed by its games. */
export const onMap = (): Listed[] =>
  [...Game.gamesRegistry.getList()]
    .flatMap((pair) => ('children' in pair[1] ? [pair, ...pair[1].children] : [pair]))
    .filter(([, { metadata }]) => metadata.available);

/** Brings the games that the settings name into the registry, with their icons, as many at a time as the map asks for. */
export class ListedGames {
  private waiting: GameUnit[] = [];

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

  /** Makes the next games of the list ready for the map. */
  async register(count: number): Promise<void> {
    const { broadcast, gamesRegistry } = Game;
    await gamesRegistry.addList(this.waiting.slice(0, count));
    this.waiting.splice(0, count);
    if (!this.waiting.length) {
      gamesRegistry.isComplete = true;
      console.log('game list load complete');
      broadcast.publish('lobby.gameListLoadComplete', gamesRegistry);
    }
    await Promise.all(onMap().map(loadIcon));
  }
}

/** A game whose icon cannot be had is left off the map, unless the app carries another copy of it. */
async function loadIcon([id, { metadata }]: Listed): Promise<void> {
  const { cache, gamesRegistry } = Game;
  const key = `icon_${id}`;
  if (cache.hasSpine(key)) return;
  const spine = metadata.icon?.spine;
  const isThere = await load((loader) => {
    loader.expectIn(LONG_MAP_PACK);
    loader.baseUrl = metadata.baseUrl;
    if (spine) loader.addSpine(key, spine.imgPath, spine.jsonPath, spine.atlasPath);
  });
  const isOnlyPicture = metadata.icon?.image && !spine;
  if (isOnlyPicture) console.error(`The icon of "${id}" is a picture: Not implemented`);
  if (isThere && !isOnlyPicture) return;
  // What has come of the one must not be mixed with the other.
  cache.own.removeText(key);
  cache.own.removeTexture(`${key}0`);
  if (await gamesRegistry.replaceDownloaded(id)) await loadIcon([id, gamesRegistry.getGame(id)!]);
  else metadata.available = false;
}
