/** Sounds of hidden characters, for the games' `art.ts`. */
import { later, softer, syllable } from '#workshop/sound/effects';

/** Sound of a character that giggles under its cover, quietly and with closed lips. */
export const giggle = [0, 0.11, 0.22, 0.33].flatMap((at, i) =>
  later(at, softer(0.45, [syllable('mum', [430 - i * 18, 350 - i * 16], 0.1)])),
);
export const curious = softer(0.5, [syllable('mum', [300, 290, 350, 470], 0.42)]);

/** Sound files that each pairs game of Crumbix puts into its pack file, together with its pictures. */
export const crumbixSoundFiles = ['couples_cover_*', 'tap.mp3', 'match_sound.mp3'].map((file) => `audio/crumbix/games/couples/${file}`);
