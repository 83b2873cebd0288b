import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { Mover } from '#kit/motion/glide';
import { SHELF_MIDDLE } from './config.ts';
import { Group } from './group.ts';
import type { Variant } from './variant.ts';

/**
 * A shelf with a group of characters. It slides into the rack from the right edge of the screen, and back out when it is empty or the round is over.
 */
export class Shelf {
  group!: Group;
  private isShown = false;
  private readonly sliding: Mover;

  constructor(
    private readonly scope: Scope,
    private readonly board: Container,
    private readonly variant: Variant,
  ) {
    board.x = variant.shelfHidden;
    this.sliding = new Mover(scope, board);
  }

  fill(kind: PersType, count: number): void {
    this.group = new Group(this.scope, kind, count);
    this.seat();
  }

  /** Puts the group back on the shelf. */
  seat(): void {
    this.group.standOn(this.board);
  }

  /** Position of the group when the shelf is visible, in the layer for carried groups. */
  get home(): Point {
    return { x: SHELF_MIDDLE, y: this.board.y };
  }

  async show(delay = 0): Promise<void> {
    if (!this.isShown) await this.slide(true, delay);
  }

  async hide(delay = 0): Promise<void> {
    if (this.isShown) await this.slide(false, delay);
  }

  private async slide(isShown: boolean, delay: number): Promise<void> {
    this.isShown = isShown;
    await this.scope.wait(delay);
    this.scope.play(this.variant.sounds.shelf);
    await this.sliding.to({ x: isShown ? SHELF_MIDDLE : this.variant.shelfHidden }, 500);
  }
}
