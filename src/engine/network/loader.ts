import { EventEmitter } from 'eventemitter3';
import { Spritesheet, type SpritesheetData, type Texture } from 'pixi.js';
import { pagesOf, readSkeleton } from '../animations/skeletonView.ts';
import { Game } from '../game/index.ts';
import { Logger } from '../utils/logger.ts';
import type { Cache } from './cache.ts';
import { Files } from './files.ts';
import { Fonts } from './fonts.ts';
import { decodePicture } from './picture.ts';
import { Sound } from './sound.ts';
import { turn, turnToAsk } from './turn.ts';

interface LoaderEvents {
  start: [];
  complete: [];
  error: [reason: Error];
  stop: [];
}

interface Item {
  kind: string;
  key: string;
  load(): Promise<void>;
}

/** How many items are under way at the same time. */
const AT_ONCE = 8;

/** Fetches what is queued into one cache, and tells when all of it is there or the first item has failed. */
export class Loader extends EventEmitter<LoaderEvents> {
  /** Goes before the address of all that is queued from now on. */
  baseUrl = '';
  private queue: Item[] = [];
  private readonly packs = new Set<string>();
  /** Those, and the packs of others in which it expects files. */
  private readonly ownPacks = new Set<string>();
  /** By address: skeletons may share a page. */
  private readonly pages = new Map<string, Promise<Texture>>();
  private running = false;

  /** With `reports` off, whoever hears "error" writes the line. */
  constructor(
    private readonly cache: Cache,
    private readonly options = { reports: true },
  ) {
    super();
  }

  /** Loads what `queue` asks for, beside whatever else is loaded; false when a file is missing, which has been reported. */
  static run(cache: Cache, queue: (loader: Loader) => void): Promise<boolean> {
    const loader = new Loader(cache);
    queue(loader);
    return new Promise((done) => {
      loader.once('complete', () => done(true));
      loader.once('error', () => done(false));
      loader.start();
    });
  }

  addJSON(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add('JSON', key, () => this.loadJSON(key, address));
  }

  addText(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add('text', key, () => this.loadText(key, address));
  }

  addBinary(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add('binary', key, () => this.loadBinary(key, address));
  }

  addTexture(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add('texture', key, () => this.loadTexture(key, address));
  }

  addSpriteSheet(key: string, jsonUrl: string, textureUrl: string): void {
    const { baseUrl } = this;
    this.add('sprite sheet', key, () => this.loadSpriteSheet(key, baseUrl + jsonUrl, baseUrl + textureUrl));
  }

  addSpine(key: string, textureUrls: readonly string[], jsonUrl: string, atlasUrl: string): void {
    const { baseUrl } = this;
    const pages = textureUrls.map((url) => baseUrl + url);
    this.add('skeleton', key, () => this.loadSpine(key, pages, baseUrl + jsonUrl, baseUrl + atlasUrl));
  }

  addSound(key: string, url: string, group = 'sound'): void {
    const address = this.baseUrl + url;
    this.add('sound', key, () => this.loadSound(key, address, group));
  }

  /** One that a child may never hear: it is decoded when it is first played. */
  addRareSound(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add('sound', key, () => this.loadRareSound(key, address));
  }

  addFont(family: string, url: string): void {
    const address = this.baseUrl + url;
    this.add('font', family, () => Fonts.add(family, address));
  }

  /** The code of a game that does not come with the app. */
  addModule(key: string, _entryPath: string, url: string): void {
    this.add('module', key, () => this.loadModule(key, url));
  }

  /** Files that come together: those among them that are queued need no request of their own. */
  addPack(url: string): void {
    this.packs.add(this.baseUrl + url);
    this.expectIn(url);
  }

  /** The same for a pack that somebody else opens and closes. */
  expectIn(url: string): void {
    this.ownPacks.add(this.baseUrl + url);
  }

  start(): void {
    if (this.running) {
      Logger.log('Loader already running! Abort.');
      return;
    }
    this.running = true;
    this.emit('start');
    void this.run();
  }

  /** What has begun goes on, and the run still ends with "complete" or "error". */
  stop(): void {
    this.running = false;
    this.emit('stop');
  }

  private add(kind: string, key: string, load: () => Promise<void>): void {
    this.queue.push({ kind, key, load });
  }

  private async run(): Promise<void> {
    const waiting = withoutRepeats(this.queue);
    for (const pack of this.packs) void Files.openPack(pack);
    const work = async () => {
      for (let item = waiting.shift(); item; item = waiting.shift()) {
        await turnToAsk();
        await item.load().catch(failing(item));
      }
    };
    let failure: Error | undefined;
    await Promise.all(Array.from({ length: AT_ONCE }, work)).catch((reason) => {
      failure = reason;
      waiting.length = 0;
    });
    for (const pack of this.packs) Files.closePack(pack);
    for (const kept of [this.packs, this.ownPacks, this.pages]) kept.clear();
    this.running = false;
    this.queue = [];
    if (failure) {
      Files.askServer();
      if (this.options.reports) console.error(failure.message);
      this.emit('error', failure);
    } else this.emit('complete');
  }

