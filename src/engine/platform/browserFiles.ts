/** Stores files in the browser's Cache API under their addresses. A folder is a common prefix of addresses. */
import type { FileStore } from './fileStore.ts';

const dataDirectory = (): string => new URL('static/', location.href).href;
const storage = (): string => `${dataDirectory()}files/`;

/** Opens the cache with the stored files. Returns undefined if nothing has been stored, or if the Cache API is not available, as on plain http. */
async function openIfThere(): Promise<Cache | undefined> {
  try {
    return (await caches.has(storage())) ? await caches.open(storage()) : undefined;
  } catch {
    return undefined;
  }
}

async function filesAt(address: string): Promise<string[]> {
  const cache = await openIfThere();
  if (!address.endsWith('/')) return (await cache?.match(address)) ? [address] : [];
  return ((await cache?.keys()) ?? []).map(({ url }) => url).filter((url) => url.startsWith(address));
}

async function existing(address: string): Promise<string[]> {
  const files = await filesAt(address);
  if (!files.length) throw new Error(`No file or folder at ${address}`);
  return files;
}

export const browserFiles: FileStore = {
  get directories() {
    return { data: dataDirectory() };
  },
  has: async (address) => (await filesAt(address)).length > 0,
  list: async (folder) => [...new Set((await existing(folder)).map((file) => folder + /^[^/]*\/?/.exec(file.slice(folder.length))![0]))],
  async read(file) {
    const response = await (await openIfThere())?.match(file);
    if (!response) throw new Error(`No file at ${file}`);
    return new Uint8Array(await response.arrayBuffer());
  },
  async write(file, bytes) {
    await (await caches.open(storage())).put(file, new Response(bytes));
  },
  async remove(address) {
    const [files, cache] = [await existing(address), await caches.open(storage())];
    await Promise.all(files.map((file) => cache.delete(file)));
  },
};
