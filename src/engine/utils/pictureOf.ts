import { Texture } from 'pixi.js';
import { Game } from '../game/index.ts';

const missing = new Set<string>();

/** A loaded picture for something on the screen. One that is missing leaves its place empty and the screen whole; it is named once. */
export function pictureOf(key: string, cache = Game.cache): Texture {
  const picture = cache.getTexture(key);
  if (!picture && !missing.has(key))
    console.error(`${Game.sceneManager?.active?.name} shows a picture "${key}", which none of its files brings.`);
  if (!picture) missing.add(key);
  return picture ?? Texture.EMPTY;
}
