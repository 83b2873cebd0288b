import type { Friend } from '#components/friend/friend';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';
import { Ticker } from '#engine/ticker';
import { randomInt, randomOf } from '#engine/utils/random';

/** For a crowd's `startIdleAnimation`: those who wait and those who have their place stir by turns; the restless hardly stop. */
export const CROWD_IDLE = { waiting: [4000, 0], placed: [4000, 2000], restless: [500, 0] } as const;

export interface Pause {
  minMs?: number;
  maxMs?: number;
  /** Every pause is drawn by itself; otherwise all are as long as the first. */
  anew?: boolean;
}

/** Runs after every pause, until the returned timer is stopped. */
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

/** Now and then a friend who is doing nothing plays one of the animations, until it is gone or the returned timer is stopped. */
export function passTime(scope: Scope, friend: Friend, animations: readonly number[], pause?: Pause): Ticker {
  const amuse = () => {
    if (friend.destroyed) timer.stop();
    else if (!friend.getAnimation().isPlaying()) friend.play(randomOf(animations)!);
  };
  const timer = nowAndThen(scope, amuse, pause);
  return timer;
}

/** A food character does one of the little things that they do while they wait. */
export const fidget = (pers: Pers): void => pers.playAnimation(randomOf(pers.getType().idleAnimations)!);
