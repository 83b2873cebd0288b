import type { Point } from '#engine/utils/busEvents';
import { ScreenUtils } from '#engine/utils/screenUtils';
import { Roller } from '../sortingBase/roller.ts';
import { WINDOW } from './config.ts';

/** A character that can be taken only while it rolls past the window of the tube. */
export class WindowRoller extends Roller {
  private onTouchZone = false;

  override enter(inlet: Point): void {
    super.enter(inlet);
    this.disableDrag();
    this.onTouchZone = false;
  }

  override roll(): void {
    super.roll();
    const x = this.x - ScreenUtils.centerX;
    if (!this.onTouchZone && x > WINDOW.from && x < WINDOW.to) {
      this.onTouchZone = true;
      this.enableDrag();
    } else if (this.onTouchZone && x > WINDOW.to) {
      this.onTouchZone = false;
      this.disableDrag();
    }
  }
}
