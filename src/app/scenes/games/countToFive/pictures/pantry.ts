/** The spaceship's pantry: its wall, the porthole, and the cupboard with its plates and its door. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { around } from '#workshop/figures/arranged';
import { clip, event, move, show } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { shinyStar } from '#workshop/scenery/emblems';
import { plate as china } from '#workshop/scenery/kitchenware';
import { area, centred, flat, soft } from '#workshop/scenery/plain';
import { wallPicture } from '#workshop/scenery/playroom';
import { moon, stars } from '#workshop/scenery/sky';
import { jetFlame, ringedPlanet } from '#workshop/scenery/space';
import { SHELVES } from '../../countingBase/config.ts';

/**
 * The wall and the cupboard are both this high. The door posts add 60 to it, so a change here
 * lengthens the posts but not the door halves, whose reach of 560 is fixed.
 */
const HEIGHT = 1080;
const INK = '#43307a';
const STEEL = '#e6e2fb';
/**
 * One lamp of the wall's panel per colour, at x = 112 + i * 68. Three colours give 112, 180 and
 * 248, centred in the width of 360; a fourth would land at 316, beyond the panel's edge at 290.
 */
const LAMPS = ['#ffd97a', '#8fe6d0', '#ff9fbd'];

/**
 * Returns one shape per point, so callers spread the result. On the wall, the rivets stand 44 from
 * either edge, which leaves 88 between them across a joint when the piece repeats, and cuts none
 * in half.
 */
const rivets = (...points: [x: number, y: number][]) => points.map(([x, y]) => soft(ellipse(x, y, 7), '#5d4aa8'));

/** A piece of the spaceship's wall. The game repeats it horizontally. */
export const wall: Scene = {
  w: 360,
  h: HEIGHT,
  shapes: [
    area(-2, 0, 362, HEIGHT, '#6350b0', '#7460c0'),
    soft(box(180, 400, 336, 470, 36), '#7865c4', 0.2),
    soft(box(180, 790, 336, 270, 36), '#7865c4', 0.2),
    ...rivets([44, 198], [316, 198], [44, 602], [316, 602]),
    area(-2, 84, 362, 128, '#9483d8', '#5f4cab'),
    soft(box(180, 106, 44, 62, 10), '#a394e2'),
    flat(180, 730, 220, 72, '#5c4aa8', 36),
    ...LAMPS.map((fill, i) => soft(ellipse(112 + i * 68, 730, 21), fill)),
    ...[0, 1, 2].map((i) => flat(180, 815 + i * 30, 200, 13, '#6350b0', 6)),
    area(-2, 950, 362, 972, '#a394e2'),
    area(-2, 972, 362, HEIGHT, '#4b3a92', '#57459f'),
    flat(180, 1030, 6, 116, '#3f307f'),
  ],
};

/**
 * Radius of the glass. The rim, the bolts and the field of stars are derived from it, but the
 * picture's size of 820 is not: the rim takes 2 * 388 = 776 of it, and the rest leaves room for
 * the shadow.
 */
const RADIUS = 350;
/**
 * The order matters, since each disc covers the middle of the one before: shadow, steel rim,
 * glass. The bolts come last and sit at radius 370, between the glass at 350 and the rim's edge at
 * 388. The stars are moved by -RADIUS to centre their square field on the glass. The big blue
 * planet has its centre at y 400, below the glass, so that just its upper part rises into view.
 */
export const porthole: Scene = centred(820, 820, [
  { d: ellipse(6, 8, RADIUS + 38), fill: INK, line: 0, alpha: 0.3, blur: 6 },
  soft(ellipse(0, 0, RADIUS + 38), STEEL, 0.5),
  {
    d: ellipse(0, 0, RADIUS),
    fade: ['#232a6b', '#3d3f96', '#5a4aa8'],
    line: 8,
    lineColor: '#b9aee8',
    shade: 0,
    gloss: 0,
    inside: [
      ...placed(stars(2 * RADIUS, 2 * RADIUS, 44), { x: -RADIUS, y: -RADIUS }),
      ...placed(ringedPlanet('#ff9f7a'), { x: 150, y: -226, turn: -18, scale: 0.9 }),
      ...moon(-200, -206, 34),
      ...placed([soft(ellipse(0, 0, 230), '#6fc6f2', 0.7)], { x: -110, y: 400 }),
    ],
  },
  ...around(12, () => [soft(ellipse(0, RADIUS + 20, 8), '#a99bdf')]),
]);

