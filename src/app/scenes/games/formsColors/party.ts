import { Container } from 'pixi.js';
import { shuffled } from '#engine/utils/random';
import { spriteOf } from '#kit/nodes';
import { SOUNDS, TUBE } from '../cookieBase/config';
import { pictureOf } from '../cookieBase/cookie';
import type { Bakery } from '../cookieBase/draft';
import type { Seat } from '../cookieBase/feeding';
import { riseDelay } from '../cookieBase/friends';
import type { CookieKind } from '../cookieBase/kinds';
import { pulse } from '../cookieBase/reminders';
import type { Party } from '../cookieBase/shapeEating';
import { inviteBaby } from '../cookingBase/babyGuest';
import { GUEST } from './config';

export const glazeOf = ({ type, color }: CookieKind): Container => spriteOf(`formsColors_${type}_glaze_${color}`);

/** Three babies with their wishes in any order. The cookie on a bib shines while one like it is held for long. */
export const babies = (bakery: Bakery): Party => ({
  wishes: shuffled(bakery.kinds),
  tube: ({ color }) => [spriteOf(`formsColors_glaze_square_${color}`), spriteOf(`formsColors_tube_${color}`, { x: TUBE.middle })],
  invite: (index, kind, isTempted) => invite(bakery, index, kind, isTempted),
});

function invite({ scope, nodes: { guestContainer }, variant }: Bakery, index: number, kind: CookieKind, isTempted: () => boolean): Seat {
  const { seats, scale, hiddenY, y, mouthY, bibY, pauseMs, wishScale } = GUEST;
  const x = seats[index]!;
  const guest = inviteBaby(scope, guestContainer, { index, x, y: hiddenY, scale }, { pauseMs, isTempted });
  const wish = new Container({ label: 'wish', scale: wishScale, children: [spriteOf(pictureOf(variant, 'fry', kind)), glazeOf(kind)] });
  guest.wear(wish);
  void guest.rise(y, riseDelay(index), SOUNDS.slide);
  return {
    guest,
    goal: () => guestContainer.toGlobal({ x, y: mouthY }),
    aim: () => guestContainer.toGlobal({ x, y: bibY }),
    remind: (held) => pulse(held, wish, pictureOf(variant, 'fill', kind)),
  };
}
