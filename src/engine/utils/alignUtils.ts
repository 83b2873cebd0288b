import type { Container } from 'pixi.js';
import { Game } from '../game/index.ts';
import { ScreenUtils } from './screenUtils.ts';

type Anchored = Container & { anchor?: { x: number; y: number } };

/** Positions display objects relative to the screen's edges or to each other. */
export const AlignUtils = {
  /**
   * Places an object at fractions of the viewport's width and height. Before the call, the object's position must be (0, 0), because its place on the
   * stage is used as that of its parent.
   */
  alignPercent(object: Container, shareX: number, shareY: number): void {
    const { width, height } = Game.config.viewport;
    const at = object.getGlobalPosition();
    object.position.set(width * shareX - at.x, height * shareY - at.y);
  },

  /**
   * Places an object `x` pixels from the left edge of the screen and `y` pixels from the top edge. Negative distances are measured from the right and
   * bottom edges. With `relativeTo`, the object is placed next to that object instead: `x` pixels to the right of its right edge, or, if `x` is
   * negative, to the left of its left edge. If `x` is 0, both have the same x. `y` works in the same way. The origin of `relativeTo` must be its
   * centre.
   */
  alignPx(object: Container, x: number, y: number, relativeTo?: Anchored): void {
    if (relativeTo) {
      const from = relativeTo.getGlobalPosition();
      const at = object.getGlobalPosition();
      from.x += Math.sign(x) * (relativeTo.anchor?.x ?? 0) * relativeTo.width;
      from.y += Math.sign(y) * (relativeTo.anchor?.y ?? 0) * relativeTo.height;
      object.position.set(from.x - at.x + x, from.y - at.y + y);
      return;
    }
    object.position.set(0, 0);
    const at = object.getGlobalPosition();
    object.position.set((x < 0 ? ScreenUtils.toX() : 0) + x - at.x, (y < 0 ? ScreenUtils.toY() : 0) + y - at.y);
  },
};
