import { driversSeat } from '#components/friend/driversSeat';
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import { type Clip, clip, type Moves, move } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { ovalShadow } from '#workshop/scenery/plain';
import { lurch, rattle, roll, wheel } from '#workshop/scenery/vehicle';
import { board } from '../../sortingBase/pictures/board.ts';

const GROUND = 203;
const WHEEL = 60;
const AXLE = GROUND - WHEEL;

/** The open box behind the cab, from its front to its tail. */
const [FRONT, TAIL] = [-24, 574];
const RAIL = -6;
/** The board on its side, with the picture of who belongs on the truck. */
const BOARD = { x: 92, y: 62, size: 252 };

const driver = driversSeat([-128, -58], 0.38);
const seat = (i: number): Part => ({ name: `food${i + 1}`, at: [84 + i * 194, -138], on: 'frame' });

const cab: Shape[] = [
  { d: smooth(`${FRONT + 4} 4!, -212 4!, -238 18, -284 36, -304 76, -306 146!, ${FRONT + 4} 146!`), fill: '@paint', shine: 1 },
  { d: box(-84, 44, 44, 14, 7), fill: '@light', line: 6 },
  { d: ellipse(-284, 76, 22, 24), fill: '#fff3a8', line: 8, shine: 0.6 },
  { d: box(-282, 138, 72, 28, 14), fill: '#e6e1ee', line: 8 },
];

const side: Shape[] = [
  { d: box((FRONT + TAIL) / 2, 140, TAIL - FRONT - 30, 34, 8), fill: '#6b6078', line: 8 },
  { d: box((FRONT + TAIL) / 2, 60, TAIL - FRONT, 124, 22), fill: '@paint', shine: 0.8 },
  { d: box((FRONT + TAIL) / 2, 66, TAIL - FRONT - 90, 48, 20), fill: '@light', line: 0, shade: 0.3 },
  { d: box((FRONT + TAIL) / 2, RAIL + 8, TAIL - FRONT + 18, 28, 14), fill: '@light', line: 8 },
  { d: ellipse(TAIL - 24, 84, 13, 18), fill: '#ff6f61', line: 7 },
];

const drive = (length: number, turns: number, ...moves: Moves[]): Clip =>
  clip(length, roll(0, length, turns, 'wheel_front', 'wheel_back'), ...moves);

/** An open pick-up: an animal drives it, three characters stand behind. It drives to the left. */
export const truck: Prop = {
  name: 'tractor',
  scale: 0.8,
  ink: '#4b2a3f',
  skins: {
    Blue: { paint: '#3fa4f0', light: '#bfe3ff' },
    Green: { paint: '#54c04e', light: '#d0f3bb' },
    Orange: { paint: '#ff9a36', light: '#ffe0b0' },
    Red: { paint: '#f0524a', light: '#ffcabd' },
    Violet: { paint: '#a26ee6', light: '#e0c9fb' },
  },
  parts: [
    { name: 'shadow', at: [140, GROUND], shapes: [ovalShadow(140, GROUND, 420, 26)] },
    {
      name: 'inside',
      at: [270, 0],
      on: 'frame',
      shapes: [
        { d: box((FRONT + TAIL) / 2, -34, TAIL - FRONT - 8, 76, 12), fill: '#a08072', gloss: 0 },
        { d: box(FRONT, -64, 26, 150, 12), fill: '@paint', line: 9 },
        { d: smooth('-216 10!, -246 -104, -232 -116!, -196 -116!, -168 10!'), fill: '#d8f3ff', line: 9, alpha: 0.9 },
      ],
    },
    seat(0),
    seat(1),
    seat(2),
    driver('BODY', 'OSNOVA', 'frame'),
    driver('HEAD', undefined, 'frame'),
    { name: 'frame', at: [140, AXLE], shapes: [...cab, ...side, ...board(BOARD)] },
    { name: 'pers', at: [BOARD.x, BOARD.y], on: 'frame', scale: 1.98 },
    wheel('wheel_front', [-228, AXLE], WHEEL),
    wheel('wheel_back', [440, AXLE], WHEEL),
  ],
  clips: {
    PICAP_EDET: drive(0.8, -2, rattle('frame', 0, 0.8, 6)),
    PICAP_STOP: drive(0.75, -1, lurch('frame', 0, 0.75, -2.5)),
    PICAP_STOIT: clip(2.4, rattle('frame', 0.2, 0.7, 4)),
    PICAP_START: drive(1, 1, rattle('frame', 0, 0.7, 7), move({ 'frame.turn': '0.72 0, 0.9 1.6, 1 0' })),
  },
};
