import type { Song } from '#workshop/sound/band';
import { dances } from '#workshop/sound/songs';

/** This game has six dances: the four that all games share, and these two. */
export const songs: Record<string, Song> = {
  dance_4: {
    ...dances.dance_0,
    parts: {
      A: {
        chords: 'Dm Bb F C Bb/C F',
        tune: `D5 D5 . F5 A5 . F5 . | D5 D5 . F5 Bb5 . F5 . | C5 C5 . F5 A5 . C6 .
          G5 . G5 E5 C5 - . . | Bb4 D5 F5 . C5 E5 G5 . | A5 . C6 . F5 - . .`,
      },
    },
  },
  dance_5: {
    ...dances.dance_1,
    parts: {
      A: {
        chords: 'C G7 C F C/G7 C',
        tune: `G4 C5 E5 C5 G5 . G5 . | F5 D5 B4 D5 G5 . G5 . | E5 G5 C6 G5 E5 . C5 .
          A4 C5 F5 A5 C6 - . . | G5 E5 C5 E5 F5 D5 B4 D5 | C5 . G5 . C6 - . .`,
      },
    },
  },
};
