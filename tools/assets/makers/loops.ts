import { encodeMp3 } from '../mp3.ts';
import { RATE } from '../sound.ts';
import { loopedEffect, type Voice } from '../synth.ts';

export const make = async (voices: Voice[]) => ({ mp3: await encodeMp3([loopedEffect(voices)], RATE, 48) });
