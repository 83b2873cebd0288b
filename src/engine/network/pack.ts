import type { Bytes } from './request.ts';

/**
 * Maximum length of a pack's list of files, in bytes. A server may send an error page instead of a pack. The first four letters of the page,
 * read as a length, are a larger number.
 */
const LONGEST_LIST = 2 ** 24;

/** Reads a stream in pieces whose lengths the caller chooses. */
class ByteReader {
  private rest: Uint8Array = new Uint8Array();

  constructor(private readonly stream: ReadableStreamDefaultReader<Uint8Array>) {}

  async read(length: number): Promise<Bytes> {
    const bytes = new Uint8Array(length);
    for (let filled = 0; ; ) {
      const part = this.rest.subarray(0, length - filled);
      this.rest = this.rest.subarray(part.length);
      bytes.set(part, filled);
      filled += part.length;
      if (filled === length) return bytes;
      const { value } = await this.stream.read();
      if (!value) throw new Error('it ends too early');
      this.rest = value;
    }
  }
}

async function unzip(bytes: Bytes): Promise<string> {
  if (!('DecompressionStream' in globalThis)) {
    const { gunzipSync, strFromU8 } = await import('fflate');
    return strFromU8(gunzipSync(bytes));
  }
  return new Response(new Response(bytes).body!.pipeThrough(new DecompressionStream('gzip'))).text();
}

/** The content of a text file, or the bytes of any other file. */
export type Content = string | Bytes;
type Files = Map<string, Promise<Content>>;

/**
 * Reads a pack, which contains several files in one. It consists of the length of a list (4 bytes, lowest byte first), the gzipped list, and the
 * bytes of the files. For each address, the list has either the text of the file or the number of its bytes.
 */
async function unpack(stream: ReadableStream<Uint8Array>): Promise<Files> {
  const reader = new ByteReader(stream.getReader());
  const length = new DataView((await reader.read(4)).buffer).getUint32(0, true);
  if (length > LONGEST_LIST) throw new Error('it is not a pack');
  const list: Record<string, string | number> = JSON.parse(await unzip(await reader.read(length)));
  const files: Files = new Map();
  let last: Promise<unknown> = Promise.resolve();
  for (const [address, content] of Object.entries(list)) {
    const file = typeof content === 'string' ? Promise.resolve(content) : last.then(() => reader.read(content));
    files.set(address, file);
    if (typeof content === 'number') last = file;
  }
  return files;
}

/** A pack of files. Each file can be read as soon as its bytes have arrived. */
export class Pack {
  private readonly files: Promise<Files>;
  /** Rejects if the pack cannot be loaded completely. */
  readonly complete: Promise<void>;
  /** Whether the list of files has been read. */
  hasList = false;

  constructor(stream: ReadableStream<Uint8Array> | Promise<ReadableStream<Uint8Array>>) {
    this.files = Promise.resolve(stream).then(unpack);
    this.complete = this.files.then(async (files) => {
      this.hasList = true;
      await Promise.all(files.values());
    });
  }

  /** Resolves to undefined if the pack does not contain the file, or if loading the pack failed before the file had arrived. */
  async get(address: string): Promise<Content | undefined> {
    try {
      return await (await this.files).get(address);
    } catch {
      return undefined;
    }
  }
}
