import type { Spine } from '../../../../engine/animations/spine';
import { Game } from '../../../../engine/game';
import type { PhysicsContainer } from '../../../../engine/physics/physicsContainer';
import type { Scope } from '../../../../engine/scene';
import { ScreenUtils } from '../../../../engine/utils/screenUtils';
import { Loop } from '../kit/loop';

/** Brings the basket with all that tumbles in it. Its picture has a half behind the characters and one before them. */
export class Scooter {
  constructor(
    private readonly scope: Scope,
    private readonly cart: PhysicsContainer,
    private readonly back: Spine,
    private readonly front: Spine,
  ) {}

  /** Waits out of sight, with everybody in. */
  load(): void {
    this.cart.x = -450;
    this.cart.syncChildrenBodies();
    Game.physics.show();
  }

  /** Drives in, goes a little too far, and stops. */
  async arrive(): Promise<void> {
    const { scope, front } = this;
    const stop = ScreenUtils.centerX - 430;
    this.rock(true);
    front.playTrack(1, 'Telezhka_Wheels_Front', true);
    const motor = new Loop(scope, 'cart_loop').start(0);
    await scope.wait(1000);
    await this.drive(stop, 1500);
    this.rock(false);
    front.playTrack(1, 'Telezhka_Wheels_Stop');
    await this.drive(stop + 20, 160);
    await this.drive(stop - 20, 320);
    motor.stop(100);
  }

  private drive(x: number, ms: number): Promise<void> {
    return this.scope.move(this.cart, { x }, ms);
  }

  private rock(goesOn: boolean): void {
    this.front.play('Telezhka_Hod_Front', goesOn);
    this.back.play('Telezhka_Hod');
  }
}
