import type { Container } from 'pixi.js';
import type { FriendType } from '#components/friend/friendTable';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { USUAL_PASTIMES } from '#kit/cast/companion';
import { inviteFriend } from '../cookingBase/friendGuest.ts';
import type { GuestOptions, GuestPlace } from '../cookingBase/guest.ts';
import type { Bakery } from './draft.ts';

interface Invitation extends GuestOptions, GuestPlace {
  type: FriendType;
  /** Picture of the cookie that the animal wants, for its bib. */
  wish: Container;
}

/** Creates an animal that waits below the screen. Returns the animal, and the y to which it has to rise to sit at the table. */
export function inviteToCookies({ scope, nodes }: Bakery, { type, index, scale, x, wish, ...options }: Invitation) {
  const { guest, height } = inviteFriend(scope, nodes.guestContainer, { type, index, x, scale, onTap: USUAL_PASTIMES }, options);
  guest.wear(wish);
  return { guest, y: ScreenUtils.centerY - 0.33 * height };
}

/** Returns the maximum delay before a guest comes up to the table. It is longer for later guests, so that they come one after the other. */
export const riseDelay = (index: number): number => 200 + 300 * index;
