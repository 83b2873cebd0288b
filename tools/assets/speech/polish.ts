/** Makes spoken phrases pleasant: no silence around them, all equally loud, a little warmer than the engines give them. */
import type { Speech } from './engine.ts';

/** Parts of a second. */
const WINDOW = 0.01;
const BEFORE = 0.02;
const AFTER = 0.06;

/** Speech is what is louder than this part of the loudest window. */
const AUDIBLE = 0.03;
const SPEECH = 0.1;

/** Mean loudness of the speech; peaks above `KNEE` are rounded off. */
const LOUDNESS = 0.16;
const KNEE = 0.6;

export function polish({ samples, rate }: Speech): Speech {
  const trimmed = trim(warm(samples, rate), rate);
  const levels = loudness(trimmed, rate);
  const loudest = Math.max(...levels);
  const spoken = levels.filter((level) => level > loudest * SPEECH);
  const mean = Math.sqrt(spoken.reduce((sum, level) => sum + level ** 2, 0) / spoken.length);
  return { samples: trimmed.map((sample) => round((sample * LOUDNESS) / mean)), rate };
}

/** Lifts the chest tones and lowers the buzz above 4 kHz, both by about 3 dB. */
function warm(samples: Float32Array, rate: number): Float32Array {
  const step = (frequency: number) => 1 - Math.exp((-2 * Math.PI * frequency) / rate);
  const chest = step(280);
  const buzz = step(4000);
  let low = 0;
  let soft = 0;
  return samples.map((sample) => {
    low += (sample - low) * chest;
    soft += (sample - soft) * buzz;
    return 0.4 * low + 0.7 * soft + 0.3 * sample;
  });
}

function trim(samples: Float32Array, rate: number): Float32Array {
  const levels = loudness(samples, rate);
  const least = Math.max(...levels) * AUDIBLE;
  const start = Math.max(0, (levels.findIndex((level) => level > least) * WINDOW - BEFORE) * rate);
  const end = ((levels.findLastIndex((level) => level > least) + 1) * WINDOW + AFTER) * rate;
  const cut = samples.slice(start, end);
  return cut.map((sample, i) => sample * Math.min(1, i / (BEFORE * rate), (cut.length - i) / (AFTER * rate)));
}

/** The loudness of each window. */
function loudness(samples: Float32Array, rate: number): number[] {
  const size = Math.round(WINDOW * rate);
  return Array.from({ length: Math.ceil(samples.length / size) }, (_, i) => {
    const window = samples.subarray(i * size, (i + 1) * size);
    return Math.sqrt(window.reduce((sum, sample) => sum + sample ** 2, 0) / window.length);
  });
}

function round(sample: number): number {
  const over = Math.abs(sample) - KNEE;
  return over < 0 ? sample : Math.sign(sample) * (KNEE + (1 - KNEE) * Math.tanh(over / (1 - KNEE)));
}
