import { Game } from '../game';

let last: Promise<unknown> = Promise.resolve();

const nextFrame = (): Promise<unknown> => new Promise((done) => Game.time.once('update', done));

/** What arrives while a child looks at a running scene takes turns, one thing in a frame, so that the picture never stops for it. */
export async function turn(): Promise<void> {
  if (!Game.sceneManager?.active?.isRunning) return;
  last = last.then(nextFrame);
  await last;
}
