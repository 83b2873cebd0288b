import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { randomBetween } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { DARK } from '../silhouettesBase/config';
import { Place, type PlaceData } from '../silhouettesBase/place';
import { shadows } from './config';

/** Its shadow pops up with a click, and glows by pulsing slowly in green. */
export class PulsingPlace extends Place {
  constructor(scope: Scope, data: PlaceData) {
    super(scope, data);
    void this.popUp();
  }

  private async popUp(): Promise<void> {
    const { scale } = this.shadow;
    const { popFromMs, popUntilMs, popMs } = shadows;
    scale.set(0);
    await this.scope.wait(randomBetween(popFromMs, popUntilMs));
    this.scope.play('system_single_click');
    await this.scope.move(scale, { x: 1, y: 1 }, popMs, Easing.inOutSine);
  }

  protected override startGlow() {
    return Utils.colorYoyo(DARK, shadows.glow, shadows.glowMs, (color) => (this.shadow.tint = color));
  }
}
