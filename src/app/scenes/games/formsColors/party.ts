/*
 * Sets up the guests of the eating stage: each baby gets a random wish, wears its picture on the
 * bib and rises from its hidden place. The stage receives a seat per baby, with functions that
 * tell where a cookie should go and that start the reminder. Glaze pictures come from one helper,
 * so a wish looks like the cookie that fulfils it.
 */
import { Container } from 'pixi.js';
import { shuffled } from '#engine/utils/random';
import { spriteOf } from '#kit/nodes';
import { SOUNDS, TUBE } from '../cookieBase/config.ts';
import { pictureOf } from '../cookieBase/cookie.ts';
import type { Bakery } from '../cookieBase/draft.ts';
import type { Seat } from '../cookieBase/feeding.ts';
import { riseDelay } from '../cookieBase/friends.ts';
import type { CookieKind } from '../cookieBase/kinds.ts';
import { pulse } from '../cookieBase/reminders.ts';
import type { Party } from '../cookieBase/shapeEating.ts';
import { inviteBaby } from '../cookingBase/babyGuest.ts';
import { GUEST } from './config.ts';

export const glazeOf = ({ type, color }: CookieKind): Container => spriteOf(`formsColors_${type}_glaze_${color}`);

/**
 * Three babies with their wishes in random order. If the child holds a cookie for a while, its picture flashes on the bib of the baby who wants it.
 */
export const babies = (bakery: Bakery): Party => ({
  wishes: shuffled(bakery.kinds),
  tube: ({ color }) => [spriteOf(`formsColors_glaze_square_${color}`), spriteOf(`formsColors_tube_${color}`, { x: TUBE.middle })],
  invite: (index, kind, isTempted) => invite(bakery, index, kind, isTempted),
});

function invite({ scope, nodes: { guestContainer }, variant }: Bakery, index: number, kind: CookieKind, isTempted: () => boolean): Seat {
  const { seats, scale, hiddenY, y, mouthY, bibY, pauseMs, wishScale } = GUEST;
  const x = seats[index]!;
  const guest = inviteBaby(scope, guestContainer, { index, x, y: hiddenY, scale }, { pauseMs, isTempted });
  // The glaze comes second, so it is drawn on top of the baked cookie.
  const wish = new Container({ label: 'wish', scale: wishScale, children: [spriteOf(pictureOf(variant, 'fry', kind)), glazeOf(kind)] });
  guest.wear(wish);
  // Not awaited: the seat is returned at once, while the baby may still be rising.
  void guest.rise(y, riseDelay(index), SOUNDS.slide);
  return {
    guest,
    // Computed from the final height `y` at the time of the call, so the point is right even
    // before the baby has risen, and it follows changes of the container.
    goal: () => guestContainer.toGlobal({ x, y: mouthY }),
    aim: () => guestContainer.toGlobal({ x, y: bibY }),
    remind: (held) => pulse(held, wish, pictureOf(variant, 'fill', kind)),
  };
}
