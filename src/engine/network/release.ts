import { Game } from '../game/index.ts';

/** Called when an import has failed. Most browsers do not try it again until the page is reloaded. */
export function loseScripts(addresses: readonly string[]): void {
  if (!globalThis.firstAid) return;
  firstAid.lostScripts = [...new Set([...firstAid.lostScripts, ...addresses])];
  void renewPage();
}

/**
 * Called when a file is missing. Reloads the page if there is a new release, or if an import has failed (see `src/firstAid.js`), but not while the child
 * plays a game or opens one.
 */
export async function renewPage(): Promise<void> {
  const mayReload = () => Game.sceneManager.isAtHome;
  if (Game.sceneManager && mayReload()) await globalThis.firstAid?.renew(mayReload);
}
