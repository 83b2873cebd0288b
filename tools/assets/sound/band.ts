/**
 * Generates the music of songs. A song consists of chords and a tune, which are played by a band of recorded instruments. Songs can be looped
 * without an audible gap.
 */

import { Mixer, type Place } from './mixer.ts';
import { pitch, RATE, type Sound } from './samples.ts';
import { type Instrument, Musicians } from './soundBank.ts';

export interface Song {
  bpm: number;
  band?: keyof typeof bands;
  /** Order in which the parts are played, for example "AABA". */
  form: string;
  parts: Record<string, Part>;
  /** Whether the song is played only once. All instruments then stop after the last note of the tune, and the music fades out. */
  once?: boolean;
}

export interface Part {
  /** Chords, one for each bar, for example "C Am F G7". A bar such as "Dm/G7" has two chords. */
  chords: string;
  /**
   * Tune, with one sign for each eighth note: a note such as "C5", "-" to hold the note before, or "." for a rest. Bar lines only make it easier to
   * read.
   */
  tune: string;
  /** Whether the band's second instrument plays the tune in this part. */
  second?: true;
}

/** Volume of each drum. */
const DRUMS = { shaker: 0.05, brush: 0.07, kick: 0.18, woodblock: 0.09, snap: 0.07 } satisfies Partial<Record<Instrument, number>>;
type Drum = keyof typeof DRUMS;

/** Instruments of a band, with the patterns that they repeat in every bar. Each character of a pattern lasts as long as an eighth note. */
interface Band {
  /** Instrument that plays the tune. After the first part that is played, the `second` instrument accompanies it with lower notes. */
  lead: Instrument;
  second: Instrument;
  /**
   * Instrument and pattern of the chords: "X" plays all notes, "x" plays them more softly, and 1, 3 or 5 plays only the root, the third or the fifth.
   */
  chords: [Instrument, string];
  /** Pattern of the double bass: 1 is the root of the chord, and 5 its fifth. */
  bass: string;
  drums: Partial<Record<Drum, string>>;
  /** Instrument that holds soft chords. It rests during the first part that is played. */
  pad?: Instrument;
  /** Delay of every second eighth note, as a fraction of its length. */
  swing: number;
}

export const bands = {
  /** Cheerful: marimba and ukulele. */
  picnic: {
    lead: 'marimba',
    second: 'whistle',
    chords: ['ukulele', 'X.Xx.xXx'],
    bass: '1...5...',
    drums: { shaker: 'XxXxXxXx', kick: 'X.......', snap: '....x...' },
    swing: 0.1,
  },
  /** Relaxed, at walking pace: recorder and guitar. */
  stroll: {
    lead: 'recorder',
    second: 'kalimba',
    chords: ['guitar', '1.3.5.3.'],
    bass: '1...5.1.',
    drums: { brush: '..X...X.', shaker: 'x.x.x.x.' },
    swing: 0.14,
  },
  /** Busy: clarinet, plucked strings and woodblocks. */
  workshop: {
    lead: 'clarinet',
    second: 'marimba',
    chords: ['pizzicato', '..x...x.'],
    bass: '1.5.1.5.',
    drums: { woodblock: 'x..x..x.', kick: 'X...X...', shaker: '.x.x.x.x' },
    swing: 0,
  },
  /** For dances: accordion and ukulele. */
  dance: {
    lead: 'accordion',
    second: 'clarinet',
    chords: ['ukulele', '..X...X.'],
    bass: '1...5...',
    drums: { kick: 'X...X...', snap: '..X...X.', shaker: 'xXxXxXxX' },
    swing: 0,
  },
  /** Calm, for the evening: vibraphone, harp and soft strings. */
  lullaby: {
    lead: 'vibraphone',
    second: 'musicBox',
    chords: ['harp', '1.3.5.3.'],
    bass: '1.......',
    drums: {},
    pad: 'strings',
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

/** What the band plays during one eighth note. */
interface Step {
  chord: { root: number; steps: number[] };
  /** Whether all instruments play. Some of them rest during the first part that is played. */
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
    return { chord: { root: pitch(`${root}4`), steps: CHORDS[kind!]! }, full, lead, other, note };
  });
}

