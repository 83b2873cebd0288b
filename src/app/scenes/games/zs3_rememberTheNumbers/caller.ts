import type { Container } from 'pixi.js';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs3/config';
import { Companion } from '#kit/cast/companion';
import { act } from '#kit/motion/act';
import { upright } from '#kit/motion/leap';
import { friendIdleAnimations, friendShadow, walk } from './config.ts';
import { picture } from './parts.ts';

/** The animal that wants to make a call. Its shadow moves along with its body. */
export class Caller extends Companion {
  constructor(type: FriendType, place: Container) {
    super(type, place, friendIdleAnimations, { autoUpdate: true });
    const body = this.animation.getBone('body');
    const shadow = this.addChildAt(picture('SHADOW', friendShadow), 0);
    shadow.onRender = () => (shadow.x = body.x);
    const hand = this.animation.getSlot('HAND_R');
    const phone = upright(hand);
    phone.addChild(picture('HANDSET', { x: 74, y: 104, scale: 1.8 }));
    // Puts the phone behind the paw, which holds it.
    hand.setChildIndex(phone, 0);
    this.passTime();
  }

  walkIn(): void {
    this.x = walk.entry;
    this.play(FriendAnimation.EngGame01);
    void this.scope.move(this, { x: 0 }, walk.ms);
  }

  /** Lets the animal walk out of view, and then destroys it. */
  async walkOff(): Promise<void> {
    this.x = walk.length;
    await Promise.all([this.scope.move(this, { x: walk.exit }, walk.ms), act(this.scope, this, FriendAnimation.EngGame02)]);
    this.destroy();
  }
}
