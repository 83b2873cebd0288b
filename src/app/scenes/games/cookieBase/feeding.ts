import type { Scope } from '#engine/scene';
import { Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { randomOf } from '#engine/utils/random';
import { glide } from '#kit/motion/glide';
import { hintDrag, noHint } from '#kit/touch/hints';
import { isNear, onScreen } from '#kit/touch/near';
import { type Guest, judge } from '../cookingBase/guest.ts';
import { BAKED_SCALE, HINT_MS, HOLD, REACH, SOUNDS } from './config.ts';
import { type Cookie, CookieStatus } from './cookie.ts';
import type { Bakery } from './draft.ts';
import { Errand } from './errand.ts';
import type { CookieKind } from './kinds.ts';

/** A guest at the table who wants all cookies of one kind. */
export interface Seat {
  guest: Guest;
  /** Point on the screen near which the guest takes a cookie. */
  goal(): Point;
  /** Point on the screen to which the helper hand moves when it shows how to feed the guest. */
  aim(): Point;
  /** Called when the child picks up a cookie for this guest, to show whose cookie it is. The scope `held` ends when the child releases the cookie. */
  remind?(held: Scope): void;
}

export interface FeedingOptions {
  mayTake?(): boolean;
  onTake?(kind: CookieKind): void;
  /** Called when the last cookie of this kind has been eaten. */
  onFull?(kind: CookieKind): void;
}

const VANISH_MS = 200;

/** The child brings each glazed cookie to the guest who wants it. The other guests refuse it. */
export class Feeding {
  readonly seats = new Map<CookieKind, Seat>();
  /** Resolves when the last cookie has been eaten. */
  readonly allEaten: Promise<void>;
  private readonly hand = new Hand();
  private readonly offered = new Set<Cookie>();
  private readonly left: Set<Cookie>;
  private onAllEaten = () => {};

  constructor(
    private readonly bakery: Bakery,
    cookies: readonly Cookie[],
    private readonly options: FeedingOptions,
  ) {
    this.left = new Set(cookies);
    this.allEaten = new Promise((done) => (this.onAllEaten = done));
  }

  /** Kind of the cookie that a finger holds. */
  get held(): CookieKind | undefined {
    return (this.hand.holds?.thing as Cookie | undefined)?.kind;
  }

  /** Lets the child take this cookie. */
  offer(cookie: Cookie): void {
    const { scope, nodes } = this.bakery;
    const { seats, options } = this;
    const { kind } = cookie;
    const isAt = (at: Point, seat: Seat) => isNear(at, seat.goal(), REACH.guest) && seat.guest.isAtTable;
    this.offered.add(cookie);
    new Errand<Seat>(scope, cookie, {
      hand: this.hand,
      layer: nodes.selectedCookieContainer,
      grow: 1.2 / BAKED_SCALE,
      growMs: 150,
      mayTake: options.mayTake,
      onTake: (held) => {
        scope.play(SOUNDS.cling);
        options.onTake?.(kind);
        seats.get(kind)?.remind?.(held);
      },
      onMove: (at) => judge(kind, seats, (seat) => isAt(at, seat)),
      goalAt: (at) => [seats.get(kind)].find((seat) => seat && isAt(at, seat)),
      onReach: ({ guest }) => void this.feed(cookie, guest),
    });
  }

  /** Shows how to bring a cookie to its guest. Guests who do not sit at the table yet are left out. */
  showHint(): void {
    const cookie = randomOf([...this.offered].filter(({ kind }) => this.seats.get(kind)?.guest.isSeated));
    if (!cookie || this.held || this.options.mayTake?.() === false) noHint();
    else {
      const { x, y } = this.seats.get(cookie.kind)!.aim();
      hintDrag(cookie, { x: x + HOLD.x, y: y + HOLD.y }, HINT_MS, onScreen(cookie, HOLD));
    }
  }

  private async feed(cookie: Cookie, guest: Guest): Promise<void> {
    const { scope } = this.bakery;
    const { left, options } = this;
    const { x, y } = cookie.parent!.toLocal(guest.mouth);
    this.offered.delete(cookie);
    Object.assign(cookie, { status: CookieStatus.Eat, eventMode: 'none' });
    void glide(scope, cookie, { x, y, alpha: 0, scale: 0 }, VANISH_MS).then(() => (cookie.visible = false));
    await guest.eat();
    left.delete(cookie);
    if (![...left].some(({ kind }) => kind === cookie.kind)) options.onFull?.(cookie.kind);
    if (!left.size) this.onAllEaten();
  }
}
