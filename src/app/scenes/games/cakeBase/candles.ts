import { EmitterContainer } from '#engine/draftBuilder/emitter';
import { Game } from '#engine/game';
import type { Scope } from '#engine/scene';
import { inAWave } from '#kit/motion/wave';
import { candles, flame } from './config.ts';
import type { Nodes } from './draft.ts';

/** The holders on the cake, and the candles that fall into them and light up. */
export class Candles {
  private readonly flames: readonly EmitterContainer[];

  /** `fire` is the key of the particle picture for the flames. */
  constructor(
    private readonly scope: Scope,
    private readonly nodes: Nodes,
    fire: string,
  ) {
    const sparks = [Game.cache.getTexture(fire)!];
    this.flames = nodes.cakeCandleFallersContainer.children.map((candle) => candle.addChild(new EmitterContainer(sparks, flame)));
  }

  showHolders(): void {
    for (const [i, holder] of this.nodes.cakeCandlesContainer.children.entries())
      this.scope.after(candles.everyMs * i, () => (holder.visible = true));
  }

  /** Drops the candles into their holders one after the other. Resolves when the last one burns. */
  async fall(): Promise<void> {
    const { scope } = this;
    await inAWave(scope, this.flames, candles.everyMs, async (fire) => {
      const candle = fire.parent!;
      const { y } = candle;
      candle.y -= candles.height;
      candle.visible = true;
      scope.play('nc_whoosh');
      await scope.move(candle, { y }, candles.fallMs);
      scope.play('nc_cling_single');
      fire.emitter.emit = true;
    });
  }
}
