import { Ticker } from '#engine/ticker';
import { Utils } from '#engine/utils/utils';
import { Place } from '../silhouettesBase/place.ts';
import { blink } from './config.ts';

/** A character's place in the vending machine. As a hint, its silhouette flashes blue twice, and repeats this after a pause. */
export class BlinkingPlace extends Place {
  protected override startGlow(): Ticker {
    const { pauseMs, color, fadeMs, times } = blink;
    let ms = 0;
    const timer = this.scope.ticker().on('update', ({ dt }) => {
      ms += dt;
      const fades = (ms % pauseMs) / fadeMs;
      const isBlinking = ms >= pauseMs && fades < 2 * times;
      this.shadow.tint = Utils.lerpColor0x(this.data.empty, color, isBlinking ? 1 - Math.abs((fades % 2) - 1) : 0);
    });
    return timer.start(Ticker.ENDLESS);
  }
}
