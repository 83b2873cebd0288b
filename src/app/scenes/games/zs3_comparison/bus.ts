import type { Container } from 'pixi.js';
import type { FriendType } from '#components/friend/friendTable';
import { Spine } from '#engine/animations/spine';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { Driver } from '#kit/cast/driver';
import { act } from '#kit/motion/act';
import { upright } from '#kit/motion/leap';
import { STATION } from './measures.ts';

/** Vertical distance, in pixels, between the lane in which the bus arrives and the nearer lane in which it leaves. */
const LANE = 15;

/** A bus with an animal friend at the wheel. */
export class Bus {
  readonly seats: Container;
  private readonly figure = new Spine(Game.cache.getSpine('comparison_bus')!);
  private readonly driver: Driver;

  constructor(
    private readonly scope: Scope,
    driver: FriendType,
  ) {
    this.seats = upright(this.figure.getSlot('passengersBot'));
    this.driver = new Driver(driver, this.figure, { BODY: 'OSNOVA' });
  }

  /** Drives into the station at the height `y`, and turns round for the way back. Resolves when the turn begins. */
  async arrive(station: Container, y: number): Promise<void> {
    const { scope, figure } = this;
    station.addChild(figure).position.set(STATION.stop, y - LANE);
    scope.play('Bus_go');
    void act(scope, figure, 'Bus_Razvorot').then(() => {
      figure.playTrack(1, 'Bus_Idle', true);
      figure.playTrack(2, 'Door_Open');
    });
    figure.update();
    await scope.next(figure, 'event_change_plane');
    scope.play('Bus_razvorot');
    void scope.move(figure, { y }, 400);
    this.driver.passTime();
  }

  closeDoor(): void {
    this.figure.playTrack(2, 'Door_Close');
  }

  leave(): Promise<void> {
    this.figure.stop(1);
    return act(this.scope, this.figure, 'Bus_Start');
  }

  destroy(): void {
    this.driver.destroy();
    this.figure.destroy({ children: true });
  }
}
