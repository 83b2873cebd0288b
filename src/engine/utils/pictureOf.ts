import { Texture } from 'pixi.js';
import { Game } from '../game/index.ts';

const missing = new Set<string>();

/** Returns a loaded texture. If it is missing, this is logged once, and the texture is empty. */
export function pictureOf(key: string, cache = Game.cache): Texture {
  const picture = cache.getTexture(key);
  if (!picture && !missing.has(key))
    console.error(`${Game.sceneManager?.active?.name} uses the picture "${key}", but none of the loaded files contains it.`);
  if (!picture) missing.add(key);
  return picture ?? Texture.EMPTY;
}
