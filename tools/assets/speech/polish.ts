/** Makes all spoken phrases equally loud, and removes the silence around them. */
import { RATE } from '../sound/samples.ts';

/** Length of the windows in which the loudness is measured, in seconds. */
const WINDOW = 0.01;
/** Length of the fade-in, in seconds. */
const BEFORE = 0.012;
/** Length of the fade-out, in seconds. */
const AFTER = 0.06;

/** Lowest loudness of a soft consonant, relative to the loudest window. */
const AUDIBLE = 0.01;
/** Lowest loudness of a clear sound, relative to the loudest window. */
const CLEAR = 0.03;
/** Windows that are softer than this, relative to the loudest one, do not count for the mean loudness. */
const SPEECH = 0.1;
/** Maximum length of a soft consonant at the start of a phrase, in windows. */
const SOFT_START = 3;

/** Mean loudness of each phrase. Peaks above `KNEE` are compressed. */
const LOUDNESS = 0.16;
const KNEE = 0.6;

export function polish(speech: Float32Array): Float32Array {
  const trimmed = trim(speech);
  const levels = loudness(trimmed);
  const loudest = Math.max(...levels);
  const spoken = levels.filter((level) => level > loudest * SPEECH);
  const mean = Math.sqrt(spoken.reduce((sum, level) => sum + level ** 2, 0) / spoken.length);
  return trimmed.map((sample) => round((sample * LOUDNESS) / mean));
}

function trim(samples: Float32Array): Float32Array {
  const levels = loudness(samples);
  const loudest = Math.max(...levels);
  const first = (part: number) => levels.findIndex((level) => level > loudest * part);
  const start = Math.max(0, (Math.max(first(AUDIBLE), first(CLEAR) - SOFT_START) * WINDOW - BEFORE) * RATE);
  const end = ((levels.findLastIndex((level) => level > loudest * AUDIBLE) + 1) * WINDOW + AFTER) * RATE;
  const cut = samples.slice(start, end);
  return cut.map((sample, i) => sample * Math.min(1, i / (BEFORE * RATE), (cut.length - i) / (AFTER * RATE)));
}

/** Returns the loudness of each window. */
function loudness(samples: Float32Array): number[] {
  const size = Math.round(WINDOW * RATE);
  return Array.from({ length: Math.ceil(samples.length / size) }, (_, i) => {
    const window = samples.subarray(i * size, (i + 1) * size);
    return Math.sqrt(window.reduce((sum, sample) => sum + sample ** 2, 0) / window.length);
  });
}

function round(sample: number): number {
  const over = Math.abs(sample) - KNEE;
  return over < 0 ? sample : Math.sign(sample) * (KNEE + (1 - KNEE) * Math.tanh(over / (1 - KNEE)));
}
