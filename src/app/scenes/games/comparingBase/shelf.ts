import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { SHELF_SHOWN } from './config.ts';
import { Group } from './group.ts';
import type { Variant } from './variant.ts';

/** The x of the middle of the group, relative to the centre of its shelf. */
const MIDDLE = -115;

/** A shelf with a group of characters. It slides in from the right edge of the screen, and back out when it is empty or the round is over. */
export class Shelf {
  group!: Group;
  private isShown = false;

  constructor(
    private readonly scope: Scope,
    private readonly board: Container,
    private readonly variant: Variant,
  ) {
    board.x = variant.shelfHidden;
  }

  fill(kind: PersType, count: number): void {
    this.group = new Group(this.scope, kind, count);
    this.seat();
  }

  /** Puts the group back on the shelf. */
  seat(): void {
    this.group.standOn(this.board, { x: MIDDLE, y: 0 });
  }

  /** Position of the group when the shelf is visible, in the layer for carried groups. */
  get home(): Point {
    return { x: SHELF_SHOWN + MIDDLE, y: this.board.y };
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
    await this.scope.move(this.board, { x: isShown ? SHELF_SHOWN : this.variant.shelfHidden }, 500);
  }
}
