/** What goes on while a child holds a thing. Each lasts as long as the scope that `Carry` gives to `onTake`. */
import type { Container } from 'pixi.js';
import type { Pers } from '#components/pers/pers';
import type { Scope } from '#engine/scene';

const FLASH_EVERY_MS = 3000;

/** The character kicks and giggles in the finger. */
export function wriggle(held: Scope, pers: Pers): void {
  pers.startPointerAnimation();
  held.own(() => pers.destroyed || pers.stopPointerAnimation());
}

/** Now and then a light over the thing's place shines twice up to `alpha`, each fade in `ms`. Afterwards the light is destroyed. */
export function flash(held: Scope, light: Container, { alpha, ms }: { alpha: number; ms: number }): void {
  Object.assign(light, { visible: false, alpha: 0 });
  held.own(() => light.destroy());
  held.every(FLASH_EVERY_MS, () => {
    light.visible = true;
    void held.move(light, { alpha: [alpha, 0, alpha, 0] }, 4 * ms);
  });
}
