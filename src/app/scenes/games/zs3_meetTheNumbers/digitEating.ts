/*
 * Decides who sits at the table while `Feeding` handles the cookies. `play` fills the seats,
 * offers the cookies and returns the promise `allEaten`. When `Feeding` reports a full guest
 * through `onFull`, `makeRoom` exchanges that guest for the next one in `waiting`. Both ways use
 * `invite` to create a guest and `seat` to register it in `feeding.seats`, where the cookie kind
 * is the key.
 */
import { FriendTypes } from '#components/friend/zs3/config';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { spriteOf } from '#kit/nodes';
import { onScreen } from '#kit/touch/near';
import { SOUNDS } from '../cookieBase/config.ts';
import type { Cookie } from '../cookieBase/cookie.ts';
import type { Bakery } from '../cookieBase/draft.ts';
import { Feeding } from '../cookieBase/feeding.ts';
import { inviteToCookies, riseDelay } from '../cookieBase/friends.ts';
import type { CookieKind } from '../cookieBase/kinds.ts';
import type { Stage } from '../cookingBase/cookingBase.ts';
import type { Guest } from '../cookingBase/guest.ts';
import { GUEST } from './config.ts';

/**
 * The order matters: the friend at an index wants the cookie kind at the same index of
 * `bakery.kinds`.
 */
export const FRIENDS = [FriendTypes.Tiger, FriendTypes.Dog, FriendTypes.Monkey, FriendTypes.Cat, FriendTypes.Panda];

/**
 * Five friends eat the cookies, and each wants another number. There are only three seats. A friend who has eaten all cookies with its number leaves,
 * and the next one takes the seat.
 */
export class DigitEating implements Stage {
  private readonly feeding: Feeding;
  /** Indices of the friends that have not had a seat yet. */
  private readonly waiting = Utils.fillArray(FRIENDS.length);
  /**
   * Seat changes in progress. It is a count because two guests can finish together: it goes 2, 1,
   * 0, and `mayTake` allows a cookie only at 0.
   */
  private changes = 0;

  constructor(
    private readonly bakery: Bakery,
    private readonly cookies: readonly Cookie[],
  ) {
    this.feeding = new Feeding(bakery, cookies, {
      mayTake: () => !this.changes,
      onFull: (kind) => void this.makeRoom(kind),
    });
  }

  play(): Promise<void> {
    // The negative start takes indices from the end: with five friends and three seats, 2, 3 and 4
    // sit down, while 0 and 1 stay in `waiting`.
    for (const [seat, index] of this.waiting.splice(-GUEST.seats.length).entries()) {
      const { guest, y } = this.invite(index, GUEST.seats[seat]!);
      this.seat(index, guest);
      void guest.rise(y, riseDelay(index), SOUNDS.slide);
    }
    for (const cookie of this.cookies) this.feeding.offer(cookie);
    return this.feeding.allEaten;
  }

  showHint(): void {
    this.feeding.showHint();
  }

  private invite(index: number, x: number): { guest: Guest; y: number } {
    const { bakery, feeding } = this;
    const { scale, pauseMs } = GUEST;
    const kind = bakery.kinds[index]!;
    const wish = Object.assign(spriteOf(`${kind.type}_glaze`), { label: 'wish', ...GUEST.wish });
    const isTempted = () => feeding.held === kind;
    return inviteToCookies(bakery, { type: FRIENDS[index]!, index, scale, x, wish, pauseMs, isTempted });
  }

  private seat(index: number, guest: Guest): void {
    // The position is worked out at each call, so it follows the figure when it moves.
    const beside = (way: Point) => () => onScreen(guest.figure, way);
    this.feeding.seats.set(this.bakery.kinds[index]!, { guest, goal: beside(GUEST.goal), aim: beside(GUEST.aim) });
  }

  private async makeRoom(kind: CookieKind): Promise<void> {
    const { scope } = this.bakery;
    const { seats } = this.feeding;
    // Taken before the first `await`, so that two calls at the same time get different friends. If
    // nobody waits, the full guest keeps the seat.
    const index = this.waiting.shift();
    if (index === undefined) return;
    const full = seats.get(kind)!.guest;
    this.changes++;
    full.isFull = true;
    seats.delete(kind);
    await scope.move(full.figure, { y: GUEST.goneY }, GUEST.changeMs);
    full.figure.visible = false;
    const { guest, y } = this.invite(index, full.figure.x);
    await scope.move(guest.figure, { y }, GUEST.changeMs);
    // The newcomer is registered before the count drops, so that cookies can be taken again only
    // when the new seat is known.
    this.seat(index, guest);
    this.changes--;
    await guest.rise(y, 0);
  }
}
