/** The toymaker's workshop, and the doll's house with the rails along which the shelves slide. */

import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth, sym } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { around, bothSides } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { hills } from '#workshop/scenery/land';
import { area, cutOut, flat, groundShadow, ovalShadow, soft } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';
import { patch, stroke } from '#workshop/scenery/setting';
import { cloud, sun } from '#workshop/scenery/sky';
import { SHELF, SHELF_HEIGHTS } from '../../comparingBase/config.ts';
import { RACK, rails, shelfEnd } from '../../comparingBase/pictures/rack.ts';
import { stand } from './robot.ts';

const [WIDE, HIGH] = [2400, 1080];
/**
 * The y at which the wall meets the floor. Four rows of tiles 72 high reach 800 + 288 = 1088, just
 * past the bottom of the picture.
 */
const GROUND = 800;
/** Centre and radius of the round window. It is behind the robot's head on screens of every width. */
const WINDOW = { x: 1104, y: 330, r: 286 };

/** A round window that is framed by a large gear. */
const gearWindow = ({ r }: { r: number }): Shape[] => [
  soft(join(ellipse(0, 0, r + 34), ...around(18, () => [{ d: box(0, -r - 36, 58, 60, 14) }]).map(({ d }) => d)), '#ffdf9e', 0.4),
  soft(ellipse(0, 0, r + 8), '#fff6e2', 0.2),
  {
    d: ellipse(0, 0, r - 8),
    fade: ['#8fd6fb', '#d6f2ff', '#f2fbff'],
    line: 0,
    inside: [
      ...sun(-170, -150, 40),
      cloud(178, -130, 0.42),
      cloud(-196, 20, 0.36),
      ...placed([hills(800, 500, 130, 70, 2, '#c6eab4'), hills(800, 500, 190, 50, 3, '#b0dfa0')], { x: -400, y: 30 }),
    ],
  },
];

/**
 * The origin is at the feet, so that a position on the bench is enough to seat the teddy. The ears
 * come first and the head covers their lower parts.
 */
const teddy: Shape[] = [
  ...bothSides([
    soft(ellipse(40, -150, 20), '#dba273'),
    soft(ellipse(50, -66, 20, 30), '#dba273'),
    soft(ellipse(38, -16, 28, 20), '#e6b386'),
    patch(ellipse(38, -14, 13, 10), '#f8dcb9'),
  ]),
  soft(ellipse(0, -52, 48, 50), '#dba273'),
  soft(ellipse(0, -116, 54, 48), '#e6b386'),
  patch(ellipse(0, -100, 24, 18), '#f8dcb9'),
  ...bothSides([patch(ellipse(22, -122, 5.5, 7), '#7c5444')]),
  patch(ellipse(0, -108, 8, 6), '#7c5444'),
  stroke('M-10 -96q10 9 20 0', 4, '#7c5444'),
  soft('M0 -70L-30 -84V-56ZM0 -70L30 -84V-56Z', '#f08aa0'),
];

/**
 * Returns a toy block that stands on (x, y), the middle of its bottom edge. It is 76 high, so a
 * block on top of another has a y that is 76 less: 628 - 76 = 552 on the bench, and 860 - 76 = 784
 * on the floor.
 */
const block = (x: number, y: number, fill: string, sign: string): Shape[] => [
  soft(box(x, y - 38, 76, 76, 12), fill),
  soft(box(x, y - 38, 54, 54, 8), lighter(fill, 0.55), 0.1),
  ...placed([patch(sign, fill)], { x, y: y - 38 }),
];
/**
 * Signs for the blocks. They are centred on (0, 0), because `block` moves them to its own centre,
 * and they fit into its inner square of 54 pixels.
 */
const [DISC, CUBE, TENT] = [ellipse(0, 0, 16), box(0, 0, 28, 28, 4), 'M0 -17L19 15H-19Z'];

/**
 * Stands on y = 0. The fins are painted first, so the body hides their inner edges. The outlines
 * given to `sym` describe only the right half.
 */
