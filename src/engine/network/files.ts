import { nameOf } from './fileNames.ts';
import { type Content, Pack } from './pack.ts';
import { type Bytes, NoAnswer, request, stream } from './request.ts';

/**
 * Addresses of the packs that should contain the requested file. If the list of such a pack has not arrived yet, the request waits for it. It does
 * not wait for the lists of other packs.
 */
type OwnPacks = ReadonlySet<string>;

interface OpenPack {
  pack: Pack;
  isForAll: boolean;
  /** Whether the pack stays open until `letPackGo` is called, because several games need it. */
  isKept: boolean;
  isLost: boolean;
  over: Promise<void>;
}

const packs = new Map<string, OpenPack>();

/** Paths of the files that each downloaded game contains, by the address of the game. */
const brought = new Map<string, ReadonlySet<string>>();

/**
 * Splits an address into base and path. The base is empty for a file of the app. A downloaded game does not contain characters, voices and
 * music, so if it requests them under its own address, they are loaded from the app.
 */
function locate(url: string): { base: string; path: string } {
  const [base = '', files] = [...brought].find(([base]) => url.startsWith(base)) ?? [];
  const path = url.slice(base.length);
  return { base: files?.has(path) ? base : '', path };
}

/** Cache mode for files with a hash in their names. The browser uses its cached copies, however old they are, until one turns out to be wrong. */
let copies: RequestCache = 'force-cache';

/** Calls `fetch` with the name that the file has in this build. If the name contains a hash, the cache mode is passed as well. */
async function named<Result>(fetch: (url: string, cache?: RequestCache) => Result, address: string): Promise<Awaited<Result>> {
  const name = await nameOf(address);
  return await (name === address ? fetch(name) : fetch(name, copies));
}

/** Loads a file past the browser's cache, so that a wrong copy does not stay there. */
async function replaceCopy(address: string): Promise<void> {
  const name = await nameOf(address).catch(() => address);
  if (name !== address) await request(name, 'reload').catch(() => {});
}

function addressOf(url: string): string {
  const { base, path } = locate(url);
  return base + path;
}

export const bytesOf = (content: Content): Bytes => (typeof content === 'string' ? new TextEncoder().encode(content) : content);
export const textOf = (content: Content): string => (typeof content === 'string' ? content : new TextDecoder().decode(content));
export function jsonOf(content: Content, url: string): unknown {
  try {
    return JSON.parse(textOf(content));
  } catch {
    throw new Error(`Not JSON: ${url}`);
  }
}

/** Loads all files of the app, singly or in packs. */
export const Files = {
  async read(url: string, own: OwnPacks = new Set()): Promise<Content> {
    const { base, path } = locate(url);
    const awaited = [...own].map(addressOf);
    for (const [address, { pack, isForAll }] of packs) {
      if (locate(address).base !== base || !(pack.hasList || isForAll || awaited.includes(address))) continue;
      const content = await pack.get(path);
      if (content !== undefined) return content;
    }
    return named(request, base + path);
  },

  bytes: async (url: string): Promise<Bytes> => bytesOf(await Files.read(url)),
  text: async (url: string): Promise<string> => textOf(await Files.read(url)),
  json: async (url: string): Promise<unknown> => jsonOf(await Files.read(url), url),

  /**
   * Loads a pack. From then on, requests for files in the pack are answered from it. If the pack cannot be loaded, its files are loaded one by one.
   * The promise resolves in both cases. With `isForAll`, every request for a file waits until the list of the pack has arrived, because the pack may
   * contain the file.
   */
  openPack(asked: string, { isForAll = false } = {}): Promise<void> {
    const url = addressOf(asked);
    if (!packs.has(url)) {
      const pack = new Pack(named(stream, url));
      const lose = (error: unknown) => {
        Files.doubtCopies(error);
        if (!(error instanceof NoAnswer)) void replaceCopy(url);
        console.warn(`The pack ${url} could not be loaded:`, error);
        opened.isLost = true;
        if (opened.isKept) packs.delete(url);
      };
      const opened: OpenPack = { pack, isForAll, isKept: false, isLost: false, over: pack.complete.catch(lose) };
      packs.set(url, opened);
    }
    return packs.get(url)!.over;
  },

  /**
   * Called with the error when a file could not be used. Unless only the connection has failed, the browser's cached copy may be wrong. From then on,
   * the browser asks the server whether its copies are up to date.
   */
  doubtCopies(error: unknown): void {
    if (!(error instanceof NoAnswer)) copies = 'no-cache';
  },

  /** Called when the files of a pack have been loaded. Releases the bytes of the pack, unless it is kept. */
  closePack(url: string): void {
    if (!packs.get(addressOf(url))?.isKept) packs.delete(addressOf(url));
  },

  /** Opens a pack and keeps it until `letPackGo` is called, even if `closePack` is called before. */
  keepPack(url: string): Promise<void> {
    const over = Files.openPack(url);
    const opened = packs.get(addressOf(url))!;
    // A pack that could not be loaded is not kept, so that it is loaded again next time.
    opened.isKept = !opened.isLost;
    return over;
  },

  letPackGo(url: string): void {
    packs.delete(addressOf(url));
  },

  /** Registers the paths of the files that a downloaded game contains. */
  bring(base: string, files: readonly string[]): void {
    brought.set(base, new Set(files));
  },
};
