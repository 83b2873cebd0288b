import { Game } from '../game/index.ts';

/** Whether the child waits for the first map, or behind the overlay. Only then may the page reload, so that it never does so under a finger. */
const isWaiting = (): boolean => !Game.sceneManager.active?.isRunning || Game.sceneManager.isCovered;

/**
 * Called when a file is missing. Reloads the page if there is a new release, or if an import has failed (see `src/firstAid.js`). Resolves to whether it
 * reloads.
 */
export const renewPage = async (): Promise<boolean> => !!globalThis.firstAid && isWaiting() && firstAid.renew(isWaiting);