const rocket: Shape[] = [
  ...bothSides([soft(smooth('22 -60!, 56 -14, 52 0!, 20 -18!'), '#f08aa0')]),
  soft(sym('0 -186!, 30 -140, 38 -84, 26 -14!, 0 -14'), '#fff6ea'),
  soft(sym('0 -186!, 20 -158, 28 -138!, 0 -132'), '#f08aa0'),
  soft(ellipse(0, -94, 17), '#8fd6ee'),
];

/**
 * The band is 140 wide and the ball only 112, so it has to be `inside` the ball, which cuts off
 * the ends.
 */
const ball: Shape[] = [
  {
    ...soft(ellipse(0, -56, 56), '#8fd3ea'),
    inside: [patch(box(0, -56, 140, 36, 0), '#fffaf0'), patch(ellipse(0, -56, 11), '#f7b955')],
  },
];

/** The workbench, which stands against the wall. */
const bench: Shape[] = [
  ...[-250, 250].map((x) => soft(box(x, 90, 44, 200, 10), '#e2a877')),
  soft(box(0, 66, 500, 84, 10), '#edb98a', 0.3),
  ...[-124, 124].flatMap((x) => [soft(box(x, 66, 214, 58, 10), '#f6cda3', 0.2), soft(ellipse(x, 66, 9), '#d58e63')]),
  soft(box(0, 12, 620, 34, 12), '#ffd9ae', 0.4),
];

/** A board with the toymaker's tools. */
const tools: Shape[] = [
  soft(box(0, 0, 330, 200, 18), '#ffe2cf', 0.25),
  soft(box(-108, 20, 18, 120, 8), '#e2a877'),
  soft(box(-108, -46, 84, 36, 10), '#a9bfd8'),
  soft(box(-22, -42, 26, 62, 11), '#f08aa0'),
  soft(box(-22, 22, 10, 80, 4), '#a9bfd8'),
  soft(smooth('36 -66!, 84 -66!, 84 -30, 74 66!, 46 66!, 36 -30'), '#fff6ea'),
  soft(box(60, 14, 42, 60, 8), '#8fcfc6'),
  soft(box(126, 32, 16, 90, 8), '#e2a877'),
  soft(smooth('108 -12!, 144 -12!, 140 -46, 126 -74, 112 -46'), '#f7b955'),
];

/**
 * Painted from back to front, and the order matters. The stripes end at y = 700, and the lower
 * wall covers them from 640 down. The window comes after that wall because its gear reaches below
 * the rail, to at least 330 + 286 + 34 = 650. The toys follow the bench, whose top is at 632 + 12
 * - 17 = 627, and stand at about that height.
 */
export const workshop: Scene = {
  w: WIDE,
  h: HIGH,
  shapes: [
    area(0, 0, WIDE, GROUND, '#fcd3da', '#ffe6e3'),
    ...Array.from({ length: 20 }, (_, i) => patch(box(60 + i * 120, 340, 58, 720, 0), '#ffffff', 0.1)),
    area(0, 640, WIDE, GROUND, '#f5bccb', '#f2b0c1'),
    ...Array.from({ length: 15 }, (_, i) => soft(box(80 + i * 160, 718, 132, 104, 16), '#f9cad5', 0.2)),
    flat(WIDE / 2, 640, WIDE, 20, '#ffe3df'),
    ...placed(gearWindow(WINDOW), WINDOW),
    area(0, GROUND, WIDE, HIGH, '#f1cdb8'),
    ...placed(tiles(15, 4, { w: 160, h: 72, joint: 4, round: 4, color: chequered('#fff1de', '#ffdfcb') }), { y: GROUND }),
    flat(WIDE / 2, GROUND, WIDE, 20, '#fff0ea'),
    ...placed(tools, { x: 400, y: 410 }),
    ovalShadow(410, 824, 290, 10),
    ...placed(bench, { x: 410, y: 632 }),
    ...placed(teddy, { x: 632, y: 630 }),
    ...[block(490, 628, '#74c7bd', DISC), block(400, 628, '#f7b955', TENT), block(446, 552, '#a994ea', CUBE)].flat(),
    ...placed(rocket, { x: 160, y: 630 }),
    ...placed(ball, { x: 290, y: 628, scale: 0.8 }),
    groundShadow(1706, 858, 200),
    ...[block(1666, 860, '#a994ea', TENT), block(1748, 860, '#f7b955', DISC), block(1704, 784, '#74c7bd', CUBE)].flat(),
  ],
};

