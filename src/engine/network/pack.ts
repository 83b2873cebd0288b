import type { Bytes } from './request.ts';

/** No list is that long; the first four letters of any text, such as a server's error page, say more. */
const LONGEST_LIST = 2 ** 24;

/** Gives a stream's bytes in pieces of any length. */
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

/** A text, or the bytes of anything else. */
export type Content = string | Bytes;
type Files = Map<string, Promise<Content>>;

/**
 * Files that come together in one: the length of a list (4 bytes, the lowest first), the zipped list, then the files' bytes.
 * For each address the list has the text of a file, or how many of the bytes are the file's.
 */
async function unpack(stream: ReadableStream<Uint8Array>): Promise<Files> {
  const reader = new ByteReader(stream.getReader());
  const length = new DataView((await reader.read(4)).buffer).getUint32(0, true);
  if (length > LONGEST_LIST) throw new Error('it is no pack');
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

/** Gives each of its files as soon as the bytes are there. */
export class Pack {
  private readonly files: Promise<Files>;
  /** Fails when the pack cannot be had whole. */
  readonly complete: Promise<void>;
  /** It knows which files it holds. */
  hasList = false;

  constructor(stream: ReadableStream<Uint8Array>) {
    this.files = unpack(stream);
    this.complete = this.files.then(async (files) => {
      this.hasList = true;
      await Promise.all(files.values());
    });
  }

  /** Nothing when the pack does not hold the file, or was lost on its way. */
  async get(address: string): Promise<Content | undefined> {
    try {
      return await (await this.files).get(address);
    } catch {
      return undefined;
    }
  }
}
