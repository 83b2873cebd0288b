/** Plays songs: a band reads chords and a tune, and its loop closes without a seam. */
import { bass, bells, drums, flute, guitar, type Instrument, marimba, piano, strings } from './instruments.ts';
import { echo } from './room.ts';
import { loudness, mix, noise, pitch, RATE, type Sound, soften } from './sound.ts';

export interface Song {
  bpm: number;
  band?: keyof typeof bands;
  /** The order in which the parts are played, "AABA". */
  form: string;
  parts: Record<string, Part>;
  /** It is played once: all stop with the tune's last note, which fades away. Else it repeats. */
  once?: boolean;
}

export interface Part {
  /** A chord for each bar, "C Am F G7"; "Dm/G7" shares a bar. */
  chords: string;
  /** The tune in eighths: notes, "-" to hold, "." to rest. Bar lines are for the reader. */
  tune: string;
  /** The band's second instrument leads in this part. */
  second?: true;
}

/** Who plays what in a bar: each sign of a pattern is an eighth. */
interface Band {
  /** The tune's instrument; from the second part on, the other one joins below it. */
  lead: Instrument;
  second: Instrument;
  /** Chords: "x" and, stronger, "X" strike all notes, a figure one of them. */
  chords: [Instrument, string];
  /** 1 is the root, 5 the fifth, 8 the octave. */
  bass: string;
  drums: Partial<Record<keyof typeof drums, string>>;
  /** How late the second eighth of a beat comes. */
  swing: number;
}

export const bands = {
  /** Ukulele and marimba in the sun. */
  picnic: {
    lead: marimba,
    second: flute,
    chords: [guitar, '..xX..xX'],
    bass: '1...5...',
    drums: { shaker: 'XxXxXxXx', kick: 'X.......', snap: '....x...' },
    swing: 0.1,
  },
  /** A walk: flute and guitar. */
  stroll: {
    lead: flute,
    second: marimba,
    chords: [guitar, '1.3.5.3.'],
    bass: '1...5.1.',
    drums: { brush: '..X...X.', shaker: 'x.x.x.x.' },
    swing: 0.14,
  },
  /** Something is being built: woodblocks and short notes. */
  workshop: {
    lead: marimba,
    second: bells,
    chords: [piano, '..x...x.'],
    bass: '1.5.1.5.',
    drums: { block: 'x..x..x.', kick: 'X...X...', shaker: '.x.x.x.x' },
    swing: 0,
  },
  /** Everybody dances. */
  dance: {
    lead: marimba,
    second: flute,
    chords: [piano, '.xX..xX.'],
    bass: '1.1.5.8.',
    drums: { kick: 'X...X...', snap: '..X...X.', shaker: 'xXxXxXxX' },
    swing: 0,
  },
  /** Evening: little bells and soft strings. */
  lullaby: {
    lead: bells,
    second: flute,
    chords: [piano, '1.3.5.3.'],
    bass: '1.......',
    drums: {},
    swing: 0,
  },
} satisfies Record<string, Band>;

const BAR = 8;
const CHORDS: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  sus: [0, 5, 7],
};
const semitones = (steps: number) => 2 ** (steps / 12);

/** One eighth of the whole song: its chord, and what the tune does. */
interface Step {
  chord: { root: number; steps: number[] };
  /** The first part is played by fewer. */
  full: boolean;
  lead: Instrument;
  other: Instrument;
  note: string;
}

