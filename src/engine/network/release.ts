/** Notes that an import has failed. Most browsers do not try it again until the page is reloaded. */
export function loseScript(): void {
  if (globalThis.firstAid) firstAid.isWhole = false;
}

/**
 * Called when a file is missing. Reloads the page if there is a new release, or if an import has failed (see `src/firstAid.js`). `mayReload` is called
 * when the server has answered.
 */
export async function renewPage(mayReload?: () => boolean): Promise<void> {
  await globalThis.firstAid?.renew(mayReload);
}