/**
 * Drawn upright around the origin; the poster tilts and shrinks it. The flame and the fins come
 * first, because the hull has to cover their inner edges.
 */
const rocket: Shape[] = [
  ...jetFlame(58, 22, 62),
  soft(smooth('-22 20!, -56 62, -52 78!, -18 62!'), '#ff8fa0'),
  soft(smooth('22 20!, 56 62, 52 78!, 18 62!'), '#ff8fa0'),
  soft(smooth('0 -92!, 30 -48, 34 10, 20 62!, -20 62!, -34 10, -30 -48'), '#f6f2ff'),
  soft(smooth('0 -92!, 22 -64, 28 -46!, 0 -40, -28 -46!, -22 -64'), '#ff8fa0'),
  soft(ellipse(0, -6, 15), '#8fd8f5'),
];

/** A picture of a rocket for the wall. */
export const poster: Scene = centred(
  220,
  270,
  wallPicture(
    200,
    250,
    '#cfc2f8',
    ['#5d56b8', '#8a7ad8'],
    [...placed(stars(200, 250, 16), { x: -100, y: -125 }), ...placed(rocket, { x: 0, y: 4, turn: 24, scale: 0.86 })],
  ),
);

/**
 * The insets of 50 in `shelf` and in `cupboard` must stay equal, so that the rear edge of each
 * board ends at the corners of the back wall.
 */
const WIDE = 640;
/**
 * Draws a board seen from above, its front edge and a shadow that fades out below. For y = 350,
 * the top runs from 292 to 386, the front edge to 410 and the shadow to 434. The cupboard also
 * passes 60, which continues the spacing of 290 but gets no lamp, so the first lamp hangs 26 below
 * a board just as the others do.
 */
const shelf = (y: number): Shape[] => [
  { d: polygon([50, y - 58], [WIDE - 50, y - 58], [WIDE, y + 36], [0, y + 36]), fade: ['#f3d9a6', '#ffeec8'], line: 0 },
  area(0, y + 36, WIDE, y + 60, '#ffb469', '#f59a52'),
  area(0, y + 60, WIDE, y + 84, '#c9905540', '#c9905500'),
];

/** The lamp over a shelf, and its light on the back of the cupboard. */
const light = (y: number): Shape[] => [
  { d: ellipse(WIDE / 2, y - 130, 250, 120), fill: '#fffbe0', line: 0, blur: 36 },
  { d: box(WIDE / 2, y - 204, 220, 16, 8), fill: '#fffef2', line: 3, lineColor: '#f0c25c' },
];

/** The inside of the cupboard, in warm light. */
export const cupboard: Scene = {
  w: WIDE,
  h: HEIGHT,
  shapes: [
    area(0, 0, WIDE, HEIGHT, '#f2b45e'),
    area(50, 0, WIDE - 50, HEIGHT, '#ffd98f'),
    ...SHELVES.flatMap(light),
    ...[60, ...SHELVES].flatMap(shelf),
  ],
};

/** An empty plate. The game shows it at a scale of 1.25. */
export const plate: Scene = {
  w: 464,
  h: 96,
  shapes: placed(
    [
      { d: ellipse(0, 8, 268, 42), fill: '#a8702f', line: 0, alpha: 0.3, blur: 5 },
      ...china({ rim: '#7fd8f2', ink: '#3a86b5', middle: '#f2fcff' }),
    ],
    {
      x: 232,
      y: 46,
      scale: 0.8,
    },
  ),
};

/** Crumbs along the lower edge of a bib, where they cover no number. */
export const crumbs: Scene = centred(
  220,
  180,
  [
    [-84, 20, 9],
    [-66, 50, 12],
    [-40, 70, 8],
    [-8, 74, 11],
    [26, 72, 7],
    [56, 58, 12],
    [80, 30, 8],
    [88, 2, 6],
    [-90, -8, 6],
  ].map(([x, y, r], i) => ({ d: ellipse(x!, y!, r!, r! * 0.8), fill: i % 2 ? '#f0b35c' : '#d98a3d', line: 3, lineColor: '#8a4f24' })),
);

/** The edge along which the halves of the door meet. */
const SEAM = 'M-310 -30H-190L-130 30H130L190 -30H310';

