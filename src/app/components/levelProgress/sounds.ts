import type { Art } from '#workshop/art';
import { chime, later, softer, sparkle } from '#workshop/sound/effects';

/** The pitch rises with each star. */
export const levelProgressSounds = {
  effects: {
    'audio/levelProgress/levelProgress_stars_0': chime('C5 G5', 0.1),
    'audio/levelProgress/levelProgress_stars_1': chime('E5 B5', 0.1),
    'audio/levelProgress/levelProgress_stars_2': [...chime('G5 C6 E6 G6', 0.08), ...later(0.3, softer(0.6, sparkle()))],
  },
} satisfies Art;
