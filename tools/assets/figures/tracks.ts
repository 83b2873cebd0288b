/** Movements that take two channels of a part at once. */
import type { Point } from '../drawing/path.ts';
import { type Key, type Moves, move, swing, together } from './motion.ts';

/** Changes a part's size by these keys. */
export const sized = (part: string, keys: string): Moves => move({ [`${part}.wide`]: keys, [`${part}.high`]: keys });

/** A part's size swings so many times between two factors. */
export const pulse = (part: string, from: number, to: number, times: number, large: number, small = 1): Moves =>
  together(...['wide', 'high'].map((way) => swing(`${part}.${way}`, from, to, times, large, small, 1)));

/** Moves a part from point to point, each at its time, counted from where it rests. */
export function travel(part: string, stops: readonly (readonly [time: number, at: Point])[]): Moves {
  const along = (axis: 0 | 1) => stops.map(([time, at]): Key => [time, at[axis], 'line']);
  return { move: { [`${part}.x`]: along(0), [`${part}.y`]: along(1) } };
}
