import type { Container } from 'pixi.js';
import type { FriendType } from '#components/friend/friendTable';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { USUAL_PASTIMES } from '#kit/cast/companion';
import { inviteFriend } from '../cookingBase/friendGuest.ts';
import type { GuestOptions, GuestPlace } from '../cookingBase/guest.ts';
import type { Bakery } from './draft.ts';

interface Invitation extends GuestOptions, GuestPlace {
  type: FriendType;
  /** The picture on its bib. */
  wish: Container;
}

/** An animal that waits below the screen, and the height at which it then stands at the table. */
export function inviteToCookies({ scope, nodes }: Bakery, { type, index, scale, x, wish, ...options }: Invitation) {
  const { guest, height } = inviteFriend(scope, nodes.guestContainer, { type, index, x, scale, onTap: USUAL_PASTIMES }, options);
  guest.wear(wish);
  return { guest, y: ScreenUtils.centerY - 0.33 * height };
}

/** Guests come up one after the other, each at some moment within so long. */
export const riseDelay = (index: number): number => 200 + 300 * index;
