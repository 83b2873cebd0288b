import type { Spritesheet, Texture } from 'pixi.js';
import type { SkeletonData } from '../animations/skeletonView.ts';
import { Game } from '../game/index.ts';
import type { Sound } from './sound.ts';

interface Assets {
  spriteSheet: Spritesheet;
  texture: Texture;
  sound: Sound;
  json: unknown;
  spine: SkeletonData;
  text: string;
  /** Class of a downloaded game's scene. */
  module: object;
  binary: Uint8Array;
}
type Kind = keyof Assets;
type Storage = { readonly [K in Kind]: Map<string, Assets[K]> };

const createStorage = (): Storage => ({
  json: new Map(),
  sound: new Map(),
  spine: new Map(),
  spriteSheet: new Map(),
  texture: new Map(),
  text: new Map(),
  module: new Map(),
  binary: new Map(),
});

const release: { readonly [K in Kind]?: (asset: Assets[K]) => void } = {
  spriteSheet: (sheet) => sheet.destroy(),
  // The frames of a sheet are textures that have already been destroyed with the sheet.
  texture: (texture) => texture.destroyed || texture.destroy(true),
  sound: (sound) => sound.unload(),
};

/** Loaded assets by kind and key. If the running scene has an asset with the same key, the global cache returns that asset instead of its own. */
export class Cache {
  /** Gives access to this cache without the assets of the running scene. Use it for assets that are loaded during a scene but must outlive it. */
  readonly own: Cache;

  constructor(
    private readonly isLocal = false,
    private readonly storage = createStorage(),
  ) {
    this.own = isLocal ? this : new Cache(true, storage);
  }

  static get local(): Cache | undefined {
    return Game.sceneManager?.active?.cache;
  }

  readonly addSpriteSheet = (key: string, sheet: Spritesheet) => this.add('spriteSheet', key, sheet);
  readonly hasSpriteSheet = (key: string) => this.has('spriteSheet', key);
  readonly getSpriteSheet = (key: string) => this.get('spriteSheet', key);
  readonly removeSpriteSheet = (key: string) => this.remove('spriteSheet', key);
  readonly removeSpriteSheets = () => this.removeAll('spriteSheet');

  readonly addTexture = (key: string, texture: Texture) => this.add('texture', key, texture);
  readonly hasTexture = (key: string) => this.has('texture', key);
  readonly getTexture = (key: string) => this.get('texture', key);
  readonly removeTexture = (key: string) => this.remove('texture', key);
  readonly removeTextures = () => this.removeAll('texture');

  readonly addSound = (key: string, sound: Sound) => this.add('sound', key, sound);
  readonly hasSound = (key: string) => this.has('sound', key);
  readonly getSound = (key: string) => this.get('sound', key);
  readonly removeSound = (key: string) => this.remove('sound', key);
  readonly removeSounds = () => this.removeAll('sound');

  readonly addJSON = (key: string, json: unknown) => this.add('json', key, json);
  readonly hasJSON = (key: string) => this.has('json', key);
  readonly getJSON = <T>(key: string) => this.get('json', key) as T | undefined;
  readonly removeJSON = (key: string) => this.remove('json', key);
  readonly removeJSONs = () => this.removeAll('json');

  readonly addSpine = (key: string, skeleton: SkeletonData) => this.add('spine', key, skeleton);
  readonly hasSpine = (key: string) => this.has('spine', key);
  readonly getSpine = (key: string) => this.get('spine', key);
  readonly removeSpine = (key: string) => this.remove('spine', key);
  readonly removeSpines = () => this.removeAll('spine');

  readonly addText = (key: string, text: string) => this.add('text', key, text);
  readonly hasText = (key: string) => this.has('text', key);
  readonly getText = (key: string) => this.get('text', key);
  readonly removeText = (key: string) => this.remove('text', key);
  readonly removeTexts = () => this.removeAll('text');

  readonly addModule = (key: string, module: object) => this.add('module', key, module);
  readonly hasModule = (key: string) => this.has('module', key);
  readonly getModule = <T>(key: string) => this.get('module', key) as T | undefined;
  readonly removeModule = (key: string) => this.remove('module', key);
  readonly removeModules = () => this.removeAll('module');

  readonly addBinary = (key: string, bytes: Uint8Array) => this.add('binary', key, bytes);
  readonly hasBinary = (key: string) => this.has('binary', key);
  readonly getBinary = (key: string) => this.get('binary', key);
  readonly removeBinary = (key: string) => this.remove('binary', key);
  readonly removeBinaries = () => this.removeAll('binary');

  /** Sounds of this cache by their keys, without those of the running scene. */
  get sounds(): ReadonlyMap<string, Sound> {
    return this.storage.sound;
  }

  /** Number of assets in this cache. */
  get size(): number {
    return Object.values(this.storage).reduce((sum, assets) => sum + assets.size, 0);
  }

  /** Moves all assets of another cache to this one. Assets that had the same keys here are released. */
  adopt({ storage }: Cache): void {
    for (const kind of Object.keys(storage) as Kind[]) {
      for (const [key, asset] of storage[kind]) {
        this.remove(kind, key);
        this.add(kind, key, asset);
      }
      storage[kind].clear();
    }
  }

  destroy(): void {
    for (const kind of Object.keys(this.storage)) this.removeAll(kind as Kind);
  }

  private add<K extends Kind>(kind: K, key: string, asset: Assets[K]): void {
    this.storage[kind].set(key, asset);
  }

  private has(kind: Kind, key: string): boolean {
    return !!this.get(kind, key);
  }

  private get<K extends Kind>(kind: K, key: string): Assets[K] | undefined {
    const shadowing = this.isLocal ? undefined : Cache.local?.get(kind, key);
    return shadowing || this.storage[kind].get(key);
  }

  private remove<K extends Kind>(kind: K, key: string): void {
    const assets = this.storage[kind];
    const asset = assets.get(key);
    assets.delete(key);
    if (asset) release[kind]?.(asset);
  }

  private removeAll(kind: Kind): void {
    for (const key of [...this.storage[kind].keys()]) this.remove(kind, key);
  }
}
