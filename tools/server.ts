/** Checks the publisher's server, because the apps only log an error when it does not answer as they need. */
import { readSettings } from './settings.ts';

const PATIENCE_MS = 10_000;

/** Requests a file that should already be on the server, as an installed app would. Resolves to an error message if apps could not use the answer. */
export async function faultOfServer(file: string, { app_base_url: host } = readSettings()): Promise<string | undefined> {
  if (!host) return undefined;
  const address = host + file;
  try {
    const { ok, status, headers } = await fetch(address, { method: 'HEAD', signal: AbortSignal.timeout(PATIENCE_MS) });
    if (!ok) return `${address} is missing on the server (status ${status}). Copy the whole folder there.`;
    if (headers.get('Access-Control-Allow-Origin') !== '*')
      return `Apps cannot read ${address}, because the server does not send "Access-Control-Allow-Origin: *".`;
    if (!/no-cache|no-store|max-age=0/.test(headers.get('Cache-Control') ?? ''))
      return `Apps may keep old copies of ${address}, because the server does not send "Cache-Control: no-cache".`;
    return undefined;
  } catch (error) {
    const { message, cause } = error as Error;
    return `${address} could not be requested: ${(cause as Error | undefined)?.message || message}`;
  }
}
