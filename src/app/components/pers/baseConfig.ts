import type { VoiceLanguage } from '#engine/languages';
import type { Point } from '#engine/utils/busEvents';

/** Colours of the food characters. The sound of a spoken colour has the value in its cache key, and the name in its file name. */
export enum PersColor {
  PINK,
  BLACK,
  WHITE,
  ORANGE,
  RED,
  BLUE,
  BROWN,
  GREEN,
  PURPLE,
  YELLOW,
}

export enum PersSize {
  BIG,
  MEDIUM,
  SMALL,
  LONG,
}

export enum GrammaticalGender {
  He = 'he',
  She = 'she',
  It = 'it',
}

export interface PersAnimationEntry {
  /** Names of the animations in the skeleton. */
  readonly tracks: readonly string[];
  /** Effect sounds, without the prefix for the pitch of the character's voice. One of them is played at random. */
  readonly sounds: readonly string[];
}

/** A food character with its traits, the paths of its files, and the names in its skeleton. */
export interface PersType {
  readonly name: string;
  readonly animations: Readonly<Record<string, PersAnimationEntry>>;
  readonly idleAnimations: readonly string[];
  readonly color: PersColor;
  readonly size: PersSize;
  /** Characters with the same shape differ only in colour. */
  readonly shape: string;
  /** Slots with the white of the left eye and of the right eye. The bones with the same names are at the centres of the eyes. */
  readonly orbitNames: readonly [string, string];
  readonly pupilNames: readonly [string, string];
  /** Slots that make up the face. */
  readonly faceSlots: readonly string[];
  /** Grammatical gender of the spoken name by voice language. */
  readonly sex: Readonly<Record<VoiceLanguage, GrammaticalGender>>;
  readonly path: {
    readonly spine: { readonly key: string; readonly textureUrl: string; readonly jsonUrl: string; readonly atlasUrl: string };
    readonly audio: { readonly name: string; readonly effects: string };
  };
  /**
   * Outline of the character for physics, in skeleton units. It runs clockwise. Its origin is between the feet, and y points down. `offset` is the
   * centre of mass, but with y pointing up.
   */
  readonly collider: { readonly vertices: readonly Point[]; readonly offset: Point };
}

/** Animation of a character while a finger holds it. */
export const UnderTap = 'PERS_PodPalcem';

/** Animations that exist in every edition. */
export const Excited = 'PERS_RADOST';
export const Happy = 'PERS_RADOSTx3';
export const Unhappy = 'PERS_NEDOVOLEN';
export const Surprise = 'PERS_UDIVLENIE';

/** Idle animations of all editions. */
export const PersIdleAnimations = [Excited, Surprise, UnderTap] as const;

/** Slots that make up the face. */
export const PersFaceSlots = [
  'ORBIT_R',
  'ORBIT_R_Z',
  'ORBIT_Z',
  'L_Z',
  'L',
  'R',
  'R_Z',
  'PUPIL_L',
  'ORBIT_L_Z',
  'PUPIL_R',
  'ROT_1',
  'ROT_A',
  'ROT_AA',
  'ROT_BE',
  'ROT_O',
] as const;

/** Slots of everything except the face. */
export const PersHairSlots = [
  'GOLOVA_child',
  'H',
  'H_DOP',
  'H_DOP_SHADOW',
  'HAIR',
  'HAIR_DOP',
  'HAIR_G',
  'HAIR_SHADOW',
  'HAIR1',
  'HAIR1_DOP',
  'HAIR2_DOP',
  'HAIR3_DOP',
  'HAIR4_DOP',
  'HAIR5_DOP',
  'LIST1_DOP',
  'LIST2_DOP',
] as const;
