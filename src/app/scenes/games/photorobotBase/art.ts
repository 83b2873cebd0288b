/** Sounds, music, and pictures for the parts of the figures, which the strip puzzles of Crumbix share. Crumbix is one of three sets of games. */

import type { Art } from '#workshop/art';
import type { Song } from '#workshop/sound/band';
import { bubbles, chime, later, softer, sparkle, whoosh } from '#workshop/sound/effects';
import { inFolder } from '#workshop/speech/words';
import { strips } from './pictures/strips.ts';

/**
 * Ends with a slash because file names are appended to it directly.
 */
const FOLDER = 'audio/crumbix/games/photorobot/';

/**
 * Each part has eight chords and eight bars of eight steps, one chord to a bar, so chords and tune
 * have to change together. A line break in the tune stands where a bar line would. Part B ends on
 * G7, which leads back to the C at the start of A.
 */
const tinkering: Song = {
  bpm: 110,
  band: 'workshop',
  form: 'AAB',
  parts: {
    A: {
      chords: 'C G7 G7 C C F G7 C',
      tune: `G4 . C5 . E5 D5 C5 . | B4 . D5 . G4 . . . | G4 . B4 . D5 E5 F5 . | E5 . G5 . C5 . . .
        G5 . E5 G5 C6 . G5 . | A5 . F5 A5 C5 . F5 . | D5 E5 F5 . B4 . D5 . | C5 . G4 . C5 . . .`,
    },
    B: {
      second: true,
      chords: 'F C Dm Am F C D7 G7',
      tune: `A5 - F5 - C5 - F5 - | G5 - E5 - C5 - . . | F5 - D5 - A4 - D5 - | E5 - C5 - A4 - . .
        A4 C5 F5 - A5 - F5 - | G4 C5 E5 - G5 - E5 - | F#5 - A5 - D5 - F#5 - | G5 - F5 - D5 - . .`,
    },
  },
};

/**
 * The names here must match those requested by `crumbixVariant` and, for `photorobot_icon`, by the
 * game's metadata.
 */
export default {
  sheets: { 'img/crumbix/games/photorobot/strips': strips },
  music: { [`${FOLDER}photorobot_mini_game_music_1`]: tinkering },
  effects: inFolder(FOLDER, {
    photorobot_swipe: softer(0.7, whoosh(1.4)),
    photorobot_pers_collected: [...chime('G4 C5 E5 G5', 0.07), ...later(0.25, softer(0.5, sparkle()))],
    photorobot_icon: [...softer(0.6, bubbles(4)), ...later(0.4, chime('C5 G5 C6'))],
  }),
} satisfies Art;
