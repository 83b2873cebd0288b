/** For the games' art. */
import { ding, knock, later, pick, pop, rustle, slide } from '#workshop/sound/effects';
import type { Voice } from '#workshop/sound/synth';

/** A robot and its bag, by the ends of their files' names; each robot has a pitch of its own. */
export const robotSounds = (high = 1): Record<string, Voice[]> => ({
  mechanism_in: [...slide(0.8 * high), ...later(0.62, knock(0.7 * high)), ...later(0.7, ding(high))],
  mechanism_close: [...pick(0.8 * high), ...later(0.12, knock(high)), ...later(0.24, knock(1.3 * high))],
  mechanism_out: [...knock(0.7 * high), ...later(0.1, slide(1.1 * high))],
  package_in: [...pop(high), ...later(0.1, rustle(high))],
});
