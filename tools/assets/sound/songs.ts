/** Songs that all games can use. A game can also define songs of its own. */
import type { Song } from './band.ts';

/**
 * Each letter of `form` is a key of `parts`. A part here has eight chords, one per bar, and a
 * chord pair such as 'Dm/G7' shares one bar. The tune needs eight entries per bar, so 64 per part;
 * the line break after the fourth bar stands in place of a "|". For example, 'ACBC' in `welcome`
 * makes 32 bars or 128 beats, about 68.6 seconds at 112 beats per minute. `satisfies` checks every
 * song but keeps the exact keys, so a misspelt name is a type error. The MP3 test relies on part A
 * of `garden` having eight bars.
 */
export const songs = {
  /** Music of the map. */
  welcome: {
    bpm: 112,
    band: 'picnic',
    form: 'ACBC',
    parts: {
      A: {
        chords: 'C Am F G C Am Dm G7',
        tune: `G4 - C5 - E5 - D5 C5 | E5 - - C5 A4 - . . | A4 - C5 - F5 - E5 D5 | D5 - - B4 G4 - . .
          G4 - C5 - E5 - G5 E5 | A5 - - G5 E5 - C5 - | D5 - F5 - D5 - C5 - | B4 - D5 - G5 - . .`,
      },
      B: {
        second: true,
        chords: 'F G Em Am Dm G7 C G7',
        tune: `A5 - - - C6 - A5 - | B5 - - - G5 - - - | G5 - - - B5 - G5 - | A5 - - - E5 - - -
          F5 - - - A5 - F5 - | G5 - F5 - D5 - - - | E5 - G5 - C6 - B5 A5 | G5 - - - . . . .`,
      },
      C: {
        chords: 'C Am F G C Am Dm/G7 C',
        tune: `G4 - C5 - E5 - D5 C5 | E5 - - C5 A4 - . . | A4 - C5 - F5 - E5 D5 | D5 - - B4 G4 - . .
          G4 - C5 - E5 - G5 E5 | A5 - - G5 E5 - C5 - | F5 - E5 - D5 - B4 - | C5 - E5 - C5 - . .`,
      },
    },
  },

  garden: {
    bpm: 100,
    band: 'stroll',
    form: 'AAB',
    parts: {
      A: {
        chords: 'F Dm Bb C F Dm Gm C7',
        tune: `C5 - A4 C5 F5 - . A4 | D5 - A4 D5 F5 - E5 D5 | D5 - Bb4 D5 F5 - G5 F5 | E5 - C5 - G4 - . .
          C5 - A4 C5 F5 - . A5 | A5 F5 D5 - A4 - . D5 | G5 - F5 D5 Bb4 - D5 - | C5 - E5 G5 Bb5 - . .`,
      },
      B: {
        second: true,
        chords: 'Bb C Am Dm Gm C7 F F',
        tune: `D5 - F5 - Bb5 - A5 G5 | G5 - - - E5 - C5 - | C5 - E5 - A5 - G5 E5 | F5 - - - D5 - . .
          Bb4 - D5 - G5 - F5 D5 | E5 - G5 - Bb5 - G5 E5 | F5 - A5 - C6 - A5 - | F5 - - - . . . .`,
      },
    },
  },

  workshop: {
    bpm: 116,
    band: 'workshop',
    form: 'AAB',
    parts: {
      A: {
        chords: 'G Em C D G Em Am/D G',
        tune: `D5 . B4 . G4 . B4 D5 | E5 . B4 . G4 . . . | E5 . C5 . G4 . C5 E5 | F#5 - D5 - A4 - . .
          D5 . B4 . G4 . B4 D5 | G5 . E5 . B4 . . . | C5 . E5 . D5 . F#5 . | G5 - D5 - G4 - . .`,
      },
      B: {
        second: true,
        chords: 'C D Bm Em C D G D7',
        tune: `E5 - G5 - C5 - E5 - | F#5 - A5 - D5 - . . | D5 - F#5 - B5 - F#5 - | G5 - E5 - B4 - . .
          C5 E5 G5 E5 C5 - E5 - | D5 F#5 A5 F#5 D5 - F#5 - | G5 - B5 - D6 - B5 - | A5 - F#5 - D5 - . .`,
      },
    },
  },

  journey: {
    bpm: 104,
    band: 'picnic',
    form: 'AAB',
    parts: {
      A: {
        chords: 'D A Bm G D A G A7',
        tune: `F#5 - - E5 D5 - A4 - | C#5 - E5 - A5 - . . | F#5 - - E5 D5 - B4 - | D5 - G5 - B4 - . .
          A4 D5 F#5 - A5 - F#5 - | E5 - C#5 - A4 - . . | B4 D5 G5 - G5 - F#5 - | E5 - - - C#5 - . .`,
      },
      B: {
        second: true,
        chords: 'Bm G D A Em A7 D D',
        tune: `B5 - - A5 F#5 - D5 - | G5 - - - D5 - - - | A5 - - G5 F#5 - A5 - | E5 - - - C#5 - E5 -
          G5 - - F#5 E5 - G5 - | A5 - - G5 E5 - C#5 - | D5 - F#5 - A5 - F#5 - | D5 - - - . . . .`,
      },
    },
  },

  balloons: {
    bpm: 108,
    band: 'dance',
    form: 'AAB',
    parts: {
      A: {
        chords: 'C F G C Am Dm G C',
        tune: `C5 E5 G5 - E5 - C5 - | A5 - F5 - C5 - . . | B4 D5 G5 - D5 - B4 - | C5 - E5 - G5 - . .
          A5 - E5 - C5 - E5 - | F5 - D5 - A4 - . . | G4 B4 D5 - G5 - F5 - | E5 - C5 - C5 - . .`,
      },
      B: {
        second: true,
        chords: 'F G Em Am F G C G7',
        tune: `F5 - A5 - C6 - A5 - | G5 - B5 - G5 - . . | E5 - G5 - B5 - G5 - | A5 - E5 - C5 - . .
          A4 C5 F5 - A5 - F5 - | B4 D5 G5 - B5 - G5 - | G5 - E5 - C5 - E5 - | D5 - F5 - G5 - . .`,
      },
    },
  },

  river: {
    bpm: 92,
    band: 'stroll',
    form: 'AAB',
    parts: {
      A: {
        chords: 'G D Em C G D C D7',
        tune: `B4 - D5 - G5 - F#5 E5 | D5 - - - A4 - . . | G4 - B4 - E5 - D5 B4 | C5 - - - E5 - . .
          D5 - G5 - B5 - A5 G5 | A5 - - F#5 D5 - . . | E5 - G5 - E5 - C5 - | D5 - - - F#5 - . .`,
      },
      B: {
        second: true,
        chords: 'Em Bm C G Am D7 G G',
        tune: `E5 - - F#5 G5 - B5 - | B5 - - A5 F#5 - D5 - | E5 - - F#5 G5 - E5 - | D5 - - - B4 - - -
          C5 - - D5 E5 - A5 - | A5 - - G5 F#5 - D5 - | G5 - - - D5 - B4 - | G4 - - - . . . .`,
      },
    },
  },

  stars: {
    bpm: 84,
    band: 'lullaby',
    form: 'AB',
    parts: {
      A: {
        chords: 'F C Dm Bb F C Bb C7',
        tune: `A4 - C5 - F5 - - - | E5 - - D5 C5 - - - | D5 - F5 - A5 - - - | F5 - - D5 Bb4 - - -
          C5 - F5 - A5 - - - | G5 - - E5 C5 - - - | D5 - F5 - D5 - - - | C5 - E5 - G5 - . .`,
      },
      B: {
        chords: 'Bb C Am Dm Gm C7 F F',
        tune: `Bb5 - A5 - F5 - D5 - | G5 - - - E5 - - - | A5 - G5 - E5 - C5 - | F5 - - - D5 - - -
          G5 - F5 - D5 - Bb4 - | C5 - E5 - G5 - Bb5 - | A5 - - - F5 - C5 - | F5 - - - . . . .`,
      },
    },
  },
} satisfies Record<string, Song>;

