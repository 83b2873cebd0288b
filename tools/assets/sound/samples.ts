/** What instruments and effects are made of: samples, steady noise, pitches, mixing. */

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
  const start = Math.round(at * RATE);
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

/** The loudest tenth of a second, as root mean square. */
export function loudness(...channels: Sound[]): number {
  const window = RATE / 10;
  let loudest = 0;
  for (let start = 0; start < channels[0]!.length; start += window / 2) {
    let sum = 0;
    for (const channel of channels) for (const sample of channel.subarray(start, start + window)) sum += sample ** 2;
    loudest = Math.max(loudest, sum);
  }
  return Math.sqrt(loudest / window / channels.length);
}

const KNEE = 0.7;

/** Rounds off what is louder than the knee, so that nothing is cut. */
export function soften(sound: Sound): void {
  for (let i = 0; i < sound.length; i++) {
    const over = Math.abs(sound[i]!) - KNEE;
    if (over > 0) sound[i] = Math.sign(sound[i]!) * (KNEE + (1 - KNEE) * Math.tanh(over / (1 - KNEE)));
  }
}
