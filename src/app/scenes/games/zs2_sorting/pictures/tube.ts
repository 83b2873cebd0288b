import type { Shape } from '#workshop/drawing/paint';
import { box, type Point, pointsOf, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';

/** The tube's glass follows the bars between which the characters roll; counted from the middle of the screen's upper edge. */
const ROOF = pointsOf(`
  -1290 140, -1160 138, -1040 148, -900 196, -750 272, -650 392, -572 512, -530 640, -462 738, -370 800, -250 824, -100 828,
  200 828, 480 828, 620 820, 760 780, 900 744, 1040 706, 1180 656, 1290 610`);
const FLOOR = pointsOf(`
  -1290 360, -1160 360, -1060 376, -970 438, -900 534, -836 678, -750 814, -660 922, -560 988, -440 1026, -300 1036, -100 1036,
  200 1036, 500 1036, 700 1038, 800 1024, 920 980, 1040 932, 1170 890, 1290 856`);

const RIM = 26;
const rim = (line: readonly Point[]): Shape[] => [
  { d: smooth(line, false), line: RIM + 18, lineColor: '#2f5b8f' },
  { d: smooth(line, false), line: RIM, lineColor: '#58aee6' },
  {
    d: smooth(
      line.map(([x, y]): Point => [x, y - 6]),
      false,
    ),
    line: 6,
    lineColor: '#c4ebff',
  },
];

/** Clamps hold the pieces of glass together, above and below. */
const CLAMPS = [2, 4, 7, 11, 13, 16, 18];
const clamp = (line: readonly Point[], i: number): Shape[] => {
  const [[x1, y1], [x2, y2]] = [line[i - 1]!, line[i + 1]!];
  const turn = (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI;
  const [x, y] = line[i]!;
  return placed([{ d: box(0, 0, 40, 52, 14), fill: '#ffc54a', lineColor: '#2f5b8f', line: 9, shine: 0.6 }], { x, y, turn });
};

/** Where the screen shows the middle of each picture, and at which scale. */
const SCALE = 0.8;
const HALF_SCREEN = { w: 1200, h: 535 };
const picture = (x: number, y: number, shapes: Shape[]): Scene => {
  const [w, h] = [Math.ceil((2 * (HALF_SCREEN.w + Math.abs(x))) / SCALE), Math.ceil((2 * HALF_SCREEN.h) / SCALE)];
  return { w, h, shapes: placed(shapes, { x: w / 2 - x / SCALE, y: h / 2 - y / SCALE, scale: 1 / SCALE }) };
};

/** It stands on posts where it comes down. */
const post = ([x, y]: Point): Shape[] => [
  { d: box(x, (y + 1120) / 2, 34, 1120 - y, 0), fill: '#7fa9cf', line: 9, lineColor: '#2f5b8f', gloss: 0 },
];

/** Behind the characters: the posts, and the inside of the tube. */
export const tubeBack = picture(-50, 545, [
  ...[3, 5, 17].flatMap((i) => post(FLOOR[i]!)),
  {
    d: smooth([...ROOF, ROOF.at(-1)!, FLOOR.at(-1)!, ...FLOOR.toReversed(), FLOOR[0]!, ROOF[0]!]),
    fade: ['#def5ff', '#bfe6f8', '#cdeefb'],
    line: 0,
  },
]);

/** Before them: its edges, and the light on the glass. */
export const tubeFront = picture(-95, 545, [
  {
    d: smooth(
      ROOF.map(([x, y]): Point => [x - 12, y + 44]),
      false,
    ),
    line: 14,
    lineColor: '#ffffff',
    alpha: 0.55,
  },
  ...rim(ROOF),
  ...rim(FLOOR),
  ...CLAMPS.flatMap((i) => [...clamp(ROOF, i), ...clamp(FLOOR, i)]),
]);
