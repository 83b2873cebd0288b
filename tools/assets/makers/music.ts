import { encodeLoop } from '../mp3.ts';
import { playSong, type Song } from '../song.ts';
import { RATE } from '../sound.ts';

export const make = async (song: Song) => ({ mp3: await encodeLoop(playSong(song), RATE) });
