/** Returns the length that most MP3 files give in their first frame, in bytes, or 0. */
export function lengthOfMp3(bytes: Uint8Array): number {
  const text = (start: number, end: number) => String.fromCharCode(...bytes.subarray(start, end));
  // The length of the ID3 tag has seven bits in each of four bytes.
  const tag = text(0, 3) === 'ID3' ? 10 + bytes.subarray(6, 10).reduce((sum, byte) => sum * 128 + byte, 0) : 0;
  const info = tag + text(tag, tag + 48).search(/Xing|Info/);
  if (info < tag || bytes.length < info + 16) return 0;
  const data = new DataView(bytes.buffer, bytes.byteOffset + info);
  const flags = data.getUint32(4);
  return flags & 2 ? tag + data.getUint32(flags & 1 ? 12 : 8) : 0;
}
