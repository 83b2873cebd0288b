import { type Container, Sprite } from 'pixi.js';
import { Easing } from '#engine/easing';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { randomBetween, randomInt } from '#engine/utils/random';
import { inAWave } from '#kit/motion/wave';
import { candles, FLAME, flicker } from './config.ts';
import type { Nodes } from './draft.ts';

/** The holders on the cake, and the candles that fall into them and light up. */
export class Candles {
  private readonly flames: readonly Sprite[];

  /** `fire` is the key of the picture of a flame. */
  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    fire: string,
  ) {
    const texture = Game.cache.getTexture(fire)!;
    this.flames = nodes.cakeCandleFallersContainer.children.map((candle) =>
      candle.addChild(new Sprite({ texture, anchor: { x: 0.5, y: FLAME.wick }, y: candles.wickY, visible: false })),
    );
  }

  showHolders(): void {
    for (const [i, holder] of this.nodes.cakeCandlesContainer.children.entries())
      this.scope.after(candles.everyMs * i, () => (holder.visible = true));
  }

  /** Drops the candles into their holders one after the other. Resolves when the last one burns. */
  async fall(): Promise<void> {
    const { scope } = this;
    await inAWave(scope, this.flames, candles.everyMs, async (flame) => {
      const candle = flame.parent!;
      const { y } = candle;
      candle.y -= candles.height;
      candle.visible = true;
      scope.play('nc_whoosh');
      await scope.move(candle, { y }, candles.fallMs);
      scope.play('nc_cling_single');
      void this.burn(flame);
    });
  }

  private async burn(flame: Container): Promise<void> {
    flame.scale.set(0);
    flame.visible = true;
    for (;;) {
      const ms = randomInt(...flicker.ms);
      void this.scope.move(flame, { angle: randomBetween(-flicker.lean, flicker.lean) }, ms, Easing.inOutSine);
      await this.scope.move(flame.scale, { x: randomBetween(...flicker.width), y: randomBetween(...flicker.height) }, ms, Easing.inOutSine);
    }
  }
}
