/** The eSpeak NG engine. The same phrase always gives the same sound, and "ˈ" in front of a syllable stresses it. */
// @ts-expect-error the package has no types
import loadSpeech from '@echogarden/espeak-ng-emscripten';
import { RATE } from '../sound/samples.ts';

export interface Engine {
  /** Returns the phonetic symbols of a text, with a line for each clause. */
  sounds(text: string): string;
  /** Returns samples at `RATE`. */
  say(text: string): Float32Array;
}

/** How the voices speak: `rate` in words per minute, and the `pitch` and `range` of the melody from 0 to 99. */
const MANNER = { rate: 116, pitch: 66, range: 74 };
/** Words per minute in Russian. The Russian voice is too fast at the usual rate. */
const RUSSIAN_RATE = 88;

/** Definition of a voice for the engine: a young woman, smooth and a little breathy. */
const FRIENDLY = `
language variant
name friendly
gender female
pitch 150 235
flutter 2
roughness 0
formant 0 105 80 150
formant 1 112 80 160
formant 2 114 70 150
formant 3 114 70 150
formant 4 116 80 150
formant 5 116 80 150
formant 6 110 70 150
formant 7 110 70 150
formant 8 110 70 150
stressAdd 0 0 -10 -10 0 0 20 50
breath 0 2 3 3 3 3 3 2
consonants 95 95
`;
/** Replacements for spellings that a voice misreads, by voice. */
const SPELLINGS: Record<string, [misread: RegExp, spelling: string][]> = {
  // The engine has no rule for the syllable "xiong" (bear). It reads "xong2" with the right sound.
  cmn: [[/熊/g, 'xong2']],
  // After a syllable with "o", the letter う ("u") only makes the "o" longer, but the engine pronounces it as "u". It also misreads ん ("n") before じ
  // ("ji"). The syllable の ("no") is left out, because it is usually a word of its own, and the next word may begin with う.
  ja: [
    [/([おこごそぞとどほぼぽもよょろ])う/g, '$1ー'],
    [/んじ/g, 'んぢ'],
    [/ンジ/g, 'ンヂ'],
  ],
};

const readable = (voice: string, text: string): string =>
  (SPELLINGS[voice] ?? []).reduce((spelled, [misread, spelling]) => spelled.replace(misread, spelling), text);

const DATA = '/usr/share/espeak-ng-data';
const BUCKETS = 1024;

/**
 * Loads the engine while `Date.now` returns 0. The engine uses the time as the seed of its noise, so the voices would otherwise sound different after
 * each start.
 */
async function loadSteadily() {
  const { now } = Date;
  Date.now = () => 0;
  try {
    const speech = await loadSpeech();
    return { speech, worker: await new speech.eSpeakNGWorker() };
  } finally {
    Date.now = now;
  }
}

export async function espeak(): Promise<(voice: string) => Engine> {
  const { speech, worker } = await loadSteadily();
  // The engine's buffer for texts must be large enough before the memory is copied. Otherwise, restoring the copy would free the text that is being
  // read. The buffer grows in the call after a long text, so this requests two voices that do not exist, the first one with a long name.
  for (const text of [' '.repeat(4000), ' ']) worker.set_voice(text);
  const fresh = speech.HEAPU8.slice();
  speech.FS.writeFile(`${DATA}/voices/!v/friendly`, FRIENDLY.trimStart());
  const dictionaries = new Map<string, Buffer>();

  /** Adds each word that contains "ˈ" to the engine's dictionary with its stress. Returns the text with these words spelled as in the dictionary. */
  const stress = (voice: string, text: string): string => {
    const marked = (text.match(/[\p{L}\p{M}ˈ]*ˈ[\p{L}\p{M}ˈ]*/gu) ?? []).map(stressed);
    const file = `${DATA}/${voice.replace(/-.*/, '')}_dict`;
    const known = dictionaries.get(voice);
    if (marked.length || known) {
      const dictionary = known ?? Buffer.from(speech.FS.readFile(file));
      dictionaries.set(voice, dictionary);
      speech.FS.writeFile(file, marked.length ? withStresses(dictionary, marked) : dictionary);
    }
    return marked.reduce((plain, { marked, word }) => plain.replace(marked, word), text);
  };

  /** Selects the voice. First resets the engine's memory, because each phrase would otherwise affect the next one. */
  const prepare = (voice: string) => {
    speech.HEAPU8.set(fresh);
    // If the voice is unknown, the engine does not fail, but continues with the previous one.
    if (worker.set_voice(`${voice}+friendly`) !== 0) throw new Error(`eSpeak has no voice "${voice}"`);
    worker.set_rate(voice === 'ru' ? RUSSIAN_RATE : MANNER.rate);
    worker.set_pitch(MANNER.pitch);
    worker.set_range(MANNER.range);
  };

  return (voice) => ({
    sounds(text) {
      const words = stress(voice, readable(voice, text));
      prepare(voice);
      return worker.synthesize_ipa(words).ipa.replaceAll('_', '').trim();
    },
    say(text) {
      const words = stress(voice, readable(voice, text));
      prepare(voice);
      const samples: number[] = [];
      worker.synthesize(words, (audio: Int16Array) => {
        for (const sample of audio) samples.push(sample / 32768);
        return false;
      });
      return warm(Float32Array.from(samples));
    },
  });
}

