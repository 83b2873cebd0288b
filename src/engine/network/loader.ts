import { EventEmitter } from 'eventemitter3';
import { type Rectangle, Spritesheet, type SpritesheetData, type Texture } from 'pixi.js';
import { pagesOf, readSkeleton } from '../animations/skeletonView.ts';
import { Game } from '../game/index.ts';
import { Logger } from '../utils/logger.ts';
import type { Cache } from './cache.ts';
import { bytesOf, Files, jsonOf, textOf } from './files.ts';
import { Fonts } from './fonts.ts';
import type { Content } from './pack.ts';
import { decodePicture } from './picture.ts';
import type { Bytes } from './request.ts';
import { Sound } from './sound.ts';
import { clearRoad, turn, turnToAsk } from './turn.ts';

interface LoaderEvents {
  start: [];
  complete: [];
  error: [reason: Error];
  stop: [];
}

interface LoaderOptions {
  /** Set if the caller reports failures, so that the loader does not log them. */
  isSilent?: boolean;
  /** Whether loading pauses while a game is being opened. */
  givesWay?: boolean;
}

interface Item {
  kind: string;
  key: string;
  /** Addresses of the item's files. */
  urls: readonly string[];
  load(): Promise<void>;
}

/** Number of items that are loaded at the same time. */
const AT_ONCE = 8;

/** Loads queued files into a cache. Emits "complete" when all of them have been loaded, or "error" when the first one has failed. */
export class Loader extends EventEmitter<LoaderEvents> {
  /** Prefix for the addresses of all files that are queued while it is set. */
  baseUrl = '';
  private queue: Item[] = [];
  private readonly packs = new Set<string>();
  /** Packs in which the loader looks for its files: those in `packs`, and others that other code opens and closes. */
  private readonly ownPacks = new Set<string>();
  /** Requested files by address. They are kept until the run is over, because several items may need the same file. */
  private readonly files = new Map<string, Promise<Content>>();
  /** Textures of skeletons by address. Several skeletons may share a texture. */
  private readonly pages = new Map<string, Promise<Texture>>();
  private running = false;

  constructor(
    private readonly cache: Cache,
    private readonly options: LoaderOptions = {},
  ) {
    super();
  }

  /** Loads the files that `queue` adds, independently of other loaders. Rejects if one of them could not be loaded. */
  static run(cache: Cache, queue: (loader: Loader) => void, options?: LoaderOptions): Promise<void> {
    const loader = new Loader(cache, { isSilent: true, ...options });
    queue(loader);
    return loader.finish();
  }

  addJSON(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add('JSON', key, [address], () => this.loadJSON(key, address));
  }

  addText(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add('text', key, [address], () => this.loadText(key, address));
  }

  addBinary(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add('binary', key, [address], () => this.loadBinary(key, address));
  }

  addTexture(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add('texture', key, [address], () => this.loadTexture(key, address));
  }

  addSpriteSheet(key: string, jsonUrl: string, textureUrl: string): void {
    const [json, texture] = [this.baseUrl + jsonUrl, this.baseUrl + textureUrl];
    this.add('sprite sheet', key, [json, texture], () => this.loadSpriteSheet(key, json, texture));
  }

  addSpine(key: string, textureUrls: readonly string[], jsonUrl: string, atlasUrl: string): void {
    const pages = textureUrls.map((url) => this.baseUrl + url);
    const [json, atlas] = [this.baseUrl + jsonUrl, this.baseUrl + atlasUrl];
    this.add('skeleton', key, [json, atlas, ...pages], () => this.loadSpine(key, pages, json, atlas));
  }

  addSound(key: string, url: string, group = 'sound'): void {
    const address = this.baseUrl + url;
    this.add('sound', key, [address], () => this.loadSound(key, address, group));
  }

  /** Queues a sound that children rarely hear. It is decoded when it is first played. */
  addRareSound(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add('sound', key, [address], () => this.loadRareSound(key, address));
  }

  addFont(family: string, url: string): void {
    const address = this.baseUrl + url;
    const urls = Fonts.has(family, address) ? [] : [address];
    this.add('font', family, urls, () => Fonts.add(family, address, (url) => this.bytes(url)));
  }

  /** Queues the code of a game that is not part of the app. */
  addModule(key: string, _entryPath: string, url: string): void {
    this.add('module', key, [url], () => this.loadModule(key, url));
  }

