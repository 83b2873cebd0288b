import { bubbles, ding, later, pop, softer, thud } from './effects.ts';
import type { Voice } from './synth.ts';

/** Sound of soft dough that lands on the table. */
export const plop = (): Voice[] => [...thud(1.3), { wave: 'soft', glide: [260, 120, 190, 150], length: 0.3, at: 0.02, fall: 3, gain: 0.6 }];

/** Sound of a rolling pin that rolls over a board and back. */
export const rolling = (): Voice[] =>
  [0, 0.36].flatMap((at): Voice[] => [
    { wave: 'noise', glide: [240, 420, 260], length: 0.38, at, attack: 0.12, fall: 1, gain: 0.6 },
    { wave: 'soft', glide: [105, 140, 110], length: 0.38, at, attack: 0.1, fall: 1, vibrato: 0.09, gain: 0.45 },
  ]);

/** Sound of a tube that is opened and squeezed. */
export const squirt = (): Voice[] => [
  ...pop(0.7),
  { wave: 'noise', glide: [700, 1300, 500], length: 0.7, at: 0.12, attack: 0.08, fall: 1.2, gain: 0.35 },
  ...later(0.15, softer(0.5, bubbles(7))),
];

/** Sound of something that sizzles in the oven for `length` seconds, followed by the oven's bell. */
export const sizzle = (length: number): Voice[] => [
  { wave: 'noise', glide: [3600, 4600, 4000], length, attack: 0.4, fall: 0.6, gain: 0.22 },
  ...Array.from({ length: Math.round(length * 11) }, (_, i): Voice => {
    const scatter = (i * 7) % 5;
    return {
      wave: 'noise',
      glide: [1800 + scatter * 500],
      length: 0.025,
      at: i / 11 + scatter * 0.014,
      fall: 5,
      gain: 0.2 + scatter * 0.05,
    };
  }),
  ...later(length - 0.15, softer(0.8, ding(1.5))),
];

/** Sound of a blade that cuts through a crust. It is loud at once, because the game restarts it whenever the finger moves. */
export const cutting = (length = 0.25): Voice[] => [
  { wave: 'noise', glide: [1700, 2300, 1700], length, attack: 0.004, fall: 0.3, gain: 0.35 },
  { wave: 'noise', glide: [500], length, attack: 0.004, fall: 0.3, gain: 0.2 },
];
