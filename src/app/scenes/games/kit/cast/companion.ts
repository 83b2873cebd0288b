import type { Container } from 'pixi.js';
import { Friend, type FriendOptions } from '#components/friend/friend';
import { type FriendType, SharedFriendAnimation } from '#components/friend/friendTable';
import type { Ticker } from '#engine/ticker';
import { passTime } from './pastimes.ts';

export const USUAL_PASTIMES = [SharedFriendAnimation.LookAround, SharedFriendAnimation.Laugh, SharedFriendAnimation.Blink];

/** An animal friend that keeps the child company. It looks at fingers, and answers a tap with its name and one of its pastimes. */
export class Companion extends Friend {
  constructor(
    type: FriendType,
    parent: Container,
    protected readonly pastimes: readonly number[] = USUAL_PASTIMES,
    options: FriendOptions = {},
  ) {
    super(type, 0, parent, { autoUpdate: false, lookAtCursor: true, sayNameOnTap: true, idleAnimations: pastimes, ...options });
  }

  /** Makes it also play its pastimes by itself now and then. */
  passTime(): Ticker {
    return passTime(this.scope, this, this.pastimes);
  }
}
