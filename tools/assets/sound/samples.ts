/** Basic functions for music and effects, which are arrays of samples. */

export const RATE = 22050;

export type Sound = Float32Array;

export const seconds = (length: number): Sound => new Float32Array(Math.ceil(length * RATE));

/** Returns a function that generates random numbers from -1 to 1. The same seed always generates the same numbers. */
export function noise(seed: number): () => number {
  let state = (seed * 2654435761) >>> 0 || 1;
  return () => {
    state ^= state << 13;
    state >>>= 0;
    state ^= state >>> 17;
    state ^= state << 5;
    state >>>= 0;
    return state / 2147483648 - 1;
  };
}

/** Adds a sound to a longer one, from `at` seconds on. In a loop, the part that would reach beyond the end is added at the beginning. */
export function mix(target: Sound, sound: Sound, at: number, gain: number, loop = false): void {
  const start = Math.round(at * RATE) + (at < 0 ? target.length : 0);
  const end = loop ? sound.length : Math.min(sound.length, target.length - start);
  for (let i = 0; i < end; i++) target[(start + i) % target.length]! += sound[i]! * gain;
}

const NOTES = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const MIDDLE_C = 261.63;

/** Returns the frequency of a note such as "C4", "F#5" or "Bb3", in Hz. */
export function pitch(note: string): number {
  const [, name, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(note) ?? [];
  if (!name) throw new Error(`no note "${note}"`);
  const semitone = NOTES[name as keyof typeof NOTES] + { '#': 1, b: -1, '': 0 }[sign!]!;
  return MIDDLE_C * 2 ** (semitone / 12 + Number(octave) - 4);
}

/** Interpolates between evenly spaced points. `part` is the position, from 0 for the first point to 1 for the last. */
export function along(points: readonly number[], part: number): number {
  const at = Math.min(part, 0.999999) * (points.length - 1);
  const i = Math.floor(at);
  return points.length === 1 ? points[0]! : points[i]! + (points[i + 1]! - points[i]!) * (at - i);
}

/** Returns the sum of the squares of all samples. */
export const energy = (sound: Sound): number => sound.reduce((sum, sample) => sum + sample ** 2, 0);

/** Returns the root mean square of the loudest tenth of a second. */
export function loudness(sound: Sound): number {
  const window = RATE / 10;
  let loudest = 0;
  for (let start = 0; start < sound.length; start += window / 2) loudest = Math.max(loudest, energy(sound.subarray(start, start + window)));
  return Math.sqrt(loudest / window);
}

/** Weights of a low-pass filter from its middle outwards. Every second weight is 0, and is therefore left out. */
const HALF_BAND = Float32Array.from({ length: 12 }, (_, i) => {
  const away = Math.PI * (2 * i + 1);
  return (Math.sin(away / 2) / away) * Math.cos(away / 48) ** 2;
});

/** Returns the sound at half its sample rate, without the frequencies that are too high for this rate. */
export function halved(sound: Sound): Sound {
  const reach = 2 * HALF_BAND.length;
  const padded = new Float32Array(sound.length + 2 * reach);
  padded.set(sound, reach);
  const half = new Float32Array(sound.length / 2);
  for (let i = 0; i < half.length; i++) {
    const middle = reach + 2 * i;
    let sum = padded[middle]! / 2;
    for (let k = 0, away = 1; k < HALF_BAND.length; k++, away += 2)
      sum += HALF_BAND[k]! * (padded[middle - away]! + padded[middle + away]!);
    half[i] = sum;
  }
  return half;
}

const KNEE = 0.7;

/** Compresses samples that are louder than `KNEE`, so that none exceeds the range and is cut off. */
export function soften(sound: Sound): void {
  for (let i = 0; i < sound.length; i++) {
    const over = Math.abs(sound[i]!) - KNEE;
    if (over > 0) sound[i] = Math.sign(sound[i]!) * (KNEE + (1 - KNEE) * Math.tanh(over / (1 - KNEE)));
  }
}
