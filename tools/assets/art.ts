import type { Locale, VoiceLanguage } from '#engine/languages';
import type { Scene } from './drawing/scene.ts';
import type { Sheet } from './drawing/sheet.ts';
import type { Character } from './figures/food.ts';
import type { Animal } from './figures/friend.ts';
import type { Prop } from './figures/prop.ts';
import type { Song } from './sound/band.ts';
import type { Voice } from './sound/synth.ts';

export type { Locale, VoiceLanguage };

/**
 * Describes the pictures, skeletons, sounds and texts of one folder of the app. The folder's `art.ts` exports this record as default, and the
 * workshop in `making/` generates the files from it. In most properties, each key is the path of a file under static/, without extension.
 */
export interface Art {
  /** Animated things. Each has a .png, a .json and an .atlas file. */
  skeletons?: Record<string, Prop>;
  /**
   * Animated things that share one .png and one .atlas file. Each of them also has its own .json file, which is in the same folder and named after
   * its key.
   */
  atlases?: Record<string, Record<string, Prop>>;
  /** Food characters and animal friends. Each has the same three files as a skeleton. */
  characters?: Record<string, Character>;
  friends?: Record<string, Animal>;
  /** Sprite sheets. Each has a .png file with many small pictures, and a .json file. */
  sheets?: Record<string, Sheet>;
  /** Backgrounds and other single pictures. They are .png files, unless the key ends in ".jpg". */
  pictures?: Record<string, Scene>;
  /** Names of the .png files of sheets, skeletons and atlases, such as "fire-src.png". They are needed only if the name differs from the key. */
  pageNames?: Record<string, string>;
  music?: Record<string, Song>;
  effects?: Record<string, Voice[]>;
  /** Sound effects that are repeated without a gap, such as a motor or applause. */
  loops?: Record<string, Voice[]>;
  /** Data files, such as emitter configurations. */
  json?: Record<string, unknown>;
  /**
   * Spoken words. "<lang>" in the path stands for the language of the voice. A language that does not need the word can be left out, for example if
   * it has no feminine form of "red". If a voice mispronounces a word, add the correct reading to speech/readings.ts.
   */
  words?: Record<string, Partial<Record<VoiceLanguage, string>>>;
  /** Written texts by localisation key. They are added to the text table of every locale. */
  texts?: Record<string, Record<Locale, string>>;
  /**
   * Packs. Each pack contains copies of several files, which are then loaded with a single request. The list has the paths of these files under
   * static/, with extensions. A path that ends in "*" stands for all files whose paths begin like it. If the key contains "<lang>" or "<locale>", one
   * pack is made for each language, and the paths may contain these placeholders too.
   */
  packs?: Record<string, string[]>;
}
