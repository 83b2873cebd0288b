import { type Bytes, request } from './network/request.ts';
import type { FileStore } from './platform/fileStore.ts';
import { getPhone } from './platform/phone.ts';
import { Logger } from './utils/logger.ts';

const AT_ONCE = 3;

/** Whether an untrusted name can safely be part of a path. A safe name cannot lead to another folder. */
export const isSafeName = (name: string): boolean => /^[\w-]+(\.[\w-]+)*$/.test(name);

const asFolder = (address: string): string => (address.endsWith('/') ? address : `${address}/`);

/** Persistent storage of the app. Paths are relative to its root. Methods reject when they fail. */
class PersistentStorage {
  private running = 0;
  private readonly waiting: (() => void)[] = [];

  addressOf(path: string): string {
    const names = path.split('/').filter((name) => name);
    if (names.some((name) => /^\.+$|\\/.test(name))) throw new Error(`"${path}" is outside the storage`);
    const below = names.map((name) => encodeURI(name).replace(/[?#]/g, encodeURIComponent)).join('/');
    return `${store().directories.data}files/${below}${below && path.endsWith('/') ? '/' : ''}`;
  }

  /** Returns the paths of the folder's entries from the root of the storage, such as "/games/a.js". Paths of folders end with "/". */
  async list(path: string): Promise<string[]> {
    const root = this.addressOf('');
    const addresses = await this.use((files) => files.list(asFolder(this.addressOf(path))));
    return addresses.map((address) => `/${decodeURIComponent(address.slice(root.length))}`);
  }

  /** Returns the path up to and including the last "/". */
  dirname(path: string): string {
    return path.slice(0, path.lastIndexOf('/') + 1);
  }

  write(path: string, bytes: Bytes): Promise<void> {
    return this.use((files) => files.write(this.addressOf(path), bytes));
  }

  /** Writes all files at the same time. This is faster, because the app learns only between two frames that a file has been written. */
  writeAll(files: readonly (readonly [path: string, bytes: Bytes])[]): Promise<void> {
    return this.use(async (store) => {
      const written = await Promise.allSettled(files.map(([path, bytes]) => store.write(this.addressOf(path), bytes)));
      // Throws only after all writes have ended, so that the caller can then remove the files.
      const failed = written.find(({ status }) => status === 'rejected') as PromiseRejectedResult | undefined;
      if (failed) throw failed.reason;
    });
  }

  /** Runs an operation. At most three run at the same time. The others wait in a queue. */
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
  if (!files) throw new Error('This device has no file storage');
  return files;
}

/** Files on the device, for services that store content there. Methods never reject: they log the error and return an empty result. */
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

  /** Returns the address of the file, or "" if it does not exist. */
  url(path: string): Promise<string> {
    return this.attempt(`find ${path}`, '', async (files) => {
      const address = this.fs.addressOf(path);
      if (!(await files.has(address))) throw new Error('the file does not exist');
      return address;
    });
  }

  /** Downloads a file and returns its address in the storage. An incomplete download is not stored. */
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

  /** Removes all folders from the storage. Files that are directly in its root remain. */
  async clear(): Promise<void> {
    const paths = await this.fs.list('/').catch((error) => report('list the storage', error) ?? []);
    for (const path of paths) if (path.endsWith('/')) await this.removeDir(path);
  }

  private attempt<Result>(what: string, otherwise: Result, operate: (files: FileStore) => Promise<Result>): Promise<Result> {
    return this.fs.use(operate).catch((error) => report(what, error) ?? otherwise);
  }
}

const report = (what: string, error: unknown): undefined => void Logger.error(`FS: cannot ${what}: ${error}`);
