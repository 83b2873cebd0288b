/** Positions and scales that depend on the number of slices into which the pizza is cut, from 2 to 10. */
import type { Point } from '#engine/utils/busEvents';

export type Pair = readonly [x: number, y: number];

export const pointOf = ([x, y]: Pair): Point => ({ x, y });

/**
 * Position of a slice's tip after the cut along its first edge, and after the cut along its second, relative to the centre of the pizza. The keys are
 * the directions of the first edge, in degrees.
 */
export const cuttingPieceMask: Readonly<Record<number, { first: Pair; second: Pair }>> = {
  0: { first: [8, 5], second: [10, -5] },
  36: { first: [5, 15], second: [20, -5] },
  40: { first: [5, 15], second: [20, -5] },
  45: { first: [5, 10], second: [20, -5] },
  51: { first: [5, 10], second: [15, 0] },
  60: { first: [5, 10], second: [15, 5] },
  72: { first: [5, 10], second: [20, 5] },
  80: { first: [5, 10], second: [20, 10] },
  90: { first: [-8, 10], second: [15, 10] },
  102: { first: [-8, 10], second: [10, 15] },
  108: { first: [8, 12], second: [15, 15] },
  120: { first: [-8, 5], second: [10, 20] },
  135: { first: [-8, 5], second: [5, 20] },
  144: { first: [-8, 10], second: [5, 20] },
  153: { first: [-8, 15], second: [-3, 20] },
  160: { first: [-8, 15], second: [-3, 25] },
  180: { first: [-8, -5], second: [-8, 18] },
  200: { first: [-10, -5], second: [-15, 18] },
  204: { first: [-10, -5], second: [-15, 15] },
  216: { first: [-10, -5], second: [-10, 5] },
  225: { first: [-10, 0], second: [-20, 10] },
  240: { first: [-10, -5], second: [-10, 8] },
  252: { first: [-10, -5], second: [-20, -2] },
  255: { first: [-10, -5], second: [-15, 0] },
  270: { first: [-10, -5], second: [-10, 0] },
  280: { first: [-10, -10], second: [-20, -8] },
  288: { first: [-8, -10], second: [-15, -3] },
  300: { first: [-8, -10], second: [-8, 0] },
  306: { first: [-8, -10], second: [-8, 0] },
  315: { first: [-8, -10], second: [-8, 0] },
  320: { first: [-8, -15], second: [-8, 0] },
  324: { first: [-8, -10], second: [-8, 0] },
};

/** Scale of the written fraction under a slice, by the number of slices into which the pizza is cut. */
export const textFinalScale: Readonly<Record<number, number>> = {
  2: 0.65,
  3: 0.65,
  4: 0.6,
  5: 0.55,
  6: 0.5,
  7: 0.5,
  8: 0.5,
  9: 0.5,
  10: 0.45,
};
/** Scale of a slice on its plate, by the number of slices into which the pizza is cut. */
export const piecesScale: Readonly<Record<number, number>> = { 2: 0.3, 3: 0.45, 4: 0.5, 5: 0.55, 6: 0.6, 7: 0.6, 8: 0.6, 9: 0.6, 10: 0.6 };
