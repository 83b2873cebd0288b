import { request } from './request.ts';

const buildOf = (page: Document): string | undefined => page.documentElement.dataset.build;

let hasLostScript = false;

/** Most browsers remember a script whose import has failed, or go on waiting for it, until the page is loaded anew. */
export const loseScript = (): void => void (hasLostScript = true);

/** Whether the page should be loaded anew: a new release has taken its place, or it has lost a script. Only if the server answers. */
export async function isOutdated(): Promise<boolean> {
  try {
    const page = new TextDecoder().decode(await request(location.href, 'no-cache'));
    const build = buildOf(new DOMParser().parseFromString(page, 'text/html'));
    return !!build && (hasLostScript || build !== buildOf(document));
  } catch {
    return false;
  }
}
