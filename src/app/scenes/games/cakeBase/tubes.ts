import type { Container } from 'pixi.js';
import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import type { Tween } from '#engine/utils/tween';
import { table, tubes } from './config.ts';
import type { Level } from './level.ts';

/** Three tubes of cream. The selected one is closer to the cake than the others. */
export class Tubes {
  private selected: number;
  private readonly slides: readonly Tween[];

  constructor(
    private readonly scope: Scope,
    private readonly row: Container,
    private readonly level: Level,
  ) {
    this.selected = level.firstTube;
    this.slides = row.children.map((tube, i) => scope.tween(tube.on('click', () => this.selectCream(i))));
  }

  /** Picture key of the cream in the selected tube. */
  get cream(): string {
    return this.level.creams[this.selected]!;
  }

  slideIn(): void {
    this.slides[this.selected]!.to({ x: tubes.inX }, tubes.ms).easing(Easing.outBack).start();
  }
  slideOut(): void {
    this.slides[this.selected]!.to({ x: tubes.outX }, tubes.ms).easing(Easing.linear).start();
  }

  /** Moves all tubes off the screen, while the table makes room for the plate. */
  async leave(): Promise<void> {
    await this.scope.move(this.row, { x: ScreenUtils.centerX + tubes.away }, table.shiftMs);
    this.row.visible = false;
  }

  private selectCream(index: number): void {
    if (index === this.selected) return;
    this.scope.play('nc_slide');
    this.slideOut();
    this.selected = index;
    this.slideIn();
  }
}
