import { encodeLoop } from '../mp3.ts';
import { playSong, RATE, type Song } from '../synth.ts';

export const make = async (song: Song) => ({ mp3: await encodeLoop(playSong(song), RATE) });
