import { nameOf } from './fileNames.ts';
import { lengthOfMp3 } from './mp3.ts';
import { type Content, Pack } from './pack.ts';
import { type Bytes, request, stream, Unavailable } from './request.ts';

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
  /** Set if the pack could not be loaded. */
  fault?: Error;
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

/** Calls `fetch` with the name that the file has in this build. If the name contains a hash, the browser may use its copy, however old it is. */
function named<Result>(fetch: (url: string, cache?: RequestCache) => Result, address: string): Result {
  const name = nameOf(address);
  return name === address ? fetch(name) : fetch(name, 'force-cache');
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

/**
 * Calls `use`, which loads these files. If they have arrived but cannot be used, the browser may have kept wrong copies, such as the login page of a
 * network, or half of a file that was being copied to the server. These are then replaced, and `use` is called again.
 */
async function withGoodCopies<Result>(urls: readonly string[], use: () => Promise<Result>): Promise<Result> {
  try {
    return await use();
  } catch (error) {
    if (error instanceof Unavailable || !(await replaceCopies(urls))) throw error;
    return use();
  }
}

/** Loads files past the browser's cache. Resolves to false if these files have no copies there that would be used again. */
async function replaceCopies(urls: readonly string[]): Promise<boolean> {
  const addresses = urls.map(addressOf);
  const names = addresses.map(nameOf).filter((name, i) => name !== addresses[i]);
  await Promise.all(names.map((name) => request(name, 'reload').catch(() => {})));
  return names.length > 0;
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
    const bytes = await named(request, base + path);
    // Half of a sound can be played, so nobody would notice the wrong copy.
    const isHalf = path.endsWith('.mp3') && lengthOfMp3(bytes) > bytes.length;
    return isHalf && (await replaceCopies([url])) ? named(request, base + path) : bytes;
  },

  bytes: async (url: string): Promise<Bytes> => bytesOf(await Files.read(url)),
  text: async (url: string): Promise<string> => textOf(await Files.read(url)),
  json: (url: string): Promise<unknown> => withGoodCopies([url], async () => jsonOf(await Files.read(url), url)),
  withGoodCopies,

  /**
   * Loads a pack. From then on, requests for files in the pack are answered from it. If the pack cannot be loaded, its files are loaded one by one.
   * The promise resolves in both cases. With `isForAll`, every request for a file waits until the list of the pack has arrived, because the pack may
   * contain the file.
   */
  openPack(asked: string, { isForAll = false } = {}): Promise<void> {
    const url = addressOf(asked);
    if (!packs.has(url)) {
      const pack = new Pack(named(stream, url));
      const lose = (error: Error) => {
        if (!(error instanceof Unavailable)) void replaceCopies([url]);
        opened.fault = new Error(`The pack ${url} could not be loaded: ${error.message}`);
        if (opened.isKept) packs.delete(url);
        else console.warn(opened.fault.message);
      };
      const opened: OpenPack = { pack, isForAll, isKept: false, over: pack.complete.catch(lose) };
      packs.set(url, opened);
    }
    return packs.get(url)!.over;
  },

  /** Called when the files of a pack have been loaded. Releases the bytes of the pack, unless it is kept. */
  closePack(url: string): void {
    if (!packs.get(addressOf(url))?.isKept) packs.delete(addressOf(url));
  },

  /** Opens a pack and keeps it until `letPackGo` is called, even if `closePack` is called before. Rejects if the pack cannot be loaded. */
  async keepPack(url: string): Promise<void> {
    const over = Files.openPack(url);
    const opened = packs.get(addressOf(url))!;
    // A pack that could not be loaded is not kept, so that it is loaded again next time.
    opened.isKept = !opened.fault;
    await over;
    if (opened.fault) throw opened.fault;
  },

  letPackGo(url: string): void {
    packs.delete(addressOf(url));
  },

  /** Registers the paths of the files that a downloaded game contains. */
  bring(base: string, files: readonly string[]): void {
    brought.set(base, new Set(files));
  },
};
