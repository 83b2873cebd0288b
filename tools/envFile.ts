import { existsSync, readFileSync, writeFileSync } from 'node:fs';

/** File with the publisher's settings for the build. */
export const ENV = '.env';

/**
 * Saves the file as plain UTF-8 if it was saved otherwise, because the bundler reads nothing else. Old editors on Windows put a byte order mark before
 * the text. PowerShell writes UTF-16, even if it only adds a line to a file in UTF-8.
 */
export function mendEnvFile(file = ENV): void {
  if (!existsSync(file)) return;
  const saved = readFileSync(file);
  const isUtf16 = saved[0] === 0xff;
  const start = saved[0] === 0xef ? 3 : 0;
  const plain = isUtf16 ? Buffer.from(saved.toString('utf16le').slice(1)) : saved.subarray(start).filter((byte) => byte !== 0);
  if (!saved.equals(plain)) writeFileSync(file, plain);
}
