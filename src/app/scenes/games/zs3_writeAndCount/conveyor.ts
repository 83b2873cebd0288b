/*
 * Lines up one basket per character to the left of its final place, then rolls the whole row in
 * and later out to the right. Both trips share one method that moves the belt's texture and the
 * baskets by the same distance. The row must be brought before it is taken, since each trip starts
 * from where the baskets stand.
 */
import type { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { paintShadows } from '#kit/cast/shadow';
import { act } from '#kit/motion/act';
import { Basket } from './basket.ts';
import { baskets } from './config.ts';
import { type Nodes, restingZoom } from './draft.ts';

/** The belt that brings a basket for each character, and later takes all baskets away. */
export class Conveyor {
  readonly baskets: readonly Basket[];
  /** Visible width of the belt. */
  private readonly width = ScreenUtils.toX() / restingZoom();

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    perses: readonly Pers[],
  ) {
    const { width } = this;
    // The row is fitted between the margins. For a width of 1600, ten baskets get 1500 / 1700,
    // about 0.88, while three would get 2.94 and are held at 1.15.
    const scale = Math.min((width - 2 * baskets.margin) / (baskets.apart * perses.length), baskets.maxScale);
    const size = baskets.persScale * scale;
    // There must be at least one character, and its type and size set the silhouettes for all
    // baskets.
    const first = perses[0]!;
    const shadows = paintShadows(
      { kind: first.getType(), box: { w: first.width * size, h: Math.abs(first.height) * size } },
      perses.length,
    );
    this.baskets = shadows.map((shadow, i) => {
      const basket = nodes.basketsContainer.addChild(new Basket(scope, shadow, scale));
      // The row is centred around 0 and then shifted left by the full width, so that a roll of
      // exactly this width centres it.
      basket.x = (i - (perses.length - 1) / 2) * baskets.apart * scale - width;
      basket.visible = false;
      return basket;
    });
  }

  bringBaskets(): Promise<void> {
    for (const basket of this.baskets) basket.visible = true;
    return this.roll(this.width);
  }

  takeBaskets(): Promise<void> {
    // The extra tenth takes the row further than the way in.
    return this.roll(1.1 * this.width);
  }

  private async roll(way: number): Promise<void> {
    const { scope } = this;
    const { conv, conveyer } = this.nodes;
    scope.restart('transporter');
    // Over slideMs the steps add up to the whole way, so belt and baskets cover the same distance.
    // The texture stops when the conveyor's clip ends, but the returned promise waits only for the
    // baskets.
    const stop = scope.listen(Game.time, 'update', (dt: number) => (conv.tilePosition.x += (dt * way) / baskets.slideMs));
    void act(scope, conveyer, 'KONVEYER').then(stop);
    await Promise.all(this.baskets.map((basket) => scope.move(basket, { x: basket.x + way }, baskets.slideMs)));
  }
}
