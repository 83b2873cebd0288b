import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Loop } from '#kit/loop';
import type { Nodes } from './draft';

/** Brings the basket with all that tumbles in it. Its picture has a half behind the characters and one before them. */
export class Scooter {
  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
  ) {}

  /** Waits out of sight, with everybody in. */
  load(): void {
    const { scooterContainer } = this.nodes;
    scooterContainer.x = -450;
    scooterContainer.syncChildrenBodies();
    Game.physics.show();
  }

  /** Drives in, goes a little too far, and stops. */
  async arrive(): Promise<void> {
    const { scope, nodes } = this;
    const stop = ScreenUtils.centerX - 430;
    this.rock(true);
    nodes.scooterAnimFront.playTrack(1, 'Telezhka_Wheels_Front', true);
    const motor = new Loop(scope, 'cart_loop').start(0);
    await scope.wait(1000);
    await this.drive(stop, 1500);
    this.rock(false);
    nodes.scooterAnimFront.playTrack(1, 'Telezhka_Wheels_Stop');
    await this.drive(stop + 20, 160);
    await this.drive(stop - 20, 320);
    motor.stop(100);
  }

  private drive(x: number, ms: number): Promise<void> {
    return this.scope.move(this.nodes.scooterContainer, { x }, ms);
  }

  private rock(goesOn: boolean): void {
    this.nodes.scooterAnimFront.play('Telezhka_Hod_Front', goesOn);
    this.nodes.scooterAnimBack.play('Telezhka_Hod');
  }
}
