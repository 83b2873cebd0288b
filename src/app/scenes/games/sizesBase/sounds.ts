/** Sounds of the helicopters and the forklift, for the games' `art.ts`. */

import { engine, knock, later, slide, softer, thud } from '#workshop/sound/effects';
import { repeated } from '#workshop/sound/rhythm';
import type { Voice } from '#workshop/sound/synth';
import { systemSounds } from '#workshop/sound/systemSounds';
import { rotorBeat } from '#workshop/sound/traffic';

const { system_slide, system_single_click, system_correct_short, system_correct_long } = systemSounds;

/** Returns the sound of the motor that moves the fork up or down. */
const winch = (from: number, to: number): Voice[] => [
  { wave: 'soft', glide: [from, to], length: 0.45, attack: 0.05, fall: 0.3, vibrato: 0.06, gain: 0.5 },
  ...softer(0.3, slide(to / 300)),
];

export const effects: Record<string, Voice[]> = {
  system_slide,
  system_single_click,
  system_correct_short,
  system_correct_long,
  forklift_down: winch(330, 190),
  forklift_up: winch(190, 330),
  /** Played when a box lands on the ground. */
  forklift_kick: [...thud(1.2), ...later(0.05, softer(0.7, knock(0.7)))],
  /** Warning signal while the forklift backs away. */
  forklift_buzzer: [0, 0.26].map((at) => ({ wave: 'soft', glide: [880], length: 0.14, at, attack: 0.01, fall: 0.3, gain: 0.35 })),
};

export const forkliftMotor = engine(1.2, 1.2, 1.2);

/** The sound of the rotor blades. It is quiet, so that every word can be understood. */
export const rotors: Voice[] = repeated(4, 0.1, () => rotorBeat(0.17, 0.85));
