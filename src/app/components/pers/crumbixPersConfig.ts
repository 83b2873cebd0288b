/*
 * Describes the Crumbix edition of the food characters: its animation names, its slots, and the
 * table of characters that `persTable` builds from rows of traits and settings for the whole
 * edition. The rows start from those shared between editions. The hair slots extend the shared
 * list, whereas the face slots replace it: they add cheeks and `ORBIT_L`, and leave out `L` and
 * `R`.
 */
import { PersHairSlots as baseHairSlots, PersColor, PersIdleAnimations, PersSize } from './baseConfig.ts';
import { animationEntries, persTable, sharedRows } from './persTable.ts';

const { PINK, WHITE, ORANGE, RED, BLUE, BROWN, PURPLE, YELLOW } = PersColor;
const { BIG, MEDIUM, SMALL, LONG } = PersSize;

/**
 * The values must match the animation names in the skeletons exactly, including their mixed case.
 * `as const` keeps them as literal types.
 */
export const PersAnimation = {
  Eat: 'PERS_Eat',
  EatFast: 'PERS_FastEat',
  Hungry: 'PERS_Hungry',
  Scared: 'PERS_ISPUG',
  Look: 'PERS_Lick',
  Love: 'PERS_Love',
  Blink: 'PERS_MORGANIE',
  Unhappy: 'PERS_NEDOVOLEN',
  LookAround: 'PERS_OGLYADIVANIE',
  Dizzy: 'PERS_PLYUSHCHIT',
  UnderTap: 'PERS_PodPalcem',
  Excited: 'PERS_RADOST',
  Happy: 'PERS_RADOSTx3',
  Goofy: 'PERS_SHTIRIT',
  Laugh: 'PERS_SMEH',
  Backflip: 'PERS_SUPERradost',
  FoolingAround: 'PERS_TARASHCHIT',
  Surprise: 'PERS_UDIVLENIE',
  Hooray: 'PERS_URA',
} as const;
/**
 * Union of the animation names. It shares its name with the constant, so one import gives both the
 * values and the type.
 */
export type PersAnimation = (typeof PersAnimation)[keyof typeof PersAnimation];

/**
 * The shared list fits this edition too: its three names are the values of `Excited`, `Surprise`
 * and `UnderTap` above.
 */
export { PersIdleAnimations };

/** Slots of everything except the face. "LABLE_T" is not a typing error but a slot in addition to "LABEL_T". */
export const PersHairSlots = [...baseHairSlots, 'LABEL', 'LABEL_B', 'LABEL_H', 'LABEL_M', 'LABEL_T', 'LABLE_T'] as const;

/** Slots that make up the face. */
export const PersFaceSlots = [
  'CHEEK_B_L',
  'CHEEK_B_R',
  'CHEEK_L',
  'CHEEK_R',
  'ORBIT_L',
  'ORBIT_L_Z',
  'L_Z',
  'ORBIT_R',
  'ORBIT_R_Z',
  'R_Z',
  'ORBIT_Z',
  'PUPIL_L',
  'PUPIL_R',
  'ROT_1',
  'ROT_A',
  'ROT_AA',
  'ROT_BE',
  'ROT_O',
] as const;

/**
 * Later keys win over `sharedRows`, so `EggplantWhite` and the two mushrooms keep their shared
 * traits and only gain a `shape`. Characters with an equal `shape` differ only in colour, such as
 * the two lollipops, which also share the word "candy". Only five animations list sounds here, and
 * `Surprise` has two to choose from.
 */
export const PersTypes = persTable(
  {
    ...sharedRows,
    AppleRed: { color: RED, size: MEDIUM, word: 'apple' },
    Cauliflower: { color: WHITE, size: BIG },
    Chilipepper: { color: RED, size: LONG },
    Coconut: { color: BROWN, size: MEDIUM },
    EggplantPurple: { color: PURPLE, size: LONG, word: 'eggplant', shape: 'eggplant' },
    EggplantWhite: { ...sharedRows.EggplantWhite, shape: 'eggplant' },
    Lemon: { color: YELLOW, size: MEDIUM },
    LollipopBlue: { color: BLUE, size: SMALL, word: 'candy', shape: 'lollipop' },
    LollipopPink: { color: PINK, size: SMALL, word: 'candy', shape: 'lollipop' },
    MushroomBrown: { ...sharedRows.MushroomBrown, shape: 'mushroom' },
    MushroomWhite: { ...sharedRows.MushroomWhite, shape: 'mushroom' },
    Orange: { color: ORANGE, size: MEDIUM },
    Pomegranate: { color: RED, size: MEDIUM },
    Pumpkin: { color: ORANGE, size: BIG },
    Raspberry: { color: PINK, size: SMALL },
  },
  {
    prefix: 'crumbix',
    animations: animationEntries(PersAnimation, {
      [PersAnimation.Unhappy]: ['pers_nedovolen'],
      [PersAnimation.UnderTap]: ['pers_podpalcem'],
      [PersAnimation.Excited]: ['pers_radost'],
      [PersAnimation.Happy]: ['pers_radostx3'],
      [PersAnimation.Surprise]: ['pers_udivlenie', 'pers_udivlenie_1'],
    }),
    orbits: ['ORBIT_L', 'ORBIT_R'],
    faceSlots: PersFaceSlots,
  },
);
