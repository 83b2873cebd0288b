/** Speaks phrases with Kokoro, a neural model that was trained on human voices. */
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { installPackages } from '../../../packages.mjs';
import type { VoiceLanguage } from '../../art.ts';
import { polish } from '../polish.ts';
import { readingOf } from '../readings.ts';
import { speaker } from '../voice.ts';
import type { NativeLanguage } from './nativeVoice.ts';
import type { RecordingVoice } from './recordingVoice.ts';
import { resampled } from './resampled.ts';
import symbolNumbers from './symbols.json' with { type: 'json' };
import { fromPinyin, fromSounds } from './symbols.ts';

/**
 * The voices that are averaged for each language. The model has none for German, Turkish, Korean, Malay and Indonesian; these mixtures are the easiest
 * to understand.
 */
const VOICES: Record<Exclude<VoiceLanguage, NativeLanguage>, string> = {
  en: 'af_heart af_bella',
  ch: 'zf_xiaoyi',
  de: 'ff_siwis if_sara ef_dora bf_emma',
  hi: 'hf_alpha hf_beta',
  ms: 'hf_alpha ef_dora if_sara',
  ja: 'jf_alpha jf_gongitsune jf_tebukuro',
  es: 'ef_dora if_sara',
  fr: 'ff_siwis',
  pt: 'pf_dora',
  tr: 'ff_siwis if_sara ef_dora',
  it: 'ef_dora if_sara',
  ko: 'jf_tebukuro zf_xiaoyi if_sara ef_dora',
  id: 'hf_alpha ef_dora if_sara',
};

/** Languages in which the model often adds a sound to the last word if a full stop follows. */
const WITHOUT_STOP = new Set<VoiceLanguage>(['es', 'it', 'tr']);

/** A voice has one row of numbers for each possible length of a phrase. This is the length of a row. */
const STYLE = 256;

/** The part of onnxruntime-node that is used here. Its own types are missing until `npm run record` has installed it. */
interface Runtime {
  Tensor: new (type: string, data: BigInt64Array | Float32Array, shape: number[]) => { data: Float32Array };
  InferenceSession: {
    create(
      file: string,
      options: { intraOpNumThreads: number },
    ): Promise<{
      inputNames: [tokens: string, style: string, speed: string];
      outputNames: [audio: string];
      run(inputs: Record<string, object>): Promise<Record<string, { data: Float32Array }>>;
    }>;
  };
}

interface Pinyin {
  pinyin(text: string, how: { toneType: 'num' }): string;
  customPinyin(words: Record<string, string>): void;
}

/** Words with a syllable that pinyin-pro gives a wrong tone, or that is hard to understand without a tone. */
const SYLLABLES = {
  椰子: 'yē zi',
  橙子: 'chéng zi',
  李子: 'lǐ zi',
  厉害: 'lì hai',
  做得好: 'zuò de hǎo',
  萝卜: 'luó bō',
  胡萝卜: 'hú luó bō',
  水萝卜: 'shuǐ luó bō',
  蘑菇: 'mó gū',
};

type Language = keyof typeof VOICES;

export async function humanVoice(): Promise<RecordingVoice> {
  const model = process.env.KOKORO ?? '';
  if (!existsSync(model)) {
    throw new Error(
      'Set KOKORO to the path of the speech model: Kokoro-82M v1.0 in the ONNX format, which Hugging Face offers (about 90 MB when quantized).',
    );
  }
  // They take 330 MB, so no other command installs them. Their install scripts only download libraries for graphics cards.
  await installPackages('tools/assets/speech/recorder', '--ignore-scripts');
  try {
    const voice = await withModel(model);
    await voice.say('one', 'en');
    return voice;
  } catch (error) {
    throw new Error(`The speech model ${model} does not work: ${(error as Error).message}`);
  }
}

async function withModel(file: string): Promise<RecordingVoice> {
  const load = createRequire(import.meta.url);
  const { InferenceSession, Tensor }: Runtime = load('onnxruntime-node');
  const { pinyin, customPinyin }: Pinyin = load('pinyin-pro');
  customPinyin(SYLLABLES);
  const voiceFolder = join(dirname(load.resolve('kokoro-js')), '../voices');

  // There is one process per core.
  const model = await InferenceSession.create(file, { intraOpNumThreads: 1 });
  const espeak = await speaker();
  const styles = new Map<Language, Float32Array>();

  const styleOf = (language: Language): Float32Array => {
    const voices = VOICES[language].split(' ').map((name) => new Float32Array(readFileSync(join(voiceFolder, `${name}.bin`)).buffer));
    return voices[0]!.map((_, i) => voices.reduce((sum, voice) => sum + voice[i]!, 0) / voices.length);
  };

  /** Returns the symbols of a Chinese clause, with a space between its words, as the model expects it. */
  const chineseWords = (clause: string): string => {
    const syllables = fromPinyin(pinyin(clause, { toneType: 'num' }));
    const words = new Intl.Segmenter('zh', { granularity: 'word' }).segment(clause);
    return Array.from(words, ({ segment }) => syllables.splice(0, segment.length).join('')).join(' ');
  };

  const symbolsOf = (phrase: string, language: VoiceLanguage): string => {
    const sounds = espeak.read(phrase, language);
    const [, end = WITHOUT_STOP.has(language) ? ' ' : '.'] = /([!?])$/.exec(phrase.normalize('NFKC')) ?? [];
    if (language !== 'ch') return fromSounds(sounds, language) + end;
    // eSpeak gives the first and the fourth tone the same number.
    const clauses = readingOf(phrase, language).match(/\p{L}+/gu)!;
    return clauses.map(chineseWords).join(', ') + end;
  };

  return {
    async say(phrase, language: Language) {
      const numbers = Array.from(symbolsOf(phrase, language), (symbol) => {
        const number = (symbolNumbers as Record<string, number>)[symbol];
        if (number) return number;
        throw new Error(
          `the model does not know the sound "${symbol}" in "${phrase}". Replace it for "${language}" in recorder/symbols.ts`,
        );
      });
      if (!styles.has(language)) styles.set(language, styleOf(language));
      const style = styles.get(language)!.subarray((numbers.length - 1) * STYLE, numbers.length * STYLE);
      const [tokens, voice, speed] = model.inputNames;
      const { [model.outputNames[0]]: audio } = await model.run({
        [tokens]: new Tensor('int64', BigInt64Array.from([0, ...numbers, 0], BigInt), [1, numbers.length + 2]),
        [voice]: new Tensor('float32', style, [1, STYLE]),
        [speed]: new Tensor('float32', Float32Array.of(1), [1]),
      });
      return polish(resampled(audio!.data));
    },
  };
}
