import { ScreenUtils } from '#engine/utils/screenUtils';
import type { Room } from '#kit/cast/figures';
import { FLOOR } from './measures.ts';

/** What a vehicle needs between the screen's left edge and the station. */
const PARKING = 950;

/** Where things stand on this screen, seen from its middle: the station as far to the right as it is whole, the vehicle beside it. */
export function layout() {
  const { centerX, centerY } = ScreenUtils;
  const scale = centerX / centerY < 1.4 ? 0.9 : 1;
  const edge = centerX / scale;
  const station = Math.max(PARKING - FLOOR.wall - edge, edge - FLOOR.right);
  return { scale, edge, station, parking: (station + FLOOR.wall - edge) / 2 - 14 };
}

/** In one row there is room for so many. */
const ROW = 5;

export const columnsOf = (count: number): number => (count > ROW ? Math.ceil(count / 2) : count);

/** The room of each passenger, where the fullest floor has room for all. */
export function roomFor(crowds: readonly number[]): Room {
  const { edge, station } = layout();
  const width = Math.min(FLOOR.width, edge - station - FLOOR.left - 20);
  const w = Math.min(170, width / Math.max(...crowds.map(columnsOf)));
  return { w, h: Math.max(...crowds) > ROW ? 128 : 180 };
}