function readPart(name: string, { chords, tune, second }: Part, band: Band, full: boolean): Step[] {
  const bars = chords.trim().split(/\s+/);
  const notes = tune.trim().split(/[\s|]+/);
  if (notes.length !== bars.length * BAR)
    throw new Error(`part ${name} has ${notes.length} eighths of tune and ${bars.length * BAR} of chords`);
  const [lead, other] = second ? [band.second, band.lead] : [band.lead, band.second];
  return notes.map((note, i) => {
    const shared = bars[Math.floor(i / BAR)]!.split('/');
    const [, root, kind] = /^([A-G][#b]?)(.*)$/.exec(shared[Math.floor(((i % BAR) / BAR) * shared.length)]!)!;
    return { chord: { root: pitch(`${root}3`), steps: CHORDS[kind!]! }, full, lead, other, note };
  });
}

/** Plays a song in stereo. When it repeats, its last notes ring on over the beginning. */
export function playSong({ bpm, band: bandName = 'picnic', form, parts, once = false }: Song): [Sound, Sound] {
  const band: Band = bands[bandName];
  const steps = [...form].flatMap((name, i) => readPart(name, parts[name]!, band, i > 0));

  const eighth = 30 / bpm;
  const length = Math.round(steps.length * eighth * RATE);
  const time = (step: number) => (step + (step % 2) * band.swing) * eighth;
  const dry: [Sound, Sound] = [new Float32Array(length), new Float32Array(length)];
  const room: [Sound, Sound] = [new Float32Array(length), new Float32Array(length)];
  const human = noise(bpm);
  const notes = new Map<string, Sound>();

  const play = (sound: Sound, at: number, gain: number, side: number, wet = 0.25) => {
    const start = Math.max(0, at + human() * 0.004);
    const touch = gain * (1 + human() * 0.08);
    for (const channel of [0, 1] as const) {
      const level = touch * (1 + (channel ? side : -side));
      mix(dry[channel], sound, start, level, !once);
      mix(room[channel], sound, start, level * wet, !once);
    }
  };
  const note = (instrument: Instrument, frequency: number, duration: number) => {
    const key = `${instrument.name} ${frequency.toFixed(2)} ${duration.toFixed(3)}`;
    if (!notes.has(key)) notes.set(key, instrument(frequency, duration));
    return notes.get(key)!;
  };

  const end = once ? steps.findLastIndex(({ note }) => /[A-G]/.test(note)) + 1 : steps.length;
  steps.slice(0, end).forEach(({ chord, full, lead, other, note: written }, i) => {
    const at = time(i);
    const beat = i % BAR;
    const tones = chord.steps.map((step) => chord.root * semitones(step));

    if (/[A-G]/.test(written)) {
      let held = 1;
      while (steps[i + held]?.note === '-') held++;
      const melody = pitch(written);
      play(note(lead, melody, held * eighth), at, 0.36, 0.12, 0.35);
      if (full && held > 1) {
        const below = tones.flatMap((tone) => [tone, tone * 2, tone * 4]).filter((tone) => tone < melody * 0.95);
        play(note(other, Math.max(...below), held * eighth), at, 0.13, -0.25, 0.5);
      }
    }

    const [instrument, pattern] = band.chords;
    const sign = pattern[beat]!;
    if (/x/i.test(sign)) {
      const strum = sign === 'X' ? tones : tones.toReversed();
      strum.forEach((tone, k) => {
        play(note(instrument, tone * 2, eighth * 1.5), at + k * 0.013, sign === 'X' ? 0.17 : 0.12, -0.35);
      });
    } else if (/\d/.test(sign)) {
      play(note(instrument, tones[(Number(sign) - 1) / 2]! * 2, eighth * 3), at, 0.24, -0.35);
    }

    const low = { 1: 0, 5: 7, 8: 12 }[band.bass[beat]!];
    if (low !== undefined) play(note(bass, (chord.root / 2) * semitones(low), eighth * 3), at, 0.3, 0, 0.05);

    if (beat % (BAR / 2) === 0 && full) {
      for (const tone of tones) play(note(strings, tone, eighth * (BAR / 2)), at, 0.07, 0.3, 0.6);
    }

    for (const [drum, hits] of Object.entries(band.drums)) {
      const strength = { x: 0.5, X: 1 }[hits[beat]!];
      if (strength) play(drums[drum as keyof typeof drums], at, DRUM_GAIN[drum as keyof typeof drums] * strength, 0.2);
    }
  });

  const channels = dry.map((sound, side) => {
    const reverb = echo(room[side as 0 | 1], side as 0 | 1, { loop: !once });
    return sound.map((sample, i) => sample + reverb[i]!);
  }) as [Sound, Sound];
  const level = LOUDNESS / loudness(...channels);
  const fade = (i: number) => (once ? Math.min(1, (length - i) / (FADE * RATE)) : 1);
  for (const channel of channels) {
    for (let i = 0; i < channel.length; i++) channel[i]! *= level * fade(i);
    soften(channel);
  }
  return channels;
}

/** Seconds. */
const FADE = 0.4;

const DRUM_GAIN = { shaker: 0.07, brush: 0.09, kick: 0.24, block: 0.07, snap: 0.1 };

/** Songs play under words, so they are softer than these. */
const LOUDNESS = 0.17;
