/*
 * Plays a song into samples, and encodes all that `playSong` returns as one MP3.
 */
import { playSong, type Song } from '../../sound/band.ts';
import { encodeMp3 } from '../../sound/mp3.ts';
import { RATE } from '../../sound/samples.ts';

export const make = async (song: Song) => ({ mp3: await encodeMp3(playSong(song), RATE, 48) });
