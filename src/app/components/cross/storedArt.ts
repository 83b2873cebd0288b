/** Stores icons and banners of promoted apps on the device. */
import { readSkeleton } from '#engine/animations/skeletonView';
import { Game } from '#engine/game';
import { Cache } from '#engine/network/cache';
import { decodePicture } from '#engine/network/picture';
import { type CrossApp, tagOf } from './crossList.ts';

type Kind = 'icon' | 'banner';

/**
 * The order png, json, atlas matters, because loadArt takes the three files apart by position. The
 * value of `app[kind]` is part of the path, so an app that gets another icon points to other files
 * and does not reuse the old ones.
 */
const filesOf = (app: CrossApp, kind: Kind, language: string): string[] =>
  ['png', 'json', 'atlas'].map((ending) => `${tagOf(app)}/${kind}/${app[kind]}/${language}/${kind}.${ending}`);
const allOf = (app: CrossApp, language: string): string[] => [...filesOf(app, 'banner', language), ...filesOf(app, 'icon', language)];
const stored = (file: string): string => `crosspromo/${file}`;

/** Downloads the files that are missing on the device. */
export async function downloadArt(baseUrl: string, app: CrossApp, language: string): Promise<void> {
  await Promise.all(
    allOf(app, language).map((file) => Game.fs.download(`${baseUrl}crosspromo/assets/release/${file}`, stored(file), false)),
  );
}

/**
 * Checks six files, three for the banner and three for the icon. One missing file makes the result
 * false, so a partial download does not count as art.
 */
export async function hasArt(app: CrossApp, language: string): Promise<boolean> {
  return (await Promise.all(allOf(app, language).map((file) => Game.fs.exists(stored(file))))).every(Boolean);
}

/** Loads the skeleton into a new cache, with the key "cross_icon" or "cross_banner". The caller must destroy the cache. */
export async function loadArt(app: CrossApp, kind: Kind, language: string): Promise<Cache> {
  const { fs } = Game;
  const [page, json, atlas] = await Promise.all(
    filesOf(app, kind, language).map((file) => fs.readBinaryFile(fs.fs.addressOf(stored(file)))),
  );
  // This check comes before the cache is created, so there is nothing to destroy when it throws.
  if (!page || !json || !atlas) throw new Error(`The ${kind} of "${tagOf(app)}" is not on the device`);
  const [cache, key, decoder] = [new Cache(true), `cross_${kind}`, new TextDecoder()];
  try {
    const texture = await decodePicture(page);
    cache.addTexture(key, texture);
    cache.addSpine(key, readSkeleton(key, decoder.decode(atlas), [texture], JSON.parse(decoder.decode(json))));
    return cache;
  } catch (error) {
    // On failure the caller never receives the cache and could not destroy it, so it is destroyed
    // here before the error is passed on.
    cache.destroy();
    throw error;
  }
}
