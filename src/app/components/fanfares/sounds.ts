/** Sounds of the celebration. A burst sound starts when the child touches the item. Its bang follows later, when the item bursts on the screen. */
import type { Art } from '#workshop/art';
import { bang, bubbles, chime, later, loud, pop, recording, softer, sparkle, whistle } from '#workshop/sound/effects';
import { pitch } from '#workshop/sound/samples';
import type { Voice } from '#workshop/sound/synth';

/** Time from the touch to the bang, in seconds. */
const BANG = { balloon: 0.43, bubble: 0.15, flapper: 0.32, firework: 0.78 };

/** Returns a chord of trumpets. */
const trumpets = (notes: string, at: number, length: number): Voice[] =>
  notes.split(' ').map((note) => ({ instrument: 'trumpet', glide: [pitch(note)], length, at, gain: 0.7, room: 0.35 }));

const fanfare: Voice[] = [
  ...trumpets('C4 E4 G4', 0, 0.16),
  ...trumpets('C4 E4 G4', 0.2, 0.1),
  ...trumpets('C4 E4 G4', 0.33, 0.1),
  ...trumpets('F4 A4 C5', 0.46, 0.3),
  ...trumpets('G4 B4 D5', 0.8, 0.3),
  ...trumpets('G4 C5 E5', 1.14, 1.1),
  ...softer(0.7, later(1.14, [...chime('C6 E6 G6', 0.06), ...sparkle()])),
];

const bubbling: Voice[] = [...bubbles(16), ...later(0.1, chime('C5 D5 E5 G5 A5 C6 D6 E6 G6', 0.15))];

/** A balloon that squeaks before it bursts. */
const balloon = (high: number): Voice[] => [
  ...[0, 0.11, 0.2, 0.29].map(
    (at, i): Voice => ({ wave: 'soft', glide: [(700 + i * 130) * high, (860 + i * 150) * high], length: 0.08, at, fall: 0.6, gain: 0.3 }),
  ),
  ...later(BANG.balloon, [...pop(0.8 * high), ...softer(0.6, bang(1.3 * high))]),
];

const bubble = (high: number): Voice[] => [
  { glide: [300 * high, 420 * high], length: BANG.bubble, attack: 0.03, fall: 0.5, gain: 0.4 },
  ...later(BANG.bubble, pop(1.25 * high)),
  ...later(BANG.bubble + 0.06, softer(0.35, pop(1.9 * high))),
];

/** A paper cracker: its string is pulled, and it bursts with a bang and a chime. */
const flapper = (high: number): Voice[] => [
  { wave: 'noise', glide: [900, 2400 * high], length: BANG.flapper, attack: 0.2, fall: 0.3, gain: 0.25 },
  ...later(BANG.flapper, [...bang(high), ...softer(0.5, chime(high > 1 ? 'E6 G6 C6' : 'C6 E6 G6', 0.05))]),
];

/** A rocket that rises, bursts and crackles. */
const firework = (high: number): Voice[] => [
  ...softer(
    0.4,
    whistle(600 * high, 1900 * high).map((voice) => ({ ...voice, length: BANG.firework - 0.04 })),
  ),
  ...later(BANG.firework, bang(0.75 * high)),
  ...[0.16, 0.21, 0.29, 0.33, 0.42, 0.47, 0.58, 0.7].map(
    (at, i): Voice => ({
      wave: 'noise',
      glide: [4200 - i * 180],
      length: 0.035,
      at: BANG.firework + at,
      fall: 4,
      gain: 0.45 - i * 0.03,
      room: 0.3,
    }),
  ),
];

/** Creates variations of a burst sound, each a little higher. They are softer than the fanfare, because dozens can follow each other. */
const several = (name: string, count: number, make: (high: number) => Voice[]) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, i) => [`audio/fanfares/fanfares_${name}_${i}`, loud(softer(0.3, make(0.88 + i * 0.09)))]),
  );

export const fanfareSounds = {
  loops: { 'audio/fanfares/fanfares_applause': loud(recording('applause', 2.5)) },
  effects: {
    'audio/fanfares/fanfares_win_other': loud(fanfare),
    'audio/fanfares/fanfares_win_bubbles': loud(bubbling),
    ...several('balloon', 4, balloon),
    ...several('firework', 4, firework),
    ...several('flappers', 4, flapper),
    ...several('bubbles', 3, bubble),
  },
} satisfies Art;
