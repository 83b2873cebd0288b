import { encodeMp3 } from '../mp3.ts';
import { playSong, type Song } from '../song.ts';
import { RATE } from '../sound.ts';

export const make = async (song: Song) => ({ mp3: await encodeMp3(playSong(song), RATE, 48) });
