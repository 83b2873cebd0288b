/** Manifest entries for music that several games use. */

import { filesIn } from '../files.ts';

/** Returns the manifest entry for one of the three tunes of an edition, which is a set of games with its own characters. */
export const tune = (edition: 'zs2' | 'zs3', number: 1 | 2 | 3, key = 'bg_music') =>
  filesIn(`static/audio/${edition}/music/`).sound(key, `music_0${number}`);

const DANCES = { zs2: 'static/audio/zs2/dances/', crumbix: 'static/audio/crumbix/dance/' };

/** Returns the manifest entry for the music of a dance. Each edition, or set of games, numbers its dances from 0. */
export const danceTune = (edition: keyof typeof DANCES, number: number, key = `dance_${number}`) =>
  filesIn(DANCES[edition]).sound(key, `dance_${number}`);

export type Tune = ReturnType<typeof tune>;
