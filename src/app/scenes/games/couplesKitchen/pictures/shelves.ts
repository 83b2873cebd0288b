import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, sym } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { kitchenUnits, wallShelf } from '#workshop/scenery/furniture';
import { hazy } from '#workshop/scenery/haze';
import { inked } from '#workshop/scenery/inked';
import { bottle, jar, jug, pottedPlant } from '#workshop/scenery/kitchenware';
import { bush, hills, house, tree } from '#workshop/scenery/land';
import { area, flat, groundShadow, soft } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';
import { cloud, sun } from '#workshop/scenery/sky';

/** The colours of the tiles on the wall. */
export const TILES = ['#d3efe6', '#bfe4da'] as const;

/** A gathered curtain on the left side of the window. */
const curtain: Shape = {
  d: smooth('-176 -420!, -20 -420!, -50 -310, -132 -220!, -122 -150, -128 -20!, -184 -20!, -178 -150, -168 -220!'),
  fill: '#ffc9b5',
  line: 0,
  shade: 0.3,
  inside: [-150, -110, -66].map((x) => ({ d: `M${x} -430Q${x} -300 -150 -220`, line: 7, lineColor: '#ffe3d6' })),
};

/** Half the width of the window, and its height. */
const [HALF, HIGH] = [600, 470];

/** The garden behind the window, in the light of the morning. */
const garden: Shape[] = [
  cloud(-60, 90, 0.5),
  cloud(420, 130, 0.42),
  ...placed([hills(1400, 500, 300, 90, 3, '#d3eec9'), hills(1400, 500, 370, 60, 4, '#bde5ab')], { x: -700 }),
  ...house(20, 380, 0.7, '#f5b09c'),
  ...tree(-400, 400, 0.42, '#a5d994'),
  ...tree(340, 410, 0.46, '#a5d994'),
  bush(-170, 440, 0.6, '#aede98'),
  bush(560, 450, 0.7, '#aede98'),
];

/** A wide window with curtains at both ends. The middle of its upper edge is at (0, 0). */
const window: Shape[] = [
  { d: box(0, HIGH / 2, 2 * HALF + 40, HIGH + 40, 26), fill: '#fffaf0', line: 0, shade: 0.3 },
  {
    d: box(0, HIGH / 2, 2 * HALF, HIGH, 14),
    fade: ['#bfe6fb', '#e9f7fb', '#fff4d2'],
    line: 0,
    inside: [...sun(-230, 110, 44), ...hazy(garden, '#fdfbe8', 0.25)],
  },
  ...[-368, 0, 368].map((x) => flat(x, HIGH / 2, 14, HIGH, '#fffaf0')),
  ...[-1, 1].flatMap((side) => placed([curtain], { x: side * 406, y: 504, scale: 1.2, mirrored: side > 0 })),
  soft(box(0, 8, 2 * HALF + 70, 18, 9), '#d9a679'),
];

/** The x of the lamps under the shelf. They hang between the saucepans. */
const lampSpots = [-736, -368, 0, 368, 736];
const lamp = (x: number): Shape[] =>
  placed(
    [
      { d: ellipse(0, 74, 22, 17), fill: '#ffe14a', line: 4, lineColor: '#d99a2a' },
      { d: sym('0 30, 16 32, 46 70!, 0 72'), fill: '#ff8a6b', line: 5, lineColor: '#9a3f35', shade: 0.6, shine: 0.6 },
    ],
    { x },
  );

/** Returns a frame for things that stand on a shelf, with their feet in the centre of the frame. */
const standing = (...things: Shape[]): Frame => ({ size: [170, 370], shapes: [groundShadow(0, 0, 110), ...inked(things)] });

/** The tiles on the wall. */
export const wall: Scene = {
  w: 240,
  h: 240,
  sky: ['#f3fbf7'],
  shapes: tiles(2, 2, { w: 120, round: 12, shade: 0.12, color: chequered(...TILES) }),
};

/** The worktop with the cupboards under it. */
export const cupboards: Scene = {
  w: 480,
  h: 200,
  shapes: [
    area(0, 0, 480, 64, '#ffe9cc', '#ffdcb0'),
    ...placed(kitchenUnits(480, { body: '#7fb3c6', door: '#b3dae4', panel: '#9fccd9', knob: '#ffe2b5' }), { y: 64 }),
  ],
};

/** The window with its sill, and things that stand at the ends. */
export const shelves: Sheet = {
  WINDOW: { size: [1400, 560], scale: 0.7, shapes: placed(window, { y: -240 }) },
  /** The light of the lamps under the shelf. */
  LIGHT: {
    size: [1880, 420],
    scale: 0.2,
    shapes: lampSpots.map((x) => ({ d: ellipse(x, 0, 170, 110), fill: '#ffe07a', line: 0, alpha: 0.9, blur: 60 })),
  },
  SHELF: {
    size: [1880, 240],
    shapes: placed([...lampSpots.flatMap(lamp), ...wallShelf(1840, { shadow: '#7a6a5a' })], { y: -62 }),
  },
  PLANT: standing(...placed(pottedPlant('#ff8a6b', '#6fca6a'), { scale: 0.95 })),
  JAR: standing(...placed(jar('#ff9f3d', '#f2704a'), { scale: 1.35 })),
  BOTTLE: standing(...placed(bottle('#5fc98f'), { scale: 1.3 })),
  JUG: standing(...placed(jug('#6fa8f0', '#4f86d0'), { x: -16, scale: 1.15 })),
};
