import { Localization } from '../localization.ts';
import type { Loader } from './loader.ts';

interface FileRecord {
  key: string;
  path?: string;
  url?: string;
  json?: string;
}

/** Files of a game. In the path of a sound, "<lang>" stands for the language of the voice. */
export interface ResourceManifest {
  sprites?: readonly { key: string; texture: string }[];
  atlases?: readonly { key: string; json: string; texture: string }[];
  spine?: readonly { key: string; sprites: readonly string[]; json: string; atlas: string }[];
  music?: readonly FileRecord[];
  sound?: readonly FileRecord[];
  json?: readonly FileRecord[];
  fonts?: readonly FileRecord[];
  font?: FileRecord | readonly FileRecord[];
  particles?: FileRecord;
  particleCfg?: FileRecord;
}

/** Files of a service outside the games, such as the celebration. */
export interface AssetManifest {
  /** Pack that contains most of these files. */
  pack?: string;
  spine: readonly { key: string; texturePaths: readonly string[]; jsonPath: string; atlasPath: string }[];
  texture: readonly { key: string; texturePath: string }[];
  spritesheet: readonly { key: string; jsonPath: string; texturePath: string }[];
  json: readonly { key: string; jsonPath: string }[];
  /** A rare sound is decoded when it is first played. This first play cannot be faded in. */
  sound: readonly { key: string; soundPath: string; group?: string; isRare?: boolean }[];
}

const addressOf = ({ path, url, json }: FileRecord): string => path ?? url ?? json ?? '';

export function queueManifest(loader: Loader, resources: ResourceManifest): void {
  const { sprites = [], atlases = [], spine = [], music = [], sound = [], json = [], fonts = [], font = [] } = resources;
  for (const { key, texture } of sprites) loader.addTexture(key, texture);
  for (const { key, json, texture } of atlases) loader.addSpriteSheet(key, json, texture);
  for (const { key, sprites, json, atlas } of spine) loader.addSpine(key, sprites, json, atlas);
  for (const file of music) loader.addSound(file.key, addressOf(file), 'music');
  for (const file of sound) loader.addSound(file.key, addressOf(file).replace('<lang>', Localization.getAudioPrefix()));
  for (const file of [...json, resources.particles, resources.particleCfg]) if (file) loader.addJSON(file.key, addressOf(file));
  for (const file of [fonts, font].flat()) loader.addFont(file.key, addressOf(file));
}

export function queueAssets(loader: Loader, assets: AssetManifest): void {
  if (assets.pack) loader.addPack(assets.pack);
  for (const { key, texturePaths, jsonPath, atlasPath } of assets.spine) loader.addSpine(key, texturePaths, jsonPath, atlasPath);
  for (const { key, texturePath } of assets.texture) loader.addTexture(key, texturePath);
  for (const { key, jsonPath, texturePath } of assets.spritesheet) loader.addSpriteSheet(key, jsonPath, texturePath);
  for (const { key, jsonPath } of assets.json) loader.addJSON(key, jsonPath);
  for (const { key, soundPath, group, isRare } of assets.sound)
    if (isRare) loader.addRareSound(key, soundPath);
    else loader.addSound(key, soundPath, group);
}
