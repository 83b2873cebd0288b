type Content = string | object | Uint8Array | Promise<Uint8Array>;

const isZipped = (address: string): boolean => address.endsWith('.json');

async function bodyOf(address: string, content: Content): Promise<ArrayBuffer> {
  const file = await content;
  const { body } = new Response(file instanceof Uint8Array || typeof file === 'string' ? (file as string) : JSON.stringify(file));
  return new Response(isZipped(address) ? body!.pipeThrough(new CompressionStream('gzip')) : body).arrayBuffer();
}

/** Small files in one, each with the address under which it is to be had. */
export async function packOf(files: Record<string, Content>): Promise<Blob> {
  const bodies = await Promise.all(Object.entries(files).map(([address, content]) => bodyOf(address, content)));
  let offset = 0;
  const places = Object.keys(files).map((address, i) => {
    const { byteLength } = bodies[i]!;
    offset += byteLength;
    return [address, [offset - byteLength, byteLength, ...(isZipped(address) ? [true] : [])]];
  });
  const header = new TextEncoder().encode(JSON.stringify(Object.fromEntries(places)));
  const length = new Uint8Array(4);
  new DataView(length.buffer).setUint32(0, header.length, true);
  return new Blob([length, header, ...bodies]);
}

/** The address of such a pack, for `Files.openPack`. */
export const makePack = async (files: Record<string, Content>): Promise<string> => URL.createObjectURL(await packOf(files));

/** A WAV file in which nothing is to be heard. */
export function silence(seconds: number): Uint8Array {
  const rate = 8000;
  const samples = seconds * rate;
  const file = new Uint8Array(44 + samples).fill(128, 44);
  const view = new DataView(file.buffer);
  const text = (at: number, value: string) => file.set(new TextEncoder().encode(value), at);
  text(0, 'RIFF');
  view.setUint32(4, 36 + samples, true);
  text(8, 'WAVEfmt ');
  view.setUint32(16, 16, true);
  view.setUint16(20, 1, true);
  view.setUint16(22, 1, true);
  view.setUint32(24, rate, true);
  view.setUint32(28, rate, true);
  view.setUint16(32, 1, true);
  view.setUint16(34, 8, true);
  text(36, 'data');
  view.setUint32(40, samples, true);
  return file;
}
