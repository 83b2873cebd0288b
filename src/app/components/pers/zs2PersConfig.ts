/*
 * Builds the character table of the second edition. Each row gives a character's colour and size,
 * and `persTable` combines the rows with the animations, their sounds and the settings common to
 * all characters. The rows, animations and sounds are exported because zs3PersConfig.ts builds its
 * own table from them, so a change here affects both editions.
 */
import { PersColor, PersFaceSlots, PersHairSlots, PersIdleAnimations, PersSize } from './baseConfig.ts';
import { animationEntries, persTable, sharedRows } from './persTable.ts';

const { PINK, WHITE, RED, BLUE, BROWN, GREEN, PURPLE } = PersColor;
const { BIG, MEDIUM, SMALL, LONG } = PersSize;

/**
 * `as const` keeps the exact strings, from which the type below forms its union. portrait.ts also
 * uses 'PERS_URA' as a literal, so that value can't be changed here alone.
 */
export const PersAnimation = {
  Scared: 'PERS_ISPUG',
  Scared2: 'PERS_ISPUG_1',
  Blink: 'PERS_MORGANIE',
  Unhappy: 'PERS_NEDOVOLEN',
  LookAround: 'PERS_OGLYADIVANIE',
  Dizzy: 'PERS_PLYUSHCHIT',
  UnderTap: 'PERS_PodPalcem',
  Fly: 'PERS_POLET',
  Excited: 'PERS_RADOST',
  Happy: 'PERS_RADOSTx3',
  Goofy: 'PERS_SHTIRIT',
  Backflip: 'PERS_SUPERradost',
  FoolingAround: 'PERS_TARASHCHIT',
  Surprise: 'PERS_UDIVLENIE',
  Surprise2: 'PERS_UDIVLENIE_1',
  Hooray: 'PERS_URA',
} as const;
export type PersAnimation = (typeof PersAnimation)[keyof typeof PersAnimation];

/**
 * Names without register or extension. For each one, words.test.ts expects three files, so
 * 'pers_radost' needs `lowpers_radost.mp3` and its `midle` and `high` counterparts.
 */
export const animationSounds = {
  [PersAnimation.Unhappy]: ['pers_nedovolen'],
  [PersAnimation.UnderTap]: ['pers_podpalcem'],
  [PersAnimation.Excited]: ['pers_radost'],
  [PersAnimation.Happy]: ['pers_radostx3'],
  [PersAnimation.Surprise]: ['pers_udivlenie'],
  [PersAnimation.Surprise2]: ['pers_udivlenie_1'],
};

export { PersFaceSlots, PersHairSlots, PersIdleAnimations };

/** The characters of the second and the third edition. */
export const rows = {
  ...sharedRows,
  AppleGreen: { color: GREEN, size: MEDIUM, word: 'apple', shape: 'apple_yellow' },
  Cheese: { color: WHITE, size: BIG },
  Daikon: { color: WHITE, size: BIG },
  Fig: { color: PURPLE, size: SMALL },
  IcecreamBrown: { color: BROWN, size: LONG, word: 'icecream', shape: 'icecream' },
  IcecreamPink: { color: PINK, size: LONG, word: 'icecream', shape: 'icecream' },
  IcecreamWhite: { color: WHITE, size: LONG, word: 'icecream', shape: 'icecream' },
  Lollipop: { color: BLUE, size: SMALL, word: 'candy' },
  Peas: { color: GREEN, size: MEDIUM },
  PlumPink: { color: PINK, size: SMALL, word: 'plum' },
  RadishRed: { color: RED, size: SMALL, word: 'radish' },
  Walnut: { color: BROWN, size: MEDIUM },
  Yogurt: { color: WHITE, size: MEDIUM },
  Zephyr: { color: WHITE, size: MEDIUM, word: 'marshmallow' },
};

export const PersTypes = persTable(rows, {
  prefix: 'zs2',
  animations: animationEntries(PersAnimation, animationSounds),
  orbits: ['L', 'R'],
  faceSlots: PersFaceSlots,
});
