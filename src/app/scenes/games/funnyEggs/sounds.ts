/** Sounds of the eggs and the valley. Sounds that start by themselves are much quieter than sounds that answer a tap. */

import {
  bang,
  boing,
  bubbles,
  crunch,
  knock,
  later,
  pop,
  recording,
  rustle,
  softer,
  sparkle,
  splash,
  syllable,
  thud,
  whistle,
} from '#workshop/sound/effects';
import { giggle } from '#workshop/sound/laughter';
import { atTimes } from '#workshop/sound/rhythm';
import type { Voice } from '#workshop/sound/synth';
import { systemSounds } from '#workshop/sound/systemSounds';

/**
 * Returns a list with a single voice, so that callers can spread it or pass it to `later` like the
 * ready-made effects. `glide` lists the pitches that the voice passes through, and `length` is in
 * seconds.
 */
const peep = (vowels: string, glide: number[], length: number, gain = 0.8): Voice[] => [
  syllable(vowels, glide, length, { size: 0.75 }, { gain }),
];
/**
 * Noise that swells for the first quarter of its length: 0.65 seconds for the eruption of 2.6
 * seconds, and 0.175 for the idle rumble of 0.7. It returns a bare voice, not a list, so callers
 * put it between brackets.
 */
const rumble = (length: number, gain: number): Voice => ({
  wave: 'noise',
  glide: [110, 190, 90],
  length,
  attack: length / 4,
  fall: 1,
  gain,
});
/** An inaudible sound at the end of a loop. It makes the sound file `seconds` long, so that there is a pause before the loop repeats. */
const until = (seconds: number): Voice => ({ glide: [100], at: seconds - 0.05, length: 0.05, gain: 0.001 });

/**
 * Each entry is one flat list of voices, which is why groups are spread or joined with `flatMap`.
 * `later` delays a group by seconds, and `atTimes` passes the index of each start time, so that
 * repeats can differ. In `egg_funny_full`, three peeps start at 0.2, 0.28 and 0.36 seconds, each
 * from a higher pitch, and overlap like a small choir. The footsteps in `dino_step_all` alternate
 * between 1.1 and 0.9.
 */
export const effects: Record<string, Voice[]> = {
  icon_funny_eggs: [...atTimes([0, 0.3, 0.6], (i) => boing(1.4 + i * 0.3)), ...later(0.8, giggle(900))],
  system_cling_single: softer(0.6, systemSounds.system_cling_single),
  bucket_correct: systemSounds.system_correct_short,
  bucket_correct_full: systemSounds.system_correct_long,
  bucket_appearance: [...pop(0.7), ...later(0.1, boing(0.9)), ...later(0.45, knock(0.7))],
  funny_eggs_back: systemSounds.system_slide,
  egg_funny_full: [620, 780, 930].flatMap((pitch, i) => later(0.2 + i * 0.08, peep('uea', [pitch, pitch * 1.3, pitch * 1.1], 0.7))),
  egg_wrong: [...peep('o', [700, 680], 0.16), ...later(0.22, peep('ou', [560, 500], 0.3))],
  egg_help: atTimes([0.3, 1.6], () => [...peep('u', [820, 860], 0.18, 0.6), ...later(0.22, peep('u', [660, 640], 0.3, 0.6))]),
  egg_inside_bucket: [...knock(0.8), ...later(0.1, giggle(940))],
  egg_inside_bucket_2: [...knock(0.9), ...later(0.1, peep('iau', [760, 1040, 820], 0.45))],
  egg_tap_1: peep('ui', [620, 1020], 0.4),
  egg_tap_2: giggle(1040),
  egg_jump_short: later(0.12, softer(0.45, boing(1.8))),
  egg_jump_long: atTimes([0.1, 0.72], (i) => softer(0.45, boing(1.8 + i * 0.4))),
  dino_grass_eat: atTimes([0, 0.35, 0.7, 1.05], () => softer(0.14, crunch(0.7))),
  dino_lake_appearance: [...splash(), syllable('ou', [220, 330, 290], 0.9, { size: 1.3 }, { at: 0.7, room: 0.4 })],
  dino_lake_underwater: [...splash(0.7), ...later(0.3, bubbles(7))],
  dino_step_all: atTimes([0, 0.25, 0.5, 0.75, 1, 1.25, 1.5, 1.75], (i) => thud(i % 2 ? 0.9 : 1.1)),
  dino_trex_voice: [syllable('oaao', [130, 200, 180, 110], 1.4, { size: 1.5, growl: 0.7 }, { at: 0.15, room: 0.3 })],
  tree_hollow: [
    ...knock(0.6),
    ...later(0.14, knock(0.6)),
    ...atTimes([0.8, 1.2], (i) => [syllable('u', [430, 390], 0.25 + i * 0.25, { breath: 0.5 })]),
  ],
  tree_egg: [...rustle(), ...later(0.7, softer(0.6, whistle(1400, 500)))],
  water_egg: [...pop(0.5), ...splash(1.2)],
  crystal_action: softer(0.15, sparkle(1.3)),
  rabbit_egg_cracks: [...atTimes([0.2, 0.55], () => crunch(1.4)), ...later(0.9, pop()), ...later(1.1, peep('ia', [800, 1100], 0.3))],
  bird_cracks_egg_1: crunch(1.7),
  bird_cracks_egg_reverse: [...later(0.35, pop(1.2)), ...later(0.4, softer(0.6, whistle()))],
  bushes_start: softer(0.22, rustle()),
  bushes_end: softer(0.22, rustle(0.8)),
  vulcano_idle_up: [rumble(0.7, 0.1)],
  vulcano_eruption: [rumble(2.6, 0.9), ...atTimes([0.7, 1.7], () => bang(0.6)), ...later(1, softer(0.4, bubbles(12)))],
  vulcano_absorb: [...softer(0.6, whistle(600, 160)), ...later(0.5, pop(0.4))],
};

/**
 * These sounds repeat, so the end of the last voice sets the rhythm. The two wing beats last 0.4
 * seconds each and fill 0.8 seconds without a gap. A rabbit's hop ends at 0.35, and `until(0.5)`
 * adds a rest of 0.15 seconds before the next one. The noise of 9 seconds carries the ambience,
 * and the bird calls lie within it.
 */
export const loops: Record<string, Voice[]> = {
  ambient_funny_eggs: [
    { wave: 'noise', glide: [500, 700, 500], length: 9, gain: 0.04 },
    ...atTimes([1, 4.2, 6.5], () => softer(0.07, recording('bird', 1))),
  ],
  dino_flying: atTimes([0, 0.4], () => [{ wave: 'noise', glide: [300, 700, 250], length: 0.4, attack: 0.12, fall: 2, gain: 0.5 }]),
  rabbit_jump_all: [{ wave: 'soft', glide: [240, 620, 480], at: 0.1, length: 0.25, fall: 3, gain: 0.45 }, until(0.5)],
  bird_singing: [...atTimes([0.6, 1.6], () => softer(0.25, recording('bird', 1))), until(4)],
};
