import type { Pers } from '#components/pers/pers';
import type { Point } from '#engine/utils/busEvents';
import { isNear } from './near.ts';

/**
 * Ends the drag as soon as the character is within `reach` pixels of its goal. The character then emits "there" and can no longer be dragged. `goal`
 * returns undefined while there is no goal.
 */
export function stopNear(pers: Pers, reach: number, goal: () => Point | undefined): void {
  pers.on('drag.move', () => {
    const at = goal();
    if (!at || !isNear(pers, at, reach)) return;
    pers.resetDrag();
    pers.eventMode = 'none';
    pers.emit('there');
  });
}
