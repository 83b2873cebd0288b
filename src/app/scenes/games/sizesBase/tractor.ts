import type { Container } from 'pixi.js';
import type { Spine } from '#engine/animations/spine';
import { Easing, type EasingFunction } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { seatAsSeen } from '#kit/cast/slots';
import { actUntil } from '#kit/motion/act';
import { fly } from '#kit/motion/fly';
import { Loop } from '#kit/sound/loop';
import { DRIVE } from './config.ts';
import type { Variant } from './variant.ts';

/** A forklift that brings one box after the other. */
export class Tractor {
  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    private readonly way: Variant['tractor'],
  ) {}

  /** Drives in with a box and puts it down. */
  async bring(box: Container): Promise<void> {
    const { scope, figure, way } = this;
    const ground = box.parent!;
    box.visible = true;
    seatAsSeen(box, figure.getSlot('tractor_box'));
    figure.x = ScreenUtils.toX() + DRIVE.from;
    const motor = new Loop(scope, 'forklift_loop').start(DRIVE.fadeMs);
    scope.after(DRIVE.inMs - DRIVE.fadeMs, () => motor.stop(DRIVE.fadeMs));
    await this.drive(ScreenUtils.centerX + way.stop, DRIVE.inMs, way.easing);
    await this.lift('forklift_down', 'liftDown');
    Utils.changeParent(box, ground);
    const end = Utils.getWorldPosition(figure.getSlot('boxEndPos'));
    await fly(scope, box, end, { height: 50, above: 'start', over: 0, ms: DRIVE.jumpMs });
    scope.play('forklift_kick');
  }

  /** Backs away from the box, and then leaves to the left, passing behind the box. */
  async leave(): Promise<void> {
    this.scope.play('forklift_buzzer');
    await this.drive(ScreenUtils.centerX + this.way.stop + DRIVE.back, DRIVE.backMs, Easing.outSine);
    await this.lift('forklift_up', 'liftUp');
    await this.drive(DRIVE.out, DRIVE.outMs, Easing.inSine);
  }

  private async drive(x: number, ms: number, easing: EasingFunction): Promise<void> {
    this.figure.play('drive', true);
    await this.scope.move(this.figure, { x }, ms, easing);
    this.figure.stop();
  }

  /** Lifts or lowers the fork. When the fork has arrived, the animation emits an event that has the same name as the animation. */
  private async lift(sound: string, animation: string): Promise<void> {
    this.scope.play(sound);
    await actUntil(this.scope, this.figure, animation, animation, 1);
  }
}
