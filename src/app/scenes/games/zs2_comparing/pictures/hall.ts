import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { around, bothSides } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { drape } from '#workshop/scenery/fair';
import { wallShelf } from '#workshop/scenery/furniture';
import { hazy } from '#workshop/scenery/haze';
import { hills } from '#workshop/scenery/land';
import { centred, cutOut, flat, ovalShadow, soft, standingFrame } from '#workshop/scenery/plain';
import { books, housePlant, teddy, wallPicture } from '#workshop/scenery/playroom';
import { archedWindow, bunting, floorBoards, stripedWall } from '#workshop/scenery/room';
import { sailingBoat } from '#workshop/scenery/seaside';
import { patch, stroke } from '#workshop/scenery/setting';
import { SHELF } from '../../comparingBase/config.ts';
import { RACK, rack, shelfEnd } from '../../comparingBase/pictures/rack.ts';
import { WALL_HEIGHT } from '../measures.ts';

const WALL = '#dccbf7';

/** A window with curtains. The lower edge of the glass is at y = 0. */
const curtained: Shape[] = [
  ...archedWindow(),
  ...bothSides(placed(drape(860, '#ffc2d4', '#ffe08a'), { x: -236, y: -470, scale: 0.56 })),
  soft(box(0, -474, 484, 20, 10), '#e9c8a0'),
  ...bothSides([soft(ellipse(240, -474, 15), '#f3d9b4')]),
];

const board = (w: number, things: readonly (readonly [x: number, thing: Shape[]])[]): Shape[] => [
  ...things.flatMap(([x, thing]) => placed(thing, { x, y: -30 })),
  ...wallShelf(w, { top: '#fdebd2', wood: '#eccfa6', grain: '#dcb98a' }),
];

/** A shelf with books and a teddy. */
const bookshelf: Shape[] = board(350, [
  [-108, books(['#bcd4f2', '#f7c6cf', '#f9e2a6', '#c3e3cc'])],
  [84, teddy('#e6c6a0')],
]);

/** Sunlight on the floor. */
const sunlight: Shape[] = [0, 1, 2].map((i) => ({
  d: polygon([i * 130, 0], [i * 130 + 112, 0], [i * 150 + 60, 128], [i * 150 - 70, 128]),
  fill: '#fff8dc',
  line: 0,
  alpha: 0.6,
  blur: 4,
}));

/** The wall between the garland and the floor. */
export const wall: Scene = {
  w: 120,
  h: WALL_HEIGHT,
  shapes: [
    ...stripedWall(120, WALL_HEIGHT, { stripe: 60, colors: [WALL, '#e5d7fb'] }),
    flat(60, WALL_HEIGHT - 52, 120, 104, '#bfa5e8'),
    { d: box(60, WALL_HEIGHT - 48, 92, 58, 12), fill: '#cdb8f0', line: 0, shade: 0.2 },
    flat(60, WALL_HEIGHT - 104, 120, 14, '#f6eeff'),
    flat(60, WALL_HEIGHT - 7, 120, 14, '#a98cd8'),
  ],
};

/** The window with its light, and things that are only shown where the wall is free. */
export const things: Sheet = {
  window: cutOut(-262, -500, 524, 540, curtained),
  /** Warm light on the wall, down to the panels. */
  glow: { ...cutOut(-800, -260, 1600, 604, [{ d: ellipse(0, 0, 620, 420), fill: '#fff3da', line: 0, alpha: 0.5, blur: 120 }]), scale: 0.2 },
  sunlight: { ...cutOut(-84, 0, 470, 140, sunlight), scale: 0.5 },
  clock: {
    size: [170, 170],
    shapes: [
      { ...patch(ellipse(6, 8, 74), '#4b3a5a', 0.16), blur: 5 },
      soft(ellipse(0, 0, 74), '#ffd0dc'),
      soft(ellipse(0, 0, 58), '#fffaf0', 0.2),
      ...around(12, (i) => [patch(ellipse(0, -46, i % 3 ? 3 : 5), '#c9b4e6')]),
      stroke('M0 -34V0L24 13', 8, '#b49ad8'),
    ],
  },
  bookshelf: { size: [390, 300], shapes: placed(hazy(bookshelf, WALL, 0.1), { y: 70 }) },
  painting: {
    size: [220, 260],
    shapes: wallPicture(
      180,
      220,
      '#f3d9b4',
      ['#cdeafa', '#eef8fd'],
      [hills(240, 160, 20, 40, 2, '#cfe9c6'), ...placed(sailingBoat('#f9c4cc', '#fbe6b4'), { y: 40, scale: 0.55 })].flat(),
    ),
  },
  shadow: { size: [220, 40], scale: 0.5, shapes: [ovalShadow(0, 0, 96, 12)] },
  plant: standingFrame(housePlant('#a8d8a8', '#f5c4b4')),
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

/** Height of the empty space above the rack, which is not in its picture. */
const ABOVE = 150;
export const dresser: Scene = { w: RACK.w, h: RACK.h - ABOVE, shapes: placed(rack('#e9b47c', '#c3e8dc'), { y: -ABOVE }) };

export const shelf: Scene = centred(...SHELF.end, shelfEnd());
