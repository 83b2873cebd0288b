/*
 * Drives the train in and out by moving one container, while the figures play matching animations.
 * `show` comes first and resolves once the train has stopped, without waiting for the brake
 * animations. `hide` works the other way round: the starting animations come first, then the
 * movement.
 */
import { type FriendType, SharedFriendAnimation } from '#components/friend/friendTable';
import type { Spine } from '#engine/animations/spine';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Driver } from '#kit/cast/driver';
import { actUntil } from '#kit/motion/act';
import { config } from '../washingBase/config.ts';
import type { TractorHead, WashNodes } from '../washingBase/variant.ts';
import { train } from './config.ts';

/** A tractor that pulls the wagons, with an animal friend at the wheel. */
export class Tractor implements TractorHead {
  private readonly driver: Driver;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: WashNodes,
    private readonly wagons: readonly Spine[],
    driver: FriendType,
  ) {
    nodes.tractor_head.setSkin(train.skin);
    this.driver = new Driver(driver, nodes.tractor_head, { RUKAV_L: 'RUKAV_L' });
    this.driver.changePartsVisibility(['OSNOVA'], true);
    this.driver.holdWheel(1);
  }

  async show(onBrake: () => void): Promise<void> {
    const { scope, wagons, driver } = this;
    const head = this.nodes.tractor_head;
    // The motor has a track of its own, so it keeps running while `play` switches between driving,
    // braking and standing.
    head.playTrack(1, train.motor, true);
    for (const figure of [head, ...wagons]) figure.play(train.drives, true);
    driver.play(SharedFriendAnimation.Hi);
    await this.drive(ScreenUtils.centerX + config.train.fromMiddle);
    driver.startIdle();
    onBrake();
    void this.change(head, train.brakes, 'tormoz_end', train.stands);
    // The wagons brake one after the other, from front to back: the first at once, the third after
    // twice `brakeApartMs`.
    for (const [i, wagon] of wagons.entries()) scope.after(train.brakeApartMs * i, () => wagon.play(train.brakes));
  }

  async hide(): Promise<void> {
    this.driver.stopIdle();
    const figures = [this.nodes.tractor_head, ...this.wagons];
    // The container moves only when every figure has emitted `start_end`. A figure that is done
    // earlier already plays its driving loop.
    await Promise.all(figures.map((figure) => this.change(figure, train.starts, 'start_end', train.drives)));
    await this.drive(config.train.goneX);
  }

  private drive(x: number): Promise<void> {
    return this.scope.move(this.nodes.tractorContainer, { x }, config.train.driveMs);
  }

  /** Plays the animation `once` until it emits `event`. Then repeats the animation `looped`. */
  private async change(figure: Spine, once: string, event: string, looped: string): Promise<void> {
    // The loop takes over at the event, which may come before the end of the animation.
    await actUntil(this.scope, figure, once, event);
    figure.play(looped, true);
  }
}
