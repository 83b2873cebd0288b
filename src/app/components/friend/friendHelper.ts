import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import { randomOf } from '#engine/utils/random';
import type { FriendType } from './friendTable.ts';

/** Loads the files of animal friends. */
export const FriendHelper = {
  /**
   * Queues a friend's files, which are loaded together with the scene. The effect sounds of all friends have the same keys, so all friends of a scene
   * use those of the first one.
   */
  preload({ name, animations, path: { spine, audio } }: FriendType, loader?: Loader): void {
    const queue = loader ?? Game.loader;
    queue.addSpine(spine.key, [spine.textureUrl], spine.jsonUrl, spine.atlasUrl);
    if (audio.name) queue.addSound(FriendHelper.nameKey(name), `${audio.name}${Localization.getAudioPrefix()}/${name}.mp3`);
    if (!audio.effects) return;
    for (const sound of animations.flatMap((entry) => entry.sounds)) queue.addSound(sound, `${audio.effects}${sound}.mp3`);
  },

  /** Queues the files of several friends and the packs that contain them. */
  preloadMany(types: readonly FriendType[], loader?: Loader): void {
    const queue = loader ?? Game.loader;
    for (const [i, { path }] of types.entries()) {
      queue.addPack(path.spine.jsonUrl.replace('.json', '.pack'));
      queue.addPack(`${path.audio.name}${Localization.getAudioPrefix()}/names.pack`);
      if (i === 0) queue.addPack(`${path.audio.effects}cries.pack`);
    }
    for (const type of types) FriendHelper.preload(type, loader);
  },

  /** Returns a copy of a `zs2` friend that has sharper textures, for games that show it large. */
  closeUp(type: FriendType): FriendType {
    const { key, textureUrl, jsonUrl, atlasUrl } = type.path.spine;
    const fine = (url: string) => url.replace(/\.\w+$/, '_close$&');
    const spine = { key: `${key}_close`, textureUrl: fine(textureUrl), jsonUrl: fine(jsonUrl), atlasUrl: fine(atlasUrl) };
    return { ...type, path: { ...type.path, spine } };
  },

  nameKey: (name: string): string => `friend_name_${name}`,

  getRandomSoundKey: ({ animations }: FriendType, animation: number): string => randomOf(animations[animation]!.sounds) ?? '',
};
