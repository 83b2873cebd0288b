import { Easing } from '#engine/easing';
import type { Scope } from '#engine/scene';
import { randomBetween } from '#engine/utils/random';
import { Utils } from '#engine/utils/utils';
import { popIn } from '#kit/motion/glide';
import { Place, type PlaceData } from '../silhouettesBase/place.ts';
import { shadows } from './config.ts';

/** A character's place in the vending machine. Its silhouette appears with a clicking sound. As a hint, it pulses slowly in green. */
export class PulsingPlace extends Place {
  constructor(scope: Scope, data: PlaceData) {
    super(scope, data);
    void this.popUp();
  }

  private async popUp(): Promise<void> {
    const { popFromMs, popUntilMs, popMs } = shadows;
    this.shadow.scale.set(0);
    await this.scope.wait(randomBetween(popFromMs, popUntilMs));
    this.scope.play('system_single_click');
    await popIn(this.scope, this.shadow, popMs, Easing.inOutSine);
  }

  protected override startGlow() {
    return Utils.colorYoyo(this.data.empty, shadows.glow, shadows.glowMs, (color) => (this.shadow.tint = color));
  }
}
