import type { Lent } from '../network/gameModule';
import { Loader } from '../network/loader';
import type { SceneClass } from '../scene/scene';
import type { LazyScene } from '../scene/sceneManager';
import { Logger } from '../utils/logger';
import { Game } from '.';
import type { GameMetadata } from './gameMetadata';

/** One entry of the game list, as the lobby has put it in order. */
export interface GameUnit {
  name: string;
  type: 'game' | 'catalog';
  available: boolean;
  /** Empty for a game that ships with the app. */
  baseUrl: string;
  icon?: GameMetadata['icon'];
  category?: string;
  /** The games of a catalog. */
  children?: GameUnit[];
}

/** A game of the app: what the map needs of it now, and its code when a child opens it. */
export type GameModule = LazyScene & { readonly metadata: GameMetadata };

/** The games that the app carries. */
export interface ShippedGames {
  get(id: string): Promise<GameModule | undefined>;
  /** What they use of the app, for games that are downloaded. */
  lend(): Promise<Lent>;
}

export interface Catalog {
  readonly children: Map<string, GameEntry>;
  readonly metadata: Pick<GameMetadata, 'icon' | 'available' | 'baseUrl'> & { type: 'catalog' };
}

export type GameEntry = { readonly typeName: string; readonly metadata: GameMetadata };
export type RegistryEntry = GameEntry | Catalog;

const isCatalog = (entry: RegistryEntry): entry is Catalog => 'children' in entry;

/** The playable games in the order of the list: it gives the map its icons and each game its next one. */
export class GamesRegistry {
  /** The lobby has added its whole list. */
  isComplete = false;
  private readonly list = new Map<string, RegistryEntry>();
  /** The code of games that are downloaded, on its way or here. */
  private readonly downloads = new Map<string, Promise<SceneClass | undefined>>();

  constructor(readonly shipped: ShippedGames) {}

  async addList(units: readonly GameUnit[]): Promise<void> {
    // All at once: a host that does not answer then holds up the map for one game's time.
    for (const { type, name, available, baseUrl } of units.flatMap((unit) => [unit, ...(unit.children ?? [])]))
      if (type === 'game' && available && baseUrl) this.download(name, baseUrl).catch(() => {});
    for (const unit of units) {
      if (unit.type === 'game') await this.addGame(unit);
      if (unit.type === 'catalog') await this.addCatalog(unit);
    }
  }

  private async addCatalog({ name, available, icon, children = [] }: GameUnit): Promise<void> {
    const games = new Map<string, GameEntry>();
    for (const child of children) {
      child.category = name;
      await this.addGame(child, games);
    }
    this.list.set(name, { children: games, metadata: { icon, available, type: 'catalog', baseUrl: '' } });
  }

  /** Gives the game's name once it is registered, '' when it is not available, nothing when its code cannot be had. */
  async addGame(unit: GameUnit, target: Map<string, RegistryEntry> = this.list): Promise<string | undefined> {
    const { name, baseUrl, category } = unit;
    if (!unit.available) return '';
    if (target.has(name)) return name;
    const type = await (baseUrl ? this.download(name, baseUrl) : this.shipped.get(name)).catch((error) => {
      console.error(`${name}: error:`, error);
    });
    if (!type?.metadata) {
      if (!baseUrl) Logger.log(`The app does not carry the game "${name}".`);
      return undefined;
    }
    Object.assign(type.metadata, { available: true, category, baseUrl });
    Game.sceneManager.push(type.metadata.sceneName, type);
    target.set(name, type as GameEntry);
    return name;
  }

  private download(name: string, baseUrl: string): Promise<SceneClass | undefined> {
    const known = this.downloads.get(name);
    if (known) return known;
    const coming = new Promise<SceneClass | undefined>((done, fail) => {
      const loader = new Loader(Game.cache, { reports: false });
      loader.addModule(name, `./src/app/scenes/games/${name}/entry`, `${baseUrl}${name}-entry.js`);
      loader.once('complete', () => done(Game.cache.getModule<SceneClass>(name)));
      loader.once('error', fail);
      loader.start();
    });
    this.downloads.set(name, coming);
    return coming;
  }

  getList(): ReadonlyMap<string, RegistryEntry> {
    return this.list;
  }

  /** The available entries of the main map, or those of a catalog. */
  getAvailableList(catalog = ''): Map<string, RegistryEntry> {
    const entry = this.list.get(catalog);
    const source: ReadonlyMap<string, RegistryEntry> = entry ? (isCatalog(entry) ? entry.children : new Map()) : this.list;
    return new Map([...source].filter(([, { metadata }]) => metadata.available));
  }

  getGame(name: string): RegistryEntry | undefined {
    const found =
      this.list.get(name) ??
      this.catalogs()
        .find(([, { children }]) => children.has(name))?.[1]
        .children.get(name);
    if (!found) console.error(`Game not found: ${name}`);
    return found;
  }

  getMeta(name: string): RegistryEntry['metadata'] | undefined {
    return this.getGame(name)?.metadata;
  }

  getCatalogName(name: string): string {
    return this.catalogs().find(([, { children }]) => children.has(name))?.[0] ?? '';
  }

  /** The game that follows in the order of the list; after the last comes the first. */
  getNextGameName(name: string): string {
    const names = [...this.list].flatMap(([id, entry]) => (isCatalog(entry) ? [...entry.children.keys()] : [id]));
    const place = names.indexOf(name);
    if (place < 0) console.warn(`Game not FOUND!!! [${name}]`);
    return names[(place + 1) % names.length] ?? '';
  }

  private catalogs(): [string, Catalog][] {
    return [...this.list].filter((pair): pair is [string, Catalog] => isCatalog(pair[1]));
  }
}
