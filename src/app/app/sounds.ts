import type { Art } from '#workshop/art';
import { chime, later, loud, softer, sparkle, syllable, tap } from '#workshop/sound/effects';
import { pitch } from '#workshop/sound/samples';
import { songs } from '#workshop/sound/songs';

/** Greeting of three friends, who sing a chord. */
const hello = ['C4', 'E4', 'G4'].map((note, i) =>
  syllable(
    'eiao',
    [0.94, 1, 1, 1].map((step) => step * pitch(note)),
    0.9,
    { size: 1.15 - i * 0.12 },
    { at: i * 0.04, gain: 0.55, room: 0.35, vibrato: 0.008 },
  ),
);

export const appSounds = {
  music: { 'audio/zs2/zs2_bg_music': songs.welcome },
  effects: {
    'audio/ui/1_tap': tap(),
    /** Played while the splash picture appears. */
    'audio/zs2/logo': loud([...chime('G4 C5 E5 G5 E5 G5 C6', 0.14), ...later(0.98, hello), ...later(1, softer(0.5, sparkle()))]),
  },
} satisfies Art;