/** Loudness of songs, as root mean square. It is low, because words are spoken over the music. */
const LOUDNESS = 0.042;
/** Highest note of a chord. Higher notes are played an octave lower, because they would sound thin on a ukulele. */
const HIGHEST = pitch('D#5');
const BASS_TONES: Record<string, number> = { 1: 0, 5: 7 };

/** Returns the left and the right channel of a song. In a loop, the end of the last notes is mixed into the beginning. */
export function playSong({ bpm, band: name = 'picnic', form, parts, once = false }: Song): [Sound, Sound] {
  const band: Band = bands[name];
  const steps = [...form].flatMap((part, i) => readPart(part, parts[part]!, band, i > 0));
  const eighth = 30 / bpm;
  const mixer = new Mixer(Math.round(steps.length * eighth * RATE), !once);
  const musicians = new Musicians();
  const play = (instrument: Instrument, written: number, eighths: number, at: number, place: Place) =>
    mixer.play(musicians.play(instrument, written, eighths * eighth), at, place);

  const playTune = ({ lead, other, full, note }: Step, tones: number[], held: number, at: number) => {
    const melody = pitch(note);
    play(lead, melody, held, at, { gain: 0.36, side: 0.12, wet: 0.35 });
    if (!full || held === 1) return;
    const below = tones.flatMap((tone) => [tone / 2, tone, tone * 2]).filter((tone) => tone < melody * 0.95);
    play(other, Math.max(...below), held, at, { gain: 0.13, side: -0.25, wet: 0.5 });
  };

  const playChord = ([instrument, pattern]: Band['chords'], tones: number[], beat: number, at: number) => {
    const sign = pattern[beat]!;
    if (/\d/.test(sign)) play(instrument, tones[(Number(sign) - 1) / 2]!, 3, at, { gain: 0.24, side: -0.35 });
    if (!/x/i.test(sign)) return;
    const isDown = sign === 'X';
    (isDown ? tones : tones.toReversed()).forEach((tone, string) => {
      play(instrument, tone, 1.5, at + string * 0.013, { gain: isDown ? 0.11 : 0.07, side: -0.35 });
    });
  };

  const isNote = (step: Step) => /[A-G]/.test(step.note);
  const end = once ? steps.findLastIndex(isNote) + 1 : steps.length;
  steps.slice(0, end).forEach((step, i) => {
    const at = (i + (i % 2) * band.swing) * eighth;
    const beat = i % BAR;
    const tones = step.chord.steps.map((up) => step.chord.root * semitones(up)).map((tone) => (tone > HIGHEST ? tone / 2 : tone));
    if (isNote(step)) {
      const next = steps.findIndex((later, k) => k > i && later.note !== '-');
      playTune(step, tones, (next < 0 ? steps.length : next) - i, at);
    }
    playChord(band.chords, tones, beat, at);
    const low = BASS_TONES[band.bass[beat]!];
    if (low !== undefined) play('doubleBass', (step.chord.root / 2) * semitones(low), 3, at, { gain: 0.3, wet: 0.05 });
    if (band.pad && step.full && beat % (BAR / 2) === 0)
      for (const tone of tones) play(band.pad, tone, BAR / 2, at, { gain: 0.05, side: 0.3, wet: 0.6 });
    for (const [drum, hits] of Object.entries(band.drums) as [Drum, string][]) {
      const strength = { x: 0.5, X: 1 }[hits[beat]!];
      if (strength) mixer.play(musicians.play(drum), at, { gain: DRUMS[drum] * strength, side: 0.2 });
    }
  });
  return mixer.master(LOUDNESS);
}
