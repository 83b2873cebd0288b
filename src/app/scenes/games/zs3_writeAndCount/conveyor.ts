import type { Pers } from '#components/pers/pers';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { paintShadows } from '#kit/cast/shadow';
import { act } from '#kit/motion/act';
import { Basket } from './basket';
import { baskets } from './config';
import type { Nodes } from './draft';

/** The belt that brings a basket for each character and takes them all away. */
export class Conveyor {
  readonly baskets: readonly Basket[];

  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    perses: readonly Pers[],
  ) {
    const width = ScreenUtils.toX();
    const scale = Math.min((1.1 * Math.min(width - 90, 1500)) / (baskets.apart * perses.length), 1.3);
    const size = baskets.persScale * scale;
    const first = perses[0]!;
    const shadows = paintShadows(
      { kind: first.getType(), box: { w: first.width * size, h: Math.abs(first.height) * size } },
      perses.length,
    );
    this.baskets = shadows.map((shadow, i) => {
      const basket = nodes.basketsContainer.addChild(new Basket(scope, shadow, scale));
      basket.x = 90 - Math.min(width / 2, 750) + baskets.apart * i * scale - width;
      basket.visible = false;
      return basket;
    });
  }

  bringBaskets(): Promise<void> {
    for (const basket of this.baskets) basket.visible = true;
    return this.roll(ScreenUtils.toX());
  }

  takeBaskets(): Promise<void> {
    return this.roll(ScreenUtils.toX(1.1));
  }

  private async roll(way: number): Promise<void> {
    const { scope } = this;
    const { conv, conveyer } = this.nodes;
    scope.restart('transporter');
    const stop = scope.listen(Game.time, 'update', (dt: number) => (conv.tilePosition.x += (dt * way) / baskets.slideMs));
    void act(scope, conveyer, 'KONVEYER').then(stop);
    await Promise.all(this.baskets.map((basket) => scope.move(basket, { x: basket.x + way }, baskets.slideMs)));
  }
}
