/** A pick-up truck that drives to the left. It has a face and no driver, and carries three characters. */

import { box, ellipse, smooth } from '#workshop/drawing/path';
import { clip, show, swing } from '#workshop/figures/motion';
import type { Part, Prop } from '#workshop/figures/prop';
import { type Eyes, gladEyes, shiningEyes } from '#workshop/scenery/eyes';
import { ovalShadow } from '#workshop/scenery/plain';
import { patch, stroke } from '#workshop/scenery/setting';
import { roll, wheel } from '#workshop/scenery/vehicle';
import { board } from '../../sortingBase/pictures/board.ts';

const INK = '#4b2a3f';
/**
 * The y on which the wheels stand.
 */
const GROUND = 50;
/**
 * The wheels have a radius of 66, so this height, -16, makes them touch the ground exactly. A
 * different radius needs the same change here.
 */
const AXLE = GROUND - 66;
const [FRONT, TAIL] = [34, 680];
/**
 * The load area is 646 long with its middle at x 357. Its walls, its inside and the passengers'
 * places are all measured from these two values.
 */
const [MIDDLE, LENGTH] = [(FRONT + TAIL) / 2, TAIL - FRONT];
const RAIL = -190;
/** The board does not reach above the rail, so that it hides no passenger's face. */
const BOARD = { x: 190, y: -72, size: 234 };
/**
 * The open and the shut eyes share this position, so a blink does not shift them. The pivot of the
 * `eyes` part repeats the same x and y as plain numbers and must be changed with it.
 */
const EYES: Eyes = { x: -82, y: -230, gap: 37, r: 31 };

/** Returns the cab, the load area and the wheels. `paint` is a colour, or the name of a colour in a skin. */
export const truckParts = (paint: string, light: string): Part[] => [
  {
    name: 'frame',
    at: [200, AXLE],
    shapes: [
      { d: box(230, -34, 860, 40, 12), fill: '#6b6078', line: 8 },
      { d: box(MIDDLE, RAIL + 76, LENGTH, 152, 26), fill: paint, shine: 0.7 },
      { d: box(MIDDLE, RAIL + 76, LENGTH - 70, 34, 17), fill: light, line: 0 },
      { d: box(MIDDLE, RAIL, LENGTH + 16, 32, 16), fill: light, line: 9 },
      { d: ellipse(TAIL - 4, -78, 14, 20), fill: '#ff6f61', line: 7 },
    ],
  },
  {
    name: 'cab',
    at: [-100, AXLE],
    shapes: [
      { d: smooth('26 -30!, 26 -270, -4 -312, -120 -314, -166 -280, -192 -186!, -228 -160, -240 -100, -238 -30!'), fill: paint, shine: 1 },
      { d: smooth('0 -180!, 0 -262, -20 -288, -116 -290, -146 -266, -166 -180!'), fill: '#d9f4ff', line: 8, shade: 0.3 },
      { d: ellipse(-230, -138, 16, 22), fill: '#fff3a8', line: 7 },
      stroke('M-186 -138q50 50 112 -4', 11, INK),
      patch(ellipse(-42, -140, 22, 14), '#ff7a8a', 0.6),
      { d: box(-214, -36, 70, 30, 15), fill: '#e6e1ee', line: 8 },
    ],
  },
  {
    name: 'eyes',
    at: [-82, -230],
    on: 'cab',
    shapes: shiningEyes(EYES, '#3f8fe0', -1),
    more: { shut: gladEyes(EYES, INK) },
  },
  wheel('wheel_front', [-88, AXLE], 66),
  wheel('wheel_back', [540, AXLE], 66),
];

/**
 * Turns both wheels equally. The part names must match those in `truckParts`. A whole number of
 * turns lets a clip repeat smoothly, and the sign sets the direction: `wheels` uses -1 and
 * `wheels2` uses 1.
 */
export const rolls = (seconds: number, turns: number) => roll(0, seconds, turns, 'wheel_front', 'wheel_back');

/**
 * The skin names must equal those in `places.ts`. The `food` parts are empty places at x 149, 357
 * and 565. They come after the truck's inside but before its walls, so passengers appear to sit in
 * the load area. `pers` follows the board for the same reason: its picture must lie on top. The
 * clip `cabine` moves only the cab and the eyes, with a blink of 0.16 seconds, so it can play on a
 * second track while a wheel clip runs.
 */
export const truck: Prop = {
  name: 'tractor',
  scale: 0.62,
  ink: INK,
  skins: {
    cabine_yellow: { paint: '#ffc933', light: '#fff0b8' },
    cabine_pink: { paint: '#ff85b4', light: '#ffd9e8' },
    cabine_blue: { paint: '#4db4f5', light: '#cdebff' },
  },
  parts: [
    { name: 'shadow', at: [220, GROUND], shapes: [ovalShadow(220, GROUND, 460, 26)] },
    { name: 'inside', at: [MIDDLE, RAIL], shapes: [{ d: box(MIDDLE, RAIL - 20, LENGTH - 20, 76, 14), fill: '#b08e7c', gloss: 0 }] },
    ...[0, 2, 1].map((i): Part => ({ name: `food${i + 1}`, at: [MIDDLE + (i - 1) * 208, RAIL - 128] })),
    ...truckParts('@paint', '@light'),
    { name: 'board', at: [BOARD.x, BOARD.y], shapes: board(BOARD) },
    { name: 'pers', at: [BOARD.x, BOARD.y], scale: 1.3 },
  ],
  clips: {
    wheels: clip(0.6, rolls(0.6, -1)),
    wheels2: clip(2, rolls(2, 1)),
    cabine: clip(3.6, swing('cab.y', 0, 3.6, 6, -5, 0), show('eyes', 2.4, 2.56, 'shut', 'eyes')),
  },
};
