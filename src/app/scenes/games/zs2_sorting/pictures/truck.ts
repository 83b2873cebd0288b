import { driversSeat } from '#components/friend/driversSeat';
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { type Clip, clip, type Moves, move } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { lurch, rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { board } from '../../sortingBase/pictures/board.ts';

/** Radius of the wheels. */
const WHEEL = 52;
/** The y of the axles. The truck stands on y = 0. */
const AXLE = -WHEEL;

/** The x of the front end and of the back end of the open load area, which is behind the cab. */
const [FRONT, TAIL] = [0, 396];
const [MIDDLE, LENGTH] = [(FRONT + TAIL) / 2, TAIL - FRONT];
const RAIL = -178;
/** The board on the side of the truck, with a picture of the character that belongs there. */
const BOARD = { x: 128, y: -102, size: 184 };

const driver = driversSeat([-104, -180], 0.215);
const seat = (i: number): Part => ({ name: `food${i + 1}`, at: [MIDDLE + (i - 1) * 130, RAIL - 70], on: 'frame' });

/** Everything behind the driver and the load. */
const inside: Shape[] = [
  { d: box(MIDDLE, RAIL - 12, LENGTH - 14, 56, 10), fill: '#e5b06c', line: 7, shade: 0.4, gloss: 0 },
  { d: smooth('-4 -140!, -4 -284, -14 -312, -44 -320, -146 -320, -182 -306, -198 -264, -210 -140!'), fill: '@paint', line: 8, shine: 0.6 },
  {
    d: smooth('-22 -150!, -22 -274, -30 -296, -52 -301, -142 -301, -168 -291, -180 -258, -190 -150!'),
    fill: '#e3f7ff',
    line: 6,
    shade: 0.25,
  },
];

const cab: Shape[] = [
  { d: smooth('-4 -156!, -196 -156!, -216 -146, -226 -112, -226 -48!, -4 -48!'), fill: '@paint', line: 8, shine: 1 },
  { d: box(-38, -130, 36, 12, 6), fill: '@light', line: 4 },
  { d: ellipse(-210, -110, 17, 21), fill: '#fff3a8', line: 6, shine: 0.6 },
  { d: box(-208, -52, 60, 26, 13), fill: '#f1edf7', line: 6 },
];

const mudguard = (x: number): Shape => ({ d: `M${x - 66} -46A66 70 0 1 1 ${x + 66} -46Z`, fill: '@light', line: 6, shade: 0.4 });

const side: Shape[] = [
  { d: box(MIDDLE - 10, -54, LENGTH, 26, 8), fill: '#6b6078', line: 6 },
  { d: box(MIDDLE, RAIL + 58, LENGTH - 4, 116, 16), fill: '@paint', line: 8, shine: 0.8 },
  ...[42, 78].map((y) => ({ d: box(MIDDLE, RAIL + y, LENGTH - 36, 6, 3), fill: '@light', line: 0, alpha: 0.7 })),
  { d: box(MIDDLE, RAIL + 2, LENGTH + 6, 20, 10), fill: '@light', line: 6 },
  { d: box(TAIL - 4, -92, 16, 30, 7), fill: '#ff6f61', line: 5 },
  mudguard(-108),
  mudguard(306),
];

const drive = (length: number, turns: number, ...moves: Moves[]): Clip =>
  clip(length, roll(0, length, turns, 'wheel_front', 'wheel_back'), ...moves);

/** A small lorry that drives to the left. An animal sits in its cab, and three characters stand behind it. */
export const truck: Prop = {
  name: 'tractor',
  scale: 1.1,
  ink: '#4b2a3f',
  skins: {
    Blue: { paint: '#3fa4f0', light: '#bfe3ff' },
    Green: { paint: '#54c04e', light: '#d0f3bb' },
    Orange: { paint: '#ff9a36', light: '#ffe0b0' },
    Red: { paint: '#f0524a', light: '#ffcabd' },
    Violet: { paint: '#a26ee6', light: '#e0c9fb' },
  },
  parts: [
    { name: 'shadow', at: [84, 0], shapes: [ovalShadow(84, -2, 320, 17)] },
    { name: 'inside', at: [MIDDLE, RAIL], on: 'frame', shapes: inside },
    seat(0),
    seat(1),
    seat(2),
    driver('BODY', 'OSNOVA', 'frame'),
    driver('HEAD', undefined, 'frame'),
    { name: 'frame', at: [84, AXLE], shapes: [...cab, ...side, ...board(BOARD, '#d9f3fd')] },
    { name: 'pers', at: [BOARD.x, BOARD.y], on: 'frame' },
    wheel('wheel_front', [-108, AXLE], WHEEL),
    wheel('wheel_back', [306, AXLE], WHEEL),
  ],
  clips: {
    PICAP_EDET: drive(0.8, -2, rattle('frame', 0, 0.8, 4)),
    PICAP_STOP: drive(0.75, -1, lurch('frame', 0, 0.75, -2.5)),
    PICAP_STOIT: clip(2.4, rattle('frame', 0.2, 0.7, 3)),
    PICAP_START: drive(1, 1, rattle('frame', 0, 0.7, 5), move({ 'frame.turn': '0.72 0, 0.9 1.6, 1 0' })),
  },
};
