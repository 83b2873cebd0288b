import type { PersType } from '#components/pers/baseConfig';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { emblem } from '#kit/cast/figures';
import { Seats } from '#kit/cast/seats';
import { seat } from '#kit/cast/slots';
import { DRIVE, SEATS } from './config.ts';
import type { Roller } from './roller.ts';

/** Functions that start the truck's animation and sound for each part of its drive. */
export type Motor = Record<'come' | 'brake' | 'wait' | 'start' | 'leave', () => void>;

/** Distance from a seat down to the floor. */
const FLOOR = 70;

/** An open truck. A picture on its board shows which kind it carries. `pictureSize` is the largest width and height of this picture. */
export class Truck {
  readonly seats: Seats;

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    readonly kind: PersType,
    pictureSize: number,
    private readonly motor: Motor,
  ) {
    this.seats = new Seats(scope, figure, SEATS);
    seat(emblem(kind, pictureSize, { isAlive: false }), figure.getSlot('pers'));
    figure.x = ScreenUtils.centerX + DRIVE.from;
  }

  /** Drives in, brakes, and waits. */
  async arrive(x: number): Promise<void> {
    const { scope, figure, motor } = this;
    motor.come();
    await scope.move(figure, { x: x - DRIVE.over }, DRIVE.inMs);
    motor.brake();
    await scope.move(figure, { x }, DRIVE.brakeMs);
    motor.wait();
  }

  /** Seats a character. Returns whether the truck is full. */
  async take(guest: Roller): Promise<boolean> {
    guest.shrinkToSeat();
    const isFull = await this.seats.take(guest);
    this.settle(guest);
    this.scope.restart(isFull ? 'System_correct_long' : 'System_correct_short');
    return isFull;
  }

  /** Lowers a character whose feet do not reach the floor of the truck. In the coordinates of a seat, y points up. */
  private settle(guest: Roller): void {
    const feet = (guest.getLocalBounds().maxY - guest.pivot.y) * Math.abs(guest.scale.y);
    const gap = FLOOR / this.figure.scale.y - feet;
    if (gap > 0) void this.scope.move(guest, { y: -gap }, 150);
  }

  /** Makes the truck back up a little before it leaves. */
  async start(): Promise<void> {
    this.motor.start();
    await this.scope.move(this.figure, { x: this.figure.x + DRIVE.runUp }, DRIVE.runUpMs);
  }

  async leave(): Promise<void> {
    this.motor.leave();
    await this.scope.move(this.figure, { x: DRIVE.out }, DRIVE.outMs);
  }
}
