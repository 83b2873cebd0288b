/*
 * Shows the flight of a full vehicle in two halves. `takeOff` moves the view to the dispatcher and
 * then after the vehicle, and `comeBack` returns it and clears up. They have to be called in this
 * order, because every pan is relative to where the view is.
 */
import type { FriendType } from '#components/friend/friendTable';
import { PersAnimation } from '#components/pers/zs3PersConfig';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { departure, type Pan, TO_DISPATCHER, transports } from './config.ts';
import { Dispatcher } from './dispatcher.ts';
import type { Nodes } from './draft.ts';
import type { Party } from './party.ts';
import { StarsController } from './stars.ts';
import type { Vehicle } from './vehicle.ts';

/** The take-off of a full vehicle. A dispatcher waves goodbye, and the view follows the vehicle into the sky. */
export class Departure {
  /**
   * Exists only for the saucer, so `comeBack` has to allow for its absence.
   */
  private stars?: StarsController;

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    private readonly vehicle: Vehicle,
    private readonly flying: Party,
    private readonly leftBehind: readonly Party[],
  ) {}

  async takeOff(dispatcherType: FriendType): Promise<void> {
    const { scope, nodes, vehicle } = this;
    const dispatcher = new Dispatcher(dispatcherType, nodes.friendPlace);
    await scope.wait(departure.pauseMs);
    await this.pan(TO_DISPATCHER);
    // Not awaited, because the view must start to follow while the vehicle is still flying.
    void vehicle.takeOff();
    if (vehicle.name === 'ufo') this.stars = new StarsController(scope, nodes.stars);
    for (const crowd of [this.flying.crowd, vehicle.aboard]) crowd.animateAll([PersAnimation.Excited]);
    await scope.wait(departure.followAfterMs);
    for (const pan of transports[vehicle.name].flight) await this.pan(pan);
    dispatcher.destroy();
  }

  /** Moves the view back to the platform, and removes everything that belongs to this flight. */
  async comeBack(): Promise<void> {
    for (const party of this.leftBehind) party.leave();
    await this.scope.wait(departure.pauseMs);
    // Undoes all earlier pans. For the plane, x adds up to -650 - 1000 - 200 + 1850 = 0 and y to
    // -700 + 700 = 0. A change to one pan needs a matching change here.
    await this.pan(transports[this.vehicle.name].back);
    this.flying.leave();
    this.vehicle.destroy();
    this.stars?.destroy();
  }

  /**
   * The camera moves against the view, hence the minus signs. The target is worked out from its
   * current position, so pans must not overlap.
   */
  private pan([x, y, ms]: Pan): Promise<void> {
    const { camera } = this.nodes;
    return this.scope.move(camera, { x: camera.x - x, y: camera.y - y }, ms, Easing.inOutCubic);
  }
}
