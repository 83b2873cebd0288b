import { darker, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { heart } from '#workshop/scenery/emblems';
import { inked } from '#workshop/scenery/inked';
import { flower, hills } from '#workshop/scenery/land';
import { area, cutOut, standingFrame } from '#workshop/scenery/plain';
import { ball, books, drum, floorLamp, housePlant, lace, pinwheel, ringTower, teddy, wallPicture } from '#workshop/scenery/playroom';
import { stripedWall } from '#workshop/scenery/room';
import { sailingBoat } from '#workshop/scenery/seaside';
import { patch, stroke } from '#workshop/scenery/setting';
import { cloud, sun } from '#workshop/scenery/sky';

/** How far the cupboard and its shutter are to the left of the screen's centre, in pixels. */
export const ASIDE = 30;
/** Half the distance between the two posts, in pixels. */
const INSIDE = 648;
/** Half the width of the back wall, in pixels. The wall looks narrower than the front, because it is further away. */
const BACK = 616;

/** A stripe that runs from the top to the bottom of the cupboard. */
type Strip = readonly [left: number, right: number, color: string];

const inside: Strip[] = [
  [3 - INSIDE, INSIDE - 3, '#5cb3b8'],
  [-BACK, BACK, '#93d8d8'],
  ...[-616, -462, -308, -154, 0, 154, 308, 462].flatMap((x): Strip[] => [
    [x - 1.5, x + 1.5, '#74c2c4'],
    [x + 1.5, x + 4, '#b4e8e6'],
  ]),
];

/** Colour of the wood's outlines. */
const INK = '#8a4f28';

/** Returns a round wooden post, lit from the left. */
const post = (x: number): Strip[] => [
  [x - 29, x + 29, INK],
  [x - 24, x + 24, '#f2b878'],
  [x - 18, x - 7, '#ffdcaa'],
  [x + 8, x + 18, '#dc9d5c'],
  [x + 18, x + 24, '#c48246'],
];

const block = ([left, right, color]: Strip, top: number, high: number): Shape => ({
  d: box(ASIDE + (left + right) / 2, top + high / 2, right - left, high, 0),
  fill: color,
  line: 0,
});

/** Returns a strip with a shadow at its top, which comes from the shelf above. */
const shaded = (strip: Strip, top: number, high: number): Shape => ({
  ...block(strip, top, high),
  fill: undefined,
  fade: [darker(strip[2], 0.16), strip[2]],
});

/** Returns a horizontal stripe across the picture of the wallpaper. */
const level = (y: number, high: number, ...fade: string[]): Shape => area(-5, y, 155, y + high, ...fade);

const FLOOR = 980;

/** The wallpaper and the floor. The picture is as high as the screen, and is repeated side by side. */
export const wallpaper: Scene = {
  w: 150,
  h: 1080,
  shapes: [
    ...placed(stripedWall(300, 1080, { stripe: 75, colors: ['#cfe8aa', '#dcf0bd'] }), { x: -112.5 }),
    level(FLOOR - 48, 5, '#cfdcae'),
    level(FLOOR - 43, 43, '#fffdf4', '#efe6cd'),
    level(FLOOR, 110, '#e0b98a', '#d2a471'),
    ...[0, 34, 72].map((y) => level(FLOOR + y, 3, '#c59664')),
  ],
};

/** Toys in a row, with room for the pinwheel in the middle. */
const toys = inked([
  ...placed(teddy('#d8944f'), { x: -505, scale: 0.66 }),
  ...placed(books(['#f0625f', '#5fb0f0', '#ffc93d', '#7fcb62']), { x: -335, scale: 0.68 }),
  ...placed(ball('#ffd23d', '#ff6f9c'), { x: -180, scale: 0.85 }),
  ...placed(ringTower(['#ff6f9c', '#ffb83d', '#5fb0f0']), { x: 175, scale: 0.82 }),
  ...placed(drum('#5f9cf0', '#ffc93d'), { x: 345, scale: 0.78 }),
  ...placed(sailingBoat('#f0625f', '#ffd98a'), { x: 520, y: -10, scale: 0.48 }),
]);
export const spinning = pinwheel(['#ff6f9c', '#ffc93d'], '#5fa8f0');

/** What is painted on the pictures on the wall. All are different, because the child looks for pairs. */
const paintings: Record<string, Shape[]> = {
  Hills: [...sun(28, -38, 17), ...placed([hills(200, 120, 60, 34, 2, '#b9e09a')], { x: -100, y: -40 })],
  Flower: [stroke('M0 10V80', 8, '#8fcf8a'), ...flower(0, -8, 40, '#ffb3cb')],
  Cloud: [...placed([cloud(0, 0, 0.3)], { y: -14 }), ...[-26, 0, 26].map((x) => stroke(`M${x} 22l-6 18`, 6, '#9fd0f0'))],
  Heart: [patch(heart(0, 0, 42), '#ffb3cb')],
};

/** The cupboard and the things around it. The picture of the cupboard is a thin slice, which the game stretches to the full height. */
export const cupboard: Sheet = {
  Cupboard_Tile: {
    size: [1520, 26],
    shapes: [
      { ...block([INSIDE + 52, INSIDE + 76, '#7f9a5a'], -20, 40), alpha: 0.22 },
      ...[...inside, ...post(-INSIDE - 26), ...post(INSIDE + 26)].map((strip) => block(strip, -20, 40)),
    ],
  },
  Polka: {
    size: [1400, 170],
    shapes: [
      ...inside.map((strip) => shaded(strip, 20, 64)),
      {
        d: polygon([ASIDE - INSIDE, -4], [ASIDE + INSIDE, -4], [ASIDE + BACK, -34], [ASIDE - BACK, -34]),
        fill: '#e0a868',
        line: 0,
      },
      ...placed(lace(28, (2 * INSIDE) / 28, ['#ffd9e2', '#fff6ea']), { x: ASIDE, y: 22 }),
      { d: box(ASIDE, 10, 2 * INSIDE + 6, 30, 8), fill: '#f7c88c', line: 5, lineColor: INK, shade: 0.5, gloss: 0.8 },
    ],
  },
  /** The upper edge and the foot of the cupboard. They hide the ends of the posts. */
  Cornice: {
    size: [1520, 80],
    shapes: [
      { d: box(ASIDE, -4, 2 * INSIDE + 150, 62, 18), fill: '#f7c88c', line: 6, lineColor: INK, shade: 0.5, gloss: 0.8 },
      { d: box(ASIDE, 14, 2 * INSIDE + 110, 6, 3), fill: '#dc9d5c', line: 0 },
    ],
  },
  /** Warm light on the back of the cupboard. */
  Glow: { size: [1200, 360], scale: 0.2, shapes: [{ d: ellipse(0, 0, 430, 80), fill: '#fffbd8', line: 0, alpha: 0.75, blur: 50 }] },
  Toys: cutOut(-600, -136, 1250, 140, toys),
  /** The light of the floor lamp on the wall and the cupboard. */
  Light: {
    size: [1000, 1000],
    scale: 0.2,
    shapes: [
      { d: ellipse(0, 0, 330, 330), fill: '#ffe08a', line: 0, alpha: 0.6, blur: 90 },
      { d: polygon([-70, -40], [70, -40], [250, 420], [-250, 420]), fill: '#fff0b0', line: 0, alpha: 0.7, blur: 30 },
    ],
  },
  Plant: standingFrame(inked(housePlant('#6fc46a', '#f08a6a'))),
  Lamp: standingFrame(inked(floorLamp('#ffcf3d', '#c98a4f'))),
  ...Object.fromEntries(
    Object.entries(paintings).map(([name, inside]) => [
      name,
      { size: [190, 210], shapes: wallPicture(170, 190, '#e8b273', ['#bfe4fa', '#f2fbff'], inside) },
    ]),
  ),
};
