import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { randomInt } from '#engine/utils/random';
import { ScreenUtils } from '#engine/utils/screenUtils';

export type Deed = 'greet' | 'idle' | 'lick' | 'eat' | 'refuse';

/** If several guests share a `Temper`, only one of them refuses food at a time, and there is a pause before the next one does. */
export class Temper {
  isCalm = true;
}

export interface GuestOptions {
  /** Shortest and longest pause between two idle actions. */
  pauseMs: readonly [min: number, max: number];
  /** Whether the child carries what the guest wants. The guest then licks its lips. */
  isTempted(): boolean;
  temper?: Temper;
}

/** Index, position and scale of a guest at the table. */
export interface GuestPlace {
  index: number;
  x: number;
  scale: number;
}

const MOVE_MS = 300;
const SULK_MS = 1000;

/** A guest at the table, with a picture of its wish on its bib. It idles, refuses what it does not want, and eats. */
export abstract class Guest<Figure extends Container = Container> {
  /** Whether it has arrived at the table. Hints wait for this, because its mouth moves until then, and the helper hand would miss it. */
  isSeated = false;
  /** Whether it wants nothing more. It then stops idling. */
  isFull = false;
  private readonly temper: Temper;
  /** Number of the current action. When an interrupted action sees that the number has changed, it stops. */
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

  /** Position on the screen. */
  abstract get mouth(): Point;
  /** Whether the guest has come up far enough to take or refuse food. */
  get isAtTable(): boolean {
    return this.mouth.y < ScreenUtils.toY();
  }

  /** Puts a picture upright on the middle of the bib. */
  abstract wear(picture: Container): void;
  /** Starts an action and ends the previous one. Resolves when the new action is over or has been replaced. */
  protected abstract perform(deed: Deed): Promise<void>;

  /** After a random delay, the guest comes up to this y in its parent, greets the child, and starts to idle. */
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

  /** Resolves after the bite. A bite cannot be interrupted. The next bite waits until it is over. */
  async eat(): Promise<void> {
    const turn = ++this.turn;
    this.bitesLeft++;
    await (this.meal = this.meal.then(() => this.perform('eat')));
    this.bitesLeft--;
    void this.passTime(turn);
  }

  /** Refuses the food, unless the guest is busy or has just refused. It can be called every time the wrong food moves. */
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

  /** The guest waves, and after a random delay it sinks to this y in its parent. */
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
 * Makes a guest refuse food that is held in front of them but is for another guest. `wish` identifies the food. If the guest who wants it is not at
 * the table yet, nobody refuses it, because the child cannot know whose food it is.
 */
export function judge<Wish, Seat extends { guest: Guest }>(
  wish: Wish,
  seats: ReadonlyMap<Wish, Seat>,
  isAt: (seat: Seat) => boolean,
): void {
  if (!seats.get(wish)?.guest.isAtTable) return;
  for (const [other, seat] of seats) if (other !== wish && isAt(seat)) void seat.guest.refuse();
}
