import { EventEmitter } from 'eventemitter3';
import { Spritesheet, type SpritesheetData, type Texture } from 'pixi.js';
import { readSkeleton } from '../animations/skeletonView';
import { Logger } from '../utils/logger';
import type { Cache } from './cache';
import { Files } from './files';
import { loadFont } from './font';
import { decodePicture } from './picture';
import { Sound } from './sound';

interface LoaderEvents {
  start: [];
  complete: [];
  error: [reason: unknown];
  stop: [];
}

interface Item {
  key: string;
  load(): Promise<void>;
}

/** How many files are asked for at once. */
const AT_ONCE = 8;

/** Fetches queued files into one cache and tells when all are there, or the first that failed. */
export class Loader extends EventEmitter<LoaderEvents> {
  /** Goes before the address of every file queued from now on. */
  baseUrl = '';
  private queue: Item[] = [];
  private running = false;

  constructor(private readonly cache: Cache) {
    super();
  }

  addJSON(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add(key, () => this.loadJSON(key, address));
  }

  addText(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add(key, () => this.loadText(key, address));
  }

  addBinary(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add(key, () => this.loadBinary(key, address));
  }

  addTexture(key: string, url: string): void {
    const address = this.baseUrl + url;
    this.add(key, () => this.loadTexture(key, address));
  }

  addSpriteSheet(key: string, jsonUrl: string, textureUrl: string): void {
    const { baseUrl } = this;
    this.add(key, () => this.loadSpriteSheet(key, baseUrl + jsonUrl, baseUrl + textureUrl));
  }

  addSpine(key: string, textureUrls: readonly string[], jsonUrl: string, atlasUrl: string): void {
    const { baseUrl } = this;
    const pages = textureUrls.map((url) => baseUrl + url);
    this.add(key, () => this.loadSpine(key, pages, baseUrl + jsonUrl, baseUrl + atlasUrl));
  }

  addSound(key: string, url: string, group = 'sound'): void {
    const address = this.baseUrl + url;
    this.addOnce(`sound ${key}`, () => this.loadSound(key, address, group));
  }

  addFont(family: string, url: string): void {
    const address = this.baseUrl + url;
    this.add(family, () => loadFont(family, address));
  }

  /** The code of a game that does not come with the app. */
  addModule(key: string, _entryPath: string, url: string): void {
    this.add(key, () => Promise.reject(new Error(`Games cannot be downloaded yet: ${url}`)));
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

  private add(key: string, load: () => Promise<void>): void {
    this.queue.push({ key, load });
  }

  /** Characters share many sounds: what is queued already is not fetched again. */
  private addOnce(key: string, load: () => Promise<void>): void {
    if (!this.queue.some((item) => item.key === key)) this.add(key, load);
  }

  private async run(): Promise<void> {
    const waiting = [...this.queue];
    const work = async () => {
      for (let item = waiting.shift(); item; item = waiting.shift()) {
        try {
          await item.load();
        } catch (reason) {
          waiting.length = 0;
          throw reason;
        }
      }
    };
    try {
      await Promise.all(Array.from({ length: AT_ONCE }, work));
      this.end();
      this.emit('complete');
    } catch (reason) {
      console.error('Loading failed:', reason);
      this.end();
      this.emit('error', reason);
    }
  }

  private end(): void {
    this.running = false;
    this.queue = [];
  }

  private async loadJSON(key: string, url: string): Promise<void> {
    this.cache.addJSON(key, await Files.json(url));
  }

  private async loadText(key: string, url: string): Promise<void> {
    if (!this.cache.hasText(key)) this.cache.addText(key, await Files.text(url));
  }

  private async loadBinary(key: string, url: string): Promise<void> {
    if (!this.cache.hasBinary(key)) this.cache.addBinary(key, await Files.bytes(url));
  }

  private async loadTexture(key: string, url: string): Promise<void> {
    if (!this.cache.hasTexture(key)) this.cache.addTexture(key, await decodePicture(await Files.bytes(url)));
  }

  private async loadSound(key: string, url: string, group: string): Promise<void> {
    if (this.cache.hasSound(key)) return;
    const sound = await Sound.load(await Files.bytes(url), url.split('.').pop()!);
    sound.group = group;
    this.cache.addSound(key, sound);
  }

  private async loadSpriteSheet(key: string, jsonUrl: string, textureUrl: string): Promise<void> {
    if (this.cache.hasSpriteSheet(key)) return;
    await this.loadJSON(key, jsonUrl);
    await this.loadTexture(key, textureUrl);
    const sheet = new Spritesheet(this.cache.getTexture(key)!, this.cache.getJSON<SpritesheetData>(key)!);
    const frames = sheet.parseSync();
    this.cache.addSpriteSheet(key, sheet);
    for (const [name, frame] of Object.entries(frames))
      this.cache.addTexture(name.replace('.png', '').replace('.jpg', '').replace('.jpeg', ''), frame as Texture);
  }

  private async loadSpine(key: string, pageUrls: string[], fileUrl: string, atlasUrl: string): Promise<void> {
    if (this.cache.hasSpine(key)) return;
    const isBinary = fileUrl.endsWith('.bin');
    if (isBinary) await this.loadBinary(key, fileUrl);
    else await this.loadJSON(key, fileUrl);
    await this.loadText(key, atlasUrl);
    for (const [i, url] of pageUrls.entries()) await this.loadTexture(key + i, url);
    const pages = pageUrls.map((_, i) => this.cache.getTexture(key + i)!);
    const file = isBinary ? this.cache.getBinary(key)! : this.cache.getJSON<object>(key)!;
    this.cache.addSpine(key, readSkeleton(key, this.cache.getText(key)!, pages, file));
  }
}
