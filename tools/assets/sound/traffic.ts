/** Sounds of what drives. */
import type { Voice } from './synth.ts';

/** A squeak and a hiss, half a second in all. */
export const brakes: Voice[] = [
  { wave: 'soft', glide: [1250, 1400, 1150, 900], length: 0.35, attack: 0.04, fall: 1.5, vibrato: 0.02, gain: 0.35 },
  { wave: 'noise', glide: [3000, 1400], length: 0.22, at: 0.26, attack: 0.03, fall: 3, gain: 0.25 },
];