  private async loadJSON(key: string, url: string): Promise<void> {
    this.cache.addJSON(key, await Files.json(url, this.ownPacks));
  }

  private async loadText(key: string, url: string, cache = this.cache): Promise<void> {
    if (!cache.hasText(key)) cache.addText(key, await Files.text(url, this.ownPacks));
  }

  private async loadBinary(key: string, url: string, cache = this.cache): Promise<void> {
    if (!cache.hasBinary(key)) cache.addBinary(key, await Files.bytes(url, this.ownPacks));
  }

  private async loadTexture(key: string, url: string, cache = this.cache): Promise<void> {
    if (!cache.hasTexture(key)) cache.addTexture(key, await decodePicture(await Files.bytes(url, this.ownPacks)));
  }

  private async loadModule(key: string, url: string): Promise<void> {
    const [{ runModule }, bytes] = await Promise.all([import('./gameModule.ts'), Files.bytes(url, this.ownPacks)]);
    const { scene, files } = await runModule(url, bytes, Game.gamesRegistry.shipped.lend);
    Files.bring(url.slice(0, url.lastIndexOf('/') + 1), files);
    this.cache.addModule(key, scene);
  }

  private async loadSound(key: string, url: string, group: string): Promise<void> {
    if (this.cache.hasSound(key)) return;
    const bytes = await Files.bytes(url, this.ownPacks);
    await turn();
    this.cache.addSound(key, await Sound.decode(bytes, formatOf(url), group));
  }

  private async loadRareSound(key: string, url: string): Promise<void> {
    if (this.cache.hasSound(key)) return;
    const sound = Sound.asleep(await Files.bytes(url, this.ownPacks), formatOf(url), 'sound');
    sound.on('loaderror', (_id, reason) => console.error(`The sound "${key}" cannot be played:`, reason));
    this.cache.addSound(key, sound);
  }

  private async loadSpriteSheet(key: string, jsonUrl: string, textureUrl: string): Promise<void> {
    if (this.cache.hasSpriteSheet(key)) return;
    // It must not stand on parts that leave with a scene.
    const { own } = this.cache;
    await Promise.all([this.loadJSON(key, jsonUrl), this.loadTexture(key, textureUrl, own)]);
    const sheet = new Spritesheet(own.getTexture(key)!, own.getJSON<SpritesheetData>(key)!);
    const frames = Object.entries(sheet.parseSync());
    own.addSpriteSheet(key, sheet);
    for (const [name, frame] of frames) own.addTexture(name.replace('.png', '').replace('.jpg', '').replace('.jpeg', ''), frame);
  }

  private async loadSpine(key: string, pageUrls: readonly string[], fileUrl: string, atlasUrl: string): Promise<void> {
    if (this.cache.hasSpine(key)) return;
    const { own } = this.cache;
    const isBinary = /\.(bin|skel)$/.test(fileUrl);
    const [pages] = await Promise.all([
      this.loadPages(key, pageUrls, atlasUrl),
      isBinary ? this.loadBinary(key, fileUrl, own) : this.loadJSON(key, fileUrl),
    ]);
    await turn();
    const file = isBinary ? own.getBinary(key)! : own.getJSON<object>(key)!;
    own.addSpine(key, readSkeleton(key, own.getText(key)!, pages, file));
  }

  /** The atlas says how many pages there are. Those for which no address was given lie beside it. */
  private async loadPages(key: string, urls: readonly string[], atlasUrl: string): Promise<Texture[]> {
    const { own } = this.cache;
    const atlas = this.loadText(key, atlasUrl, own).then(() => pagesOf(own.getText(key)!));
    const load = async (url: string, i: number): Promise<Texture> => {
      if (!own.hasTexture(key + i)) {
        if (!this.pages.has(url)) {
          const both = Promise.all([Files.bytes(url, this.ownPacks), atlas]);
          this.pages.set(
            url,
            both.then(([bytes, pages]) => decodePicture(bytes, { isPremultiplied: pages[i]?.pma })),
          );
        }
        own.addTexture(key + i, await this.pages.get(url)!);
      }
      return own.getTexture(key + i)!;
    };
    const further = atlas.then((pages) =>
      Promise.all(pages.slice(urls.length).map(({ name }, i) => load(beside(atlasUrl, name), urls.length + i))),
    );
    return (await Promise.all([...urls.map(load), further])).flat();
  }
}

const formatOf = (url: string): string => /\.(\w+)$/.exec(url)?.[1] ?? 'mp3';

function beside(url: string, name: string): string {
  if (!/^\w[\w .-]*$/.test(name)) throw new Error(`"${name}" is no name for a page`);
  return url.replace(/[^/]*$/, name);
}

/** Of items with the same key the first counts, as if the second had come when the first was there. Only JSON is fetched anew. */
function withoutRepeats(items: readonly Item[]): Item[] {
  const seen = new Set<string>();
  return items.filter(({ kind, key }) => {
    const id = `${kind} ${key}`;
    if (seen.has(id) && kind !== 'JSON') return false;
    seen.add(id);
    return true;
  });
}

const failing =
  ({ kind, key }: Item) =>
  (reason: Error): never => {
    throw new Error(`The ${kind} "${key}" could not be loaded: ${reason.message}`);
  };
