import type { Friend } from '#components/friend/friend';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import { Ticker } from '#engine/ticker';
import { randomInt, randomOf } from '#engine/utils/random';

/**
 * Arguments for a crowd's `startIdleAnimation`, in milliseconds: the interval between idle animations, and the delay before the first interval.
 * There are values for waiting characters, for those that have reached their place, and for restless ones.
 */
export const CROWD_IDLE = { waiting: [4000, 0], placed: [4000, 2000], restless: [500, 0] } as const;

export interface Pause {
  minMs?: number;
  maxMs?: number;
  /** Whether each pause gets a random length of its own. Otherwise, all pauses are as long as the first one. */
  anew?: boolean;
}

/** Calls `run` after every pause, until the returned timer is stopped. */
export function nowAndThen(scope: Scope, run: () => void, { minMs = 6000, maxMs = 10_000, anew = false }: Pause = {}): Ticker {
  const draw = () => randomInt(minMs, maxMs);
  const first = draw();
  let left = first;
  const timer = scope.ticker().on('update', ({ dt }) => {
    left -= dt;
    if (left > 0) return;
    left = anew ? draw() : first;
    run();
  });
  return timer.start(Ticker.ENDLESS);
}

/** Now and then lets a friend that is doing nothing play one of the animations, until it is destroyed or the returned timer is stopped. */
export function passTime(scope: Scope, friend: Friend, animations: readonly number[], pause?: Pause): Ticker {
  const amuse = () => {
    if (friend.destroyed) timer.stop();
    else if (!friend.getAnimation().isPlaying()) friend.play(randomOf(animations)!);
  };
  const timer = nowAndThen(scope, amuse, pause);
  return timer;
}

/** Lets a food character play one of its idle animations. */
export const fidget = (pers: Pers): void => pers.playAnimation(randomOf(pers.getType().idleAnimations)!);
