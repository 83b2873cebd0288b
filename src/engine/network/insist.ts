import { Time } from '../time.ts';

/** Pause before the first repetition, in milliseconds. It doubles after each further failure, up to `longest`. */
const PAUSE_MS = { first: 500, longest: 60_000 };

/**
 * What the app has asked for and not got, it asks for again until it comes, and uses it at once. So this function calls `attempt`, which loads and uses
 * something, until it succeeds. The promise resolves after the first call, so that nothing else has to wait for a missing file.
 */
export async function insist(attempt: () => Promise<unknown>): Promise<void> {
  try {
    await attempt();
  } catch (error) {
    console.error((error as Error).message);
    void repeat(attempt);
  }
}

async function repeat(attempt: () => Promise<unknown>): Promise<void> {
  let isOver = false;
  for (let ms = PAUSE_MS.first; !isOver; ms = Math.min(2 * ms, PAUSE_MS.longest)) {
    await Time.delay(ms);
    isOver = await attempt().then(
      () => true,
      () => false,
    );
  }
}
