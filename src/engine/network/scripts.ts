/**
 * Most browsers remember an import that failed until the page is loaded anew, and none gives up one that hangs. So in a build every
 * `import()` goes through here (`tools/carefulImports.ts`), and begins only when its scripts have come as plain files.
 */
import { request } from './request.ts';
import { Watch } from './watch.ts';

/** A network that wants a login answers everything with a page. */
const PAGE_START = '<'.charCodeAt(0);

const isOnPage = (address: string): boolean =>
  [...document.querySelectorAll<HTMLScriptElement & HTMLLinkElement>('script, link[rel=modulepreload]')].some(
    ({ src, href }) => (src || href) === address,
  );

async function tryOut(address: string): Promise<void> {
  if ((await request(address))[0] === PAGE_START) throw new Error(`Not a script: ${address}`);
}

/** Lets the browser read a script beside the others; completes when it has, for better or worse. */
function announce(href: string): Promise<unknown> {
  const link = Object.assign(document.createElement('link'), { rel: 'modulepreload', crossOrigin: '', href });
  document.head.appendChild(link);
  return new Promise((done) => ['load', 'error'].forEach((end) => link.addEventListener(end, done)));
}

/** `scripts` are the module and all that it imports, as seen from the `importer`. */
export async function importCarefully<Module>(load: () => Promise<Module>, scripts: string[] | undefined, importer: string) {
  const addresses = (scripts ?? []).map((script) => new URL(script, importer).href);
  const lacking = () => addresses.filter((address) => !isOnPage(address));
  await Promise.all(lacking().map(tryOut));
  const read = Promise.all(lacking().map(announce));
  const module = load();
  const tellsWhenRead = document.createElement('link').relList.supports('modulepreload');
  return new Promise<Module>((done, fail) => {
    const watch = new Watch(() => fail(new Error(`No answer: ${addresses[0]}`)));
    if (tellsWhenRead) void read.then(() => watch.end());
    void module.then(done, fail).finally(() => watch.end());
  });
}
