import { expect, test } from 'vitest';
import { packOf } from '#test/files';
import { Pack } from './pack.ts';

/** Returns a pack of two files that is still being loaded, and a function that sends its bytes. */
async function startPack() {
  const bytes = new Uint8Array(await (await packOf({ 'a.txt': 'first', 'b.txt': 'the second one' })).arrayBuffer());
  let tap!: ReadableStreamDefaultController<Uint8Array>;
  const stream = new ReadableStream<Uint8Array>({
    start(controller) {
      tap = controller;
    },
  });
  const pour = (from: number, to?: number) => {
    for (let at = from; at < (to ?? bytes.length); at += 3) tap.enqueue(bytes.slice(at, Math.min(at + 3, to ?? bytes.length)));
  };
  const pack = new Pack(stream);
  const read = async (address: string) => {
    const file = await pack.get(address);
    return typeof file === 'object' ? new TextDecoder().decode(file) : file;
  };
  return { pack, read, pour, close: () => tap.close(), length: bytes.length };
}

test('a file can be read as soon as its own bytes have arrived', async () => {
  const { pack, read, pour, length } = await startPack();
  const second = read('b.txt');
  pour(0, length - 5);
  expect([await read('a.txt'), await read('c.txt')]).toEqual(['first', undefined]);
  pour(length - 5);
  expect(await second).toBe('the second one');
  await pack.complete;
});

test('the files that have arrived can be read even if the pack is incomplete', async () => {
  const { pack, read, pour, close, length } = await startPack();
  pour(0, length - 5);
  close();
  await expect(pack.complete).rejects.toThrow();
  expect([await read('a.txt'), await read('b.txt')]).toEqual(['first', undefined]);
});
