/*
 * Turns short rows of color, size and word into the full descriptions from which characters are
 * created, loaded and chosen. `persTable` derives the name from a row's key, and from that name
 * the paths, the skeleton key and the collider. What the characters of one edition have in common,
 * such as animations and eye slots, comes from the `Edition` and is shared between them, not
 * copied. `animationEntries` builds the animations that an edition passes in.
 */
import { type PersAnimationEntry, PersColor, PersIdleAnimations, PersSize, type PersType } from './baseConfig.ts';
import { colliderOf } from './colliders.ts';
import { genders } from './genders.ts';

const { PINK, BLACK, WHITE, ORANGE, RED, BLUE, BROWN, GREEN, PURPLE, YELLOW } = PersColor;
const { BIG, MEDIUM, SMALL, LONG } = PersSize;

/** A character in the tables. Its name is derived from its key. `word` and `shape` default to the name. */
export interface PersRow {
  color: PersColor;
  /**
   * Also decides the pitch of the voice: long characters use the same low register as big ones.
   */
  size: PersSize;
  /** Spoken name. Variants of the same food share it. */
  word?: string;
  /**
   * Characters with the same shape count as one for the `uniqueShape` filter. The blue and pink
   * grapes share "grapes", whereas the purple ones keep "grapes_purple" and can appear beside
   * them.
   */
  shape?: string;
}

/** Characters that exist in all editions. */
export const sharedRows = {
  AppleYellow: { color: YELLOW, size: MEDIUM, word: 'apple' },
  Banana: { color: YELLOW, size: LONG },
  Bellpepper: { color: ORANGE, size: MEDIUM },
  BlackberryBlack: { color: BLACK, size: SMALL, word: 'blackberry', shape: 'blackberry' },
  BlackberryPurple: { color: PURPLE, size: SMALL, word: 'blackberry', shape: 'blackberry' },
  Blueberry: { color: BLUE, size: SMALL },
  Broccoli: { color: GREEN, size: MEDIUM },
  CabbageGreen: { color: GREEN, size: BIG, word: 'cabbage' },
  CabbagePurple: { color: PURPLE, size: BIG, word: 'cabbage' },
  Carrot: { color: ORANGE, size: LONG },
  Chocolate: { color: BROWN, size: LONG },
  CornBlack: { color: BLACK, size: LONG, word: 'corn' },
  CornYellow: { color: YELLOW, size: LONG, word: 'corn' },
  Cucumber: { color: GREEN, size: LONG },
  Egg: { color: WHITE, size: SMALL },
  EggplantWhite: { color: WHITE, size: LONG, word: 'eggplant' },
  Garlic: { color: WHITE, size: SMALL },
  GrapesBlue: { color: BLUE, size: BIG, word: 'grapes', shape: 'grapes' },
  GrapesPink: { color: PINK, size: BIG, word: 'grapes', shape: 'grapes' },
  GrapesPurple: { color: PURPLE, size: BIG, word: 'grapes' },
  IcecreamPink: { color: PINK, size: LONG, word: 'icecream' },
  JellyBlue: { color: BLUE, size: MEDIUM, word: 'jelly', shape: 'jelly' },
  JellyPink: { color: PINK, size: MEDIUM, word: 'jelly', shape: 'jelly' },
  Mafin: { color: BROWN, size: MEDIUM },
  Melon: { color: YELLOW, size: BIG },
  Mulberry: { color: BLACK, size: SMALL },
  MushroomBrown: { color: BROWN, size: MEDIUM, word: 'mushroom' },
  MushroomWhite: { color: WHITE, size: SMALL, word: 'mushroom' },
  Onion: { color: ORANGE, size: MEDIUM },
  Pear: { color: YELLOW, size: MEDIUM },
  PlumBlue: { color: BLUE, size: SMALL, word: 'plum' },
  Potato: { color: BROWN, size: MEDIUM },
  RadishBlack: { color: BLACK, size: MEDIUM, word: 'radish' },
  RadishPink: { color: PINK, size: SMALL, word: 'radish' },
  Strawberry: { color: RED, size: MEDIUM },
  Tomato: { color: RED, size: MEDIUM },
  Watermelon: { color: GREEN, size: BIG },
} satisfies Record<string, PersRow>;

/**
 * What all characters of one table have in common.
 */
interface Edition {
  /** Name of the folder, and prefix of the file names. */
  prefix: string;
  animations: PersType['animations'];
  /**
   * Left eye first: each orbit is paired by index with the pupils PUPIL_L and PUPIL_R.
   */
  orbits: readonly [string, string];
  /**
   * Slots that are hidden together with the face. A name that a skeleton lacks is skipped.
   */
  faceSlots: readonly string[];
}

/** Returns the characters of an edition by key, in alphabetical order. */
export function persTable<K extends string>(rows: Readonly<Record<K, PersRow>>, edition: Edition): Readonly<Record<K, PersType>> {
  const { prefix } = edition;
  const table = {} as Record<K, PersType>;
  // The order of insertion becomes the order of `Object.values`, and so decides which characters
  // an unshuffled choice with a `count` returns.
  for (const key of Object.keys(rows).sort() as K[]) {
    // Puts an underscore before each capital letter but the first: AppleYellow becomes
    // apple_yellow, Banana becomes banana. Renaming a key therefore changes the file paths and the
    // sound keys too.
    const name = key.replace(/(?!^)[A-Z]/g, '_$&').toLowerCase();
    // The defaults need `name`, so it has to be computed first. GrapesPurple gets the word
    // "grapes" from its row, but the shape "grapes_purple" from its name.
    const { color, size, word = name, shape = name } = rows[key];
    // For the prefix zs2 and the banana: static/img/zs2/perses/banana/zs2_banana. The image, the
    // skeleton and the atlas differ only in their extension.
    const file = `static/img/${prefix}/perses/${name}/${prefix}_${name}`;
    table[key] = {
      name,
      animations: edition.animations,
      idleAnimations: PersIdleAnimations,
      color,
      size,
      shape,
      orbitNames: edition.orbits,
      pupilNames: ['PUPIL_L', 'PUPIL_R'],
      faceSlots: edition.faceSlots,
      sex: genders(word),
      path: {
        spine: { key: `${prefix}_${name}`, textureUrl: `${file}.png`, jsonUrl: `${file}.json`, atlasUrl: `${file}.atlas` },
        audio: { name: word, effects: `static/audio/${prefix}/perses/` },
      },
      collider: colliderOf(name),
    };
  }
  return table;
}

/** Creates an entry for every animation. `sounds` contains the sounds by animation. Animations that are missing there are silent. */
export function animationEntries(
  animations: Readonly<Record<string, string>>,
  sounds: Readonly<Record<string, readonly string[]>>,
): PersType['animations'] {
  // Entries are keyed by the values of `animations`, not by its keys, because characters look up
  // their sounds by the string they play. The empty list lets that lookup end without a sound.
  return Object.fromEntries(
    Object.values(animations).map((track): [string, PersAnimationEntry] => [track, { tracks: [track], sounds: sounds[track] ?? [] }]),
  );
}
