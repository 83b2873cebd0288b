/*
 * Builds the character table of the third edition from the rows and sounds of the second. Only the
 * prefix and the additional animations differ, so a new character belongs in zs2PersConfig.ts.
 */
import { PersFaceSlots } from './baseConfig.ts';
import { animationEntries, persTable } from './persTable.ts';
import { animationSounds, rows, PersAnimation as SharedAnimation } from './zs2PersConfig.ts';

/**
 * The added animations have no entries in `animationSounds`, which is shared unchanged with the
 * second edition.
 */
export const PersAnimation = {
  ...SharedAnimation,
  Talk1: 'talk_1',
  Talk1All: 'talk_1All',
  Talk2: 'talk_2',
  Talk2All: 'talk_2All',
  Talk3: 'talk_3',
  Talk3All: 'talk_3All',
  Talk4: 'talk_4',
  Talk4All: 'talk_4All',
  Talk5All: 'talk_5All',
  Talk6All: 'talk_6All',
  Talk7All: 'talk_7All',
  TalkOx: 'talk_Ox',
  Love: 'PERS_Love',
} as const;
export type PersAnimation = (typeof PersAnimation)[keyof typeof PersAnimation];

export { PersFaceSlots };

/** The characters of the second edition with the pictures and sounds of the third. */
export const PersTypes = persTable(rows, {
  prefix: 'zs3',
  animations: animationEntries(PersAnimation, animationSounds),
  orbits: ['L', 'R'],
  faceSlots: PersFaceSlots,
});
