import type { Container } from 'pixi.js';
import { Friend, type FriendOptions } from '#components/friend/friend';
import { type FriendType, SharedFriendAnimation } from '#components/friend/friendTable';
import type { Ticker } from '#engine/ticker';
import { passTime } from './pastimes.ts';

export const USUAL_PASTIMES = [SharedFriendAnimation.LookAround, SharedFriendAnimation.Laugh, SharedFriendAnimation.Blink];

/**
 * An animal friend that keeps the child company. Its eyes follow fingers. When it is tapped, it says its name and plays one of its idle animations,
 * the pastimes.
 */
export class Companion extends Friend {
  constructor(
    type: FriendType,
    parent: Container,
    protected readonly pastimes: readonly number[] = USUAL_PASTIMES,
    options: FriendOptions = {},
  ) {
    super(type, 0, parent, { autoUpdate: false, lookAtCursor: true, sayNameOnTap: true, idleAnimations: pastimes, ...options });
  }

  /** Starts to play a random pastime every few seconds. */
  passTime(): Ticker {
    return passTime(this.scope, this, this.pastimes);
  }
}
