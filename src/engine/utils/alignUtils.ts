import type { Container } from 'pixi.js';
import { Game } from '../game/index.ts';
import { ScreenUtils } from './screenUtils.ts';

type Anchored = Container & { anchor?: { x: number; y: number } };

/** Positions display objects relative to the screen's edges or to each other. */
export const AlignUtils = {
  /** Places an object at fractions of the viewport's width and height. The object must be at (0, 0). */
  alignPercent(object: Container, shareX: number, shareY: number): void {
    const { width, height } = Game.config.viewport;
    const at = object.getGlobalPosition();
    object.position.set(width * shareX - at.x, height * shareY - at.y);
  },

  /**
   * Places an object at a distance from the left and top edges of the screen, or from the right and bottom edges if the distance
   * is negative. With `relativeTo`, the distances are measured from the edges of that object, which must be centred on its origin,
   * or from the origin itself if they are 0.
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
