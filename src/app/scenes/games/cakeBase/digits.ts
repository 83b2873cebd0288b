/** Everything that depends on the number: its outline, and the places of its picture, its candles and its decorations. */
import type { Point } from '#engine/utils/busEvents';
import { outline, type PathDrawerConfig } from '../tracing/stroke.ts';

/** Strokes in the order and direction in which children learn to write them. */
// biome-ignore format: a row for each number
export const NumberCakePaths: Record<number, PathDrawerConfig> = {
  1: outline('M195.21,160.55c0,0,128.31-86.91,186.17-137.06c-6.69,74.06-12.34,891-12.34,891', [-220, -290], 42, 0.63),
  2: outline('M116.59,186.2C160,40 520,20 530,250C535,420 260,620 120,841.82H561.03', [-240, -330], 40, 0.7),
  3: outline('M159.54,146.31C240,20 530,30 530,240C530,370 420,430 290,435C450,435 560,510 560,650C560,900 230,920 132.99,750.67', [-233, -295], 40, 0.65),
  4: outline('M212.19,71.79L120,588.24H548.82M548.83,74.47V852.02', [-230, -265], 40, 0.63),
  5: outline('M129.83,71.13L112,430C260,290 580,350 580,610C580,910 230,950 114.44,789.45M129.83,71.13L523.24,69.4', [-190, -285], 42, 0.57),
  6: outline('M386.1,66.58C220,190 95,400 95,620C95,780 200,875 340,875C480,875 585,775 585,635C585,490 480,400 345,400C240,400 140,455 100.06,544.53', [-180, -270], 42, 0.5),
  7: outline('M68.12,74.54l547.71,5.4c-2.07,5.48-138.54,133.2-246.54,366.94c-20.83,42.43-129.66,254.06-177.23,406.29', [-175, -230], 36, 0.5),
  8: outline('M136.79,183.32C115,330 250,395 345,440S585,550 585,680S470,875 345,875S105,810 105,680S250,485 345,440S560,340 555,210S440,55 345,55S150,95 136.79,183.32', [-190, -270], 36, 0.55),
  9: outline('M576.58,248.63C560,120 460,55 340,55C200,55 100,155 100,290C100,420 200,515 335,515C470,515 576,410 580,275C600,620 520,920 143.22,862.24', [-170, -250], 36, 0.5),
  10: outline('M14.39,273.43L128,168L125.44,759.42M433.19,174.13C340,185 285,310 285,465S350,760 470,760S655,620 655,465S570,160 433.19,174.13', [-220, -310], 36, 0.64),
};

/** Picture of the groove in which the child writes the number: its position relative to the centre of the cake, and its scale. */
export const HINTS: Record<number, { pos: readonly [number, number]; scale: number }> = {
  1: { pos: [-38, 3], scale: 0.49 },
  2: { pos: [0, -7], scale: 0.53 },
  3: { pos: [-6, 4], scale: 0.5 },
  4: { pos: [-14, 20], scale: 0.48 },
  5: { pos: [4, -16], scale: 0.435 },
  6: { pos: [-10, -35], scale: 0.393 },
  7: { pos: [-8, -5], scale: 0.376 },
  8: { pos: [0, -14], scale: 0.422 },
  9: { pos: [0, -20], scale: 0.385 },
  10: { pos: [0, -15], scale: 0.49 },
};

/**
 * For each number on the cake: the scale of its candles or decorations, and the list of their places. Each place is written as "x y" or "x y angle".
 */
type Spots = Record<number, [scale: number, spots: string]>;

// biome-ignore format: a row for each number
const CANDLES: Spots = {
  1: [1.2, '357 79'],
  2: [1, '-447 256, 459 -209'],
  3: [1, '-506 -66, 381.4 -415.2, 371.2 363.8'],
  4: [1, '-377 -341.3, 381 -378, 357 342, -377 341'],
  5: [0.77, '-378 -437, 362.2 -483.2, 441.9 196, -466.7 257.3, -360 43'],
  6: [0.77, '-258.5 -498.5, 272.7 -518.5, 525.3 -8, 267 433, -272 418, -539.3 -9.9'],
  7: [0.77, '-473 -292, 3 -502, 455 -325, 306.5 69.3, 152.5 427.5, -225 438, -315.4 72'],
  8: [0.77, '-355 -476, 329 -500, -510 -292, 509.4 -295.8, -370.4 -61.8, 313.8 -83.2, -468 257, 452 262'],
  9: [0.6, '-448 -419, 431.7 -449.1, -572.6 48.4, -390.6 57.8, 382.1 18.9, 525.5 29.8, -353 403, 28 533, 333.2 397'],
  10: [0.6, '-431 -439, -136.8 -572.2, 197.2 -584.8, 493.3 -399.1, 568 -28, 438 302, 101 527, -283 452, -444 255, -560 -56'],
};

// biome-ignore format: a row for each number
const PIECES: Spots = {
  1: [1.35, '-368.4 175.8 30'],
  2: [1.1, '-451 -200 323.7, 390 109 27.3'],
  3: [1, '-436 250 107, -359 -370 30, 464 -91 265'],
  4: [1.1, '-498 -46 85, -16 -521 0, 490 -40 270, -124 393 175'],
  5: [0.86, '-486 -180 50, -9 -569 0, 434.7 -202 305, 285 454 218, -272 437 135'],
  6: [0.88, '-447 227 120, -421.6 -320.7 60, 1.4 -533.5 0, 425.1 -280.7 300, 444 246.1 240, -7.1 479.7 180'],
  7: [0.95, '-268.7 -489.1 0, 245.8 -477.1 0, -525 -29.1 0, -170 -103 0, 434 1 0, -376 362.4 0, 376.6 337 0'],
  8: [0.84, '-139.7 -533.1 23, 117 -535 352, -541 -63 53, 494 -71 327, -352 400 120, -127 478 150, 84 496 212, 310 405.6 240'],
  9: [0.86, '-175 457 143, -476.8 273 113, -491 -206 55, -290.2 -497.8 38, -1.8 -551.6 3, 261.9 -485.4 330, 466 -217 310, 463.8 231 230, 164.3 459 208'],
  10: [0.7, '-378 417 55, -539 122 21, -480 -268 350, -249 -479 318, 43 -527 285, 358 -462 234, 474 -201 207, 542 147 180, 330 405 133, -1 487 98'],
};

/** A place on the cake, relative to its centre. */
export interface Spot extends Point {
  scale: number;
  angle: number;
}

/** Radius of the area inside the cake's piping. */
export const ICING = 405;
/** Radius of a decoration with a scale of 1. */
export const DECORATION = 61;

const onCake =
  (table: Spots, shift: Point) =>
  (number: number): Spot[] => {
    const [scale, spots] = table[number]!;
    return spots.split(', ').map((spot) => {
      const [x, y, turn = 0] = spot.split(' ').map(Number);
      return { x: 0.641 * x! + shift.x, y: 0.641 * y! + shift.y, scale, angle: -turn };
    });
  };

export const candleSpots = onCake(CANDLES, { x: -10, y: 32 });
const decorationSpots = onCake(PIECES, { x: -13, y: -6 });

/** Returns the places of the decorations. Those that would lie on the piping are moved towards the centre. */
export const pieceSpots = (number: number): Spot[] =>
  decorationSpots(number).map((spot) => {
    const share = Math.min(1, (ICING - DECORATION * spot.scale) / Math.hypot(spot.x, spot.y));
    return { ...spot, x: share * spot.x, y: share * spot.y };
  });
