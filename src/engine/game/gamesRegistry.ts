import type { Lent } from '../network/gameModule.ts';
import { Loader } from '../network/loader.ts';
import { Unavailable } from '../network/request.ts';
import type { SceneClass } from '../scene/scene.ts';
import type { LazyScene, SceneType } from '../scene/sceneManager.ts';
import { Logger } from '../utils/logger.ts';
import type { GameMetadata } from './gameMetadata.ts';
import { Game } from './index.ts';

/** An entry of the list of games. The lobby, which is the scene with the map, passes this list to the registry. */
export interface GameUnit {
  name: string;
  type: 'game' | 'catalog';
  available: boolean;
  /** Version number of the game, an integer. The app itself contains version 1 of its games. */
  version?: number;
  /** Address of this version on the host, the server for downloaded games. It is empty if there is no host. */
  baseUrl: string;
  icon?: GameMetadata['icon'];
  category?: string;
  /** The games in this entry, if it is a catalog. */
  children?: GameUnit[];
}

/** A game that is part of the app: its metadata for the map, and a function that loads its code when a child opens it. */
export type GameModule = LazyScene & { readonly metadata: GameMetadata };

/** Games that are part of the app. */
export interface ShippedGames {
  get(id: string): Promise<GameModule | undefined>;
  /** Returns the modules that downloaded games can import from the app. */
  lend(): Promise<Lent>;
}

export interface Catalog {
  readonly children: Map<string, GameEntry>;
  readonly metadata: Pick<GameMetadata, 'icon' | 'available' | 'baseUrl'> & { type: 'catalog' };
}

export type GameEntry = { readonly typeName: string; readonly metadata: GameMetadata };
export type RegistryEntry = GameEntry | Catalog;

const isCatalog = (entry: RegistryEntry): entry is Catalog => 'children' in entry;

/** The playable games, in the order in which the map shows them. The "next" button opens the game that follows in this order. */
export class GamesRegistry {
  /** Whether the lobby has added all games of its list. */
  isComplete = false;
  private readonly list = new Map<string, RegistryEntry>();
  /** Running and finished downloads of games, by `baseUrl`. Undefined for a game that has not arrived. */
  private readonly downloads = new Map<string, Promise<GameEntry | undefined> | undefined>();

  constructor(readonly shipped: ShippedGames) {}

  /** Registers these games and catalogs in their order. Resolves to those of which something could not be loaded. Call it again with these. */
  async addList(units: readonly GameUnit[]): Promise<GameUnit[]> {
    const parts = ({ children = [], ...unit }: GameUnit) => [unit, ...children];
    const missing = new Set<string>();
    // Everything is loaded at the same time, so that the map waits for only one timeout if a server does not answer.
    await Promise.all(units.flatMap(parts).map(async (unit) => (await this.fetchGame(unit)) || missing.add(unit.name)));
    for (const unit of units) {
      if (unit.type === 'game' && !missing.has(unit.name)) await this.addGame(unit);
      if (unit.type === 'catalog') await this.addCatalog(unit, missing);
    }
    return units.filter((unit) => parts(unit).some(({ name }) => missing.has(name)));
  }

  /** Loads what the map needs of a game. Resolves to false if it has not arrived. */
  private async fetchGame(unit: GameUnit): Promise<boolean> {
    if (unit.type !== 'game' || !unit.available) return true;
    try {
      if (!(await this.shipped.get(unit.name))) await this.download(unit);
      return true;
    } catch {
      return false;
    }
  }

  private async addCatalog({ name, available, icon, children = [] }: GameUnit, missing: ReadonlySet<string>): Promise<void> {
    const games = new Map<string, GameEntry>();
    for (const child of children) {
      child.category = name;
      if (!missing.has(child.name)) await this.addGame(child, games);
    }
    this.list.set(name, { children: games, metadata: { icon, available, type: 'catalog', baseUrl: '' } });
  }

