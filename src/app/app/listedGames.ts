import { Game } from '#engine/game';
import type { GameEntry, GameUnit, RegistryEntry } from '#engine/game/gamesRegistry';
import { Cache } from '#engine/network/cache';
import { insist } from '#engine/network/insist';
import type { Loader } from '#engine/network/loader';
import { renewPage } from '#engine/network/release';
import { type CouplesConfig, fillCatalogs, type MapConfig, normaliseUnits, unitsOfMap } from './gameList.ts';
import { LONG_MAP_PACK, load } from './lobbyFiles.ts';

export type Listed = [id: string, entry: RegistryEntry];

/** Returns all registered games and catalogs. Each catalog is followed by its games. */
export const listed = (): Listed[] =>
  [...Game.gamesRegistry.getList()].flatMap((pair) => ('children' in pair[1] ? [pair, ...pair[1].children] : [pair]));

/** Registers the games that are listed in the settings, and loads their icons. The map decides how many are registered at a time. */
export class ListedGames {
  private waiting: GameUnit[] = [];
  /** Number of calls of `register` that have not got all their games yet. */
  private unfinished = 0;
  /** Games whose icons have been requested. */
  private readonly known = new Set<string>();
  /** Games on the map for which the server may have a newer version. */
  private readonly outdated: GameUnit[] = [];
  /** Newer versions that have been downloaded, with their icons. They are used when the map is shown the next time. */
  private readonly newer: { unit: GameUnit; game: GameEntry; icon: Cache }[] = [];

  /** `onLate` is called when a game or an icon has arrived that could not be loaded at first. */
  constructor(private readonly onLate: () => void) {}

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

  /** Registers the next `count` games of the list and loads their icons. The promise does not wait for those that cannot be loaded at first. */
  async register(count: number): Promise<void> {
    const units = this.waiting.slice(0, count);
    let missing = units;
    this.unfinished++;
    await insist(async () => {
      const isLate = missing !== units;
      missing = await Game.gamesRegistry.addList(missing);
      if (!isLate) {
        this.waiting.splice(0, count);
        this.outdated.push(...units.flatMap((unit) => [unit, ...(unit.children ?? [])]));
      }
      await Promise.all(listed().map((game) => this.known.has(game[0]) || this.fetchIcon(game)));
      if (isLate) this.onLate();
      if (missing.length) {
        await renewPage();
        throw new Error(`These games could not be loaded: ${missing.map(({ name }) => name).join(', ')}`);
      }
      this.unfinished--;
      if (!this.unfinished && !this.waiting.length) this.complete();
    });
  }

  private complete(): void {
    Game.gamesRegistry.isComplete = true;
    console.log('game list load complete');
    Game.broadcast.publish('lobby.gameListLoadComplete', Game.gamesRegistry);
  }

  /** Loads the icon of a game. Without it, the game is not on the map. */
  private async fetchIcon(game: Listed): Promise<void> {
    const [id, { metadata }] = game;
    this.known.add(id);
    let isThere = false;
    await loadIcon(game, () => {
      if (!metadata.available) this.onLate();
      isThere = metadata.available = true;
    });
    metadata.available = isThere;
  }

  /** Downloads newer versions of games that come with the app. The map uses them when it is shown the next time. */
  async fetchNewer(): Promise<void> {
    for (let unit = this.outdated.shift(); unit; unit = this.outdated.shift()) {
      const game = await Game.gamesRegistry.fetchNewer(unit);
      const icon = new Cache(true);
      if (game) await loadIcon([unit.name, game], () => this.newer.push({ unit, game, icon }), unit.baseUrl, icon);
    }
  }

  /** Starts to use the newer versions of games that have been downloaded. This must happen before the map creates its plates. */
  useNewer(): void {
    const { gamesRegistry, cache } = Game;
    for (const { unit, game, icon } of this.newer.splice(0)) {
      gamesRegistry.useNewer(unit, game);
      cache.own.adopt(icon);
    }
  }
}

/** Loads the icon of a game, and then calls `use`. The promise resolves after the first request. */
async function loadIcon([id, { metadata }]: Listed, use: () => void, baseUrl = metadata.baseUrl, cache = Game.cache.own): Promise<void> {
  const key = `icon_${id}`;
  const { spine, image } = metadata.icon ?? {};
  if (!spine && image) return console.error(`The icon of "${id}" is a picture: Not implemented`);
  if (!spine || cache.hasSpine(key)) return use();
  const queue = (loader: Loader) => {
    loader.expectIn(LONG_MAP_PACK);
    loader.baseUrl = baseUrl;
    loader.addSpine(key, spine.imgPath, spine.jsonPath, spine.atlasPath);
  };
  await load(queue, use, cache);
}
