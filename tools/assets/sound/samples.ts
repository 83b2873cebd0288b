/** What music and effects are made of: samples, steady noise, pitches, mixing. */

export const RATE = 22050;

export type Sound = Float32Array;

export const seconds = (length: number): Sound => new Float32Array(Math.ceil(length * RATE));

/** Random numbers from -1 to 1, the same in every build. */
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

/** Adds a sound to a longer one; what would pass the end of a loop goes on at its start. */
export function mix(target: Sound, sound: Sound, at: number, gain: number, loop = false): void {
  const start = Math.round(at * RATE) + (at < 0 ? target.length : 0);
  const end = loop ? sound.length : Math.min(sound.length, target.length - start);
  for (let i = 0; i < end; i++) target[(start + i) % target.length]! += sound[i]! * gain;
}

const NOTES = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const MIDDLE_C = 261.63;

/** Frequency of "C4", "F#5", "Bb3". */
export function pitch(note: string): number {
  const [, name, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(note) ?? [];
  if (!name) throw new Error(`no note "${note}"`);
  const semitone = NOTES[name as keyof typeof NOTES] + { '#': 1, b: -1, '': 0 }[sign!]!;
  return MIDDLE_C * 2 ** (semitone / 12 + Number(octave) - 4);
}

/** The value at `part` (0 to 1) of a way through evenly spaced points. */
export function along(points: readonly number[], part: number): number {
  const at = Math.min(part, 0.999999) * (points.length - 1);
  const i = Math.floor(at);
  return points.length === 1 ? points[0]! : points[i]! + (points[i + 1]! - points[i]!) * (at - i);
}

/** Sum of the squares of all samples. */
export const energy = (sound: Sound): number => sound.reduce((sum, sample) => sum + sample ** 2, 0);

/** The loudest tenth of a second, as root mean square. */
export function loudness(sound: Sound): number {
  const window = RATE / 10;
  let loudest = 0;
  for (let start = 0; start < sound.length; start += window / 2) loudest = Math.max(loudest, energy(sound.subarray(start, start + window)));
  return Math.sqrt(loudest / window);
}

/** Weights of a low-pass filter from its middle outwards. Every other weight is 0 and left out. */
const HALF_BAND = Float32Array.from({ length: 12 }, (_, i) => {
  const away = Math.PI * (2 * i + 1);
  return (Math.sin(away / 2) / away) * Math.cos(away / 48) ** 2;
});

/** Gives the sound at half its sample rate, without the tones that are too high for that rate. */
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

/** Rounds off what is louder than the knee, so that nothing is cut. */
export function soften(sound: Sound): void {
  for (let i = 0; i < sound.length; i++) {
    const over = Math.abs(sound[i]!) - KNEE;
    if (over > 0) sound[i] = Math.sign(sound[i]!) * (KNEE + (1 - KNEE) * Math.tanh(over / (1 - KNEE)));
  }
}
