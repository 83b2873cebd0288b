import type { Container } from 'pixi.js';
import { Game } from '../game/index.ts';
import { ScreenUtils } from './screenUtils.ts';

type Anchored = Container & { anchor?: { x: number; y: number } };

/** Places display objects by the surface's edges and by each other. */
export const AlignUtils = {
  /** Places an object that stands at (0, 0) at shares of the viewport. */
  alignPercent(object: Container, shareX: number, shareY: number): void {
    const { width, height } = Game.config.viewport;
    const at = object.getGlobalPosition();
    object.position.set(width * shareX - at.x, height * shareY - at.y);
  },

  /**
   * Places an object by its distance from the left and top edges, or from the right and bottom ones where the distance is
   * negative. With `relativeTo` the distances count from that object's edges, or from its centre line where they are 0.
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
