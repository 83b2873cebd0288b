/** All that depends on the number: how it is written, the pipes around it, its cans and its plants. Places are seen from the camera's middle. */
import type { Point } from '#engine/utils/busEvents';
import { outline, type PathDrawerConfig } from '../tracing/stroke.ts';

export interface NumberRow {
  /** The upper left corner of each digit's picture. */
  corners: readonly Point[];
  /** In the order and direction in which children learn to write them. */
  strokes: readonly PathDrawerConfig[];
  /** From the tap's pipe to the first stroke, from stroke to stroke, and from the last one to the cans' pipe. */
  pipes: readonly (readonly Point[])[];
}

/** "x y, x y" */
const points = (text: string): Point[] =>
  text.split(', ').map((point) => {
    const [x, y] = point.split(' ').map(Number);
    return { x: x!, y: y! };
  });
const pen = (path: string, x = 0, y = 0) => outline(path, [x, y], 46);
const row = (corners: string, strokes: PathDrawerConfig[], ...pipes: string[]): NumberRow => ({
  corners: points(corners),
  strokes,
  pipes: pipes.map(points),
});

const ONE = 'M-.5,120c99-83,148-120,148-120s1,154,3,416';

export const inletPipe = points('-609 235, -677 235, -677 92');
export const outletHead: Point = { x: -25, y: -400 };

export const numberRows: Record<number, NumberRow> = {
  1: row(
    '-517 -287',
    [pen(ONE, -467, -237)],
    '-677 35, -436 35, -436 179, -540 179, -540 -43, -504 -79',
    '-317 228, -317 270, -125 270, -125 29, -200 29, -200 -209, -125 -209, -125 -326, -671 -326, -671 -209, -590 -209, -590 -400',
  ),
  2: row(
    '-500 -280',
    [pen('M-450.5,-123.9C-430,-260 -205,-270 -200,-120C-198,-30 -350,70 -445,174.1H-189.5')],
    '-677 -190, -590 -190, -590 -30, -540 -30, -486 -86',
    '-140 174, -95 174, -95 -320, -300 -320, -300 -400',
  ),
  3: row(
    '-494 -287',
    [pen('M-430.6,-168.2C-385,-265 -225,-260 -225,-140C-225,-75 -275,-45 -330,-42C-260,-42 -210,0 -210,70C-210,205 -400,215 -439.6,83.8')],
    '-677 -60, -536 -60, -466 -132',
    '-488 84, -530 84, -530 270, -110 270, -110 -320, -300 -320, -300 -400',
  ),
  4: row(
    '-569 -312',
    [pen('M80.5.5c-36,106-81,247-81,247h161', -504, -252), pen('M240.5,11.5v428', -509, -262)],
    '-677 -190, -517 -361, -423 -361, -423 -300',
    '-344 -54, -344 -361, -268 -361, -268 -300',
    '-268 227, -268 270, -160 270, -160 -160, -90 -160, -90 -231, -160 -231, -160 -400',
  ),
  5: row(
    '-543 -280',
    [pen('M-453,-157.8L-464,-55C-370,-115 -235,-75 -235,45C-235,195 -420,215 -488,130.2'), pen('M37,.22l231,2', -483, -230)],
    '-677 -158, -505 -158',
    '-524 96, -585 35, -585 -230, -496 -230',
    '-166 -228, -110 -228, -110 -400',
  ),
  6: row(
    '-584 -289',
    [pen('M-360.5,-239.2C-410,-160 -505,-40 -505,55C-505,130 -450,178 -380,178S-250,125 -250,50C-250,-25 -295,-78 -348.5,-82.2L-400,-74')],
    '-677 -345, -360 -345, -360 -288',
    '-345 -128, -345 -170, -130 -170, -130 -400',
  ),
  7: row(
    '-505 -278',
    [pen('M0,.5l250,7s-71,171-171,392', -440, -228)],
    '-677 -40, -580 -40, -580 -227, -489 -227',
    '-361 221, -361 275, -110 275, -110 -320, -300 -320, -300 -400',
  ),
  8: row(
    '-520 -310',
    [pen('M-285,-234.3C-350,-262 -445,-235 -445,-150C-445,-50 -225,-50 -225,75C-225,215 -462,215 -462,75C-462,-30 -275,-60 -249,-168.3')],
    '-677 -340, -285 -340, -285 -284',
    '-199 -168, -110 -168, -110 -400',
  ),
  9: row(
    '-530 -314',
    [
      pen(
        'M-202.3,-138.5C-215,-205 -265,-244 -328,-244C-400,-244 -455,-190 -455,-122S-400,-5 -330,-5C-280,-5 -225,-30 -202,-85C-210,30 -270,140 -353.3,176.5',
      ),
    ],
    '-677 -335, -100 -335, -100 -139, -152 -139',
    '-403 177, -535 177, -535 -400',
  ),
  10: row(
    '-679 -289, -410 -287',
    [
      pen(ONE, -629, -239),
      pen(
        'M-213.2,-236.6C-300,-245 -345,-140 -345,-30C-345,90 -300,178 -230,178C-155,178 -115,85 -115,-30C-115,-110 -130,-175 -166.2,-210.6',
      ),
    ],
    '-677 -40, -662 -80',
    '-478 226, -478 270, -412 270, -412 -340, -213 -340, -213 -286',
    '-132 -246, -95 -284, -95 -400',
  ),
};

/** So many things side by side over the bed: plants stand 20 to the right of these, cans hang 40 to the right. */
const ACROSS = [[337], [156, 518], [105, 337, 570], [0, 225, 450, 675], [0, 168, 337, 506, 675]];
export const SECOND_BED_Y = 213;

/** More than five plants need the second bed too. */
const inFirstBed = (number: number): number => (number > 5 ? Math.ceil(number / 2) : number);
const across = (count: number, shift: number, y: number): Point[] => (ACROSS[count - 1] ?? []).map((x) => ({ x: x + shift, y }));

export const spoutsOf = (number: number): Point[] => across(inFirstBed(number), 40, outletHead.y);
export const plantsOf = (number: number): Point[] => [
  ...across(inFirstBed(number), 20, 0),
  ...across(number - inFirstBed(number), 20, SECOND_BED_Y),
];

/** The animation in which the hand shows a stroke. */
export const handClip = (number: number, stroke: number): string => `HAND_${number}${stroke ? '_2' : ''}`;
