import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { wallShelf } from '#workshop/scenery/furniture';
import { flat, soft } from '#workshop/scenery/plain';
import { archedWindow, bunting, floorBoards } from '#workshop/scenery/room';
import { RACK, rack } from '../../comparingBase/pictures/rack.ts';

const WALL = '#ecdffc';
/** Size of the wall's picture, in pixels. It fills the space between the garland and the floor on the widest screen. */
const [WIDE, HIGH] = [2400, 844];
/** The y at which the floor begins. */
const GROUND = 716;

const clock: Shape[] = [
  soft(ellipse(0, 0, 72), '#ffd9e2'),
  soft(ellipse(0, 0, 56), '#fffaf0', 0.2),
  { d: 'M0 -38V0L26 14', line: 8, lineColor: '#b49ad8' },
];

export const hall: Scene = {
  w: WIDE,
  h: HIGH,
  shapes: [
    flat(WIDE / 2, GROUND / 2, WIDE, GROUND, WALL),
    // One window is behind the balance, a little to the left of the centre. There is no window on the right, because the rack stands there.
    ...Array.from({ length: 3 }, (_, i) => placed(archedWindow(), { x: WIDE / 2 - 60 + (i - 2) * 560, y: 470 })).flat(),
    ...placed(clock, { x: WIDE / 2 + 300, y: 150 }),
    flat(WIDE / 2, GROUND - 52, WIDE, 104, '#dccaf3'),
    ...Array.from(
      { length: 20 },
      (_, i): Shape => ({ d: box(60 + i * 120, GROUND - 48, 92, 58, 12), fill: '#e6d8f8', line: 0, shade: 0.2 }),
    ),
    flat(WIDE / 2, GROUND - 104, WIDE, 14, '#f6eeff'),
    flat(WIDE / 2, GROUND - 7, WIDE, 14, '#c9b4e6'),
  ],
};

/** The top of the wall, with a garland. The upper half of this picture is above the edge of the screen. */
export const garland: Scene = {
  w: 240,
  h: 236,
  shapes: [
    flat(120, 118, 244, 240, WALL),
    flat(120, 140, 244, 52, '#f8f0ff'),
    flat(120, 170, 244, 10, '#d9c6f0'),
    ...placed(bunting(240), { y: 174 }),
  ],
};

/** The floor of the hall. The lower half of this picture is below the edge of the screen. */
export const floor: Scene = {
  w: 360,
  h: 491,
  shapes: floorBoards(360, 491, { rows: [0, 62, 134] }),
};

export const dresser: Scene = { ...RACK, shapes: rack('#e9b47c', '#d3ebe3') };

/** A shelf of the rack. The shelf can slide out to the right. Characters stand a little behind its front edge. */
export const shelf: Scene = {
  w: 760,
  h: 130,
  shapes: placed(wallShelf(528), { x: 268, y: 65 }),
};
