/*
 * Supplies the party stage with animal friends as guests. Each invitation creates a friend, starts
 * its rise from below, and returns it with the point where a slice must be brought and a way to
 * say goodbye.
 */
import type { FriendType } from '#components/friend/friendTable';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { inviteFriend } from '../cookingBase/friendGuest.ts';
import type { Kitchen } from '../pizzaBase/draft.ts';
import type { Party } from '../pizzaBase/eating.ts';
import { GUEST } from './config.ts';

/** Returns the guests of this game: an animal friend for each slice, who waves and leaves after eating. */
export function animals(kitchen: Kitchen, friends: readonly FriendType[]): Party {
  const { scope, nodes } = kitchen;
  const { scale, pauseMs } = GUEST;
  // Guests are placed relative to the middle of the screen, so half the screen's height is the
  // bottom edge.
  const edge = ScreenUtils.centerY;
  const invite: Party['invite'] = (index, x, options) => {
    const { guest, height } = inviteFriend(
      scope,
      nodes.pizzaGuestContainer,
      { type: friends[index]!, index, x, scale },
      { ...options, pauseMs },
    );
    const y = edge - 0.35 * height;
    // The rise is not awaited, so the guest is returned while still coming up. The second value
    // grows with the index: 200 for guest 0, 400 for guest 1.
    void guest.rise(y, 200 + 200 * index);
    // The goal is in screen coordinates, so `centerX` is added to x. It lies a tenth of the
    // guest's height above its resting position.
    return {
      guest,
      goal: { x: ScreenUtils.centerX + x, y: ScreenUtils.toY() - 0.45 * height },
      farewell: (sliceNumber) => guest.leave(edge + height, 200 + 200 * sliceNumber),
    };
  };
  return { scale: 0.6, hover: 100, bibScale: 0.42, invite };
}
