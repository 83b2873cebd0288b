import type { Container } from 'pixi.js';
import type { PersType } from '#components/pers/baseConfig';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import type { Point } from '#engine/utils/busEvents';
import { SHELF_SHOWN } from './config.ts';
import { Group } from './group.ts';
import type { Variant } from './variant.ts';

/** Vertical scale of a folded shelf. It is not 0, so that positions on the shelf can still be calculated. */
const FOLDED = 0.01;

/** The x of the middle of the group, relative to the centre of its shelf. */
const MIDDLE = -115;

/** A shelf with a group of characters. It unfolds in the rack, and folds up when it is empty or the round is over. */
export class Shelf {
  group!: Group;
  private isShown = false;

  constructor(
    private readonly scope: Scope,
    private readonly board: Container,
    private readonly variant: Variant,
  ) {
    Object.assign(board, { x: SHELF_SHOWN, visible: false });
    board.scale.y = FOLDED;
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
    if (!this.isShown) await this.fold(false, delay);
  }

  async hide(delay = 0): Promise<void> {
    if (this.isShown) await this.fold(true, delay);
  }

  private async fold(isFolded: boolean, delay: number): Promise<void> {
    const { scope, board } = this;
    this.isShown = !isFolded;
    await scope.wait(delay);
    scope.play(this.variant.sounds.shelf);
    board.visible = true;
    await scope.move(board.scale, { y: isFolded ? FOLDED : 1 }, 500, isFolded ? Easing.inBack : Easing.outBack);
    board.visible = this.isShown;
  }
}
