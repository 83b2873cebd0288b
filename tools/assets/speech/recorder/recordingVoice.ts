/** Finds the voice that records a language. */
import type { VoiceLanguage } from '../../art.ts';
import { humanVoice } from './humanVoice.ts';
import { isNative, nativeVoice } from './nativeVoice.ts';

export interface RecordingVoice {
  /** Returns samples at `RATE`. */
  say(phrase: string, language: VoiceLanguage): Promise<Float32Array>;
}

let human: Promise<RecordingVoice> | undefined;
let native: Promise<RecordingVoice> | undefined;

/** Throws an error that says what to install if the voice does not work. */
export const recordingVoice = (language: VoiceLanguage): Promise<RecordingVoice> =>
  isNative(language) ? (native ??= nativeVoice()) : (human ??= humanVoice());
