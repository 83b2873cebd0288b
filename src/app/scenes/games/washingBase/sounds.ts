import { bubbles, later, softer } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';
import { systemSounds } from '#workshop/sound/systemSounds';
import { brakes, motorIdles, motorRuns } from '#workshop/sound/traffic';

const { system_correct_short, system_correct_long, system_single_click, system_cling_single } = systemSounds;

/** Sounds of both washing games, by file name. */
export const washEffects: Record<string, Voice[]> = {
  system_correct_short,
  system_correct_long,
  system_single_click,
  system_cling_single,
  car_squeal: brakes,
};

export const washLoops: Record<string, Voice[]> = {
  car_action: softer(0.7, motorRuns),
  forklift_loop: motorIdles,
  washing_stream: [
    ...[2400, 4600].map((hiss): Voice => ({ wave: 'noise', glide: [hiss], length: 2, attack: 0.1, fall: 0, gain: 0.2 })),
    ...later(0.3, softer(0.1, bubbles(14))),
  ],
};

/** Returns the sound of an icon: running water, and then `shine` when the character is clean. */
export const iconSound = (shine: Voice[]): Voice[] => [
  { wave: 'noise', glide: [2600, 3400], length: 0.9, attack: 0.15, fall: 1, gain: 0.4 },
  ...later(0.2, softer(0.6, bubbles(7))),
  ...later(1, shine),
];
