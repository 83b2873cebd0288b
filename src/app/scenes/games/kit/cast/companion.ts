import type { Container } from 'pixi.js';
import { Friend, type FriendOptions } from '#components/friend/friend';
import { FriendHelper } from '#components/friend/friendHelper';
import { type FriendType, SharedFriendAnimation } from '#components/friend/friendTable';
import type { Scope } from '#engine/scene';
import type { Ticker } from '#engine/ticker';
import { sayIfSilent } from '../sound/voices';
import { passTime } from './pastimes';

export const USUAL_PASTIMES = [SharedFriendAnimation.LookAround, SharedFriendAnimation.Laugh, SharedFriendAnimation.Blink];

/** An animal friend who keeps the child company: it looks at fingers, and answers a tap with its name and one of its pastimes. */
export class Companion extends Friend {
  /** The play whose voice says the name, when it has nothing else to say. Without one, the friend speaks for itself. */
  voice?: Scope;

  constructor(
    type: FriendType,
    parent: Container,
    protected readonly pastimes: readonly number[] = USUAL_PASTIMES,
    options: FriendOptions = {},
  ) {
    super(type, 0, parent, { autoUpdate: false, lookAtCursor: true, sayNameOnTap: true, idleAnimations: pastimes, ...options });
  }

  override sayName(): void {
    if (this.voice) sayIfSilent(this.voice, FriendHelper.nameKey(this.getType().name));
    else super.sayName();
  }

  /** From now on it also plays them by itself now and then. */
  passTime(): Ticker {
    return passTime(this.scope, this, this.pastimes);
  }
}
