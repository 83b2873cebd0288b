/** Creates sound effects from layers. Each layer is a tone, a noise, a simulated voice or a recorded instrument. */
import { echo } from './echo.ts';
import { along, loudness, mix, noise, RATE, type Sound, seconds, soften } from './samples.ts';
import { type Instrument, Musicians } from './soundBank.ts';

/** One layer of an effect. */
export interface Voice {
  /** Waveform: a pure tone, a fuller tone with overtones, or noise around the pitch. */
  wave?: 'sine' | 'soft' | 'noise';
  /** Makes the layer a singing voice. `wave` is then ignored. */
  mouth?: Mouth;
  /** Makes the layer a recorded instrument. `wave` is then ignored, and only the first frequency of `glide` is played, rounded to a semitone. */
  instrument?: Instrument;
  /** Frequencies of the pitch in Hz, at equal intervals of time. The pitch glides from each one to the next. */
  glide: number[];
  length: number;
  /** Start of the layer, in seconds from the start of the effect. */
  at?: number;
  /** Volume relative to the other layers. If it is below 1 for all layers, the whole effect is quieter than other effects. */
  gain?: number;
  /** Duration of the fade-in, in seconds. */
  attack?: number;
  /** Speed of the fade-out: with 0 the volume stays the same, 3 is a gentle fade-out, and 8 a click. */
  fall?: number;
  vibrato?: number;
  /** Strength of the echo, from 0 to 1. */
  room?: number;
  /** Loudness of the whole effect. The softest level of all layers counts. */
  level?: keyof typeof LOUDNESS;
}

export interface Mouth {
  /** Vowels from "aeiou" that are sung one after the other, with "m" for closed lips. For example, "miau" is a cat. */
  vowels: string;
  /** Size of the mouth: 1 for a child, and more for a bear. */
  size?: number;
  /** Roughness of the voice, from 0 to 1. */
  growl?: number;
  /** Strength of an "h" before the first vowel, from 0 to 1. */
  breath?: number;
}

/** Time after the last layer, in seconds, in which the effect fades out. */
const REST = 0.03;
const ECHO = 0.35;
/** Additional length of a looped layer, in seconds. It is blended with the start of the loop. */
const SEAM = 0.3;

/**
 * Loudness of effects: the root mean square of their loudest tenth of a second. Most effects are much softer than words, so that a child understands
 * the word that is spoken at the same time. The cries of characters are played at less than full volume, and are then as loud as other effects.
 */
const LOUDNESS = { usual: 0.045, cry: 0.11, word: 0.16 };

export function effect(voices: Voice[]): Sound {
  const echoes = voices.some((voice) => voice.room);
  const length = Math.max(...voices.map((voice) => (voice.at ?? 0) + voice.length)) + (echoes ? ECHO : REST);
  const musicians = new Musicians();
  const out = play(
    voices.map((voice) => [sing(voice, musicians), voice]),
    length,
    false,
  );
  const fade = REST * RATE;
  return out.map((sample, i) => sample * Math.min(1, (out.length - i) / fade));
}

/**
 * Creates an effect that can be looped without a gap. Layers without `at` are heard all the time, like a motor. The others are heard once in each
 * repetition.
 */
export function loopedEffect(voices: Voice[]): Sound {
  const length = Math.max(...voices.map((voice) => (voice.at ?? 0) + voice.length));
  const musicians = new Musicians();
  const layers = voices.map((voice): [Sound, Voice] =>
    voice.at === undefined
      ? [closeRing(sing({ ...voice, length: length + SEAM, attack: 0, fall: 0 }, musicians), length), voice]
      : [sing(voice, musicians), voice],
  );
  return play(layers, length, true);
}

/** Cuts a sound to `length` seconds, and blends the rest into its beginning, so that it can be looped. */
function closeRing(sound: Sound, length: number): Sound {
  const ring = sound.slice(0, Math.round(length * RATE));
  const seam = Math.min(sound.length - ring.length, Math.round((SEAM / 2) * RATE));
  for (let i = 0; i < seam; i++) ring[i] = ring[i]! * Math.sqrt(i / seam) + sound[ring.length + i]! * Math.sqrt(1 - i / seam);
  return ring;
}

/**
 * Mixes the layers with their echo, and adjusts the volume. Effects are equally loud, except for those whose layers all have a `gain` below 1. The
 * square root keeps these effects audible over the music.
 */
function play(layers: [Sound, Voice][], length: number, loop: boolean): Sound {
  const out = new Float32Array(Math.round(length * RATE));
  const room = new Float32Array(out.length);
  for (const [sound, { at = 0, gain = 1, room: wet = 0 }] of layers) {
    mix(out, sound, at, gain, loop);
    if (wet) mix(room, sound, at, gain * wet, loop);
  }
  mix(out, echo(room, 0, { loop }), 0, 1);
  const loudest = Math.max(...layers.map(([, { gain = 1 }]) => gain));
  const wanted = Math.min(...layers.map(([, { level = 'usual' }]) => LOUDNESS[level]));
  const level = (wanted * Math.sqrt(Math.min(1, loudest))) / Math.max(1e-6, loudness(out));
  for (let i = 0; i < out.length; i++) out[i]! *= level;
  soften(out);
  return out;
}

