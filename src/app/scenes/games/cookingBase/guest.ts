import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomInt } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';

export type Deed = 'greet' | 'idle' | 'lick' | 'eat' | 'refuse';

/** Guests who share one refuse one at a time, with a pause between. */
export class Temper {
  isCalm = true;
}

export interface GuestOptions {
  /** The shortest and the longest pause between two pastimes. */
  pauseMs: readonly [min: number, max: number];
  /** The child is carrying what it wants, so that it licks its lips. */
  isTempted(): boolean;
  temper?: Temper;
}

/** Where the guest of that number sits, and how large it is. */
export interface GuestPlace {
  index: number;
  x: number;
  scale: number;
}

const MOVE_MS = 300;
const SULK_MS = 1000;

/** Sits at the table with a picture of its wish on its bib, passes the time, refuses what it does not want, and eats. */
export abstract class Guest<Figure extends Container = Container> {
  /** It has come up to the table. Until then its mouth will soon be elsewhere than a hand shows. */
  isSeated = false;
  /** It wants nothing more, and passes the time no longer. */
  isFull = false;
  private readonly temper: Temper;
  /** Counts what it has begun: whatever was interrupted sees by it that it is not to go on. */
  private turn = 0;
  private meal = Promise.resolve();
  private bitesLeft = 0;
  private isLeaving = false;

  constructor(
    protected readonly scope: Scope,
    readonly figure: Figure,
    private readonly options: GuestOptions,
  ) {
    this.temper = options.temper ?? new Temper();
  }

  /** On the screen. */
  abstract get mouth(): Point;
  /** Who is still below the table takes and refuses nothing. */
  get isAtTable(): boolean {
    return this.mouth.y < ScreenUtils.toY();
  }

  /** Puts a picture upright on the middle of its bib. */
  abstract wear(picture: Container): void;
  /** In place of whatever it is doing. Completes when the deed is over, or another takes its place. */
  protected abstract perform(deed: Deed): Promise<void>;

  /** Comes up to that height of its parent at some moment within the delay, greets, and waits. */
  async rise(y: number, maxDelayMs: number, sound?: string): Promise<void> {
    const { scope, turn } = this;
    await scope.wait(randomInt(0, maxDelayMs));
    if (sound) scope.play(sound);
    await scope.move(this.figure, { y }, MOVE_MS);
    this.isSeated = true;
    if (turn !== this.turn) return;
    await this.perform('greet');
    await this.passTime(turn);
  }

  /** Completes once for each bite; nothing interrupts it, and a second one waits for the first. */
  async eat(): Promise<void> {
    const turn = ++this.turn;
    this.bitesLeft++;
    await (this.meal = this.meal.then(() => this.perform('eat')));
    this.bitesLeft--;
    void this.passTime(turn);
  }

  /** May be called at every move of the wrong food. */
  async refuse(): Promise<void> {
    const { temper } = this;
    if (!temper.isCalm || this.bitesLeft || this.isLeaving) return;
    const turn = ++this.turn;
    temper.isCalm = false;
    await this.perform('refuse');
    await this.scope.wait(SULK_MS);
    temper.isCalm = true;
    await this.passTime(turn);
  }

  /** Waves, and sinks to that height of its parent at some moment within the delay. */
  async leave(y: number, maxDelayMs: number): Promise<void> {
    this.turn++;
    this.isLeaving = true;
    await this.perform('greet');
    await this.scope.wait(randomInt(0, maxDelayMs));
    await this.scope.move(this.figure, { y }, MOVE_MS);
    this.figure.visible = false;
  }

  private async passTime(turn: number): Promise<void> {
    const { pauseMs, isTempted } = this.options;
    while (turn === this.turn && !this.isFull) {
      await this.perform(isTempted() ? 'lick' : 'idle');
      await this.scope.wait(randomInt(...pauseMs));
    }
  }
}

/**
 * Who is at the table frowns at what somebody else there wants. Nobody frowns at the food of one who is still to come: the child cannot
 * know yet whose it is.
 */
export function judge<Wish, Seat extends { guest: Guest }>(
  wish: Wish,
  seats: ReadonlyMap<Wish, Seat>,
  isAt: (seat: Seat) => boolean,
): void {
  if (!seats.get(wish)?.guest.isAtTable) return;
  for (const [other, seat] of seats) if (other !== wish && isAt(seat)) void seat.guest.refuse();
}
