import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { kitchenUnits, wallShelf } from '#workshop/scenery/furniture';
import { bottle, jar, jug, pottedPlant } from '#workshop/scenery/kitchenware';
import { area, flat, groundShadow, soft } from '#workshop/scenery/plain';
import { archedWindow, chequered, tiles } from '#workshop/scenery/room';

const COPPER = '#eab08c';
/** The colours of the tiles on the wall. */
export const TILES = ['#dcefe8', '#cfe7e0'] as const;

/** A copper pan that hangs from a rail at y = 0. */
const pan = (x: number, r: number): Shape[] => [
  { d: `M${x} 0V60`, line: 14, lineColor: darker(COPPER, 0.08) },
  soft(ellipse(x, 56 + r, r), COPPER),
  soft(ellipse(x, 56 + r, r * 0.76), lighter(COPPER, 0.3), 0.25),
];

/** A gathered curtain on the left side of the window. */
const curtain: Shape = {
  d: smooth('-176 -420!, -20 -420!, -50 -310, -132 -220!, -122 -150, -128 -20!, -184 -20!, -178 -150, -168 -220!'),
  fill: '#ffc9b5',
  line: 0,
  shade: 0.3,
  inside: [-150, -110, -66].map((x) => ({ d: `M${x} -430Q${x} -300 -150 -220`, line: 7, lineColor: '#ffe3d6' })),
};

const window: Shape[] = [
  ...archedWindow({ frame: '#fffaf0', sill: '#f2c896', sky: ['#ffe3b0', '#fff6da'] }),
  curtain,
  ...placed([curtain], { mirrored: true }),
  soft(box(0, -418, 400, 16, 8), '#d9a679'),
];

/** Returns the frame for a thing that stands on the shelf. The shelf is `below` pixels below the centre of the frame. */
const standing = (shapes: Shape[], scale: number, below: number): Frame => ({
  size: [230, 280],
  shapes: [groundShadow(0, below, 66 * scale), ...placed(shapes, { y: below, scale })],
});

/** The wall with its window and pans, a shelf with the things that stand and hang at its ends, and the cupboards below. */
export const shelves: Sheet = {
  couples_kitchen_bg: {
    size: [240, 240],
    shapes: [
      flat(0, 0, 244, 244, '#f3fbf7'),
      ...placed(tiles(2, 2, { w: 120, round: 12, shade: 0.12, color: chequered(...TILES) }), { x: -120, y: -120 }),
    ],
  },
  WINDOW: {
    size: [900, 520],
    shapes: [{ d: ellipse(0, 0, 380, 190), fill: '#fff0b8', line: 0, alpha: 0.75, blur: 34 }, ...placed(window, { y: 200, scale: 0.95 })],
  },
  PANS: {
    size: [320, 240],
    shapes: placed([area(-150, -6, 150, 6, '#d9a679'), ...pan(-94, 46), ...pan(8, 38), ...pan(98, 31)], { y: -100 }),
  },
  CUPBOARDS: { size: [480, 120], shapes: placed(kitchenUnits(480), { x: -240, y: -60 }) },
  SHELF: { size: [1880, 240], shapes: placed(wallShelf(1840, { shadow: '#7a6a5a' }), { y: -62 }) },
  SERVIETTE: {
    size: [170, 160],
    shapes: [
      {
        d: polygon([-62, -64], [62, -64], [78, -26], [0, 66], [-78, -26]),
        fill: '#ffffff',
        line: 0,
        shade: 0.3,
        inside: [
          { d: 'M-70 -34L0 48L70 -34', line: 8, lineColor: '#ff9d9d' },
          { d: ellipse(0, -4, 12), fill: '#ff9d9d', line: 0 },
        ],
      },
    ],
  },
  JAR_1: standing(pottedPlant('#f39a86', '#8fd08a'), 1.1, 62),
  JAR_2: standing(jug('#8fb9ea', '#79a5da'), 1.25, 50),
  JAR_3: standing(bottle('#8fd6b0'), 1.35, 24),
  JAR_4: standing(jar('#ff8fa0', '#f2708c'), 1.3, 26),
};
