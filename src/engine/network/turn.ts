import { Game } from '../game/index.ts';

/** A finger that stays on the screen is not waited for longer. */
const PATIENCE_FRAMES = 30;

let last: Promise<unknown> = Promise.resolve();

const nextFrame = (): Promise<unknown> => new Promise((done) => Game.time.once('update', done));

async function quietFrame(): Promise<void> {
  for (let i = 0; i < PATIENCE_FRAMES; i++) {
    await nextFrame();
    if (!Game.renderer.isTouched) return;
  }
}

/**
 * What arrives while a child looks at a running scene takes turns, one thing in a frame, so that the picture never stops for it. What
 * the child's fingers do comes first.
 */
export async function turn(): Promise<void> {
  if (!Game.sceneManager?.active?.isRunning) return;
  last = last.then(quietFrame);
  await last;
}
