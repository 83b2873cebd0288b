/** Movements that change two channels of a part at once. */
import type { Point } from '../drawing/path.ts';
import { type Key, type Moves, move, swing, together } from './motion.ts';

/** Changes a part's scale. The keys are written as for `move`. */
export const sized = (part: string, keys: string): Moves => move({ [`${part}.wide`]: keys, [`${part}.high`]: keys });

/** Swings a part's scale `times` times between two factors. */
export const pulse = (part: string, from: number, to: number, times: number, large: number, small = 1): Moves =>
  together(...['wide', 'high'].map((way) => swing(`${part}.${way}`, from, to, times, large, small, 1)));

/** Moves a part from point to point. The points are relative to its resting position. */
export function travel(part: string, stops: readonly (readonly [time: number, at: Point])[]): Moves {
  const along = (axis: 0 | 1) => stops.map(([time, at]): Key => [time, at[axis], 'line']);
  return { move: { [`${part}.x`]: along(0), [`${part}.y`]: along(1) } };
}
