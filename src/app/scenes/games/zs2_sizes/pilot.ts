import type { FriendType } from '#components/friend/friendTable';
import type { Spine } from '#engine/animations/spine';
import { Driver } from '#kit/cast/driver';

/** An animal friend that flies a helicopter, and waves from it now and then. */
export class Pilot extends Driver {
  constructor(type: FriendType, heli: Spine) {
    const wave = () => heli.playTrack(10, 'friend_wave');
    super(type, heli, { SLEEVE: 'RUKAV_L', BODY: 'OSNOVA', BOTTOM: 'TRUSI', HAND: 'HAND_L' }, wave);
    this.startIdle(() => Math.random() < 0.4 && wave());
  }
}
