/**
 * If an import has failed, most browsers do not repeat it until the page is reloaded, and no browser cancels an import that hangs. So in a
 * build, every `import()` is replaced by `importCarefully` (see `tools/carefulImports.ts`), which first loads the scripts as plain files.
 * These requests can be cancelled and repeated.
 */
import { request } from './request.ts';
import { Watch } from './watch.ts';

const isOnPage = (address: string): boolean =>
  [...document.querySelectorAll<HTMLScriptElement & HTMLLinkElement>('script, link[rel=modulepreload]')].some(
    ({ src, href }) => (src || href) === address,
  );

/**
 * Whether the server has sent a web page instead of a script. Networks with a login page answer every request like this, and some servers do so if a
 * file does not exist.
 */
const isPage = async (answer: Promise<Uint8Array>): Promise<boolean> =>
  /^\s*</.test(new TextDecoder().decode((await answer).subarray(0, 100)));

async function tryOut(address: string): Promise<void> {
  // A web page may come from the browser's cache, so the second request bypasses the cache.
  if ((await isPage(request(address, 'default'))) && (await isPage(request(address, 'reload'))))
    throw new Error(`Not a script: ${address}`);
}

/** Preloads a script, so that the browser loads all scripts of a module at the same time. */
function announce(href: string): void {
  document.head.appendChild(Object.assign(document.createElement('link'), { rel: 'modulepreload', crossOrigin: '', href }));
}

/** Imports a module when its scripts have been loaded. `scripts` are the module and everything that it imports, relative to `importer`. */
export async function importCarefully<Module>(load: () => Promise<Module>, scripts: string[] | undefined, importer: string) {
  const addresses = (scripts ?? []).map((script) => new URL(script, importer).href);
  const lacking = addresses.filter((address) => !isOnPage(address));
  await Promise.all(lacking.map(tryOut));
  lacking.forEach(announce);
  return new Promise<Module>((done, fail) => {
    const lose = (error: unknown) => {
      // Only a reload of the page helps now, see `release.ts`.
      if (globalThis.firstAid) firstAid.lostScripts = [...new Set([...firstAid.lostScripts, ...lacking])];
      fail(error);
    };
    const watch = new Watch(() => lose(new Error(`No answer: ${addresses[0]}`)));
    void load()
      .then(done, lose)
      .finally(() => watch.end());
  });
}
