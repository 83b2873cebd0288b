import type { Lent } from '../network/gameModule.ts';
import { Loader } from '../network/loader.ts';
import type { SceneClass } from '../scene/scene.ts';
import type { LazyScene, SceneType } from '../scene/sceneManager.ts';
import { Logger } from '../utils/logger.ts';
import type { GameMetadata } from './gameMetadata.ts';
import { Game } from './index.ts';

/** One entry of the game list, as the lobby has put it in order. */
export interface GameUnit {
  name: string;
  type: 'game' | 'catalog';
  available: boolean;
  /** A whole number. The app carries the first version of each of its games. */
  version?: number;
  /** Where the host has that version; empty where there is no host. */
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

const report = (name: string, error: unknown): undefined => void console.error(`${name}: error:`, error);

/** The playable games in the order of the list: it gives the map its icons and each game its next one. */
export class GamesRegistry {
  /** The lobby has added its whole list. */
  isComplete = false;
  private readonly list = new Map<string, RegistryEntry>();
  /** By its address, the code of games that are downloaded, on its way or here. */
  private readonly downloads = new Map<string, Promise<GameEntry | undefined>>();

  constructor(readonly shipped: ShippedGames) {}

  async addList(units: readonly GameUnit[]): Promise<void> {
    // All at once: a host that does not answer then holds up the map for one game's time.
    for (const unit of units.flatMap((unit) => [unit, ...(unit.children ?? [])]))
      if (unit.type === 'game' && unit.available)
        this.shipped.get(unit.name).then(
          (carried) => carried ?? this.download(unit),
          () => {},
        );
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
    const { name, category } = unit;
    if (!unit.available) return '';
    if (target.has(name)) return name;
    // Only for a game that the app does not carry has the child to wait for the host.
    if (await this.addCarried(name, category, target)) return name;
    const downloaded = await this.download(unit);
    if (!downloaded) return undefined;
    this.register(name, downloaded, unit, target);
    return name;
  }

  /** The host's copy of a game that the app carries in an older version. */
  async fetchNewer(unit: GameUnit): Promise<GameEntry | undefined> {
    const { name, type, version = 1 } = unit;
    const isCarried = type === 'game' && this.placeOf(name)?.get(name)?.metadata.baseUrl === '';
    return isCarried && version > 1 ? this.download(unit) : undefined;
  }

  /** Puts the host's copy in the place of the app's own. */
  useNewer(unit: GameUnit, downloaded: GameEntry): void {
    this.register(unit.name, downloaded, unit, this.placeOf(unit.name)!);
  }

  /** A downloaded game that lacks a file or does not start makes way for the copy that the app carries; false when there is none. */
  async replaceDownloaded(name: string): Promise<boolean> {
    const place = this.placeOf(name);
    const { baseUrl, category } = (place?.get(name)?.metadata ?? {}) as Partial<GameMetadata>;
    return !!baseUrl && this.addCarried(name, category, place!);
  }

  private async addCarried(name: string, category: string | undefined, target: Map<string, RegistryEntry>): Promise<boolean> {
    const type = await this.shipped.get(name).catch((error) => report(name, error));
    if (type) this.register(name, type, { category, baseUrl: '' }, target);
    else Logger.log(`The app does not carry the game "${name}".`);
    return !!type;
  }

  private register(
    name: string,
    type: GameEntry,
    { category, baseUrl }: Pick<GameMetadata, 'category' | 'baseUrl'>,
    target: Map<string, RegistryEntry>,
  ): void {
    Object.assign(type.metadata, { available: true, category, baseUrl });
    Game.sceneManager.push(type.metadata.sceneName, type as SceneType);
    target.set(name, type);
  }

  /** Gives nothing when there is no host, or its copy cannot be had. */
  private download(unit: GameUnit): Promise<GameEntry | undefined> {
    const { name, baseUrl } = unit;
    if (!baseUrl) return Promise.resolve(undefined);
    const coming = this.downloads.get(baseUrl) ?? this.fetch(unit).catch((error) => report(name, error));
    this.downloads.set(baseUrl, coming);
    return coming;
  }

  private fetch({ name, baseUrl }: GameUnit): Promise<GameEntry> {
    return new Promise((done, fail) => {
      const loader = new Loader(Game.cache, { isSilent: true });
      loader.addModule(name, `./src/app/scenes/games/${name}/entry`, `${baseUrl}${name}-entry.js`);
      loader.once('complete', () => done(Game.cache.getModule<SceneClass & GameEntry>(name)!));
      loader.once('error', fail);
      loader.start();
    });
  }

  isListed(name: string): boolean {
    return !!this.placeOf(name);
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
    const found = this.placeOf(name)?.get(name);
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

  /** The list itself, or the catalog that has the game. */
  private placeOf(name: string): Map<string, RegistryEntry> | undefined {
    return [this.list, ...this.catalogs().map(([, { children }]) => children)].find((games) => games.has(name));
  }

  private catalogs(): [string, Catalog][] {
    return [...this.list].filter((pair): pair is [string, Catalog] => isCatalog(pair[1]));
  }
}