/**
 * `s` is -1 for the upper half and 1 for the lower one. Both outlines start with the same seam and
 * then run to y = s * 560, so the closed halves meet without a gap. The clips move each half by
 * 590, which is 560 plus the 30 that the seam reaches across the middle: the upper half's lowest
 * point goes from 30 to -560. The signs are drawn around 0, 0 and land in the centre of the
 * lighter panel.
 */
const half = (s: 1 | -1, ...signs: Shape[]): Shape[] => [
  {
    d: `${SEAM}V${s * 560}H-310Z`,
    fill: '#ff9d5c',
    line: 8,
    shade: 0.3,
    gloss: 0.5,
    inside: [{ d: SEAM, line: 70, lineColor: '#ffd75e' }],
  },
  { d: box(0, s * 300, 470, 340, 60), fill: '#ffb47e', line: 0, shade: 0.2 },
  ...placed(signs, { y: s * 300 }),
];

/**
 * The fork is one path: a stem that is also the middle prong, and a curve for the outer two, in
 * which `T` mirrors the control point to keep both sides equal. The knife's blade follows its
 * handle to cover the upper end of it.
 */
const cutlery: Shape[] = [
  { d: ellipse(0, 0, 104), fill: '#fffaf0', line: 7, shade: 0.4 },
  ...shinyStar(0, 4, 66, { line: 6 }),
  { d: thick('M-160 100V-96M-186 -96V-50Q-186 -20 -160 -20T-134 -50V-96', 15), fill: STEEL, line: 6 },
  { d: thick('M160 100V-30', 15), fill: STEEL, line: 6 },
  { d: ellipse(160, -58, 31, 44), fill: STEEL, line: 6, shine: 1 },
];
/**
 * Slots 28 high and 70 apart, which leaves 42 between them. On the lower half they end up at y
 * 230, 300 and 370.
 */
const vents = [-70, 0, 70].map((y): Shape => ({ d: box(0, y, 320, 28, 14), fill: '#e8803f', line: 0 }));

const LAMP_HEIGHTS = [-330, -110, 110, 330];
/**
 * At x = 320, a post spans 295 to 345 and overlaps the edge of the door halves at 310. It reaches
 * 570 up and down, 10 more than the closed halves.
 */
const post = (x: number): Shape[] => [{ d: box(x, 0, 50, HEIGHT + 60, 12), fill: STEEL, line: 7, shade: 0.4 }];
/**
 * Called twice for each post, in red and in green. Both sets share their positions, so the switch
 * in the clips changes nothing but the colour.
 */
const lamps = (x: number, fill: string): Shape[] => LAMP_HEIGHTS.map((y) => ({ d: box(x, y, 22, 70, 11), fill, line: 5, shine: 1 }));

/** A door whose halves slide up and down out of sight. The lamps on its posts are green while it is open. */
export const door: Prop = {
  name: 'door',
  ink: INK,
  scale: 0.9,
  parts: [
    { name: 'upper', at: [0, 0], shapes: half(-1, ...cutlery) },
    { name: 'lower', at: [0, 0], shapes: half(1, ...vents) },
    ...[-320, 320].flatMap((x): Prop['parts'] => [
      { name: `post${x}`, at: [x, 0], shapes: post(x) },
      { name: `lamps${x}`, at: [x, 0], shapes: lamps(x, '#ff7f8f'), more: { green: lamps(x, '#7fe67a') } },
    ]),
  ],
  clips: {
    open: clip(
      0.8,
      move({ 'upper.y': '0 0, 0.12 -16, 0.25 -16, 0.8 -590', 'lower.y': '0 0, 0.12 16, 0.25 16, 0.8 590' }),
      { show: { 'lamps-320': [[0.1, 'green']], lamps320: [[0.1, 'green']] } },
      event(0.25, 'mech'),
      event(0.7, 'open'),
    ),
    close: clip(
      0.9,
      move({ 'upper.y': '0 -590 fall, 0.6 0 rise, 0.72 -14, 0.85 0', 'lower.y': '0 590 fall, 0.6 0 rise, 0.72 14, 0.85 0' }),
      ...[-320, 320].map((x) => show(`lamps${x}`, 0, 0.6, 'green', `lamps${x}`)),
      event(0.35, 'mech'),
      event(0.6, 'close'),
    ),
  },
};
