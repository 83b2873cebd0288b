import { Game } from '../game/index.ts';
import type { Edge } from '../platform/phoneBridge.ts';
import type { Point } from './busEvents.ts';

/** Places on the surface on which every scene is laid out. */
export const ScreenUtils = {
  toX: (share = 1): number => Game.config.scene.width * share,
  toY: (share = 1): number => Game.config.scene.height * share,
  get centerX(): number {
    return ScreenUtils.toX(0.5);
  },
  get centerY(): number {
    return ScreenUtils.toY(0.5);
  },
  /** Where the scene begins in the viewport: they are the same. */
  sceneOffset: (): Point => ({ x: 0, y: 0 }),
  /** How far notches and bars of the phone reach into the screen. */
  getSafeAreaOffsetInPixels(edge: Edge = 'bottom'): number {
    if (!Game.device.isIOS) return 0;
    return Math.trunc(Game.config.viewport.screenSize.scale ?? 0) * Game.device.getSafeAreaSize(edge);
  },
};
