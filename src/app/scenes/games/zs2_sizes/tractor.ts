import type { Container } from 'pixi.js';
import type { FriendType } from '#components/friend/friendTable';
import type { Spine } from '#engine/animations/spine';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Utils } from '#engine/utils/utils';
import { Driver } from '#kit/driver';
import { fly } from '#kit/fly';
import { Loop } from '#kit/loop';
import { seatAsSeen } from '#kit/slots';

const ARRIVAL_MS = 2000;
const SOFT_MS = 250;

/** A forklift with an animal friend at the wheel, which brings one box after the other. */
export class Tractor {
  constructor(
    private readonly scope: Scope,
    private readonly figure: Spine,
    driver: FriendType,
  ) {
    new Driver(driver, figure, { BODY: 'OSNOVA', HAND: 'HAND_L' });
  }

  /** Drives in with a box and puts it down. */
  async bring(box: Container): Promise<void> {
    const { scope, figure } = this;
    const ground = box.parent!;
    box.visible = true;
    seatAsSeen(box, figure.getSlot('tractor_box'));
    figure.x = ScreenUtils.toX() + 1000;
    const motor = new Loop(scope, 'forklift_loop').start(SOFT_MS);
    scope.after(ARRIVAL_MS - SOFT_MS, () => motor.stop(SOFT_MS));
    await this.drive(ScreenUtils.centerX + 400, ARRIVAL_MS);
    await this.lift('forklift_down', 'liftDown');
    Utils.changeParent(box, ground);
    await fly(scope, box, { x: box.x - 50, y: box.y + 50 }, { height: 100, over: box.x, ms: 300 });
    scope.play('forklift_kick');
  }

  /** Backs away from the box and drives off behind it. */
  async leave(): Promise<void> {
    this.scope.play('forklift_buzzer');
    await this.drive(ScreenUtils.centerX + 800, 500, Easing.outSine);
    await this.lift('forklift_up', 'liftUp');
    await this.drive(-1000, 3000, Easing.inSine);
  }

  private async drive(x: number, ms: number, easing = Easing.linear): Promise<void> {
    this.figure.play('drive', true);
    await this.scope.move(this.figure, { x }, ms, easing);
    this.figure.stop();
  }

  /** The animation says when the fork has arrived, by an event of its own name. */
  private async lift(sound: string, animation: string): Promise<void> {
    this.scope.play(sound);
    this.figure.playTrack(1, animation);
    await this.scope.next(this.figure, animation);
  }
}
