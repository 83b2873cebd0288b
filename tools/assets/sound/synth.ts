/** Effects are layers of tones, noises and little mouths, each with a pitch that glides. */
import { echo } from './echo.ts';
import { along, loudness, mix, noise, RATE, type Sound, seconds, soften } from './samples.ts';
import { type Instrument, Musicians } from './soundBank.ts';

/** One layer of an effect. */
export interface Voice {
  /** A pure tone, a rounder one, or noise around the pitch. */
  wave?: 'sine' | 'soft' | 'noise';
  /** Sings instead. */
  mouth?: Mouth;
  /** A recorded instrument plays the nearest note instead. It does not glide. */
  instrument?: Instrument;
  /** Frequencies that it passes through, evenly in time. */
  glide: number[];
  length: number;
  /** When it begins, in seconds. */
  at?: number;
  /** Loudness beside the other layers. Below 1 in all layers, the whole effect is that much softer than others. */
  gain?: number;
  /** Seconds until it is at its loudest. */
  attack?: number;
  /** How fast it fades: 0 stays, 3 fades, 8 is a click. */
  fall?: number;
  vibrato?: number;
  /** How much it echoes in a small room, 0 to 1. */
  room?: number;
}

export interface Mouth {
  /** Vowels that it passes through, "a e i o u", and "m" for closed lips: "iau" is a cat's. */
  vowels: string;
  /** 1 is a child's; a bear's is larger. */
  size?: number;
  /** 0 to 1 */
  growl?: number;
  /** An "h" in front: 0 to 1. */
  breath?: number;
}

/** A moment after the last layer, so that its end is not cut. */
const REST = 0.03;
const ECHO = 0.35;
/** How long the end of a loop is blended with its start. */
const SEAM = 0.3;

/** Root mean square of the loudest tenth of a second. */
const LOUDNESS = 0.22;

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
 * An effect whose end goes over into its start. Layers without `at` sound all the time, as a motor does;
 * the others come again in every round.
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

/** Blends what is longer than `length` into the beginning. */
function closeRing(sound: Sound, length: number): Sound {
  const ring = sound.slice(0, Math.round(length * RATE));
  const seam = Math.min(sound.length - ring.length, Math.round((SEAM / 2) * RATE));
  for (let i = 0; i < seam; i++) ring[i] = ring[i]! * Math.sqrt(i / seam) + sound[ring.length + i]! * Math.sqrt(1 - i / seam);
  return ring;
}

/** Mixes layers and their echo, and makes them as loud as all effects. */
function play(layers: [Sound, Voice][], length: number, loop: boolean): Sound {
  const out = new Float32Array(Math.round(length * RATE));
  const room = new Float32Array(out.length);
  for (const [sound, { at = 0, gain = 1, room: wet = 0 }] of layers) {
    mix(out, sound, at, gain, loop);
    if (wet) mix(room, sound, at, gain * wet, loop);
  }
  mix(out, echo(room, 0, { loop }), 0, 1);
  const loudest = Math.max(...layers.map(([, { gain = 1 }]) => gain));
  const level = (LOUDNESS * Math.min(1, loudest)) / Math.max(1e-6, loudness(out));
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
    // No throat holds a tone quite still.
    if (voice.mouth) drift += wobble() * 0.0003 - drift * 0.0005;
    const frequency = along(glide, time / length) * (1 + vibrato * Math.sin(time * 42) + drift);
    phase += frequency / RATE;
    const swell = Math.min(1, attack ? time / attack : 1) * Math.exp((-time / length) * fall) * Math.min(1, (length - time) / end);
    sound[i] = sample(phase, frequency, i) * swell;
  }
  return sound;
}

/** The next sample at a phase (in turns), a frequency and an index. */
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

/** The three strongest resonances of a child's mouth for each vowel. */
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

/** How often the shape of the mouth is looked at anew, in samples. */
const BLOCK = 128;

/** Sings the harmonics of its pitch, each as loud as the mouth's resonances let it through. */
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
