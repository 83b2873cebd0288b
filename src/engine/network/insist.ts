import { Time } from '../time.ts';

/** Pause before the first repetition, in milliseconds. It doubles after each further failure, up to `longest`. */
const PAUSE_MS = { first: 500, longest: 8000 };

/**
 * What the app has asked for and not got, it asks for again until it comes, and uses it at once. So this function calls `attempt`, which loads and uses
 * something, until it succeeds. The promise resolves after the first call, so that nothing else has to wait for a missing file.
 */
export async function insist(attempt: () => Promise<unknown>, pauseMs = PAUSE_MS.first): Promise<void> {
  try {
    await attempt();
  } catch (error) {
    if (pauseMs === PAUSE_MS.first) console.error((error as Error).message);
    void Time.delay(pauseMs).then(() => insist(attempt, Math.min(2 * pauseMs, PAUSE_MS.longest)));
  }
}
