/*
 * Supplies the guests' side of the cookie game as a `Party`, which the shared shape-eating code
 * drives. A guest is invited by index and kind; the index picks the animal and its seat, and the
 * kind picks the wished cookie and its glaze. The returned functions let the caller find the guest
 * and flash its wish later on.
 */
import { Container } from 'pixi.js';
import { FriendTypes } from '#components/friend/zs2/config';
import { shuffled } from '#engine/utils/random';
import { spriteOf } from '#kit/nodes';
import { onScreen } from '#kit/touch/near';
import { SOUNDS } from '../cookieBase/config.ts';
import { pictureOf } from '../cookieBase/cookie.ts';
import type { Bakery } from '../cookieBase/draft.ts';
import { inviteToCookies, riseDelay } from '../cookieBase/friends.ts';
import { blink } from '../cookieBase/reminders.ts';
import type { Party } from '../cookieBase/shapeEating.ts';
import { tintedDrop, tintedGlaze, tintedTube } from '../cookieBase/tinted.ts';
import { GUEST, variant } from './config.ts';

/**
 * The order matters: a guest's index selects its animal here, so an index must be below 3.
 */
export const FRIENDS = [FriendTypes.Tiger, FriendTypes.Dog, FriendTypes.Monkey];

/** Returns the guests, who sit in random seats. If the child holds a cookie for long, the glaze flashes on the bib that shows this cookie. */
export function animals(bakery: Bakery): Party {
  const { scale, pauseMs, goal, wishScale } = GUEST;
  // Shuffled once per party and then read by index, so two guests never draw the same entry of the
  // list.
  const seats = shuffled(GUEST.seats);
  return {
    wishes: bakery.kinds,
    tube: (kind) => [tintedDrop(kind), tintedTube(kind, tintedDrop(kind))],
    invite: (index, kind, isTempted) => {
      // This one glaze node is both shown in the wish and kept for `remind`. A second copy would
      // blink without being visible on the bib.
      const glaze = tintedGlaze(kind);
      const wish = new Container({ label: 'wish', scale: wishScale, children: [spriteOf(pictureOf(variant, 'fry', kind)), glaze] });
      const { guest, y } = inviteToCookies(bakery, { type: FRIENDS[index]!, index, scale, x: seats[index]!, wish, pauseMs, isTempted });
      // Not awaited, so the caller gets the guest while it is still rising.
      void guest.rise(y, riseDelay(index), SOUNDS.slide);
      return {
        guest,
        // Computed on each call and not stored, because the figure moves while it rises.
        goal: () => onScreen(guest.figure, goal),
        aim: () => guest.mouth,
        remind: (held) => void blink(held, glaze),
      };
    },
  };
}
