import type { VoiceLanguage } from '#engine/languages';
import type { Point } from '#engine/utils/busEvents';

/** The number is part of the colour words' keys, the name in lower case of their files. */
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
  /** Skeleton animations. */
  readonly tracks: readonly string[];
  /** Effect sounds without their register, of which one is played at random. */
  readonly sounds: readonly string[];
}

/** One food character: what it is, where its files are and how its skeleton names things. */
export interface PersType {
  readonly name: string;
  readonly animations: Readonly<Record<string, PersAnimationEntry>>;
  readonly idleAnimations: readonly string[];
  readonly color: PersColor;
  readonly size: PersSize;
  /** Characters of the same shape look alike apart from their colour. */
  readonly shape: string;
  /** Slots of the eye whites, left then right; bones of the same names stand at their centres. */
  readonly orbitNames: readonly [string, string];
  readonly pupilNames: readonly [string, string];
  /** Without these slots it has no face. */
  readonly faceSlots: readonly string[];
  /** Gender of the spoken name by voice language. */
  readonly sex: Readonly<Record<VoiceLanguage, GrammaticalGender>>;
  readonly path: {
    readonly spine: { readonly key: string; readonly textureUrl: string; readonly jsonUrl: string; readonly atlasUrl: string };
    readonly audio: { readonly name: string; readonly effects: string };
  };
  /** Outline in skeleton units, clockwise, the figure standing on y = 0; `offset` is its centre of mass with y upwards. */
  readonly collider: { readonly vertices: readonly Point[]; readonly offset: Point };
}

/** What a character plays while a finger holds it. */
export const UnderTap = 'PERS_PodPalcem';

/** How characters of every edition are glad, cheer, grumble and wonder. */
export const Excited = 'PERS_RADOST';
export const Happy = 'PERS_RADOSTx3';
export const Unhappy = 'PERS_NEDOVOLEN';
export const Surprise = 'PERS_UDIVLENIE';

/** What all editions play when nothing else happens: excited, surprised, under a finger. */
export const PersIdleAnimations = [Excited, Surprise, UnderTap] as const;

/** Without these a character has no face. */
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

/** Without these a character is a face alone. */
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
