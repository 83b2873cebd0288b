import { Unzip, UnzipInflate } from 'fflate';
import { Game } from '#engine/game';
import { type Bytes, joined, request } from '#engine/network/request';
import { verify } from '#engine/network/signature';
import { pageStore } from '#engine/prefs/store';
import { Logger } from '#engine/utils/logger';
import { storedUpdate } from './storedUpdate.ts';

/** Number of bytes of the archive that are unpacked and stored at a time. */
const PORTION = 3 * 2 ** 20;

/**
 * Downloads, checks and unpacks a version of the app, which the next start then opens. Returns false and installs nothing if this version has failed
 * on this device before. If the installation fails, all files of this version are removed.
 */
export async function install(version: string, base: string): Promise<boolean> {
  const { fs, device } = Game;
  const name = `${version}-${device.platformId}.zip`;
  const source = `${base}bundles/applications/${name}`;
  const [archive, folder] = [`app/${version}.zip`, `app/${version}/`];
  const step = <Result>(what: string, running: Promise<Result>) =>
    running.catch(async (cause) => {
      if (await fs.exists(archive)) await fs.remove(archive);
      if (await fs.existsDir(folder)) await fs.removeDir(folder);
      throw new Error(`Updater: ${what} ${version} failed!`, { cause });
    });

  const signature = await step('download', signatureOf(source));
  if (storedUpdate.isLeftAlone(signature)) {
    Logger.log(`Updater: ${version} has failed on this device and is not installed`);
    return false;
  }
  Logger.log(`Updater: download ${source} to ${archive}`);
  const bytes = await step('download', download(source, name, signature));
  Logger.log(`Updater: unpack ${archive} to ${fs.fs.addressOf(folder).slice(0, -1)}`);
  storedUpdate.beginUnpacking(signature);
  const unpacking = fs.fs.write(archive, bytes).then(() => unpack(bytes, folder));
  await step('unpack', unpacking).catch((error) => {
    storedUpdate.putOff(signature);
    throw error;
  });
  storedUpdate.keep(version, signature);
  return true;
}

/** Downloads the signature of an archive, which is in a file next to it. */
async function signatureOf(source: string): Promise<string> {
  if (new URL(source, location.href).protocol !== 'https:') throw new Error('updates must be downloaded by https');
  if (!pageStore.isLasting) throw new Error('this device cannot store which version it has');
  const signature = new TextDecoder().decode(await request(`${source}.sig`)).trim();
  // Some servers answer with a page if a file is missing.
  if (!/^[\w+/]+=*$/.test(signature)) throw new Error(`${source}.sig is not a signature`);
  return signature;
}

/**
 * Downloads an archive and checks its signature. The signature also covers the archive's name, so that nobody can offer an old archive as a new
 * version.
 */
async function download(source: string, name: string, signature: string): Promise<Bytes> {
  const bytes = await request(source);
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', bytes));
  await verify(['update', name], digest, signature).catch((error) => {
    storedUpdate.putOff(signature);
    throw error;
  });
  return bytes;
}

async function unpack(archive: Bytes, folder: string): Promise<void> {
  const whole: { name: string; parts: Uint8Array[] }[] = [];
  const reader = new Unzip((entry) => {
    const { name } = entry;
    if (/^\/|\\|\.\./.test(name)) throw new Error(`"${name}" is outside the update's folder`);
    const parts: Uint8Array[] = [];
    entry.ondata = (error, part, isLast) => {
      if (error) throw error;
      parts.push(part);
      if (isLast && !name.endsWith('/')) whole.push({ name, parts });
    };
    entry.start();
  });
  reader.register(UnzipInflate);
  for (let at = 0; at < archive.length; at += PORTION) {
    reader.push(archive.subarray(at, at + PORTION), at + PORTION >= archive.length);
    await Game.fs.fs.writeAll(whole.splice(0).map(({ name, parts }) => [folder + name, joined(parts)]));
  }
  if (!(await Game.fs.exists(`${folder}www/index.html`))) throw new Error('it does not contain www/index.html');
}
