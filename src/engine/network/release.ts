import { request } from './request.ts';

const buildOf = (page: Document): string | undefined => page.documentElement.dataset.build;

let hasLostScript = false;

/** Notes that an import has failed. Most browsers do not try it again until the page is reloaded. */
export const loseScript = (): void => void (hasLostScript = true);

/** Whether the page should be reloaded because there is a new release or an import has failed. Returns false if the server does not answer. */
export async function isOutdated(): Promise<boolean> {
  try {
    const page = new TextDecoder().decode(await request(location.href, 'no-cache'));
    const build = buildOf(new DOMParser().parseFromString(page, 'text/html'));
    return !!build && (hasLostScript || build !== buildOf(document));
  } catch {
    return false;
  }
}
