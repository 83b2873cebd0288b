/** Sound effects of the animal friends: greeting, laughing, eating and so on, each in its own voice. */
import type { Art } from '#workshop/art';
import { crunch, cry, later, softer, syllable } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';

/**
 * A syllable. The pitch of the animal's voice is multiplied by each factor in `tune` in turn. `length` is in seconds. Without vowels, the syllable is
 * a pause.
 */
type Syllable = [vowels: string, tune: number[], length: number];

interface Throat {
  pitch: number;
  /** Size of the mouth, relative to a child's. */
  size: number;
  growl?: number;
  /** Typical call of the animal, such as "meow". */
  call: Syllable[];
  /** Vowels of one "ha" of its laughter. */
  laugh: string;
}

const animals: Record<string, Throat> = {
  /** "Mee-ow!" */
  cat: { pitch: 500, size: 0.85, call: [['miaou', [0.95, 1.3, 1.2, 0.85], 0.6]], laugh: 'ia' },
  /** "Woof, woof!" */
  dog: {
    pitch: 290,
    size: 1.05,
    growl: 0.25,
    call: [
      ['uao', [1, 1.5, 0.9], 0.15],
      ['', [1], 0.07],
      ['uao', [1.1, 1.6, 0.9], 0.18],
    ],
    laugh: 'a',
  },
  /** "Rrroar!", like a cub. */
  lion: { pitch: 165, size: 1.45, growl: 0.65, call: [['oaao', [0.9, 1.3, 1.25, 0.7], 0.95]], laugh: 'o' },
  /** "Oo-oo, ah-ah!" */
  monkey: {
    pitch: 430,
    size: 0.92,
    call: [
      ['u', [1, 1.15], 0.15],
      ['u', [1.05, 1.25], 0.15],
      ['a', [1.4, 1.7], 0.13],
      ['a', [1.5, 1.8, 1.6], 0.2],
    ],
    laugh: 'i',
  },
  /** A soft "mm-ba!" */
  panda: {
    pitch: 250,
    size: 1.2,
    call: [
      ['m', [1, 1.1], 0.26],
      ['ma', [1.2, 1.5, 1.3], 0.36],
    ],
    laugh: 'u',
  },
  /** "Kee-ke-ke-kee!" */
  raccoon: {
    pitch: 610,
    size: 0.76,
    growl: 0.2,
    call: [
      ['ie', [1.1, 1.3], 0.1],
      ['e', [1, 1.1], 0.07],
      ['e', [1, 1.1], 0.07],
      ['ei', [1.1, 1.5, 1.4], 0.18],
    ],
    laugh: 'e',
  },
  /** A purr and "growl!" */
  tiger: {
    pitch: 205,
    size: 1.3,
    growl: 0.5,
    call: [
      ['m', [0.8, 0.9], 0.28],
      ['oau', [1, 1.45, 0.85], 0.55],
    ],
    laugh: 'ao',
  },
};

const sniff = (at: number): Voice => ({ wave: 'noise', glide: [1500, 2600], length: 0.13, at, attack: 0.07, fall: 0.5, gain: 0.4 });

/** Returns the sounds of an animal. The keys are the names of its animations. */
function sounds({ pitch, size, growl, call, laugh }: Throat): Record<string, Voice[]> {
  /** Joins syllables. `high` is a factor by which the pitch is multiplied. `breath` is the strength of an "h" before each syllable. */
  const voice = (syllables: Syllable[], { high = 1, breath = 0, rough = growl, gap = 0.02 } = {}): Voice[] => {
    let at = 0;
    return syllables.flatMap(([vowels, tune, length]) => {
      const start = at;
      at += length + gap;
      const glide = tune.map((step) => step * pitch * high);
      return vowels ? syllable(vowels, glide, length, { size, growl: rough, breath }, { at: start, room: 0.12 }) : [];
    });
  };
  const hum = (...tune: number[][]) =>
    voice(
      tune.map((step) => ['m', step, 0.2]),
      { rough: 0 },
    );
  const laughter = [1.5, 1.6, 1.45, 1.3, 1.15].map((step): Syllable => [laugh, [step, step * 0.9], 0.07 + 0.06 * size]);
  const walk = [1, 1.25, 1.5, 1.25, 1, 1.25, 1.5, 2].map((step): Syllable => ['ma', [step, step], 0.22]);

  return {
    HEAD_EST: [0, 0.34, 0.68].flatMap((at) => later(at, [...softer(0.7, crunch()), ...later(0.08, softer(0.8, hum([1, 1.1])))])),
    HEAD_MORGANIE: softer(0.5, [
      { wave: 'soft', glide: [900, 1300], length: 0.05 },
      { wave: 'soft', glide: [900, 1300], length: 0.05, at: 0.13 },
    ]),
    HEAD_NEDOVOLEN: voice([['mou', [1.05, 1.1, 0.85, 0.65], 0.65]]),
    HEAD_OBLIZIVAETSYA: [
      { wave: 'noise', glide: [700, 2200, 1200], length: 0.3, attack: 0.12, fall: 0.6, gain: 0.5 },
      ...later(0.32, hum([1, 1.25], [1.25, 1.1])),
    ],
    HEAD_NYUHAET: [sniff(0), sniff(0.2), sniff(0.4), ...later(0.6, hum([1, 1.4]))],
    HEAD_OGLYADIVANIE: [...hum([1, 1.3]), ...later(0.55, hum([1.1, 1.5]))],
    HEAD_RADOST: voice([...call, ...call].slice(0, 5), { high: 1.2 }),
    HEAD_SMEH: voice(laughter, { breath: 0.7, rough: 0 }),
    HEAD_UDIVLEN: voice([['uou', [0.95, 0.95, 1.3, 1.8], 0.55]], { rough: 0 }),
    HEAD_UTVERZHDENIE: hum([1, 0.95], [1.4, 1.5]),
    PERS_KonecIgri: voice(walk, { rough: 0, gap: 0.06 }),
    PERS_PRIVETSTVIE: voice(call),
  };
}

export const friendCries: NonNullable<Art['effects']> = Object.fromEntries(
  ['zs2', 'zs3'].flatMap((edition) =>
    Object.entries(animals).flatMap(([animal, throat]) =>
      Object.entries(sounds(throat)).map(([name, voices]) => [`audio/${edition}/friends/animal_${animal}/${name}`, cry(voices)]),
    ),
  ),
);
