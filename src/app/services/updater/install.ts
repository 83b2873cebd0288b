import { Unzip, UnzipInflate } from 'fflate';
import { Game } from '#engine/game';
import { type Bytes, request } from '#engine/network/request';
import { verify } from '#engine/network/signature';
import { Logger } from '#engine/utils/logger';

/** So much of the archive is unpacked and stored at a time. */
const PORTION = 2 ** 18;

/** Fetches, checks and unpacks a version. When it fails, nothing of that version is left. */
export async function install(version: string, base: string): Promise<void> {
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

  Logger.log(`Updater: download ${source} to ${archive}`);
  const bytes = await step('download', download(source, name, archive));
  Logger.log(`Updater: unpack ${archive} to ${fs.fs.addressOf(folder).slice(0, -1)}`);
  await step('unpack', unpack(bytes, folder));
}

/** The signature lies beside the archive, and holds for its name: an older one cannot pass for a new version. */
async function download(source: string, name: string, path: string): Promise<Bytes> {
  if (new URL(source, location.href).protocol !== 'https:') throw new Error('updates come only by https');
  const signature = new TextDecoder().decode(await request(`${source}.sig`)).trim();
  const address = await Game.fs.download(source, path);
  const bytes = address && (await Game.fs.readBinaryFile(address));
  if (!bytes) throw new Error('it did not come');
  await verify(['update', name], new Uint8Array(await crypto.subtle.digest('SHA-256', bytes)), signature);
  return bytes;
}

async function unpack(archive: Bytes, folder: string): Promise<void> {
  const whole: { name: string; parts: Uint8Array[] }[] = [];
  const reader = new Unzip((entry) => {
    const { name } = entry;
    if (/^\/|\\|\.\./.test(name)) throw new Error(`"${name}" leads out of its folder`);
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
    for (const { name, parts } of whole.splice(0)) await Game.fs.fs.write(folder + name, joined(parts));
  }
  if (!(await Game.fs.exists(`${folder}www/index.html`))) throw new Error('it has no page');
}

function joined(parts: readonly Uint8Array[]): Bytes {
  const bytes = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const part of parts) {
    bytes.set(part, at);
    at += part.length;
  }
  return bytes;
}
