type Content = string | object | Uint8Array | Promise<Uint8Array>;

/** Makes a pack of files. The keys are the addresses of the files. */
export async function packOf(files: Record<string, Content>): Promise<Blob> {
  const list: Record<string, string | number> = {};
  const others: Uint8Array<ArrayBuffer>[] = [];
  for (const [address, content] of Object.entries(files)) {
    const file = await content;
    if (address.endsWith('.json')) list[address] = JSON.stringify(file);
    else {
      const bytes = file instanceof Uint8Array ? new Uint8Array(file) : new TextEncoder().encode(String(file));
      list[address] = bytes.length;
      others.push(bytes);
    }
  }
  const zipped = await new Response(new Blob([JSON.stringify(list)]).stream().pipeThrough(new CompressionStream('gzip'))).arrayBuffer();
  const length = new Uint8Array(4);
  new DataView(length.buffer).setUint32(0, zipped.byteLength, true);
  return new Blob([length, zipped, ...others]);
}

/** Makes a pack and returns its address, for `Files.openPack`. */
export const makePack = async (files: Record<string, Content>): Promise<string> => URL.createObjectURL(await packOf(files));

/** Returns a silent WAV file. */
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
