/** Sounds for the `art.ts` of the aquarium games. */
import { ding, knock, later, pick, pop, rustle, slide } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';

/** Returns the sounds of a robot and its bag by the last part of the file name. `high` raises the pitch, so that each robot sounds different. */
export const robotSounds = (high = 1): Record<string, Voice[]> => ({
  mechanism_in: [...slide(0.8 * high), ...later(0.62, knock(0.7 * high)), ...later(0.7, ding(high))],
  mechanism_close: [...pick(0.8 * high), ...later(0.12, knock(high)), ...later(0.24, knock(1.3 * high))],
  mechanism_out: [...knock(0.7 * high), ...later(0.1, slide(1.1 * high))],
  package_in: [...pop(high), ...later(0.1, rustle(high))],
});
