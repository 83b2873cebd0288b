/** The storage of the fake phone: a folder on this machine. The phone can also open pages in it. */
import { existsSync, mkdirSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { BrowserContext, Route } from 'playwright-core';
import { installFakePhone } from './fakePhone.ts';

/** Installs a fake phone whose files are in `folder` and have addresses that start with `data`. */
export async function installPhone(context: BrowserContext, folder: string, data: string): Promise<void> {
  await context.route(`${data}**`, (route) => answer(route, folder, data));
  await context.addInitScript(installFakePhone, { platformId: 'android' as const, data });
}

function answer(route: Route, folder: string, data: string): Promise<void> {
  const request = route.request();
  const { href, search } = new URL(request.url());
  const address = href.slice(0, href.length - search.length);
  const path = join(folder, decodeURIComponent(address.slice(data.length)));
  const method = request.method();
  if (method === 'PUT') {
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, request.postDataBuffer() ?? '');
    return route.fulfill();
  }
  // If the file does not exist, the status is 204, because the browser would log an error for a status such as 404.
  if (!existsSync(path) || statSync(path).isDirectory() !== address.endsWith('/')) return route.fulfill({ status: 204 });
  if (method === 'DELETE') rmSync(path, { recursive: true });
  if (method !== 'GET') return route.fulfill();
  if (search !== '?list') return route.fulfill({ path });
  const entries = readdirSync(path, { withFileTypes: true });
  return route.fulfill({ json: entries.map((entry) => address + encodeURIComponent(entry.name) + (entry.isDirectory() ? '/' : '')) });
}
