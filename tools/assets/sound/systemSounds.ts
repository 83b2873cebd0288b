import { chime, correct, pop, softer, triumph, whistle, whoosh } from './effects.ts';
import type { Voice } from './synth.ts';

/** Sounds that mean the same in every game, by the names of their files. */
export const systemSounds = {
  /** Soft sound for picking something up. `system_cling_single` is a clearer sound for the same purpose. */
  system_single_click: softer(0.6, pop(1.2)),
  system_cling_single: chime('A5 E6', 0.06),
  /** Played when something returns to its place. */
  system_slide: softer(0.6, whistle(1100, 420)),
  /** Played when something flies past. */
  system_whoosh: softer(0.6, whoosh(1.2)),
  /** Played when one thing is in the correct place. `system_correct_long` is played when all things are. */
  system_correct_short: correct(),
  system_correct_long: triumph(),
} satisfies Record<string, Voice[]>;
