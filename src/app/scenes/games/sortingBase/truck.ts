import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { Seats } from '#kit/cast/seats';
import { seat } from '#kit/cast/slots';
import { DRIVE, SEATS } from './config';

/** How a truck moves and sounds as each part of its way begins. */
export type Motor = Record<'come' | 'brake' | 'wait' | 'start' | 'leave', () => void>;

/** An open truck. Its board shows whom it carries, in a square of `pictureSize`. */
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
    this.showOnBoard(pictureSize);
    figure.x = ScreenUtils.centerX + DRIVE.from;
  }

  private showOnBoard(size: number): void {
    const picture = new Pers(this.kind, 0, undefined, { autoUpdate: false });
    picture.changeFaceVisibility(false);
    const { x, y, width, height } = picture.getLocalBounds();
    picture.pivot.set(x + width / 2, y + height / 2);
    Utils.resize(picture, size, size);
    seat(picture, this.figure.getSlot('pers'));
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

  /** Lets somebody get on. Tells whether the truck is full. */
  async take(guest: Pers): Promise<boolean> {
    const isFull = await this.seats.take(guest);
    this.scope.restart(isFull ? 'System_correct_long' : 'System_correct_short');
    return isFull;
  }

  /** Takes a run-up. */
  async start(): Promise<void> {
    this.motor.start();
    await this.scope.move(this.figure, { x: this.figure.x + DRIVE.runUp }, DRIVE.runUpMs);
  }

  async leave(): Promise<void> {
    this.motor.leave();
    await this.scope.move(this.figure, { x: DRIVE.out }, DRIVE.outMs);
  }
}
