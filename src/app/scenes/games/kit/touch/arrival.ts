import type { Pers } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';
import { Utils } from '#engine/utils/utils';

/** A character that a finger carries near its goal leaves the finger there, once and for all, and emits "there". It may have no goal yet. */
export function stopNear(pers: Pers, reach: number, goal: () => Point | undefined): void {
  pers.on('drag.move', () => {
    const at = goal();
    if (!at || Utils.vec2.distance(Utils.getWorldPosition(pers), at) >= reach) return;
    pers.resetDrag();
    pers.eventMode = 'none';
    pers.emit('there');
  });
}
