/** Effects for things that a child holds. Each effect ends when the thing is released, together with the scope that `Carry` passes to `onTake`. */
import type { Container } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';

const FLASH_EVERY_MS = 3000;

/** Lets the character kick and giggle while it is held. */
export function wriggle(held: Scope, pers: Pers): void {
  pers.startPointerAnimation();
  held.own(() => pers.destroyed || pers.stopPointerAnimation());
}

/**
 * Makes a light flash twice from time to time, to show where the held thing belongs. `alpha` is the highest opacity, and `ms` the duration of each
 * fade. The light is destroyed when the thing is released.
 */
export function flash(held: Scope, light: Container, { alpha, ms }: { alpha: number; ms: number }): void {
  Object.assign(light, { visible: false, alpha: 0 });
  held.own(() => light.destroy());
  held.every(FLASH_EVERY_MS, () => {
    light.visible = true;
    void held.move(light, { alpha: [alpha, 0, alpha, 0] }, 4 * ms);
  });
}
