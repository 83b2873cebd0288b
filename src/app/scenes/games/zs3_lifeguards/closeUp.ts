import type { Container } from 'pixi.js';
import type { Scope } from '#engine/scene';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { CameraController } from '#kit/motion/camera';
import { CLOSE_UP } from './config.ts';

/** Camera that zooms in while the helicopter visits a group. */
export class CloseUp {
  private readonly camera: CameraController;

  constructor(scope: Scope, view: Container) {
    this.camera = new CameraController(scope, view, { defaultPos: view.position.clone(), defaultScale: 1 });
  }

  begin(): void {
    this.camera.zoom(CLOSE_UP.zoom);
    this.lookAt(ScreenUtils.centerY);
  }

  /**
   * Moves the view so that it shows both the helicopter, which is at height `y`, and the group below it. The view never goes above the top of the
   * scene.
   */
  lookAt(y: number): void {
    const { centerX, centerY } = ScreenUtils;
    const { zoom, lift, aside } = CLOSE_UP;
    this.camera.move(centerX + aside, Math.min(centerY * zoom, centerY - lift + (centerY - y) * zoom));
  }

  end(): void {
    this.camera.defaultPos(CLOSE_UP.backMs);
  }
}