  /**
   * Registers a game. Resolves to its name, to '' if the list marks it as unavailable, or to undefined if neither the app nor the host has it. Rejects if
   * it has not arrived.
   */
  async addGame(unit: GameUnit, target: Map<string, RegistryEntry> = this.list): Promise<string | undefined> {
    const { name, category } = unit;
    if (!unit.available) return '';
    if (target.has(name)) return name;
    // The child has to wait for the host only if the app does not contain the game.
    if (await this.addCarried(name, category, target)) return name;
    const downloaded = await this.download(unit);
    if (!downloaded) return undefined;
    this.register(name, downloaded, unit, target);
    return name;
  }

  /** Downloads a game if the app contains only an older version of it. In a browser, the app's own copy is as new as the website. */
  async fetchNewer(unit: GameUnit): Promise<GameEntry | undefined> {
    if (Game.device.isBrowser) return undefined;
    const { name, type, version = 1 } = unit;
    const isCarried = type === 'game' && this.placeOf(name)?.get(name)?.metadata.baseUrl === '';
    return isCarried && version > 1 ? this.download(unit).catch(() => undefined) : undefined;
  }

  /** Puts the downloaded game in the list, in place of the app's own copy. */
  useNewer(unit: GameUnit, downloaded: GameEntry): void {
    this.register(unit.name, downloaded, unit, this.placeOf(unit.name)!);
  }

  /**
   * Uses the app's own copy of a game instead of a downloaded one that lacks a file or does not start. Resolves to false if there
   * is no such copy.
   */
  async replaceDownloaded(name: string): Promise<boolean> {
    const place = this.placeOf(name);
    const { baseUrl, category } = (place?.get(name)?.metadata ?? {}) as Partial<GameMetadata>;
    return !!baseUrl && this.addCarried(name, category, place!);
  }

  private async addCarried(name: string, category: string | undefined, target: Map<string, RegistryEntry>): Promise<boolean> {
    const type = await this.shipped.get(name);
    if (type) this.register(name, type, { category, baseUrl: '' }, target);
    else Logger.log(`The app does not contain the game "${name}".`);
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

  /** Downloads a game. Resolves to undefined if there is no host or the game cannot be used. Rejects if it has not arrived, and then tries again. */
  private download(unit: GameUnit): Promise<GameEntry | undefined> {
    const { name, baseUrl } = unit;
    if (!baseUrl) return Promise.resolve(undefined);
    const isFirst = !this.downloads.has(baseUrl);
    const fail = (error: Error) => {
      if (isFirst) console.error(`${name}: error:`, error);
      if (!(error.cause instanceof Unavailable)) return undefined;
      this.downloads.set(baseUrl, undefined);
      throw error;
    };
    const coming = this.downloads.get(baseUrl) ?? this.fetch(unit).catch(fail);
    this.downloads.set(baseUrl, coming);
    return coming;
  }

  private async fetch({ name, baseUrl }: GameUnit): Promise<GameEntry> {
    await Loader.run(Game.cache, (loader) => loader.addModule(name, `./src/app/scenes/games/${name}/entry`, `${baseUrl}${name}-entry.js`));
    return Game.cache.getModule<SceneClass & GameEntry>(name)!;
  }

  isListed(name: string): boolean {
    return !!this.placeOf(name);
  }

  getList(): ReadonlyMap<string, RegistryEntry> {
    return this.list;
  }

  /** Returns the available games of the catalog. Without a catalog, returns the available games and catalogs of the main map. */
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

  /** Returns the next game in the order of the list. After the last one comes the first. */
  getNextGameName(name: string): string {
    const names = [...this.list].flatMap(([id, entry]) => (isCatalog(entry) ? [...entry.children.keys()] : [id]));
    const place = names.indexOf(name);
    if (place < 0) console.warn(`Game not FOUND!!! [${name}]`);
    return names[(place + 1) % names.length] ?? '';
  }

  /** Returns the list that contains this game: the main list or the list of a catalog. */
  private placeOf(name: string): Map<string, RegistryEntry> | undefined {
    return [this.list, ...this.catalogs().map(([, { children }]) => children)].find((games) => games.has(name));
  }

  private catalogs(): [string, Catalog][] {
    return [...this.list].filter((pair): pair is [string, Catalog] => isCatalog(pair[1]));
  }
}