/**
 * Builds a song of one part that is played through once. The twelve seconds follow from the tempo
 * and the number of bars: at 120 beats per minute a beat lasts half a second and a bar two, so six
 * bars are needed. Callers must therefore pass six chord entries, where a pair such as 'F/G'
 * counts as one, and six bars of eight tune entries, 48 in all. The function does not count them:
 * a seventh bar would make the song fourteen seconds long. A change of `bpm` changes the length of
 * all dances, and then needs another number of bars.
 */
const dance = (band: Song['band'], chords: string, tune: string): Song => ({
  bpm: 120,
  band,
  form: 'A',
  parts: { A: { chords, tune } },
  once: true,
});

/** Songs for the dances. Each lasts twelve seconds, as long as the dance. */
export const dances = {
  dance_0: dance(
    'dance',
    'C F C G F/G C',
    `E5 . E5 G5 C5 . E5 . | F5 . F5 A5 C5 . F5 . | E5 . E5 G5 C5 . E5 .
     D5 . B4 D5 G5 - . . | A5 . F5 C5 B4 . D5 G5 | C6 . G5 E5 C5 - . .`,
  ),
  dance_1: dance(
    'picnic',
    'G C G D C/D G',
    `B4 D5 G5 . B4 D5 G5 . | C5 E5 G5 . C5 E5 G5 . | B5 . G5 . D5 . B4 .
     A4 D5 F#5 . A5 - . . | G5 . E5 C5 F#5 . D5 A4 | G4 . B4 D5 G5 - . .`,
  ),
  dance_2: dance(
    'workshop',
    'Am E7 Am Dm E7 Am',
    `A4 . C5 E5 A5 . E5 C5 | B4 . E5 G#5 B5 . . . | A5 . E5 C5 A4 . C5 E5
     D5 . F5 A5 D5 . F5 . | E5 G#5 B5 . G#5 . E5 . | A5 . E5 . A4 - . .`,
  ),
  dance_3: dance(
    'dance',
    'F Bb F C7 Bb/C F',
    `F5 . C5 A4 F5 . A5 . | Bb5 . F5 D5 Bb4 . D5 . | C5 . F5 A5 C6 . A5 .
     G5 . E5 C5 Bb4 - . . | D5 . F5 Bb5 E5 . G5 C6 | A5 . F5 . F5 - . .`,
  ),
} satisfies Record<string, Song>;
