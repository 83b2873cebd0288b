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
 * What one folder of the app brings besides code: its `art.ts` exports such a record as default, and the workshop makes the files.
 * Every key is a path under static/ without its extension.
 */
export interface Art {
  /** Animated things: .png, .json and .atlas each. */
  skeletons?: Record<string, Prop>;
  /** Animated things that share one .png and one .atlas; each has its own .json in the same folder, under the name that it has here. */
  atlases?: Record<string, Record<string, Prop>>;
  /** Food characters and animal friends: the same three files each. */
  characters?: Record<string, Character>;
  friends?: Record<string, Animal>;
  /** Many small pictures on one page: .png and .json. */
  sheets?: Record<string, Sheet>;
  /** Backgrounds and single pictures: .png, unless the key ends in ".jpg". */
  pictures?: Record<string, Scene>;
  /** Pages of sheets, skeletons and atlases that are not called as their key: the key to the page's file name, "fire-src.png". */
  pageNames?: Record<string, string>;
  music?: Record<string, Song>;
  effects?: Record<string, Voice[]>;
  /** Effects that are played again and again: a motor, applause. */
  loops?: Record<string, Voice[]>;
  /** Data files, such as emitter configurations. */
  json?: Record<string, unknown>;
  /**
   * Spoken words. Those that a voice misreads have their reading in speech/readings.ts.
   * "<lang>" in the path stands for the voice's language. A form that some languages lack is only in the others.
   */
  words?: Record<string, Partial<Record<VoiceLanguage, string>>>;
  /** Written texts by localisation key; they go into the text table of every locale. */
  texts?: Record<string, Record<Locale, string>>;
  /**
   * Files that always come together, written once more as one .pack: its key to the paths of its files under static/, with extension.
   * A path may end in "*". "<lang>" or "<locale>" in the key makes one pack for each language; the files' paths then may hold both.
   */
  packs?: Record<string, string[]>;
}
