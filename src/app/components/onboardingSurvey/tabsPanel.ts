/*
 * Draws the progress row of the survey and moves its filled dot. Each place has a green dot with a
 * smaller white one on top, which looks like a ring, and a single green `target` covers the ring
 * of the current question.
 */
import { Container, Sprite } from 'pixi.js';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { WHITE } from '../dialog/pieces.ts';
import { fitTo } from './pages/surveyScreen.ts';

const APART = 70;
const GREEN = 0x85df45;

/** A row of dots, one for each question. The dot of the current question is filled. */
export class TabsPanel extends Container {
  private readonly target: Sprite;

  constructor(
    private readonly scope: Scope,
    private readonly count: number,
  ) {
    super({ label: 'tabsPanel', visible: false });
    const texture = Game.cache.getTexture('onboarding_tab_dot');
    const dot = (index: number, tint: number, scale = 1) =>
      this.addChild(new Sprite({ texture, anchor: 0.5, x: this.placeOf(index), tint, scale }));
    for (let i = 0; i < count; i++) {
      dot(i, GREEN);
      dot(i, WHITE, 0.75);
    }
    // Added after the rings, so that it is drawn above them.
    this.target = dot(0, GREEN);
    fitTo(0.12)(this);
  }

  async changeTab(index: number, ms: number): Promise<void> {
    const { scope, target } = this;
    const { scale } = target;
    // The dot shrinks to nothing, jumps while it cannot be seen, and grows again. With `ms` = 600,
    // each half takes 300.
    await scope.move(scale, { x: 0, y: 0 }, ms / 2);
    if (scope.ended) return;
    target.x = this.placeOf(index);
    await scope.move(scale, { x: 1, y: 1 }, ms / 2);
  }

  private placeOf(index: number): number {
    // Centres the row on x = 0: three dots are at -70, 0 and 70, four at -105, -35, 35 and 105.
    return APART * (index - (this.count - 1) / 2);
  }
}
