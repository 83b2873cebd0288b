/*
 * Takes one figure through a whole delivery: it rolls in, halts, receives the bag's characters in
 * its slots, rolls out, destroys them and jumps back to its starting x. The calls go in the order
 * come, load, leave, because leave destroys whatever list the last load stored.
 */
import type { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { act } from '#kit/act';
import { Loop } from '#kit/loop';
import { seat } from '#kit/slots';
import { cartWay, sounds } from './config';
import type { Bag } from './robot';

/** Waits out of sight, comes for a full bag and drives away with it. */
export class Cart {
  /**
   * Read in the constructor, so the figure must still stand at its waiting place when the cart is
   * made.
   */
  private readonly home: number;
  private riders: Pers[] = [];

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
  ) {
    this.home = figure.x;
  }

  /** Stops below the robot. */
  async come(): Promise<void> {
    await this.roll('wheelbarrow_idle', cartWay.stop, 1000);
    this.scope.play(sounds.cart);
    await act(this.scope, this.figure, 'wheelbarrow_stop');
  }

  load({ guests, picture }: Bag): void {
    this.riders = [...guests, picture];
    this.figure.play('wheelbarrow_waiting');
    for (const [i, guest] of guests.entries()) seat(guest, this.figure.getSlot(`wheelbarrow_pers_${i}`));
    seat(picture, this.figure.getSlot('wheelbarrow_label_pers'));
  }

  async leave(): Promise<void> {
    this.scope.play(sounds.cart);
    await act(this.scope, this.figure, 'wheelbarrow_start');
    await this.roll('wheelbarrow_out', ScreenUtils.toX() + cartWay.out, cartWay.outMs);
    this.figure.stop();
    this.figure.x = this.home;
    for (const rider of this.riders) rider.destroy();
  }

  private async roll(animation: string, x: number, ms: number): Promise<void> {
    this.figure.play(animation, true);
    // The sound of the wheels lasts as long as the move: it starts with it and stops once the
    // awaited move has ended.
    const wheels = new Loop(this.scope, sounds.wheels).start(0);
    await this.scope.move(this.figure, { x }, ms);
    wheels.stop(0);
  }
}
