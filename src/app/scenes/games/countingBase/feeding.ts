import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { Carry, Hand } from '#engine/touch/carry';
import type { Point } from '#engine/utils/busEvents';
import { isNear } from '#kit/touch/near';
import type { Box } from './box.ts';
import { REACH } from './config.ts';
import type { Guest } from './variant.ts';

/** Lets the child carry the food from a plate to the guest, who eats it if the number is right. */
export class Feeding {
  /** Whether the child can pick up food from the plates now. */
  isOpen = false;
  private guest!: Guest;
  private asked = 0;
  private onEaten = () => {};
  /** Whether the child holds food from a wrong plate in front of the guest's mouth. */
  private smellsWrong = false;
  private isGrumbling = false;

  /** `layer` holds the food while it is carried. */
  constructor(
    private readonly scope: Scope,
    boxes: readonly Box[],
    layer: Container,
  ) {
    const hand = new Hand();
    for (const box of boxes) this.letCarry(box, layer, hand);
  }

  /** Resolves when the guest has eaten and cheered. */
  serve(guest: Guest, asked: number): Promise<void> {
    Object.assign(this, { guest, asked, isOpen: true, smellsWrong: false, isGrumbling: false });
    return new Promise((done) => (this.onEaten = done));
  }

  /**
   * Lets the child carry the food on this plate. All plates share one `hand`, so the child cannot carry the food of two plates at once. Food that the
   * child has dropped cannot be picked up again until its plate is back.
   */
  private letCarry(box: Box, layer: Container, hand: Hand): void {
    const isRight = () => box.number === this.asked;
    const isAtMouth = (at: Point) => isNear(this.guest.mouth, at, REACH);
    const carry = new Carry(this.scope, box.load, {
      handle: box.handle,
      hand,
      layer,
      back: false,
      mayTake: () => this.isOpen && box.isHome,
      onTake: () => {
        box.sayCountAndName();
        box.lift();
        this.guest.notice(isRight());
      },
      onMove: (at) => void this.smell(isAtMouth(at) && !isRight()),
      snaps: (at) => isAtMouth(at) && isRight(),
      onPlace: () => {
        carry.enabled = true;
        void this.feed(box);
      },
      onDrop: () => {
        void this.smell(false);
        void box.drop();
      },
    });
  }

  /** Lets the guest complain as long as the wrong food is in front of its mouth. */
  private async smell(isWrong: boolean): Promise<void> {
    this.smellsWrong = isWrong;
    if (this.isGrumbling) return;
    this.isGrumbling = true;
    while (this.smellsWrong) await this.guest.grumble();
    this.isGrumbling = false;
  }

  private async feed(box: Box): Promise<void> {
    this.isOpen = false;
    await box.jumpInto(this.guest.mouth);
    await this.guest.eat();
    this.onEaten();
  }
}
