import { type Content, Pack } from './pack';

type Bytes = Uint8Array<ArrayBuffer>;

const packs = new Map<string, Pack>();

/** By the address of a downloaded game, the files that lie there. */
const brought = new Map<string, ReadonlySet<string>>();

/** What is asked for under a game's address and does not lie there is the app's: characters, voices and music exist once. */
function locate(url: string): { base: string; path: string } {
  const [base = '', files] = [...brought].find(([base]) => url.startsWith(base)) ?? [];
  const path = url.slice(base.length);
  return { base: files?.has(path) ? base : '', path };
}

function addressOf(url: string): string {
  const { base, path } = locate(url);
  return base + path;
}

const failure = (url: string): Error => new Error(`Local request failed: ${url}`);

/** A file of the phone has no status; a server's answer must be a good one. */
function request(url: string): Promise<Bytes> {
  return new Promise((done, fail) => {
    const xhr = new XMLHttpRequest();
    xhr.open('GET', url);
    xhr.responseType = 'arraybuffer';
    xhr.onload = () => {
      const { status, response } = xhr;
      if (response && (status === 0 || (status >= 200 && status < 300))) done(new Uint8Array(response));
      else fail(failure(url));
    };
    xhr.onerror = () => fail(failure(url));
    xhr.send();
  });
}

/** Pages that are files themselves cannot read others bit by bit. */
async function stream(url: string): Promise<ReadableStream<Uint8Array>> {
  const response = location.protocol === 'file:' ? new Response(await request(url)) : await fetch(url);
  if (!response.ok || !response.body) throw failure(url);
  return response.body;
}

async function read(url: string): Promise<Content> {
  const { base, path } = locate(url);
  for (const [address, pack] of packs) {
    const content = locate(address).base === base ? await pack.get(path) : undefined;
    if (content !== undefined) return content;
  }
  return request(base + path);
}

/** The way by which every file reaches the app, alone or in a pack. */
export const Files = {
  async bytes(url: string): Promise<Bytes> {
    const content = await read(url);
    return typeof content === 'string' ? new TextEncoder().encode(content) : content;
  },

  async text(url: string): Promise<string> {
    const content = await read(url);
    return typeof content === 'string' ? content : new TextDecoder().decode(content);
  },

  async json(url: string): Promise<unknown> {
    const text = await Files.text(url);
    try {
      return JSON.parse(text);
    } catch {
      throw new Error(`Not JSON: ${url}`);
    }
  },

  /**
   * Fetches a pack. Its files answer under their own addresses from now on; those that are asked for before they are there wait for
   * it. When the pack cannot be had, its files come one by one. Completes when it is over.
   */
  async openPack(asked: string): Promise<void> {
    const url = addressOf(asked);
    const pack = packs.get(url) ?? new Pack(stream(url));
    packs.set(url, pack);
    try {
      await pack.complete;
    } catch (error) {
      if (packs.delete(url)) console.warn(`Pack ${url} is lost:`, error);
    }
  },

  /** Forgets a pack's bytes, once all that is wanted of it is loaded. */
  closePack(url: string): void {
    packs.delete(addressOf(url));
  },

  /** Says which files lie under the address of a downloaded game. */
  bring(base: string, files: readonly string[]): void {
    brought.set(base, new Set(files));
  },
};
