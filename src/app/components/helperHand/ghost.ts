import { type Container, Graphics, type Sprite } from 'pixi.js';
import type { Rect } from '#engine/draftBuilder/rect';
import { releaseBaked } from '#engine/utils/bakedTextures';
import type { Point } from '#engine/utils/busEvents';
import { ImageUtils } from '#engine/utils/imageUtils';
import { Utils } from '#engine/utils/utils';

export interface GhostOptions {
  /** Object to copy. */
  target?: Container;
  alpha?: number;
  flipY?: boolean;
  noScale?: boolean;
  noPivot?: boolean;
  /** Position of the copy, relative to the hand. By default, the copy covers the target. */
  at?: Point;
}

/** Returns a snapshot that covers the target. `from` is the position of the container to which the caller adds the snapshot. */
export function bakeGhost(target: Container, from: Point, { flipY, noScale, noPivot, at }: GhostOptions): Sprite {
  const ghost = ImageUtils.snapshot(target);
  const { texture } = ghost;
  ghost.once('destroyed', () => releaseBaked(texture));
  const position = Utils.getWorldPosition(target);
  const scale = Utils.getWorldScale(target);
  const { minX, minY } = target.getLocalBounds();
  ghost.position.set(position.x - from.x + minX * scale.x, position.y - from.y + minY * scale.y);
  if (!noScale) ghost.scale.copyFrom(scale);
  if (!noPivot) ghost.pivot.copyFrom(target.pivot);
  if (flipY) ghost.scale.y *= -1;
  if (at) ghost.position.copyFrom(at);
  return ghost;
}

/**
 * Returns a copy of the target's mask, which stays in place while the snapshot moves. Returns undefined if the mask is not a rectangle that
 * `DraftBuilder` has created.
 */
export function bakeMask(target: Container): Graphics | undefined {
  const mask = Utils.getWorldMask(target) as (Container & { model?: { rect?: Rect } }) | null;
  const rect = mask?.model?.rect;
  if (!mask || !rect) return undefined;
  return new Graphics({ position: Utils.getWorldPosition(mask), scale: Utils.getWorldScale(mask) })
    .rect(rect.x, rect.y, rect.w, rect.h)
    .fill(0x000000);
}