function sing(voice: Voice, musicians: Musicians): Sound {
  const { length, glide, attack = voice.mouth ? 0.025 : 0.004, fall = voice.instrument ? 0 : 3, vibrato = 0 } = voice;
  const sound = seconds(length);
  const wobble = noise(Math.round(glide[0]! + length * 1000));
  const note = voice.instrument && musicians.play(voice.instrument, glide[0]!, length);
  const sample: Sample = note
    ? (_phase, _frequency, i) => note[i]!
    : voice.mouth
      ? mouth(voice.mouth, sound.length, wobble)
      : WAVES[voice.wave ?? 'sine'](wobble);
  const end = note ? Math.min(SEAM / 2, length * 0.3) : voice.mouth ? Math.min(0.09, length * 0.35) : 0.012;
  let drift = 0;
  let phase = 0;
  for (let i = 0; i < sound.length; i++) {
    const time = i / RATE;
    // A real voice never holds a tone perfectly steady.
    if (voice.mouth) drift += wobble() * 0.0003 - drift * 0.0005;
    const frequency = along(glide, time / length) * (1 + vibrato * Math.sin(time * 42) + drift);
    phase += frequency / RATE;
    const swell = Math.min(1, attack ? time / attack : 1) * Math.exp((-time / length) * fall) * Math.min(1, (length - time) / end);
    sound[i] = sample(phase, frequency, i) * swell;
  }
  return sound;
}

/** Returns the next sample of a wave. `phase` counts the periods of the wave, `frequency` is in Hz, and `index` is the number of the sample. */
type Sample = (phase: number, frequency: number, index: number) => number;

const turn = (turns: number) => Math.sin(2 * Math.PI * turns);

const WAVES: Record<NonNullable<Voice['wave']>, (hiss: () => number) => Sample> = {
  sine: () => turn,
  soft: () => (phase) => turn(phase) + 0.3 * turn(phase * 2) + 0.12 * turn(phase * 3),
  noise: (hiss) => {
    let low = 0;
    let band = 0;
    return (_, frequency) => {
      const pull = 2 * Math.sin((Math.PI * Math.min(frequency, RATE / 6)) / RATE);
      low += pull * band;
      band += pull * (hiss() - low - 0.5 * band);
      return band;
    };
  },
};

/** The three strongest resonances of a child's mouth for each vowel, in Hz. */
const VOWELS: Record<string, [number, number, number]> = {
  a: [900, 1500, 3000],
  e: [620, 2300, 3100],
  i: [360, 2900, 3600],
  o: [600, 980, 2900],
  u: [400, 850, 2800],
  m: [270, 1100, 2500],
};
const RESONANCES = [
  { gain: 1, width: 150 },
  { gain: 0.6, width: 190 },
  { gain: 0.3, width: 300 },
];
const CLOSED = 0.4;

/** Number of samples after which the shape of the mouth is calculated again. */
const BLOCK = 128;

/** Returns a wave that sounds like a voice: the overtones of the pitch, each as loud as the resonances of the mouth make it. */
function mouth({ vowels, size = 1, growl = 0, breath = 0 }: Mouth, length: number, hiss: () => number): Sample {
  const shape = (part: number, resonance: number) =>
    along(
      [...vowels].map((vowel) => VOWELS[vowel]![resonance]!),
      part,
    ) / size;
  const open = (part: number) =>
    along(
      [...vowels].map((vowel) => (vowel === 'm' ? CLOSED : 1)),
      part,
    );
  let from: number[] = [];
  let to: number[] = [];
  const air = WAVES.noise(hiss);

  const harmonics = (part: number, frequency: number): number[] => {
    const count = Math.min(40, Math.floor((RATE * 0.45) / frequency));
    const levels = Array.from({ length: count }, (_, k) => {
      const tone = (k + 1) * frequency;
      const through = RESONANCES.map(({ gain, width }, i) => gain / (1 + ((tone - shape(part, i)) / width) ** 2));
      return (0.03 + through.reduce((sum, one) => sum + one)) / Math.sqrt(k + 1);
    });
    const loud = open(part) / Math.hypot(...levels);
    return levels.map((level) => level * loud);
  };

  return (phase, frequency, i) => {
    const part = i / length;
    if (i % BLOCK === 0) {
      from = to.length ? to : harmonics(part, frequency);
      to = harmonics(Math.min(1, (i + BLOCK) / length), frequency);
    }
    const blend = (i % BLOCK) / BLOCK;
    let sample = 0;
    for (let k = 0; k < to.length; k++) sample += ((from[k] ?? 0) * (1 - blend) + to[k]! * blend) * turn(phase * (k + 1));
    const rough = growl ? 1 - growl * (0.5 + 0.5 * turn((i / RATE) * 31 + 0.2 * turn((i / RATE) * 7))) : 1;
    const puff = breath ? breath * Math.exp(-i / (RATE * 0.025)) : 0;
    return sample * rough * (1 - puff) + (0.5 * puff + 0.02) * air(0, shape(part, 1), i);
  };
}
