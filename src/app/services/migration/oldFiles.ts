/** Reads and removes the files of the earlier apps. They may contain identifiers, so only their paths and how many keys they have are logged. */
import { parse as parsePropertyList } from '@plist/binary.parse';
import { Game } from '#engine/game';
import type { Bytes } from '#engine/network/request';

/**
 * The type matters to the mappers: several of their rules accept the number 1 but not the string
 * "1".
 */
export type OldValue = number | boolean | string;
export type OldPrefs = Record<string, OldValue>;

/**
 * `clearFiles` removes these folders with all their content, from the app's own and the external
 * storage.
 */
const ENGINE_FOLDERS = ['cache/UnityShaderCache', 'files/il2cpp', 'files/UnityCache', 'files/Unity'];

/** Files that exist but could not be read. The clean-up keeps them, because nothing has been taken over from them. */
const unreadable = new Set<string>();

/**
 * Adds no separator, so the directory must end in "/". Without a directory the result is
 * undefined, which the callers skip.
 */
const below = (directory: string | undefined, path: string): string | undefined => directory && directory + path;

/**
 * The place depends on the device: the documents folder on iOS, "files/" in the external storage
 * on Android, and the top of the external storage elsewhere.
 */
function localFile(): string | undefined {
  const { fs, device } = Game;
  if (device.isIOS) return below(fs.applicationDocumentsDirectory, 'vnlocalprefs.bytes');
  return below(fs.externalApplicationStorageDirectory, `${device.isAndroid ? 'files/' : ''}vnlocalprefs.bytes`);
}

/**
 * Without a package name there is no path, so nothing is read or removed for it.
 */
function platformFile(packageName: string, path: string): string | undefined {
  if (!packageName) console.log('Migration: no package name is set.');
  return packageName ? below(Game.fs.applicationStorageDirectory, path) : undefined;
}
const androidFile = (name: string) => platformFile(name, `shared_prefs/${name}.v2.playerprefs.xml`);
const iosFile = (name: string) => platformFile(name, `Library/Preferences/${name}.plist`);

async function read(file: string | undefined, parse: (bytes: Bytes) => OldPrefs | undefined): Promise<OldPrefs | undefined> {
  if (!file) return undefined;
  console.log(`Migration: ${file}`);
  // The file counts as unreadable until it proves otherwise, so every early return and every error
  // below keeps it from being removed.
  unreadable.add(file);
  const bytes = await Game.fs.readBinaryFile(file);
  if (!bytes) return undefined;
  try {
    const prefs = bytes.length ? parse(bytes) : undefined;
    // An empty file has nothing to lose and may be removed. One whose parser returned undefined,
    // as for lists of different lengths, stays listed.
    if (prefs || !bytes.length) unreadable.delete(file);
    if (prefs) console.log(`Migration: ${Object.keys(prefs).length} keys`);
    return prefs;
  } catch (error) {
    // Logs only the name of the error, because its message may quote the file.
    console.error(`Migration: ${file} cannot be read: ${(error as Error).name}`);
    return undefined;
  }
}

const textOf = (bytes: Uint8Array): string => new TextDecoder().decode(bytes);

/**
 * `atob` returns one character per byte, so the bytes must be decoded once more as UTF-8, or
 * letters outside ASCII would be garbled.
 */
function parseLocal(bytes: Bytes): OldPrefs | undefined {
  const json = textOf(Uint8Array.from(atob(textOf(bytes)), (letter) => letter.charCodeAt(0)));
  const { _rawKey: keys, _rawVal: values }: { _rawKey: string[]; _rawVal: OldValue[] } = JSON.parse(json);
  if (keys.length === values.length) return Object.fromEntries(keys.map((key, i) => [key, values[i]!]));
  console.error('[Pars LocalPrefs] RawKeys length != RawVal length');
  return undefined;
}

/** Converts the text of a number or boolean to its value. "True" with a capital letter remains a string, because the mappers check for it. */
function typed(text: string): OldValue {
  if (text === 'true' || text === 'false') return text === 'true';
  // The whole text must be a number: "0.5" and "-3" are converted, while "9x" remains a string.
  return /^-?\d+(\.\d+)?(e[-+]?\d+)?$/i.test(text) ? Number(text) : text;
}

function parseXml(bytes: Bytes): OldPrefs {
  const xml = new DOMParser().parseFromString(textOf(bytes), 'text/xml');
  // `DOMParser` does not throw on malformed XML but returns a document with a `parsererror`
  // element. Throwing here makes `read` keep the file.
  if (xml.querySelector('parsererror') || xml.documentElement.tagName !== 'map') throw new SyntaxError();
  const entries = [...xml.documentElement.children].filter((entry) => entry.hasAttribute('name'));
  // Numbers have their value in an attribute, strings have it as the content of the element. Both
  // go through `typed`, so a string "12" becomes a number too.
  return Object.fromEntries(
    entries.map((entry) => [entry.getAttribute('name'), typed(entry.getAttribute('value') ?? entry.textContent ?? '')]),
  );
}

function parseBinary(bytes: Bytes): OldPrefs {
  // The copy has a buffer of its own that holds exactly these bytes, even if `bytes` is a view of
  // a larger one.
  const top = parsePropertyList(bytes.slice().buffer);
  if (typeof top !== 'object' || top === null || Array.isArray(top)) throw new TypeError();
  // Integers that arrive as `bigint` would fail the `=== 1` checks of the mappers. Nested values
  // such as lists and dates are left out below, since `OldValue` cannot hold them.
  const entries = Object.entries(top).map(([key, value]) => [key, typeof value === 'bigint' ? Number(value) : value]);
  return Object.fromEntries(entries.filter(([, value]) => typeof value !== 'object'));
}

/**
 * Local values win over those of the main file. If that file gave nothing, the local one is not
 * read at all.
 */
const withLocal = async (prefs: OldPrefs | undefined) => prefs && { ...prefs, ...(await readLocalPrefs()) };

export const readLocalPrefs = (): Promise<OldPrefs | undefined> => read(localFile(), parseLocal);
export const readAndroidPrefs = (packageName: string) => read(androidFile(packageName), parseXml).then(withLocal);
export const readIOSPrefs = (packageName: string) => read(iosFile(packageName), parseBinary).then(withLocal);

/**
 * Must run after the readers in the same launch, because `unreadable` is only kept in memory. A
 * file that no reader has tried is not in it and is removed.
 */
export async function clearFiles(packageName: string): Promise<void> {
  const { fs, prefs } = Game;
  for (const file of [localFile(), androidFile(packageName), iosFile(packageName)])
    if (file && !unreadable.has(file)) await fs.unlinkFile(file);
  const folders = [
    ...[...ENGINE_FOLDERS, 'files/vnlocalprefs'].map((path) => below(fs.applicationStorageDirectory, path)),
    ...ENGINE_FOLDERS.map((path) => below(fs.externalApplicationStorageDirectory, path)),
  ];
  for (const folder of folders) if (folder) await fs.unlinkDirectory(folder);
  // Comes last, so a removal that rejects leaves the migration unfinished. Files kept as
  // unreadable do not prevent it.
  prefs.setBoolean('migration.complete', true);
}
