/** A sandy place among red rocks, with a few huts, cacti, and a pond under palm trees. */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, type Point, smooth, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { around } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { hotAirBalloon } from '#workshop/scenery/fair';
import { hazy } from '#workshop/scenery/haze';
import { countryRoad, flower } from '#workshop/scenery/land';
import { area, groundShadow, soft, strewn } from '#workshop/scenery/plain';
import { palm } from '#workshop/scenery/seaside';
import { patch, stroke } from '#workshop/scenery/setting';
import { cloud, sun } from '#workshop/scenery/sky';
import { trucks } from '../places.ts';

/**
 * All coordinates below are in this full size. The exported scene is divided by 1.5, to 1600 by
 * 720, and the game's scale of 1.5 restores 2400 by 1080. The sprite is centred on the screen, so
 * the point (1200, 540) here lies at the screen's centre.
 */
const [W, H] = [2400, 1080];
/**
 * The y at which the sand begins. The feet of the mountains are 6 lower, at 356, where the sand
 * drawn after them covers their edge. The wavy strip of sand on top varies from 332 to 358, so
 * that the horizon is not a straight line.
 */
const HORIZON = 350;

/** Returns a table mountain with visible layers of rock. The middle of its foot is at (x, HORIZON). */
function mesa(x: number, w: number, h: number, fill: string): Shape {
  // The pairs are shares of the width and height, with negative values going up. For `mesa(250,
  // 520, 210)`, the left foot [-0.5, 0] becomes (-10, 356), and the flat top at -1 lies at y 146.
  // The steps between them give the slopes their ledges.
  const outline: Point[] = [
    [-0.5, 0],
    [-0.43, -0.45],
    [-0.34, -0.55],
    [-0.3, -0.96],
    [-0.22, -1],
    [0.2, -1],
    [0.3, -0.95],
    [0.33, -0.6],
    [0.42, -0.5],
    [0.5, 0],
  ].map(([dx, dy]) => [x + dx! * w, HORIZON + 6 + dy! * h]);
  // Each layer's middle is a share of the height above the horizon. With a height of 210 the
  // layers lie at about y 308, 262 and 195, and are 21, 13 and 17 thick. The middle one is darker
  // than the rock and the other two are lighter. They are as wide as the foot, so they go into
  // `inside` and not beside the outline as shapes of their own.
  return {
    ...soft(smooth([outline[0]!, ...outline, outline.at(-1)!]), fill, 0.4),
    inside: [0.2, 0.42, 0.74].map((share, i) =>
      patch(box(x, HORIZON - h * share, w, h * [0.1, 0.06, 0.08][i]!, 0), i % 2 ? darker(fill, 0.08) : lighter(fill, 0.35), 0.7),
    ),
  };
}

/** Returns a cactus that is about 230 high, with a flower on its top. */
const cactus = (fill = '#7fcf9d', petals = '#ff9fc0'): Shape[] => [
  soft(join(thick('M0 6V-180', 66), thick('M0 -70H-66V-128', 38), thick('M0 -50H64V-104', 38)), fill, 0.6),
  ...[-14, 14].map((x) => ({ ...stroke(`M${x} -8V-176`, 5, lighter(fill, 0.5)), alpha: 0.8 })),
  ...placed([...around(5, () => [soft(ellipse(0, -13, 10, 13), petals, 0.2)]), soft(ellipse(0, 0, 8), '#ffe27a', 0.2)], { y: -216 }),
];

/** A low cactus. */
const roundCactus: Shape[] = [
  { ...soft(ellipse(0, -40, 54, 46), '#7fcf9d', 0.6), inside: [16, 40].map((rx) => stroke(ellipse(0, -40, rx, 50), 5, '#b5e8c4')) },
  ...[-24, 4, 28].map((x, i) => soft(ellipse(x, -84 + (i % 2 ? -5 : 0), 13, 10), '#ff9fc0', 0.3)),
];

/**
 * Puts a shadow under shapes whose foot is at (0, 0), then moves and scales them to (x, y). The
 * shadow comes first so that the object covers it, and its size follows the scale. At 1.3, a
 * cactus of 230 becomes about 300 high, with a shadow size of 195.
 */
const standing = (x: number, y: number, scale: number, shapes: Shape[]): Shape[] => [
  groundShadow(x, y + 2, 150 * scale, '#a4574a'),
  ...placed(shapes, { x, y, scale }),
];

/** Returns a clay hut with round corners. */
const hut = (fill: string, door: string): Shape[] => [
  soft(box(46, -134, 92, 80, 18), lighter(fill, 0.2), 0.3),
  ...[-70, -20, 30, 80].map((x) => soft(ellipse(x, -92, 7), '#c98a62', 0.3)),
  soft(box(0, -54, 220, 112, 20), fill, 0.35),
  soft(join(box(-46, -30, 48, 60, 2), ellipse(-46, -58, 24)), door, 0.3),
  soft(box(46, -58, 48, 44, 12), '#fff8ea', 0.1),
  patch(box(46, -58, 34, 30, 7), '#8fd6ea'),
  soft(box(46, -138, 30, 30, 8), '#8fd6ea', 0.1),
];

