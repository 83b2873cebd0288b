import { Game } from '#engine/game';
import type { PhysicsContainer } from '#engine/physics/physicsContainer';
import type { Scope } from '#engine/scene';
import { Loop } from '#kit/sound/loop';

/** Functions that start the animations of a scooter. */
export interface ScooterActing {
  roll(): void;
  brake(): void;
}

/** The scooter that brings the characters in its basket. */
export class Scooter {
  constructor(
    private readonly scope: Scope,
    private readonly container: PhysicsContainer,
    private readonly acting: ScooterActing,
  ) {}

  /** Puts the scooter to the left of the screen, with all characters in its basket. */
  load(): void {
    this.container.x = -450;
    this.container.syncChildrenBodies();
    Game.physics.show();
  }

  /** Drives in, and rocks back and forth a little as it stops. */
  async arrive(stop: number): Promise<void> {
    const { scope, acting } = this;
    acting.roll();
    const motor = new Loop(scope, 'cart_loop').start(0);
    await scope.wait(1000);
    await this.drive(stop, 1500);
    acting.brake();
    await this.drive(stop + 20, 160);
    await this.drive(stop - 20, 320);
    motor.stop(100);
  }

  private drive(x: number, ms: number): Promise<void> {
    return this.scope.move(this.container, { x }, ms);
  }
}
