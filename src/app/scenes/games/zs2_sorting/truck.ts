import type { FriendType } from '#components/friend/friendTable';
import type { PersType } from '#components/pers/baseConfig';
import { Pers } from '#components/pers/pers';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { Driver } from '#kit/driver';
import { Loop } from '#kit/loop';
import { Seats } from '#kit/seats';
import { seat } from '#kit/slots';

/** Where trucks come from, seen from the middle of the screen, and where they go. */
const FAR_RIGHT = 1475;
const FAR_LEFT = -2000;

/** An open truck with an animal friend at the wheel. Its plate shows whom it carries. */
export class Truck {
  readonly seats: Seats;
  readonly driver: Driver;
  private readonly idling: Loop;

  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    driver: FriendType,
    kind: PersType,
  ) {
    this.seats = new Seats(scope, figure, ['food1', 'food2', 'food3']);
    this.driver = new Driver(driver, figure, { BODY: 'OSNOVA' });
    this.idling = new Loop(scope, 'Car_wait');
    this.showOnPlate(kind);
    figure.x = ScreenUtils.centerX + FAR_RIGHT;
  }

  private showOnPlate(kind: PersType): void {
    const picture = new Pers(kind, 0, undefined, { autoUpdate: false });
    picture.changeFaceVisibility(false);
    picture.setPivotToCenter();
    Utils.resize(picture, 105, 105);
    seat(picture, this.figure.getSlot('pers'));
  }

  /** Drives in, brakes, and waits with its motor running. */
  async arrive(x: number): Promise<void> {
    const { scope, figure } = this;
    const motor = new Loop(scope, 'Car_move').start();
    this.driver.startIdle();
    figure.play('PICAP_EDET', true);
    await scope.move(figure, { x: x - 50 }, 2000);
    motor.stop(250);
    scope.after(250, () => scope.play('Car_stop'));
    figure.play('PICAP_STOP', true);
    await scope.move(figure, { x }, 750);
    this.idling.start();
    figure.play('PICAP_STOIT', true);
  }

  /** Lets somebody get on. Tells whether the truck is full. */
  async take(guest: Pers): Promise<boolean> {
    const isFull = await this.seats.take(guest);
    this.scope.restart(isFull ? 'System_correct_long' : 'System_correct_short');
    return isFull;
  }

  /** Takes a run-up. */
  async start(): Promise<void> {
    const { scope, figure } = this;
    this.idling.stop(750);
    new Loop(scope, 'Car_move').start(0).stop(2000);
    figure.play('PICAP_START', true);
    await scope.move(figure, { x: figure.x + 150 }, 1000);
  }

  async leave(): Promise<void> {
    this.figure.play('PICAP_EDET', true);
    await this.scope.move(this.figure, { x: FAR_LEFT }, 3000);
  }
}
