import { chime, correct, pop, softer, triumph, whistle, whoosh } from './effects.ts';
import type { Voice } from './synth.ts';

/** Sounds by which a child knows in every game what has happened, by their files. */
export const systemSounds = {
  /** Something is picked up, softly or clearly. */
  system_single_click: softer(0.6, pop(1.2)),
  system_cling_single: chime('A5 E6', 0.06),
  /** It goes back to where it was. */
  system_slide: softer(0.6, whistle(1100, 420)),
  /** Something flies past. */
  system_whoosh: softer(0.6, whoosh(1.2)),
  /** It is in its right place; and so is everything. */
  system_correct_short: correct(),
  system_correct_long: triumph(),
} satisfies Record<string, Voice[]>;
