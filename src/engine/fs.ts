import { type Bytes, request } from './network/request.ts';
import type { FileStore } from './platform/fileStore.ts';
import { getPhone } from './platform/phone.ts';
import { Logger } from './utils/logger.ts';

const AT_ONCE = 3;

/** A name from outside that may stand in a path: it leads to no other folder. */
export const isSafeName = (name: string): boolean => /^[\w-]+(\.[\w-]+)*$/.test(name);

const asFolder = (address: string): string => (address.endsWith('/') ? address : `${address}/`);

/** The app's persistent storage. Paths count from its root, and whatever cannot be done fails. */
class PersistentStorage {
  private running = 0;
  private readonly waiting: (() => void)[] = [];

  addressOf(path: string): string {
    const names = path.split('/').filter((name) => name);
    if (names.some((name) => /^\.+$|\\/.test(name))) throw new Error(`"${path}" leads out of the storage`);
    const below = names.map((name) => encodeURI(name).replace(/[?#]/g, encodeURIComponent)).join('/');
    return `${store().directories.data}files/${below}${below && path.endsWith('/') ? '/' : ''}`;
  }

  /** The full paths of what lies in the folder; those of folders end in "/". */
  async list(path: string): Promise<string[]> {
    const root = this.addressOf('');
    const addresses = await this.use((files) => files.list(asFolder(this.addressOf(path))));
    return addresses.map((address) => `/${decodeURIComponent(address.slice(root.length))}`);
  }

  /** Up to the last "/". */
  dirname(path: string): string {
    return path.slice(0, path.lastIndexOf('/') + 1);
  }

  write(path: string, bytes: Bytes): Promise<void> {
    return this.use((files) => files.write(this.addressOf(path), bytes));
  }

  /** All at once, as one operation: one after the other, each would wait for the frame that the screen is drawing. */
  writeAll(files: readonly (readonly [path: string, bytes: Bytes])[]): Promise<void> {
    return this.use(async (store) => {
      const written = await Promise.allSettled(files.map(([path, bytes]) => store.write(this.addressOf(path), bytes)));
      // Only now is none of them still on its way: whoever hears of a failure can remove them all.
      const failed = written.find(({ status }) => status === 'rejected') as PromiseRejectedResult | undefined;
      if (failed) throw failed.reason;
    });
  }

  /** A few operations run at once; the others wait in their order. */
  async use<Result>(operate: (files: FileStore) => Promise<Result>): Promise<Result> {
    if (this.running < AT_ONCE) this.running++;
    else await new Promise<void>((go) => this.waiting.push(go));
    try {
      return await operate(store());
    } finally {
      const next = this.waiting.shift();
      if (next) next();
      else this.running--;
    }
  }
}

function store(): FileStore {
  const { files } = getPhone();
  if (!files) throw new Error('This device offers no files');
  return files;
}

/** The device's files, for the services that keep content on it. Nothing here fails: the cause is logged, and the answer is empty. */
export class FS {
  readonly fs = new PersistentStorage();

  get applicationDocumentsDirectory(): string | undefined {
    return getPhone().files?.directories.applicationDocumentsDirectory;
  }
  get applicationStorageDirectory(): string | undefined {
    return getPhone().files?.directories.applicationStorageDirectory;
  }
  get externalApplicationStorageDirectory(): string | undefined {
    return getPhone().files?.directories.externalApplicationStorageDirectory;
  }

  readDirectory(url: string): Promise<string[]> {
    return this.attempt(`read ${url}`, [], (files) => files.list(asFolder(url)));
  }
  readBinaryFile(url: string): Promise<Bytes | undefined> {
    return this.attempt<Bytes | undefined>(`read ${url}`, undefined, (files) => files.read(url));
  }
  async readTextFile(url: string): Promise<string | undefined> {
    const bytes = await this.readBinaryFile(url);
    return bytes && new TextDecoder().decode(bytes);
  }

  unlinkFile(url: string): Promise<boolean> {
    return this.attempt(`remove ${url}`, false, (files) => files.remove(url).then(() => true));
  }
  unlinkDirectory(url: string): Promise<boolean> {
    return this.unlinkFile(asFolder(url));
  }

  exists(path: string): Promise<boolean> {
    return this.fs.use((files) => files.has(this.fs.addressOf(path))).catch(() => false);
  }
  existsDir(path: string): Promise<boolean> {
    return this.exists(asFolder(path));
  }

  /** The address of the file at that path, or "". */
  url(path: string): Promise<string> {
    return this.attempt(`find ${path}`, '', async (files) => {
      const address = this.fs.addressOf(path);
      if (!(await files.has(address))) throw new Error('no such file');
      return address;
    });
  }

  /** Gives the address of the stored file. One that does not come whole is not stored. */
  async download(source: string, path: string, overwrite = true): Promise<string | undefined> {
    if (!overwrite && (await this.exists(path))) return this.url(path);
    return this.attempt<string | undefined>(`download ${source}`, undefined, async (files) => {
      const address = this.fs.addressOf(path);
      await files.write(address, await request(source));
      return address;
    });
  }

  remove(path: string): Promise<void> {
    return this.attempt(`remove ${path}`, undefined, (files) => files.remove(this.fs.addressOf(path)));
  }
  removeDir(path: string): Promise<void> {
    return this.remove(asFolder(path));
  }

  /** Removes every folder at the root of the storage. */
  async clear(): Promise<void> {
    const paths = await this.fs.list('/').catch((error) => report('list the storage', error) ?? []);
    for (const path of paths) if (path.endsWith('/')) await this.removeDir(path);
  }

  private attempt<Result>(what: string, otherwise: Result, operate: (files: FileStore) => Promise<Result>): Promise<Result> {
    return this.fs.use(operate).catch((error) => report(what, error) ?? otherwise);
  }
}

const report = (what: string, error: unknown): undefined => void Logger.error(`FS: cannot ${what}: ${error}`);
