import type { Shape } from '#workshop/drawing/paint';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bush, farHill } from '#workshop/scenery/land';
import { cutOut, flat, standingFrame } from '#workshop/scenery/plain';
import { stroke } from '#workshop/scenery/setting';
import { cloudFrame } from '#workshop/scenery/sky';
import { wavelet } from '#workshop/scenery/water';
import { FLOORS, GROUND, STATION } from '../measures.ts';

export const sky: Scene = { w: 32, h: 930, sky: ['#7fcdf7', '#bfe9fd', '#f0fbfe'], shapes: [] };

const SHORE = 'M-160 132q80 -16 160 0t160 0t160 0t160 0';

/** The sea and the sand. The picture can be repeated side by side. */
export const beach: Scene = {
  w: 320,
  h: 250,
  sky: ['#8fdff0', '#62c6ea'],
  shapes: [
    ...[
      [70, 36],
      [220, 84],
    ].map(([x, y]) => wavelet(x!, y!, 56, '#d9f5ff')),
    { d: `${SHORE}V260H-160Z`, fade: ['#fdeec0', '#f7dc9c'], line: 0 },
    stroke(SHORE, 8, '#ffffff'),
  ],
};

/** The x at which the roads end, outside the widest screen. */
const FAR_RIGHT = 1330;
const PILLARS = [560, 1000];

/** Three roads for the buses, one above the other. */
const roads: Shape[] = [
  ...PILLARS.map((x) => flat(x, (FLOORS[2] + FLOORS[0]) / 2, 34, FLOORS[0] - FLOORS[2], '#d3d7e8')),
  ...FLOORS.flatMap((y) => [
    flat((STATION.left + FAR_RIGHT) / 2 + 20, y, FAR_RIGHT - STATION.left + 40, 40, '#b9bed4', 14),
    flat((STATION.left + FAR_RIGHT) / 2 + 20, y + 14, FAR_RIGHT - STATION.left + 40, 12, '#9ea4c0', 6),
  ]),
];

const WIDTH = 370;

/** The shelves stand on the ground, behind the belts with the weights. */
const shelves: Shape[] = [
  flat(0, (FLOORS[2] - 230 - GROUND) / 2 + 10, WIDTH, GROUND - FLOORS[2] + 220, '#ffffff', 24),
  ...FLOORS.map((y) => flat(0, y - GROUND - 96, WIDTH - 28, 206, '#e8f4ff', 14)),
];

export const seaside: Sheet = {
  TUCHA1: cloudFrame(360, 210, 1),
  Hill: {
    size: [900, 460],
    scale: 0.5,
    shapes: placed([farHill(900, 220), bush(-110, 6, 0.3, '#a0d78b'), bush(330, 96, 0.4, '#a0d78b')], { y: 120 }),
  },
  Roads: cutOut(STATION.left - 10, FLOORS[2] - 30, FAR_RIGHT - STATION.left + 10, GROUND + 50 - FLOORS[2], roads),
  Shelves: standingFrame(shelves),
};
