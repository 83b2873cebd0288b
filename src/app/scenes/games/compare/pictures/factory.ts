/** The factory's hall, and the rack with its shelves. */

import type { Shape } from '#workshop/drawing/paint';
import { box, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { wallShelf } from '#workshop/scenery/furniture';
import { area, cutOut, flat, soft } from '#workshop/scenery/plain';
import { gauge } from '#workshop/scenery/plumbing';
import { chequered, tiles } from '#workshop/scenery/room';
import { RACK, rack } from '../../comparingBase/pictures/rack.ts';

const [WIDE, HIGH] = [2400, 1080];
const GROUND = 880;
const PIPE = '#8fcbd6';

/**
 * Returns a pipe 46 pixels thick along the path `d`. Each joint gives its centre and size, and is
 * painted after the pipe. A joint 66 across therefore stands out by (66 - 46) / 2 = 10 pixels on
 * both sides.
 */
const pipe = (d: string, ...joints: [x: number, y: number, w: number, h: number][]): Shape[] => [
  soft(thick(d, 46), PIPE, 0.3),
  ...joints.map(([x, y, w, h]) => soft(box(x, y, w, h, 8), '#a9dbe2')),
];

/**
 * Painted from back to front. The wall tiles fill 10 * 240 = 2400 by 4 * 180 = 720 pixels, down to
 * where the lower wall begins. The horizontal pipe runs from -40 to 2440 to keep its ends out of
 * view, and the upright pipes, painted later, start on it at y = 790.
 */
export const factory: Scene = {
  w: WIDE,
  h: HIGH,
  shapes: [
    area(0, 0, WIDE, GROUND, '#4f9db8', '#78bccb'),
    ...tiles(10, 4, { w: 240, h: 180, joint: 8, round: 18, color: () => '#ffffff14' }),
    area(0, 720, WIDE, GROUND, '#5aa3ba', '#4f97b0'),
    ...pipe('M-40 800H2440', ...[180, 660, 1140, 1620, 2100].map((x): [number, number, number, number] => [x, 800, 30, 66])),
    ...pipe('M120 790V420Q120 360 180 360H300Q360 360 360 300V-20', [120, 640, 66, 30], [360, 230, 66, 30]),
    ...gauge(120, 510, 58, 45, '#a9dbe2'),
    ...pipe('M1640 790V-20', [1640, 640, 66, 30], [1640, 260, 66, 30]),
    ...gauge(1640, 440, 58, 45, '#a9dbe2'),
    area(0, GROUND, WIDE, HIGH, '#c3d3dc'),
    ...placed(tiles(15, 3, { w: 160, h: 68, joint: 4, round: 4, color: chequered('#dbe7ec', '#cddce4') }), { y: GROUND }),
    flat(WIDE / 2, GROUND, WIDE, 18, '#3f86a1'),
  ],
};

/**
 * The keys are the names that draft.ts passes to `shelves`. The rack takes its size from RACK.
 */
export const furniture: Sheet = {
  compare_rack: cutOut(0, 0, RACK.w, RACK.h, rack('#8fb4d6', '#d3e5f2')),
  compare_shelf: {
    size: [760, 130],
    shapes: placed(wallShelf(804, { top: '#fff3c9', wood: '#ffcf4d', grain: '#eeb032', shadow: '#3f6a8c' }), { x: 30 }),
  },
};