  /** Queues a pack. Queued files that are in the pack need no requests of their own. */
  addPack(url: string): void {
    this.packs.add(this.baseUrl + url);
    this.expectIn(url);
  }

  /** Makes the loader look for its files in a pack that other code opens and closes. */
  expectIn(url: string): void {
    this.ownPacks.add(this.baseUrl + url);
  }

  /** Requests all queued files before `start` is called. If a request fails, `start` repeats it. */
  fetch(): void {
    for (const pack of this.packs) void Files.openPack(pack);
    for (const { urls } of withoutRepeats(this.queue)) for (const url of urls) this.read(url).catch(() => {});
  }

  /** Forgets all queued and requested files. Does nothing between `start` and the end of the run. */
  forget(): void {
    if (!this.running) this.clear();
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

  /** Starts the loader if it is not running, and waits until all files have been loaded. Rejects if one of them could not be loaded. */
  finish(): Promise<void> {
    return new Promise((done, fail) => {
      const end = (fault?: Error) => {
        this.off('complete', end).off('error', end);
        if (fault) fail(fault);
        else done();
      };
      this.on('complete', end).on('error', end).start();
    });
  }

  /** Emits "stop" and allows another `start`. The current run is not interrupted, and still ends with "complete" or "error". */
  stop(): void {
    this.running = false;
    this.emit('stop');
  }

  private add(kind: string, key: string, urls: readonly string[], load: () => Promise<void>): void {
    this.queue.push({ kind, key, urls, load });
  }

  private clear(): void {
    for (const pack of this.packs) Files.closePack(pack);
    for (const kept of [this.packs, this.ownPacks, this.files, this.pages]) kept.clear();
    this.queue = [];
  }

  private async run(): Promise<void> {
    const waiting = withoutRepeats(this.queue);
    const { givesWay } = this.options;
    if (givesWay) await clearRoad();
    for (const pack of this.packs) void Files.openPack(pack);
    const work = async () => {
      for (let item = waiting.shift(); item; item = waiting.shift()) {
        if (givesWay) await clearRoad();
        await turnToAsk();
        await Files.withGoodCopies(item.urls, () => this.load(item)).catch(failing(item));
      }
    };
    let failure: Error | undefined;
    await Promise.all(Array.from({ length: AT_ONCE }, work)).catch((reason) => {
      failure = reason;
      waiting.length = 0;
    });
    this.clear();
    this.running = false;
    if (failure) {
      if (!this.options.isSilent) console.error(failure.message);
      this.emit('error', failure);
    } else this.emit('complete');
  }

  private async load(item: Item): Promise<void> {
    try {
      await item.load();
    } catch (error) {
      for (const url of item.urls) for (const kept of [this.files, this.pages]) kept.delete(url);
      throw error;
    }
  }

  private read(url: string): Promise<Content> {
    const coming = this.files.get(url) ?? Files.read(url, this.ownPacks);
    this.files.set(url, coming);
    coming.catch(() => this.files.delete(url));
    return coming;
  }

  private async bytes(url: string): Promise<Bytes> {
    return bytesOf(await this.read(url));
  }

  private async loadJSON(key: string, url: string): Promise<void> {
    this.cache.addJSON(key, jsonOf(await this.read(url), url));
  }

  private async loadText(key: string, url: string): Promise<void> {
    if (!this.cache.hasText(key)) this.cache.addText(key, textOf(await this.read(url)));
  }

  private async loadBinary(key: string, url: string): Promise<void> {
    if (!this.cache.hasBinary(key)) this.cache.addBinary(key, await this.bytes(url));
  }

  private async loadTexture(key: string, url: string, cache = this.cache): Promise<void> {
    if (cache.hasTexture(key)) return;
    const bytes = await this.bytes(url);
    cache.addTexture(key, await reading(url, () => decodePicture(bytes)));
  }

  private async loadModule(key: string, url: string): Promise<void> {
    const [{ runModule }, bytes] = await Promise.all([import('./gameModule.ts'), this.bytes(url)]);
    const { scene, files } = await runModule(url, bytes, Game.gamesRegistry.shipped.lend);
    Files.bring(url.slice(0, url.lastIndexOf('/') + 1), files);
    this.cache.addModule(key, scene);
  }

  private async loadSound(key: string, url: string, group: string): Promise<void> {
    if (this.cache.hasSound(key)) return;
    const bytes = await this.bytes(url);
    await turn();
    this.cache.addSound(key, await reading(url, () => Sound.decode(bytes, formatOf(url), group)));
  }

  private async loadRareSound(key: string, url: string): Promise<void> {
    if (this.cache.hasSound(key)) return;
    const sound = Sound.asleep(await this.bytes(url), formatOf(url), 'sound');
    sound.on('loaderror', (_id, reason) => console.error(`The sound "${key}" cannot be played: ${url}:`, reason));
    this.cache.addSound(key, sound);
  }

  private async loadSpriteSheet(key: string, jsonUrl: string, textureUrl: string): Promise<void> {
    if (this.cache.hasSpriteSheet(key)) return;
    // Does not use assets of the running scene, because the sheet would lose its texture when the scene is released.
    const { own } = this.cache;
    await Promise.all([this.loadJSON(key, jsonUrl), this.loadTexture(key, textureUrl, own)]);
    const sheet = await reading(jsonUrl, () => new Spritesheet(own.getTexture(key)!, own.getJSON<SpritesheetData>(key)!));
    const frames = Object.entries(await reading(jsonUrl, () => sheet.parseSync()));
    for (const [name, { trim }] of frames) if (trim) placeIn(trim, sheet, name);
    own.addSpriteSheet(key, sheet);
    for (const [name, frame] of frames) own.addTexture(name.replace('.png', '').replace('.jpg', '').replace('.jpeg', ''), frame);
  }

  private async loadSpine(key: string, pageUrls: readonly string[], fileUrl: string, atlasUrl: string): Promise<void> {
    if (this.cache.hasSpine(key)) return;
    const { own } = this.cache;
    const isBinary = /\.(bin|skel)$/.test(fileUrl);
    const [pages] = await Promise.all([
      this.loadPages(key, pageUrls, atlasUrl),
      isBinary ? this.bytes(fileUrl).then((bytes) => own.addBinary(key, bytes)) : this.loadJSON(key, fileUrl),
    ]);
    await turn();
    const file = isBinary ? own.getBinary(key)! : own.getJSON<object>(key)!;
    own.addSpine(key, await reading(fileUrl, () => readSkeleton(key, own.getText(key)!, pages, file)));
  }

  /** Loads the pictures of a skeleton. The atlas lists them all. Pictures without an address in `urls` are in the same folder as the atlas. */
  private async loadPages(key: string, urls: readonly string[], atlasUrl: string): Promise<Texture[]> {
    const { own } = this.cache;
    const atlas = this.read(atlasUrl).then((content) => {
      own.addText(key, textOf(content));
      return pagesOf(textOf(content));
    });
    const load = async (url: string, i: number): Promise<Texture> => {
      if (!own.hasTexture(key + i)) {
        if (!this.pages.has(url)) {
          const both = Promise.all([this.bytes(url), atlas]);
          this.pages.set(
            url,
            both.then(([bytes, pages]) => reading(url, () => decodePicture(bytes, { isPremultiplied: pages[i]?.pma }))),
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

/** Calls `read`, which decodes the content of a file. If it fails, adds the file's address to the error. */
async function reading<Result>(url: string, read: () => Result): Promise<Awaited<Result>> {
  try {
    return await read();
  } catch (error) {
    throw new Error(`${url}: ${(error as Error).message}`);
  }
}

function beside(url: string, name: string): string {
  if (!/^[^./\\:?#%][^/\\:?#%]*$/.test(name)) throw new Error(`"${name}" is not a valid page name`);
  return url.replace(/[^/]*$/, name);
}

/**
 * Sets where the picture of a frame lies in the frame, whose empty margins are not stored. The sheet's parser takes the picture's pixels for its size,
 * but the app's sheets have more or fewer pixels than units.
 */
function placeIn(trim: Rectangle, { data, resolution }: Spritesheet, frame: string): void {
  const { x, y, w = trim.width * resolution, h = trim.height * resolution } = data.frames[frame]!.spriteSourceSize!;
  Object.assign(trim, { x: x / resolution, y: y / resolution, width: w / resolution, height: h / resolution });
}

/**
 * Removes items with the same kind and key as an earlier item, because the asset will already have been loaded. JSON files are the exception: they
 * are always loaded again.
 */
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
    throw new Error(`The ${kind} "${key}" could not be loaded: ${reason.message}`, { cause: reason });
  };
