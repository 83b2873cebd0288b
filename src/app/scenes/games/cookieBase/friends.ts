import type { Container } from 'pixi.js';
import { Friend } from '#components/friend/friend';
import type { FriendType } from '#components/friend/friendTable';
import { FriendAnimation } from '#components/friend/zs2/config';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { FriendGuest } from '../cookingBase/friendGuest';
import type { GuestOptions } from '../cookingBase/guest';
import type { Bakery } from './draft';

/** What a friend may do when it is tapped. */
const friendsIdleAnimations = [FriendAnimation.LookAround, FriendAnimation.Laugh, FriendAnimation.Blink];

interface Invitation extends GuestOptions {
  type: FriendType;
  index: number;
  scale: number;
  x: number;
  /** The picture on its bib. */
  wish: Container;
}

/** An animal that waits below the screen, and the height at which it then stands at the table. */
export function inviteFriend({ scope, nodes }: Bakery, { type, index, scale, x, wish, ...options }: Invitation) {
  const friend = new Friend(type, index, nodes.guestContainer, {
    lookAtCursor: true,
    sayNameOnTap: true,
    idleAnimations: friendsIdleAnimations,
  });
  Object.assign(friend, { label: `guest_${index}`, scale });
  const { height } = friend;
  friend.position.set(x, ScreenUtils.centerY + height);
  const guest = new FriendGuest(scope, friend, options);
  guest.wear(wish);
  return { guest, y: ScreenUtils.centerY - 0.33 * height };
}

/** Guests come up one after the other, each at some moment within so long. */
export const riseDelay = (index: number): number => 200 + 300 * index;
