/** Reads files on the publisher's server, so that nobody has to keep a copy of them. */
import { readSettings } from './settings.ts';
import { stop } from './versions.ts';

/** Some servers send "Access-Control-Allow-Origin" only if a request has an "Origin", and some repeat it there. */
const ORIGIN = 'https://localhost';

/** Returns a published file, or undefined if it is missing. Ends the command if the server does not answer. */
export async function published(file: string): Promise<Response | undefined> {
  const address = readSettings().app_base_url + file;
  try {
    const response = await fetch(address, { headers: { Origin: ORIGIN } });
    if (response.status >= 500) throw new Error(`status ${response.status}`);
    // Some servers answer with a page if a file is missing.
    if (!response.ok || response.headers.get('Content-Type')?.includes('html')) return undefined;
    return new Response(await response.arrayBuffer(), response);
  } catch (error) {
    const { message, cause } = error as Error;
    return stop(`Nothing has been published, because ${address} could not be read: ${(cause as Error | undefined)?.message || message}`);
  }
}

/** Returns a warning if apps could not use files that are sent with these headers. The apps themselves only log an error. */
export function faultOfHeaders(headers: Headers): string | undefined {
  if (!['*', ORIGIN].includes(headers.get('Access-Control-Allow-Origin') ?? ''))
    return 'Apps cannot read the files on the server, because it does not send "Access-Control-Allow-Origin: *".';
  if (!/no-cache|no-store|max-age=0/.test(headers.get('Cache-Control') ?? ''))
    return 'Apps may keep old copies of files, because the server does not send "Cache-Control: no-cache".';
  return undefined;
}
