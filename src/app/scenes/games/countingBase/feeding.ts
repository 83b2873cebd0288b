import type { Container, FederatedPointerEvent } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { followFinger } from '#engine/touch/finger';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';
import { isNear } from '#kit/touch/near';
import type { Box } from './box';
import { REACH } from './config';
import type { Guest } from './variant';

/** The child carries what is on a plate to the guest, who eats it if it is the number that it has asked for. */
export class Feeding {
  /** Whether plates can be taken now. */
  isOpen = true;
  /** Completes when the guest has eaten and been glad. */
  readonly eaten: Promise<void>;
  private onEaten = () => {};
  private isCarrying = false;
  /** A wrong plate is before the mouth. */
  private smellsWrong = false;
  private isGrumbling = false;

  /** The food is in `layer` while it is carried. */
  constructor(
    private readonly scope: Scope,
    private readonly guest: Guest,
    private readonly asked: number,
    private readonly layer: Container,
  ) {
    this.eaten = new Promise((done) => (this.onEaten = done));
  }

  /** One finger carries one plate; others have to wait until it lets go. What is still falling cannot be taken again. */
  take(box: Box, press: FederatedPointerEvent): void {
    if (!this.isOpen || this.isCarrying || !box.isHome) return;
    this.isCarrying = true;
    box.sayCountAndName();
    box.lift(this.layer);
    this.guest.notice(box.number === this.asked);

    const grip = Utils.vec2.subtract(box.load, press.global);
    const letGo = followFinger(this.scope, press, {
      move: (at) => {
        if (!this.carry(box, Utils.vec2.add(at, grip))) return;
        letGo();
        void this.feed(box);
      },
      leave: () => {
        this.isCarrying = false;
        void this.smell(false);
        void box.drop();
      },
    });
  }

  /** Tells whether the right plate has reached the mouth. */
  private carry(box: Box, to: Point): boolean {
    box.load.position.copyFrom(to);
    const isAtMouth = isNear(this.guest.mouth, to, REACH);
    const isRight = box.number === this.asked;
    void this.smell(isAtMouth && !isRight);
    return isAtMouth && isRight;
  }

  /** The guest grumbles as long as the wrong food is before its mouth. */
  private async smell(isWrong: boolean): Promise<void> {
    this.smellsWrong = isWrong;
    if (this.isGrumbling) return;
    this.isGrumbling = true;
    while (this.smellsWrong) await this.guest.grumble();
    this.isGrumbling = false;
  }

  private async feed(box: Box): Promise<void> {
    this.isCarrying = this.isOpen = false;
    await box.jumpInto(this.guest.mouth);
    await this.guest.eat();
    this.onEaten();
  }
}
