import { Game } from '../game/index.ts';

/** Notes the scripts of an import that has failed. Most browsers do not try it again until the page is reloaded. */
export function loseScripts(addresses: readonly string[]): void {
  if (globalThis.firstAid) firstAid.lostScripts = [...new Set([...firstAid.lostScripts, ...addresses])];
}

/**
 * Called when a file is missing. Reloads the page if there is a new release, or if an import has failed (see `src/firstAid.js`), but not while the child
 * plays a game or opens one.
 */
export async function renewPage(): Promise<void> {
  await globalThis.firstAid?.renew(() => Game.sceneManager.isAtHome);
}
