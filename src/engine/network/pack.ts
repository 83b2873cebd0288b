type Bytes = Uint8Array<ArrayBuffer>;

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

async function unzip(bytes: Bytes): Promise<Bytes> {
  const stream = new Blob([bytes]).stream().pipeThrough(new DecompressionStream('gzip'));
  return new Uint8Array(await new Response(stream).arrayBuffer());
}

type Files = Map<string, Promise<Bytes>>;

/**
 * Files that come together in one: the length of a header (4 bytes, the lowest first), the header {"address": [offset, length]},
 * then their bytes in the same order. What is zipped has a third entry, true.
 */
async function unpack(stream: Promise<ReadableStream<Uint8Array>>): Promise<Files> {
  const reader = new ByteReader((await stream).getReader());
  const headerLength = new DataView((await reader.read(4)).buffer).getUint32(0, true);
  const header: Record<string, [offset: number, length: number, isZipped?: true]> = JSON.parse(
    new TextDecoder().decode(await reader.read(headerLength)),
  );
  const files: Files = new Map();
  let last: Promise<unknown> = Promise.resolve();
  for (const [address, [, length, isZipped]] of Object.entries(header)) {
    const file = last.then(() => reader.read(length));
    files.set(address, isZipped ? file.then(unzip) : file);
    last = file;
  }
  return files;
}

/** Gives each of its files as soon as the bytes are there. */
export class Pack {
  private readonly files: Promise<Files>;
  /** Fails when the pack cannot be had whole. */
  readonly complete: Promise<unknown>;

  constructor(stream: Promise<ReadableStream<Uint8Array>>) {
    this.files = unpack(stream);
    this.complete = this.files.then((files) => Promise.all(files.values()));
  }

  /** Nothing when the pack does not hold the file, or was lost on its way. */
  async bytes(address: string): Promise<Bytes | undefined> {
    try {
      return await (await this.files).get(address);
    } catch {
      return undefined;
    }
  }
}
