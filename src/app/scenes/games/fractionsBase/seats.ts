/** Positions of the guests, who hover around the pizza. Each has its head above its plate. */
import { ASIDE, type PlateWay, type Serving } from '../fractionsBase/config.ts';
import type { Pair } from '../fractionsBase/tables.ts';

/** The glass dome over a guest's head. `y` is relative to the centre of the plate. */
export const DOME = { y: -165, radius: 116 };

/** Positions of the plates to the right of the pizza on the narrowest screen, by the number of plates on this side. */
// biome-ignore format: a table
const BESIDE: Readonly<Record<number, readonly Pair[]>> = {
  2: [[620, -200], [620, 350]],
  3: [[570, -290], [735, 100], [530, 500]],
  4: [[480, -400], [740, -90], [750, 350], [460, 560]],
  5: [[470, -410], [800, -320], [660, 110], [800, 540], [470, 560]],
};

/** Positions of the plates if there are only two or three guests. All of them are to the right of the pizza. */
// biome-ignore format: a table
const FEW: Readonly<Record<number, readonly Pair[]>> = {
  2: [[520, -160], [520, 340]],
  3: [[420, -220], [640, 120], [390, 440]],
};

const SCALES: Readonly<Record<number, number>> = { 2: 1, 3: 0.9, 4: 0.9, 5: 0.8, 6: 0.8 };
const SMALLEST = 0.75;
const NARROWEST = 1440;
/** Fraction of the extra width of a wider screen that is added between the pizza and the guests on each side. */
const SPREAD = 0.14;
const OUTSIDE = 200;
/** Distance of the slice's tip above the centre of the plate, by the number of guests. The slice points at the guest's mouth. */
const TIPS: Readonly<Record<number, number>> = { 2: 45, 3: 85, 4: 112 };
const TIP = 128;

export const tableFor = (count: number): { pizzaX: number; scale: number } => ({
  pizzaX: FEW[count] ? -ASIDE : 0,
  scale: SCALES[count] ?? SMALLEST,
});

export function layPlates(count: number, width: number): PlateWay[] {
  const { scale } = tableFor(count);
  const seats = FEW[count] ?? [...BESIDE[Math.ceil(count / 2)]!, ...BESIDE[Math.floor(count / 2)]!.map(([x, y]): Pair => [-x, y])];
  const piece = { angle: 180 - 180 / count, pos: { x: 0, y: -(TIPS[count] ?? TIP) } };
  return seats.map(([x, y]) => {
    const side = Math.sign(x);
    const start = { x: side * (width / 2 / scale + OUTSIDE), y };
    return { start, rest: { x: x + side * SPREAD * (width - NARROWEST), y }, exit: start, handAngle: 0, piece };
  });
}

export const serving: Serving = {
  hands: ['pizza2_hand', 'pizza2_hand_1', 'pizza2_hand_2', 'pizza2_hand_3', 'pizza2_hand_4'],
  anchor: { x: 0.5, y: 0.65 },
  tableFor,
  layPlates,
};
