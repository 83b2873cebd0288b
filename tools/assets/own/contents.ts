/** Finds files that no browser could open: damaged or incomplete ones, and those in formats that only some programs read. */
import { readFile, stat } from 'node:fs/promises';
import type { Metadata } from 'sharp';
import { lengthOfMp3 } from '#engine/network/mp3';
import { loudness } from '../sound/samples.ts';
import { readJson } from '../textFile.ts';

const PICTURES = ['png', 'jpeg', 'webp', 'gif'];

/** Maximum number of pixels on each side that the graphics cards of all phones support. */
const LARGEST = 4096;

async function faultOfPicture(file: string): Promise<string | undefined> {
  const { default: open } = await import('sharp');
  const bytes = await readFile(file);
  // A broken copy can have zeros in place of the end. Browsers refuse such a JPEG, but the library would open it.
  const isJpeg = bytes[0] === 0xff && bytes[1] === 0xd8;
  const picture = open(isJpeg ? bytes.subarray(0, bytes.findLastIndex(Boolean) + 1) : bytes, { failOn: 'truncated' });
  const { format = '', width = 0, height = 0 } = await picture.metadata().catch((): Partial<Metadata> => ({}));
  if (!PICTURES.includes(format)) return 'this is not a PNG, JPEG or WebP picture, or it is damaged. Save it again in one of these formats';
  if (Math.max(width, height) > LARGEST) return `not every phone can show ${width} × ${height} pixels. Use at most ${LARGEST} on each side`;
  const isReadable = await picture
    .raw()
    .toBuffer()
    .then(Boolean, () => false);
  // The library also opens a PNG without its end.
  const isWhole = isReadable && (format !== 'png' || bytes.includes('IEND'));
  return isWhole ? undefined : 'the picture is damaged or incomplete. Save or copy it again';
}

/** First bytes of a sound file, at their offset, with the format. */
const SOUNDS: readonly [format: string, bytes: RegExp][] = [
  ['mp3', /^(ID3|\xff[\xe2\xe3\xf2\xf3\xfa\xfb])/],
  ['aac', /^\xff[\xf0\xf1\xf8\xf9]/],
  ['wav', /^RIFF....WAVE/s],
  ['m4a', /^....ftyp/s],
];

async function faultOfSound(file: string, isRecording: boolean): Promise<string | undefined> {
  const bytes = await readFile(file);
  const start = bytes.toString('latin1', 0, 16);
  const format = SOUNDS.find(([, pattern]) => pattern.test(start))?.[0];
  if (!format) return 'not every phone can play this file. Save the sound as MP3';
  const length = format === 'wav' ? bytes.readUInt32LE(4) + 8 : format === 'mp3' ? lengthOfMp3(bytes) : 0;
  // The last byte of a WAV file is often missing. Programs that do not know the length in advance write a number beyond all real lengths.
  const isWhole = length <= bytes.length + 1 || length > 0x7fff0000;
  if (!isWhole) return 'the sound is incomplete. Save or copy it again';
  const isSilent = isRecording && format === 'mp3' && (await isSilentMp3(bytes));
  return isSilent ? 'the recording is silent. Switch the microphone on, and record it again' : undefined;
}

/** Maximum loudness of a muted microphone. The recordings of `npm run record` are 300 times as loud. */
const SILENCE = 0.0005;

async function isSilentMp3(bytes: Buffer): Promise<boolean> {
  const { MPEGDecoder } = await import('mpg123-decoder');
  const decoder = new MPEGDecoder();
  await decoder.ready;
  const { channelData, samplesDecoded, errors } = decoder.decode(bytes);
  decoder.free();
  return samplesDecoded > 0 && !errors.length && channelData.every((channel) => loudness(channel) < SILENCE);
}

async function faultOfFont(file: string): Promise<string | undefined> {
  const { default: subset } = await import('subset-font');
  const bytes = await readFile(file);
  const length = lengthOfFont(bytes);
  const isWhole = length > 0 && length <= bytes.length && (await subset(bytes, 'a').then(Boolean, () => false));
  return isWhole ? undefined : 'this is not a whole font file. Save or copy it again';
}

/** Returns the length of a font according to its first bytes, or 0 if it is none. */
function lengthOfFont(bytes: Buffer): number {
  const format = bytes.toString('latin1', 0, 4);
  if (/^wOF[F2]$/.test(format)) return bytes.readUInt32BE(8);
  if (!['OTTO', 'true', '\0\x01\0\0'].includes(format)) return 0;
  // A directory has 16 bytes for each table. The last eight are the offset and the length of the table.
  const entries = Array.from({ length: bytes.readUInt16BE(4) }, (_, i) => 12 + i * 16);
  return Math.max(...entries.map((entry) => bytes.readUInt32BE(entry + 8) + bytes.readUInt32BE(entry + 12)));
}

function faultOfJson(file: string): string | undefined {
  try {
    readJson(file);
    return undefined;
  } catch (error) {
    return (error as Error).message;
  }
}

/**
 * Returns what is wrong with the content of a file, if anything. `path` is the name under which the app requests it. Only recordings of words must not be
 * silent: other sounds may be replaced by silence on purpose.
 */
export async function faultIn(file: string, path: string, isRecording = false): Promise<string | undefined> {
  if (!(await stat(file)).size) return 'the file is empty';
  if (/\.(png|jpe?g|webp)$/.test(path)) return faultOfPicture(file);
  if (path.endsWith('.mp3')) return faultOfSound(file, isRecording);
  if (path.endsWith('.woff2')) return faultOfFont(file);
  return path.endsWith('.json') ? faultOfJson(file) : undefined;
}
