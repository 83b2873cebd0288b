/** Sounds that match the animations of a balance. The games' `art.ts` use them. */
import { boing, chime, later, softer, sparkle, thud, whistle, whoosh } from '#workshop/sound/effects';

export const balanceSounds = {
  level: [...softer(0.5, boing()), ...later(0.9, chime('C5 E5 G5 C6')), ...later(1.2, softer(0.5, sparkle()))],
  /** The pan sinks and tips over. */
  tooHeavy: [...softer(0.8, thud(0.9)), ...later(1.15, softer(0.9, whistle(1100, 300)))],
  /** The pan bobs up and down, and throws the characters. */
  tooLight: [...softer(0.6, boing(0.8)), ...later(0.95, whoosh(1.2)), ...later(1, softer(0.8, boing(1.5)))],
};
