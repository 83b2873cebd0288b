import { nameOf } from './fileNames.ts';
import { type Content, Pack } from './pack.ts';
import { type Bytes, NoAnswer, request, stream } from './request.ts';

/** The packs that were opened for a file. Until a pack's list has come, only those who expect something of it wait. */
type OwnPacks = ReadonlySet<string>;

interface OpenPack {
  pack: Pack;
  isForAll: boolean;
  /** Many will need it: it stays until it is let go. */
  isKept: boolean;
  isLost: boolean;
  over: Promise<void>;
}

const packs = new Map<string, OpenPack>();

/** By the address of a downloaded game, the files that lie there. */
const brought = new Map<string, ReadonlySet<string>>();

/** What is asked for under a game's address and does not lie there is the app's: characters, voices and music exist once. */
function locate(url: string): { base: string; path: string } {
  const [base = '', files] = [...brought].find(([base]) => url.startsWith(base)) ?? [];
  const path = url.slice(base.length);
  return { base: files?.has(path) ? base : '', path };
}

/** A file whose name tells what it holds is taken from the browser, however old its copy is, until something was wrong with one. */
let copies: RequestCache = 'force-cache';

/** Calls with the file's name, and with the rule for the browser's copy. */
async function named<Result>(fetch: (url: string, cache?: RequestCache) => Result, address: string): Promise<Awaited<Result>> {
  const name = await nameOf(address);
  return await (name === address ? fetch(name) : fetch(name, copies));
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

/** The way by which every file reaches the app, alone or in a pack. */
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
   * Fetches a pack. Its files answer under their own addresses from now on; when it cannot be had, they come one by one. Completes when
   * it is over. `isForAll`: whatever is asked for meanwhile may be in it.
   */
  openPack(asked: string, { isForAll = false } = {}): Promise<void> {
    const url = addressOf(asked);
    if (!packs.has(url)) {
      const pack = new Pack(named(stream, url));
      const lose = (error: unknown) => {
        Files.doubtCopies(error);
        console.warn(`Pack ${url} is lost:`, error);
        opened.isLost = true;
        if (opened.isKept) packs.delete(url);
      };
      const opened: OpenPack = { pack, isForAll, isKept: false, isLost: false, over: pack.complete.catch(lose) };
      packs.set(url, opened);
    }
    return packs.get(url)!.over;
  },

  /** If a file was loaded and turned out to be wrong, from now on the browser asks the server whether its cached files are up to date. */
  doubtCopies(error: unknown): void {
    if (!(error instanceof NoAnswer)) copies = 'no-cache';
  },

  /** Forgets a pack's bytes, once all that is wanted of it is loaded, unless others will need them. */
  closePack(url: string): void {
    if (!packs.get(addressOf(url))?.isKept) packs.delete(addressOf(url));
  },

  /** Has a pack at hand from now on, whoever opens and closes it, until it is let go. */
  keepPack(url: string): Promise<void> {
    const over = Files.openPack(url);
    const opened = packs.get(addressOf(url))!;
    // If the pack was lost, it must be loaded again next time.
    opened.isKept = !opened.isLost;
    return over;
  },

  letPackGo(url: string): void {
    packs.delete(addressOf(url));
  },

  /** Says which files lie under the address of a downloaded game. */
  bring(base: string, files: readonly string[]): void {
    brought.set(base, new Set(files));
  },
};
