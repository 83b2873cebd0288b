/** Everything that depends on the number: its strokes, the pipes around it, its cans and its plants. Positions are relative to the scene's centre. */
import type { Point } from '#engine/utils/busEvents';
import { outline, type PathDrawerConfig } from '../tracing/stroke.ts';
import { SKELETON_SCALE } from './config.ts';

export interface NumberRow {
  /** Top left corner of each digit's picture. */
  corners: readonly Point[];
  /** Strokes, in the order and direction in which children learn to write them. */
  strokes: readonly PathDrawerConfig[];
  /** Corners of the pipes: to the first stroke, between strokes, and from the last stroke to the cans. */
  pipes: readonly (readonly Point[])[];
}

/** Parses "x y, x y". */
const points = (text: string): Point[] =>
  text.split(', ').map((point) => {
    const [x, y] = point.split(' ').map(Number);
    return { x: x!, y: y! };
  });
const pen = (path: string, x = 0, y = 0): PathDrawerConfig => outline(path, [x, y], 46);
const loop = (path: string, closing: string): PathDrawerConfig => ({ ...pen(path), closing });
const row = (corners: string, strokes: PathDrawerConfig[], ...pipes: string[]): NumberRow => ({
  corners: points(corners),
  strokes,
  pipes: pipes.map(points),
});

const ONE = 'M-.5,120c99-83,148-120,148-120s1,154,3,416';

export const inletPipe = points('-690 170, -690 20');
export const outletHead: Point = { x: -44, y: -370 };

export const numberRows: Record<number, NumberRow> = {
  1: row('-525 -295', [pen(ONE, -467, -237)], '-690 -117, -519 -117', '-264 179, -110 179, -110 -370'),
  2: row(
    '-508 -288',
    [pen('M-450.5,-123.9C-430,-260 -205,-270 -200,-120C-198,-30 -350,70 -445,174.1H-189.5')],
    '-690 -124, -502 -124',
    '-138 174, -95 174, -95 -370',
  ),
  3: row(
    '-502 -295',
    [pen('M-430.6,-168.2C-385,-265 -225,-260 -225,-140C-225,-75 -275,-45 -330,-42C-260,-42 -210,0 -210,70C-210,205 -400,215 -439.6,83.8')],
    '-690 -168, -482 -168',
    '-492 84, -540 84, -540 250, -110 250, -110 -370',
  ),
  4: row(
    '-577 -320',
    [pen('M80.5.5c-36,106-81,247-81,247h190', -504, -252), pen('M240.5,11.5v428', -509, -262)],
    '-690 -345, -423 -345, -423 -303',
    '-262 -4, -170 -4, -170 -250, -216 -250',
    '-216 178, -100 178, -100 -370',
  ),
  5: row(
    '-551 -288',
    [
      pen('M-450,-186L-464,-55C-370,-115 -235,-75 -235,45C-235,195 -420,215 -488,130.2'),
      { ...pen('M37,.22l231,2', -483, -230), closing: 'M37,.22L33,44' },
    ],
    '-690 -176, -503 -176',
    '-540 130, -604 130, -604 -230, -498 -230',
    '-163 -228, -110 -228, -110 -370',
  ),
  6: row(
    '-592 -297',
    [pen('M-360.5,-239.2C-410,-160 -505,-40 -505,55C-505,130 -450,178 -380,178S-250,125 -250,50C-250,-25 -295,-78 -348.5,-82.2L-400,-74')],
    '-690 -239, -415 -239',
    '-345 -128, -345 -165, -130 -165, -130 -370',
  ),
  7: row('-513 -286', [pen('M0,.5l250,7s-71,171-171,392', -440, -228)], '-690 -227, -492 -227', '-307 171, -100 171, -100 -370'),
  8: row(
    '-528 -318',
    [
      loop(
        'M-285,-234.3C-350,-262 -445,-235 -445,-150C-445,-50 -225,-50 -225,75C-225,215 -462,215 -462,75C-462,-30 -275,-60 -249,-168.3',
        'C-243,-193 -261,-224 -285,-234.3',
      ),
    ],
    '-690 -335, -285 -335, -285 -288',
    '-197 -168, -110 -168, -110 -370',
  ),
  9: row(
    '-538 -322',
    [
      pen(
        'M-202.3,-138.5C-215,-205 -265,-244 -328,-244C-400,-244 -455,-190 -455,-122S-400,-5 -330,-5C-262,-5 -195,-60 -202.3,-138.5C-188,-65 -215,95 -353.3,176.5',
      ),
    ],
    '-690 -330, -116 -330, -116 -139, -150 -139',
    '-353 228, -353 256, -80 256, -80 -370',
  ),
  10: row(
    '-687 -297, -418 -295',
    [
      pen(ONE, -629, -239),
      loop(
        'M-213.2,-236.6C-300,-245 -345,-140 -345,-30C-345,90 -300,178 -230,178C-155,178 -115,85 -115,-30C-115,-110 -130,-175 -166.2,-210.6',
        'C-179,-224 -195,-235 -213.2,-236.6',
      ),
    ],
    '-690 -20, -629 -20, -629 -67',
    '-478 228, -478 256, -412 256, -412 -335, -213 -335, -213 -288',
    '-129 -248, -95 -282, -95 -370',
  ),
};

/** The x of the beds' centre, the width that is planted, and the y of each bed if there are one or two. */
const BEDS = { x: 356, width: 720, one: [150], two: [-14, 200] };

/** Returns the number of plants in each bed. More than five plants need two beds. */
const inBeds = (number: number): number[] => (number > 5 ? [Math.ceil(number / 2), Math.floor(number / 2)] : [number]);
const across = (count: number, { x, y }: Point): Point[] =>
  Array.from({ length: count }, (_, i) => ({ x: x + BEDS.width * ((i + 0.5) / count - 0.5), y }));

export const bedsOf = (number: number): Point[] => (number > 5 ? BEDS.two : BEDS.one).map((y) => ({ x: BEDS.x, y }));
/** Returns a place on the outlet pipe for the can of each plant. */
export const spoutsOf = (number: number): Point[] => across(number, { x: BEDS.x + 30, y: outletHead.y });
export const plantsOf = (number: number): Point[] => bedsOf(number).flatMap((bed, i) => across(inBeds(number)[i]!, bed));

/** Returns the scale of the plants. They are larger when they have more room. */
export const plantScaleOf = (number: number): number => [1.15, 1.1, 1, 0.82, 0.66, 0.74, 0.74, 0.74, 0.62, 0.62][number - 1]!;

/** Returns the scale of the cans. More than five hang so close together that they must be smaller. */
export const canScaleOf = (number: number): number => SKELETON_SCALE * Math.min(1, 5.2 / number);

/** Returns the name of the animation in which the hand shows a stroke. */
export const handClip = (number: number, stroke: number): string => `HAND_${number}${stroke ? '_2' : ''}`;
