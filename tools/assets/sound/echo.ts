/** Calculates the echo of a small room. */
import { RATE, type Sound } from './samples.ts';

/** Delays of the echoes, in seconds. `WIDTH` is added to them on the right side, so that the room sounds wide. */
const COMBS = [0.0297, 0.0371, 0.0411, 0.0437];
const WIDTH = 0.0011;
const DIFFUSERS = [0.005, 0.0017];

/** Returns the echo of a sound without the sound itself. In a loop, the echo of the end continues at the beginning. */
export function echo(sound: Sound, side: 0 | 1, { decay = 0.72, damp = 0.35, loop = false } = {}): Sound {
  const out = new Float32Array(sound.length);
  const begin = loop ? -Math.min(sound.length, RATE * 2) : 0;
  for (const delay of COMBS) {
    const line = new Float32Array(Math.round((delay + side * WIDTH) * RATE));
    let soft = 0;
    for (let i = begin, k = 0; i < sound.length; i++, k = (k + 1) % line.length) {
      const heard = line[k]!;
      soft = heard + (soft - heard) * damp;
      line[k] = sound[i < 0 ? i + sound.length : i]! + soft * decay;
      if (i >= 0) out[i]! += heard / COMBS.length;
    }
  }
  for (const delay of DIFFUSERS) {
    const line = new Float32Array(Math.round(delay * RATE));
    for (let i = begin, k = 0; i < out.length; i++, k = (k + 1) % line.length) {
      const heard = line[k]!;
      const input = out[i < 0 ? i + out.length : i]! + heard * 0.5;
      line[k] = input;
      if (i >= 0) out[i] = heard - input * 0.5;
    }
  }
  return out;
}
