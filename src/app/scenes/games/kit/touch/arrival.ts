import type { Pers } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';
import { isNear } from './near.ts';

/** A character that a finger carries near its goal leaves the finger there, once and for all, and emits "there". It may have no goal yet. */
export function stopNear(pers: Pers, reach: number, goal: () => Point | undefined): void {
  pers.on('drag.move', () => {
    const at = goal();
    if (!at || !isNear(pers, at, reach)) return;
    pers.resetDrag();
    pers.eventMode = 'none';
    pers.emit('there');
  });
}