/** Makes a voice warmer: amplifies low tones and weakens those above 4 kHz, both by about 3 dB. */
function warm(samples: Float32Array): Float32Array {
  const step = (frequency: number) => 1 - Math.exp((-2 * Math.PI * frequency) / RATE);
  const chest = step(280);
  const buzz = step(4000);
  let low = 0;
  let soft = 0;
  return samples.map((sample) => {
    low += (sample - low) * chest;
    soft += (sample - soft) * buzz;
    return 0.4 * low + 0.7 * soft + 0.3 * sample;
  });
}

interface Stressed {
  marked: string;
  word: string;
  syllable: number;
}

function stressed(marked: string): Stressed {
  const [before, after] = marked.split('ˈ') as [string, string];
  const syllable = (before.match(/[аеєиіїоуюяёыэ]|[aeiouyı]+/giu)?.length ?? 0) + 1;
  // The engine compresses Cyrillic words before it looks them up, and would not find the words that are added here. It does not compress words with
  // an accent, so one is added to a vowel.
  return { marked, word: before + after.replace(/[аеєиіїоуюяёыэ]/iu, '$&\u0301'), syllable };
}

/**
 * Adds words to a dictionary of the engine. A dictionary has 1024 buckets, each of which ends with a 0. An entry consists of its length,
 * the length of the word + 128, the word, and the number of the stressed syllable + 64.
 */
function withStresses(dictionary: Buffer, words: readonly Stressed[]): Buffer {
  const entries = new Map<number, Buffer>();
  for (const { word, syllable } of words) {
    const letters = Buffer.from(word.toLowerCase());
    const isLatin = /^[a-z]+$/i.test(word);
    const key = isLatin ? packed(word.toLowerCase()) : letters;
    const entry = Buffer.from([key.length + 3, key.length + (isLatin ? 192 : 128), ...key, 64 + syllable]);
    // The engine overwrites a word with its packed form, which is shorter. The last letters of the original word remain behind it, and are part of
    // the hash.
    const bucket = bucketOf(Buffer.concat([key, letters.subarray(key.length)]));
    entries.set(bucket, Buffer.concat([entries.get(bucket) ?? Buffer.alloc(0), entry]));
  }

  const parts: Buffer[] = [];
  let at = 8;
  for (let bucket = 0; bucket < BUCKETS; bucket++) {
    const start = at;
    while (dictionary[at]) at += dictionary[at]!;
    parts.push(entries.get(bucket) ?? Buffer.alloc(0), dictionary.subarray(start, ++at));
  }
  const head = Buffer.alloc(8);
  head.writeInt32LE(BUCKETS, 0);
  head.writeInt32LE(
    parts.reduce((length, part) => length + part.length, head.length),
    4,
  );
  return Buffer.concat([head, ...parts, dictionary.subarray(at)]);
}

/** Packs a Latin word into 6 bits per letter, as in the dictionary. */
function packed(word: string): Buffer {
  const bits = [...word].map((letter) => (letter.charCodeAt(0) - 96).toString(2).padStart(6, '0')).join('');
  return Buffer.from(bits.match(/.{1,8}/g)!.map((byte) => Number.parseInt(byte.padEnd(8, '0'), 2)));
}

function bucketOf(word: Buffer): number {
  let hash = 0;
  for (const byte of word) {
    hash = hash * 8 + byte;
    hash = (hash & 1023) ^ (hash >> 8);
  }
  return (hash + word.length) & 1023;
}
