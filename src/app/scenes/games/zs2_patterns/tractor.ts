/*
 * Turns the steps of a visit into animations of the tractor. One-off clips move the train, while
 * track 1 keeps the wheels or the motor going in a loop underneath.
 */
import type { FriendType } from '#components/friend/friendTable';
import type { Scope } from '#engine/scene';
import { Driver } from '#kit/cast/driver';
import { act, actUntil } from '#kit/motion/act';
import { Vehicle } from '../patternsBase/vehicle.ts';
import { TractorAnimation, tractorSkins } from './config.ts';
import type { Nodes } from './draft.ts';

/** A tractor with two trailers, and an animal friend at the wheel. */
export class Tractor extends Vehicle {
  constructor(scope: Scope, { tractor, unknownPers }: Nodes, driver: FriendType) {
    super(scope, tractor, unknownPers, tractorSkins);
    new Driver(driver, tractor, { BODY: 'OSNOVA' }).holdWheel(2);
  }

  /**
   * Resolves on the event at the end of the entry clip, at 2.3667 seconds. The wheels keep turning
   * during `brake`, until `stand` replaces the loop on track 1.
   */
  protected driveIn(): Promise<unknown> {
    this.figure.play(TractorAnimation.MoveToCenter);
    this.figure.playTrack(1, TractorAnimation.Moving, true);
    return this.scope.next(this.figure, 'moveToCenter');
  }

  protected brake(): Promise<void> {
    return act(this.scope, this.figure, TractorAnimation.Stop);
  }

  protected stand(): void {
    this.figure.playTrack(1, TractorAnimation.Idle, true);
  }

  /**
   * The start must finish before the exit begins, because it brings the train to x -90, where the
   * exit clip takes over.
   */
  protected async driveOut(): Promise<void> {
    const { scope, figure } = this;
    figure.playTrack(1, TractorAnimation.Moving, true);
    await act(scope, figure, TractorAnimation.StartMoving);
    await actUntil(scope, figure, TractorAnimation.MoveOut, 'moveToOut');
  }
}
