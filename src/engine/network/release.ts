import { stream } from './request.ts';

const buildOf = (page: Document): string | undefined => page.documentElement.dataset.build;

/** Whether the page would be another one if it were loaded now: a new release has taken its place on the server. */
export async function isReplaced(): Promise<boolean> {
  try {
    const page = await new Response(stream(location.href, { cache: 'no-cache' })).text();
    const build = buildOf(new DOMParser().parseFromString(page, 'text/html'));
    return !!build && build !== buildOf(document);
  } catch {
    return false;
  }
}
