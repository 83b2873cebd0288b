import { Game } from '../game/index.ts';

/** A finger that stays on the screen is not waited for longer. */
const PATIENCE_FRAMES = 30;

const nextFrame = (): Promise<unknown> => new Promise((done) => Game.time.once('update', done));

async function quietFrame(): Promise<void> {
  for (let i = 0; i < PATIENCE_FRAMES; i++) {
    await nextFrame();
    if (!Game.renderer.isTouched) return;
  }
}

/** Lets who waits in it go on one by one, one in a frame. */
function line(): () => Promise<void> {
  let last: Promise<unknown> = Promise.resolve();
  return async () => {
    if (!Game.sceneManager?.active?.isRunning) return;
    last = last.then(quietFrame);
    await last;
  };
}

/**
 * What is done once while a child looks at a running scene, such as decoding a sound that has arrived, takes turns, one thing in a frame,
 * so that the picture never stops for it. What the child's fingers do comes first.
 */
export const turn = line();

/** Asking for a file costs less, and so holds up nothing else. */
export const turnToAsk = line();

/** What a child can do without waits while a game opens, which needs the network and the processor for itself. */
export async function clearRoad(): Promise<void> {
  while (Game.sceneManager.isCovered) await nextFrame();
}
