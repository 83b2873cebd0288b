/** Sounds of vehicles and machines. */

import { engine, knock, softer } from './effects.ts';
import { repeated } from './rhythm.ts';
import type { Voice } from './synth.ts';

/** The squeak and the hiss of brakes, half a second in all. */
export const brakes: Voice[] = [
  { wave: 'soft', glide: [1250, 1400, 1150, 900], length: 0.35, attack: 0.04, fall: 1.5, vibrato: 0.02, gain: 0.35 },
  { wave: 'noise', glide: [3000, 1400], length: 0.22, at: 0.26, attack: 0.03, fall: 3, gain: 0.25 },
];

/** Two loops of a tractor's engine: `motorRuns` while the tractor drives, and `motorIdles` while it stands. */
export const motorRuns = engine(1.6, 1.5, 1.5);
export const motorIdles = softer(0.35, engine(1.6, 0.9, 0.9));

/** Sound of a conveyor belt that hums and rattles for `length` seconds. */
export const conveyorRuns = (length: number): Voice[] => [
  ...softer(0.4, engine(length, 2, 2.1)),
  ...repeated(Math.floor(length / 0.18), 0.18, () => softer(0.3, knock(1.4))),
];

/** Sound of one beat of a rotor's blades. It lasts a tenth of a second. */
export const rotorBeat = (gain: number, high = 1): Voice[] => [
  { wave: 'noise', glide: [250 * high, 145 * high], length: 0.1, attack: 0.02, fall: 2, gain },
];
