/*
 * Synthesizes an effect from its voices, and encodes it as an MP3 with one channel.
 */
import { encodeMp3 } from '../../sound/mp3.ts';
import { RATE } from '../../sound/samples.ts';
import { effect, type Voice } from '../../sound/synth.ts';

export const make = async (voices: Voice[]) => ({ mp3: await encodeMp3([effect(voices)], RATE, 48) });
