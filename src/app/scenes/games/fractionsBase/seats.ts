/** Positions of the guests, who hover around the pizza. Each has its head above its plate. */
import type { Point } from '#engine/utils/busEvents';
import { ASIDE } from './config.ts';
import type { Pair } from './tables.ts';

export interface Seat {
  /** Where the plate comes from, out of sight. `start` and `rest` are relative to the centre of the screen, before the table is scaled. */
  start: Point;
  /** Where the plate waits for its slice. */
  rest: Point;
  /** How a slice lies on the plate: the direction of its first edge, and the position of its tip relative to the plate's centre. */
  piece: { angle: number; pos: Point };
}

/**
 * Where the centre of the plate lies in the picture of a guest, as fractions of the picture's width and height. It is below the picture, which has nothing
 * that the plate would hide.
 */
export const PLATE_IN_GUEST = { x: 0.5, y: 1.13 };

/** Positions of the plates to the right of the pizza on the narrowest screen, by the number of plates on this side. */
// biome-ignore format: a table
const BESIDE: Readonly<Record<number, readonly Pair[]>> = {
  2: [[625, -175], [625, 420]],
  3: [[580, -280], [785, 150], [545, 545]],
  4: [[585, -300], [845, 45], [850, 575], [530, 585]],
  5: [[516, -413], [840, -340], [658, 140], [844, 622], [509, 622]],
};

/** Positions of the plates if there are only two or three guests. All of them are to the right of the pizza. */
// biome-ignore format: a table
const FEW: Readonly<Record<number, readonly Pair[]>> = {
  2: [[480, -150], [480, 360]],
  3: [[402, -243], [657, 98], [394, 447]],
};

const SCALES: Readonly<Record<number, number>> = { 2: 1, 3: 0.87, 4: 0.9, 5: 0.75, 6: 0.75, 7: 0.7, 8: 0.7 };
const SMALLEST = 0.67;
const NARROWEST = 1440;
/** How far the guests move apart on a wider screen. With 0, they would not move, and with 1, they would move in proportion to the screen's width. */
const SPREAD = 0.4;
const OUTSIDE = 200;
/** Distance of the slice's tip above the centre of the plate, by the number of guests. The slice points at the guest's mouth. */
const TIPS: Readonly<Record<number, number>> = { 2: 45, 3: 85, 4: 112 };
const TIP = 128;

/** Returns the x of the pizza and the scale of the whole table that make room for this number of guests. */
export const tableFor = (count: number): { pizzaX: number; scale: number } => ({
  pizzaX: FEW[count] ? -ASIDE : 0,
  scale: SCALES[count] ?? SMALLEST,
});

export function seatsFor(count: number, width: number): Seat[] {
  const { scale } = tableFor(count);
  const seats = FEW[count] ?? [...BESIDE[Math.ceil(count / 2)]!, ...BESIDE[Math.floor(count / 2)]!.map(([x, y]): Pair => [-x, y])];
  const piece = { angle: 180 - 180 / count, pos: { x: 0, y: -(TIPS[count] ?? TIP) } };
  const stretch = 1 + SPREAD * (width / NARROWEST - 1);
  return seats.map(([x, y]) => ({ start: { x: Math.sign(x) * (width / 2 / scale + OUTSIDE), y }, rest: { x: x * stretch, y }, piece }));
}
