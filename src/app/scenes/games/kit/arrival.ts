import type { Pers } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';

/** A character that a finger carries near its goal leaves the finger there, once and for all, and emits "there". */
export function stopNear(pers: Pers, reach: number, goal: () => Point): void {
  pers.on('drag.move', () => {
    if (Utils.vec2.distance(Utils.getWorldPosition(pers), goal()) >= reach) return;
    pers.resetDrag();
    pers.eventMode = 'none';
    pers.emit('there');
  });
}
