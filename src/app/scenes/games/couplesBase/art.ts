/** Music and sounds that the pairs games of Crumbix share. */
import type { Art } from '#workshop/art';
import type { Song } from '#workshop/sound/band';
import { boing, chime, knock, later, pop, softer, sparkle, tap, thud } from '#workshop/sound/effects';
import { inFolder } from '#workshop/speech/words';
import { giggle } from './sounds.ts';

/** A tiptoeing tune with a "peekaboo" at the end of each line. */
const hideAndSeek: Song = {
  bpm: 104,
  band: 'picnic',
  form: 'AAB',
  parts: {
    A: {
      chords: 'D Bm G A D Bm Em/A7 D',
      tune: `D5 . F#5 . A4 . D5 . | B4 . D5 . F#5 - . . | G5 . D5 . B4 . D5 E5 | E5 - C#5 A4 . . . .
        D5 . F#5 . A5 . F#5 . | B5 . F#5 . D5 - . . | E5 . G5 . E5 . C#5 . | A5 - F#5 D5 . . . .`,
    },
    B: {
      second: true,
      chords: 'G D Em A G D A7 D',
      tune: `B4 - D5 - G5 - F#5 G5 | A5 - F#5 - D5 - . . | G5 - E5 - B4 - E5 G5 | E5 - - - A4 - . .
        B4 D5 G5 - B5 - G5 - | A5 - F#5 - D5 - F#5 - | E5 - G5 - C#5 - E5 - | D5 - - - . . . .`,
    },
  },
};

/**
 * The names tie three places together: crumbixAudio in crumbixConfig.ts looks up its files by
 * them, and crumbixSoundFiles packs the cover sounds through the pattern `couples_cover_*`, so a
 * renamed cover sound must keep that prefix and change there too. Most entries layer several
 * effects, with `later` shifting a layer against the others. In the idle sound, knocks fall at 0,
 * 0.2 and 0.4, while the giggle, shifted by 0.1, puts its four syllables at 0.1, 0.21, 0.32 and
 * 0.43.
 */
export default {
  music: { 'audio/crumbix/games/couples/couples_hats_mini_game_music': hideAndSeek },
  effects: inFolder('audio/crumbix/games/couples/', {
    couples_cover_close: [...knock(1.1), ...softer(0.6, thud(1.5)), ...later(0.13, softer(0.4, knock(1.3)))],
    couples_cover_open: [...pop(0.9), ...later(0.06, softer(0.5, boing(1.4)))],
    couples_cover_idle: [...[0, 0.2, 0.4].flatMap((at) => later(at, softer(0.25, knock(1.4)))), ...later(0.1, giggle)],
    tap: tap(1.1),
    match_sound: [...chime('D5 F#5 A5 D6', 0.08), ...later(0.3, softer(0.5, sparkle(1.12)))],
  }),
} satisfies Art;
