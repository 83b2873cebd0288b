import { darker, type Shape } from '#workshop/drawing/paint';
import { box, polygon } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { area } from '#workshop/scenery/plain';
import { stripedWall } from '#workshop/scenery/room';

/** How far the cupboard and its shutter are to the left of the screen's centre, in pixels. */
export const ASIDE = 30;
/** Half the distance between the two posts, in pixels. */
const INSIDE = 648;
/** Half the width of the back wall, in pixels. The wall looks narrower than the front, because it is further away. */
const BACK = 616;

/** Height of the screen. The picture of the wallpaper is just as high, because it also shows the floor. */
const SCREEN = 1080;
const FLOOR = 440;

/** A stripe that runs from the top to the bottom of the cupboard. */
type Strip = readonly [left: number, right: number, color: string];

const inside: Strip[] = [
  [-INSIDE, INSIDE, '#9cccca'],
  [-BACK, BACK, '#c3e6e3'],
  ...[-616, -462, -308, -154, 0, 154, 308, 462].flatMap((x): Strip[] => [
    [x - 1.5, x + 1.5, '#a9d5d2'],
    [x + 1.5, x + 4, '#d6f0ed'],
  ]),
];

/** Returns a round wooden post, lit from the left. */
const post = (x: number): Strip[] => [
  [x - 26, x + 26, '#f3dcb6'],
  [x - 20, x - 8, '#fff3da'],
  [x + 8, x + 20, '#e6c898'],
  [x + 20, x + 26, '#d3b07c'],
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
const level = (y: number, high: number, ...fade: string[]): Shape => area(-155, y, 155, y + high, ...fade);

/** The room and its cupboard. The picture of the cupboard is a thin slice, which the game stretches to the full height. */
export const cupboard: Sheet = {
  Back_Tile: {
    size: [300, SCREEN],
    shapes: [
      ...placed(stripedWall(450, SCREEN, { stripe: 75, colors: ['#dfefbf', '#e6f3cb'] }), { x: -262.5, y: -SCREEN / 2 }),
      level(FLOOR - 48, 5, '#cfdcae'),
      level(FLOOR - 43, 43, '#fffdf4', '#efe6cd'),
      level(FLOOR, 110, '#e0b98a', '#d2a471'),
      ...[0, 34, 72].map((y) => level(FLOOR + y, 3, '#c59664')),
    ],
  },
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
        fill: '#e9cb9c',
        line: 0,
      },
      { d: box(ASIDE, 10, 2 * INSIDE + 6, 30, 8), fill: '#fbe9c9', line: 0, shade: 0.4, gloss: 0.8 },
    ],
  },
};