/** A pond under palm trees. The middle of the water is at (0, 0). */
const oasis: Shape[] = [
  ...placed(palm({ reach: 120, nuts: true }), { x: -150, y: -8, scale: 0.52 }),
  ...placed(palm({ reach: 120 }), { x: 140, y: -12, scale: 0.44, mirrored: true }),
  soft(ellipse(0, 4, 214, 32), '#a9dc9a', 0.2),
  { d: ellipse(0, 4, 180, 23), fade: ['#a5e6f2', '#62c6e6'], line: 0 },
  ...[-70, 30].map((x) => stroke(`M${x} ${x / 10}q18 -7 36 0t36 0`, 4, '#ffffff')),
];

/** Desert flowers on the sand between the roads. */
const blossoms: Shape[] = [530, 712, 930].flatMap((y, row) =>
  Array.from({ length: 9 }, (_, i) => 290 + 230 * i + 70 * row).flatMap((x, i) =>
    flower(x, y + 9 * ((i * 2) % 3), 16 + 3 * (i % 3), ['#ff9fc0', '#ffffff', '#c79af0'][(i + row) % 3]!),
  ),
);

/** One road for each truck. The nearest is the widest. */
const roads = trucks.flatMap(({ y }, i) =>
  countryRoad(W, H / 2 + y + 26, { h: 66 + 10 * i, verge: '#efbf85', fade: ['#cda28a', '#dcb79d', '#d0a68d'], marks: '#fdf1da' }),
);

/**
 * The order runs from back to front: sky, mountains, balloons, sand, roads, then whatever stands
 * on the sand. The roads must follow the sand, or it would cover them. They take their y from
 * `trucks`, which gives 446, 626 and 806, so moving a truck moves its road too. The flowers, huts
 * and cacti have fixed positions and must then be moved by hand to stay off the road.
 */
const canyonShapes: Shape[] = [
  ...sun(1130, 120, 62),
  cloud(430, 110, 0.5),
  cloud(1440, 70, 0.44),
  cloud(1940, 196, 0.4),
  mesa(250, 520, 210, '#f6bfa4'),
  mesa(1610, 620, 240, '#f6bfa4'),
  mesa(2230, 460, 180, '#f3b195'),
  mesa(720, 400, 170, '#f3b195'),
  mesa(1270, 240, 110, '#f0a68b'),
  ...placed(hazy(hotAirBalloon('#ff9d8a', '#ffe08a'), '#d5f3f4', 0.2), { x: 820, y: 134, scale: 0.34 }),
  ...placed(hazy(hotAirBalloon('#8fc9f5', '#ffffff', '#c79af0'), '#d5f3f4', 0.2), { x: 1790, y: 84, scale: 0.22 }),
  area(0, HORIZON, W, H, '#ffe6b8', '#f9cf98'),
  patch(
    smooth(
      `-20 ${HORIZON + 8}!, 300 ${HORIZON - 16}, 760 ${HORIZON - 4}, 1200 ${HORIZON - 18}, 1800 ${HORIZON - 2}, 2420 ${HORIZON - 14}!, 2420 ${HORIZON + 40}!, -20 ${HORIZON + 40}!`,
    ),
    '#ffe6b8',
  ),
  ...strewn(46, W, H - HORIZON - 90).flatMap(({ x, y, size }): Shape[] => [
    { ...stroke(`M${x - 60} ${HORIZON + 60 + y}q30 ${-10 - size * 8} 60 0t60 0`, 7, '#fff4da'), alpha: 0.75 },
    ...(size > 0.7 ? [soft(ellipse(x + 90, HORIZON + 66 + y, 15, 10), '#e9b48c', 0.4)] : []),
  ]),
  ...roads,
  ...standing(790, 362, 0.9, hut('#fff0dc', '#6cc5bd')),
  ...standing(980, 372, 0.72, hut('#ffd9c4', '#f2b59b')),
  ...placed(oasis, { x: 1560, y: 376 }),
  ...blossoms,
  ...standing(1110, 384, 0.62, cactus()),
  ...standing(660, 380, 0.7, cactus('#8fd6a6', '#ffd36e')),
  ...standing(2040, 378, 0.8, cactus()),
  ...standing(2290, 546, 1.1, cactus('#8fd6a6', '#ffd36e')),
  ...standing(120, 900, 1.3, cactus()),
  ...standing(880, 752, 0.9, roundCactus),
  ...standing(985, 756, 0.6, roundCactus),
  ...standing(1250, 748, 0.76, roundCactus),
  ...standing(1420, 566, 0.6, roundCactus),
];

/** The background of the game. It is drawn smaller, because the game shows it at a scale of 1.5. */
export const canyon: Scene = {
  w: W / 1.5,
  h: H / 1.5,
  sky: ['#74d0f2', '#d5f3f4', '#fff1d2', '#fff1d2'],
  shapes: placed(canyonShapes, { scale: 1 / 1.5 }),
};
