import { type Container, Graphics } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';

/** Turns the screen white between two rounds. Resolves when everything is covered. The white then fades by itself. */
export async function blink(scope: Scope, screen: Container): Promise<void> {
  const white = screen.addChild(new Graphics({ alpha: 0 }).rect(0, 0, ScreenUtils.toX(), ScreenUtils.toY()).fill(0xffffff));
  await scope.move(white, { alpha: 1 }, 250);
  const clearing = scope.tween(white).to({ alpha: 0 }, 250).delay(100);
  clearing.once('complete', () => white.destroy()).start();
}
