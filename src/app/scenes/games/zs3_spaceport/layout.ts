import { ScreenUtils } from '#engine/utils/screenUtils';
import type { Room } from '#kit/cast/figures';
import { clamp } from '#kit/geometry';
import { FLOOR } from './measures.ts';

/** Width that a vehicle needs between the left edge of the screen and the station. */
const PARKING = 950;

/** The smallest scale of the scene. Where it is still too wide, the screen cuts off the doors of the station. */
const LEAST_SCALE = 0.9;

/** Returns positions relative to the centre of the screen. The station is at the right edge, or further right if the vehicle needs the room. */
export function layout() {
  const scale = clamp(ScreenUtils.toX() / (PARKING + FLOOR.right - FLOOR.wall), LEAST_SCALE, 1);
  const edge = ScreenUtils.centerX / scale;
  const station = Math.max(PARKING - FLOOR.wall - edge, edge - FLOOR.right);
  return { scale, edge, station, parking: (station + FLOOR.wall - edge) / 2 - 14 };
}

/** Largest number of characters in one row. */
const ROW = 5;

export const columnsOf = (count: number): number => (count > ROW ? Math.ceil(count / 2) : count);

/** Returns the size of each passenger. It is the same on every floor, and small enough for the largest crowd. */
export function roomFor(crowds: readonly number[]): Room {
  const { edge, station } = layout();
  const width = Math.min(FLOOR.width, edge - station - FLOOR.left - 20);
  const w = Math.min(170, width / Math.max(...crowds.map(columnsOf)));
  return { w, h: Math.max(...crowds) > ROW ? 128 : 180 };
}
