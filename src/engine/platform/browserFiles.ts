/**
 * A browser's files are entries of one of its caches, under the addresses that they would have on the server; a folder is what their
 * addresses begin with. A service worker (`assets/storedFiles.js`) answers from it, so that a page among them can be opened.
 */
import type { FileStore } from './fileStore.ts';

const TYPES: Record<string, string> = {
  html: 'text/html',
  js: 'text/javascript',
  css: 'text/css',
  json: 'application/json',
  svg: 'image/svg+xml',
  png: 'image/png',
  mp3: 'audio/mpeg',
};

/** The same for the app as it is served and for every update that it has stored. */
const dataDirectory = (): string => new URL('static/', location.href.replace(/static\/files\/app\/.*/, '')).href;
/** The worker knows the cache by the folder for which it answers. */
const scope = (): string => `${dataDirectory()}files/`;

/** A page on plain http has no caches, and a browser may forbid them: it has no files then. */
async function openIfThere(): Promise<Cache | undefined> {
  try {
    return (await caches.has(scope())) ? await caches.open(scope()) : undefined;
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
  if (!files.length) throw new Error(`Nothing is at ${address}`);
  return files;
}

/** Completes when the stored files can be opened as pages. */
async function startWorker(): Promise<void> {
  const { installing, waiting } = await navigator.serviceWorker.register(`${dataDirectory()}storedFiles.js`, { scope: scope() });
  const worker = installing ?? waiting;
  while (worker && worker.state !== 'activated') {
    if (worker.state === 'redundant') throw new Error('The worker for stored pages did not start');
    await new Promise((changed) => worker.addEventListener('statechange', changed, { once: true }));
  }
}

export const browserFiles: FileStore = {
  get directories() {
    return { data: dataDirectory() };
  },
  has: async (address) => (await filesAt(address)).length > 0,
  list: async (folder) => [...new Set((await existing(folder)).map((file) => folder + /^[^/]*\/?/.exec(file.slice(folder.length))![0]))],
  async read(file) {
    const response = await (await openIfThere())?.match(file);
    if (!response) throw new Error(`Nothing is at ${file}`);
    return new Uint8Array(await response.arrayBuffer());
  },
  async write(file, bytes) {
    const type = TYPES[file.slice(file.lastIndexOf('.') + 1)] ?? 'application/octet-stream';
    if (type === TYPES.html) await startWorker();
    await (await caches.open(scope())).put(file, new Response(bytes, { headers: { 'content-type': type } }));
  },
  async remove(address) {
    const [files, cache] = [await existing(address), await caches.open(scope())];
    await Promise.all(files.map((file) => cache.delete(file)));
  },
};

/** The address of a stored page, if it can be opened. */
export async function findStoredPage(path: string): Promise<string | undefined> {
  const address = dataDirectory() + path;
  const canOpen = (await browserFiles.has(address)) && (await navigator.serviceWorker.getRegistration(address))?.active;
  return canOpen ? address : undefined;
}
