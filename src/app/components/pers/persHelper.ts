import type { SoundTags } from '#engine/audioManager';
import { Game } from '#engine/game';
import { Localization } from '#engine/localization';
import type { Loader } from '#engine/network/loader';
import { randomOf, shuffled } from '#engine/utils/random';
import { PersColor, PersSize, type PersType } from './baseConfig.ts';

interface PersTraits {
  color?: readonly PersColor[];
  size?: readonly PersSize[];
  type?: readonly PersType[];
}

/** Criteria for choosing characters. Empty lists are ignored. */
export interface PersFilter {
  only?: PersTraits & { uniqueShape?: boolean };
  except?: PersTraits;
  shuffle?: boolean;
  count?: number;
  /** Whether each character is returned only once, even if there are then fewer than `count`. */
  unique?: boolean;
}

/** Words spoken together with a character's name. Games load only those that they use. */
export type PersWords = 'size' | 'color';

const SIZES = ['little', 'middle', 'big'];
const HAPPY_CROWD = 'pers_radostx3';
const ECHO_DELAY = 100;

const REGISTERS: Readonly<Record<PersSize, string>> = {
  [PersSize.BIG]: 'low',
  [PersSize.MEDIUM]: 'midle',
  [PersSize.SMALL]: 'high',
  [PersSize.LONG]: 'low',
};

const genderOf = ({ sex }: PersType): string => sex[Localization.getAudioPrefix()];

/** Chooses characters from the tables and loads their files. */
export const PersHelper = {
  get(rows: readonly PersType[], { only = {}, except = {}, shuffle, count, unique }: PersFilter = {}): readonly PersType[] {
    let chosen = matching(matching(rows, only, true), except, false);
    if (shuffle) chosen = shuffled(chosen);
    if (only.uniqueShape) chosen = chosen.filter(({ shape }, i) => chosen.findIndex((other) => other.shape === shape) === i);
    if (!count) return chosen;
    const missing = unique || !chosen.length ? 0 : Math.max(0, count - chosen.length);
    return [...chosen.slice(0, count), ...Array.from({ length: missing }, () => randomOf(chosen)!)];
  },

  /** Queues a character's files. The scene that is being opened starts the loader. */
  preload(type: PersType, loader?: Loader, words: readonly PersWords[] = ['size', 'color']): void {
    const queue = loader ?? Game.loader;
    const { spine, audio } = type.path;
    const language = Localization.getAudioPrefix();
    const voices = 'static/audio/shared';

    queue.addSpine(spine.key, [spine.textureUrl], spine.jsonUrl, spine.atlasUrl);
    if (audio.name) queue.addSound(PersHelper.nameKey(type), `${voices}/pers_name/${language}/${audio.name}.mp3`);
    if (audio.effects) {
      const sounds = Object.values(type.animations).flatMap((entry) => entry.sounds);
      const keys = sounds.map((sound) => PersHelper.getSoundPrefix(type) + sound);
      for (const key of [...keys, HAPPY_CROWD]) queue.addSound(key, `${audio.effects}${key}.mp3`);
    }
    if (words.includes('size'))
      for (const [i, size] of SIZES.entries())
        queue.addSound(PersHelper.sizeKey(type, i), `${voices}/pers_size/${language}/${genderOf(type)}_${size}.mp3`);
    if (words.includes('color')) {
      const color = PersColor[type.color].toLowerCase();
      queue.addSound(PersHelper.colorKey(type), `${voices}/colors/${language}/${genderOf(type)}_${color}.mp3`);
    }
  },

  /** Queues the files of several characters, and the packs (archives) from which the loader can read most of these files. */
  preloadMany(types: readonly PersType[], loader?: Loader, words?: readonly PersWords[]): void {
    const queue = loader ?? Game.loader;
    for (const { path } of types) {
      queue.addPack(path.spine.jsonUrl.replace('.json', '.pack'));
      queue.addPack(`${path.audio.effects}cries.pack`);
      queue.addPack(`static/audio/shared/pers_name/${Localization.getAudioPrefix()}/names.pack`);
    }
    for (const type of types) PersHelper.preload(type, loader, words);
  },

  nameKey: ({ path }: PersType): string => `pers_name_${path.audio.name}`,
  /** Returns the key of the spoken size. `size` is 0 for small, 1 for medium and 2 for big. */
  sizeKey: (type: PersType, size: number): string => `pers_${type.name}_size_${size}_${genderOf(type)}`,
  colorKey: (type: PersType): string => `colors_${type.color}_pers_${type.name}_${genderOf(type)}`,

  /** Returns the prefix of the character's effect sounds, which depends on the pitch of its voice. */
  getSoundPrefix: ({ size }: PersType): string => REGISTERS[size] ?? '',

  /** Returns the key of a random sound of the animation, or an empty string if it has none. */
  getRandomSoundKey(type: PersType, animation: string): string {
    const sound = randomOf(type.animations[animation]?.sounds ?? []);
    return sound ? PersHelper.getSoundPrefix(type) + sound : '';
  },

  /** Plays the cheer twice, with a short delay, so that it sounds like a larger crowd. */
  playHappyCrowdSounds(tags: SoundTags): void {
    const cheer = () => Game.audio.play(HAPPY_CROWD, false, { tags });
    cheer();
    Game.sceneManager.active?.scope.after(ECHO_DELAY, cheer);
  },
};

/** Returns the rows that have all these traits. If `wanted` is false, returns the rows that have none of them. An empty list of traits is ignored. */
function matching(rows: readonly PersType[], { color, size, type }: PersTraits, wanted: boolean): readonly PersType[] {
  const names = type?.map(({ name }) => name);
  const keep = (list: readonly unknown[] | undefined, trait: (row: PersType) => unknown) => {
    if (list?.length) rows = rows.filter((row) => list.includes(trait(row)) === wanted);
  };
  keep(color, (row) => row.color);
  keep(size, (row) => row.size);
  keep(names, (row) => row.name);
  return rows;
}