/** A doll's house that is open at the front, with one room for each shelf. It extends beyond the right edge of the screen. */
const dollsHouse = (): Shape[] => {
  // The x of the left wall, and the y of the lower edge of the roof and of the bottom of the
  // house.
  const [left, eaves, foot] = [52, 214, 1058];
  // The floors are derived from the heights of the shelves, so the rooms move along when
  // SHELF_HEIGHTS changes.
  const floors = SHELF_HEIGHTS.map((y) => y + 540);
  // Two pixels past the edge of the cut-out, so that the rooms run on to its very edge.
  const right = RACK.w + 2;
  // Odd rows are shifted by half a shingle, 28 pixels. Rows are 42 apart but shingles are 60 high,
  // so neighbouring rows overlap by 18. The roof paints the rows in reverse, which lets each upper
  // row lie over the one below it.
  const shingles = Array.from({ length: 4 }, (_, row) =>
    Array.from(
      { length: 12 },
      (_, i): Shape => soft(box((i + (row % 2) / 2) * 56, 64 + row * 42, 54, 60, 26), row % 2 ? '#9a8bea' : '#a99bf0', 0.3),
    ),
  );
  // The rooms come first, then the rails, walls and floors over them. The roof and the beam at its
  // lower edge come last and cover the top of the left wall.
  return [
    { d: box(right / 2 + 30, foot + 6, right, 26, 13), fill: '#6a3a52', line: 0, alpha: 0.3, blur: 5 },
    ...['#fff0c9', '#dcf3ee', '#ffeef0'].flatMap((paper, i) => {
      // A room reaches from the floor above it, or from the eaves for the first one, down to its
      // own floor. There are three wallpapers, so SHELF_HEIGHTS needs at least three entries; a
      // fourth would get no wallpaper.
      const [top, bottom] = [floors[i - 1] ?? eaves, floors[i]!];
      // The paper runs 40 pixels below the floor, and the next room is painted over that excess.
      // The last strip is a shadow under the ceiling that fades to nothing within 60 pixels.
      return [
        area(left, top, right, bottom + 40, paper),
        ...Array.from({ length: 9 }, (_, k) => patch(box(left + 70 + k * 60, (top + bottom) / 2, 26, bottom - top, 0), '#ffffff', 0.45)),
        area(left, top, right, top + 60, '#8a5a7a44', '#8a5a7a00'),
      ];
    }),
    ...rails(left, right, '#eccfc0'),
    soft(box(left, (eaves + foot) / 2, 42, foot - eaves, 8), '#fffaf2', 0.5),
    ...floors.flatMap((y) => [-150, -92].map((dy) => soft(box(left - 4, y + dy, 34, 26, 7), '#ffd7c4', 0.3))),
    soft(box(right / 2 + 30, foot - 14, right + 20, 40, 8), '#fffaf2', 0.5),
    {
      ...soft(`M8 ${eaves}L118 66Q130 50 152 50H700V${eaves}Z`, '#8f7fe0', 0.4),
      inside: shingles.toReversed().flat(),
    },
    soft(box(right / 2 + 10, eaves, right + 10, 34, 16), '#fffaf2', 0.5),
  ];
};

/**
 * draft.ts refers to these pictures by their keys. The sizes of the rack and the shelf come from
 * the shared RACK and SHELF, so they follow changes there, while the stand has its own size.
 */
export const furniture: Sheet = {
  compare_rack: cutOut(0, 0, RACK.w, RACK.h, dollsHouse()),
  compare_shelf: {
    size: [...SHELF.end],
    stretched: true,
    shapes: shelfEnd({ top: '#c9f1ea', wood: '#62cfc4', grain: '#3fb0a8', shadow: '#7a4a6a' }),
  },
  compare_stand: { size: [360, 280], shapes: stand },
};
