import { Game } from '../game/index.ts';
import type { Edge } from '../platform/phoneBridge.ts';
import type { Point } from './busEvents.ts';

/** Converts fractions of the scene's size to positions in the scene. */
export const ScreenUtils = {
  toX: (share = 1): number => Game.config.scene.width * share,
  toY: (share = 1): number => Game.config.scene.height * share,
  get centerX(): number {
    return ScreenUtils.toX(0.5);
  },
  get centerY(): number {
    return ScreenUtils.toY(0.5);
  },
  /** Offset of the scene in the viewport. It is always 0, because both have the same size. */
  sceneOffset: (): Point => ({ x: 0, y: 0 }),
  /** Returns how far a notch or system bar reaches into the screen. Returns 0 on all systems except iOS. */
  getSafeAreaOffsetInPixels(edge: Edge = 'bottom'): number {
    if (!Game.device.isIOS) return 0;
    return Math.trunc(Game.config.viewport.screenSize.scale ?? 0) * Game.device.getSafeAreaSize(edge);
  },
};
