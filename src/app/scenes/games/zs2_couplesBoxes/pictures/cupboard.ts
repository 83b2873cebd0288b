import type { Shape } from '../../../../../../tools/assets/paint.ts';
import { box, polygon } from '../../../../../../tools/assets/path.ts';
import type { Sheet } from '../../../../../../tools/assets/sheet.ts';

/** The screen puts the cupboard and its shutter this far left of its middle. */
export const ASIDE = 30;
/** Half the width between the posts, and of the back wall, which is farther away. */
const INSIDE = 648;
const BACK = 616;

/** The wallpaper's tile is as high as the screen, so that there is a floor. */
const SCREEN = 1080;
const FLOOR = 440;

const WALL = '#c3e6e3';

/** A strip from top to bottom of a picture. */
const strip = (from: number, to: number, fill: string, alpha = 1): Shape => ({
  d: box(ASIDE + (from + to) / 2, 0, to - from, 400, 0),
  fill,
  line: 0,
  alpha,
});

/** A turned post, lit from the left. */
const post = (x: number): Shape[] => [
  strip(x - 26, x + 26, '#f3dcb6'),
  strip(x - 20, x - 8, '#fff3da'),
  strip(x + 8, x + 20, '#e6c898'),
  strip(x + 20, x + 26, '#d3b07c'),
];

const boards = Array.from({ length: 9 }, (_, i) => (i - 4) * 154);

/** The room and its cupboard. The game stretches a thin slice of the cupboard to its full height. */
export const cupboard: Sheet = {
  Back_Tile: {
    size: [300, SCREEN],
    shapes: [
      { d: box(0, 0, 310, SCREEN, 0), fill: '#e6f3cb', line: 0 },
      ...[-75, 75].map((x): Shape => ({ d: box(x, 0, 75, SCREEN, 0), fill: '#dfefbf', line: 0 })),
      { d: box(0, FLOOR + 60, 310, 140, 0), fade: ['#e0b98a', '#d2a471'], line: 0 },
      ...[0, 34, 72].map((y): Shape => ({ d: box(0, FLOOR + y, 310, 3, 0), fill: '#c59664', line: 0 })),
      { d: box(0, FLOOR - 24, 310, 48, 0), fade: ['#fffdf4', '#efe6cd'], line: 0 },
      { d: box(0, FLOOR - 46, 310, 5, 0), fill: '#cfdcae', line: 0 },
    ],
  },
  Cupboard_Tile: {
    size: [1520, 26],
    shapes: [
      strip(INSIDE + 52, INSIDE + 76, '#7f9a5a', 0.22),
      strip(-INSIDE, INSIDE, '#9cccca'),
      strip(-BACK, BACK, WALL),
      ...boards.flatMap((x) => [strip(x - 1.5, x + 1.5, '#a9d5d2'), strip(x + 1.5, x + 4, '#d6f0ed')]),
      ...post(-INSIDE - 26),
      ...post(INSIDE + 26),
    ],
  },
  Polka: {
    size: [1400, 170],
    shapes: [
      { d: box(ASIDE, 52, 2 * INSIDE, 64, 0), fade: ['#3f757e66', '#3f757e00'], line: 0 },
      {
        d: polygon([ASIDE - INSIDE, -4], [ASIDE + INSIDE, -4], [ASIDE + BACK, -34], [ASIDE - BACK, -34]),
        fill: '#e9cb9c',
        line: 0,
      },
      { d: box(ASIDE, 10, 2 * INSIDE + 6, 30, 8), fill: '#fbe9c9', line: 0, shade: 0.4, gloss: 0.8 },
    ],
  },
};
