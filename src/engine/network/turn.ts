import { Game } from '../game/index.ts';

/** Maximum time for which a task waits while a finger is on the screen, in milliseconds. */
const PATIENCE_MS = 500;

/** Resolves with the duration of the next frame. */
const nextFrame = (): Promise<number> => new Promise((done) => Game.time.once('update', done));

async function quietFrame(): Promise<void> {
  for (let waited = 0; waited < PATIENCE_MS; ) {
    waited += await nextFrame();
    if (!Game.renderer.isTouched) return;
  }
}

/** Returns a function whose promises resolve one after the other, one in each frame. If no scene is running, they resolve at once. */
function line(): () => Promise<void> {
  let last: Promise<unknown> = Promise.resolve();
  return async () => {
    if (!Game.sceneManager?.active?.isRunning) return;
    last = last.then(quietFrame);
    await last;
  };
}

/**
 * Await this before a task that could delay a frame, such as decoding a sound. While a scene is running, only one of these tasks starts in
 * each frame, and it waits for a while if a finger is on the screen.
 */
export const turn = line();

/** Await this before requesting a file. Requests have a queue of their own, so that they need not wait for slow tasks such as decoding. */
export const turnToAsk = line();

/** Resolves when no game is being opened. Until then, files that are not urgent should not use the network or the processor. */
export async function clearRoad(): Promise<void> {
  while (Game.sceneManager.isCovered) await nextFrame();
}
