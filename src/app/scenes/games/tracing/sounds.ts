/** Sounds of water and growing plants, for the `art.ts` of the garden games. */
import { boing, bubbles, knock, later, pop, softer, whistle } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';

export const valveSqueak: Voice[] = [
  ...[0, 0.26].map((at): Voice => ({ wave: 'soft', glide: [900, 1350, 1200], length: 0.2, at, attack: 0.04, vibrato: 0.05, gain: 0.4 })),
  ...later(0.55, softer(0.6, knock(1.3))),
];

export const shower: Voice[] = [
  { wave: 'noise', glide: [3600, 4400, 3000], length: 1.4, attack: 0.25, fall: 1.2, gain: 0.4 },
  ...later(0.5, softer(0.3, bubbles(7))),
];

/** Returns the sound of running water, which can be played in a loop. */
export const gurgle = (gain: number): Voice[] =>
  softer(gain, [{ wave: 'noise', glide: [420, 520, 420], length: 1.9, attack: 0.1, fall: 0, gain: 0.25 }, ...bubbles(20)]);

export const sprout: Voice[] = [...softer(0.5, whistle(420, 1100)), ...later(0.3, pop(1.1)), ...later(0.34, softer(0.4, boing(1.4)))];
