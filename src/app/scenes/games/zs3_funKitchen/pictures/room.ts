/** The kitchen's wall and worktop, the cook's clothes, and the dishes of the meal. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth, thick } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { bothSides } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { trailParticle } from '#workshop/scenery/baking';
import { shinyStar } from '#workshop/scenery/emblems';
import { wallShelf } from '#workshop/scenery/furniture';
import { bottle, jar, jug, plate, pottedPlant, tin, utensils } from '#workshop/scenery/kitchenware';
import { area, cutOut, flat, groundShadow, soft, strewn } from '#workshop/scenery/plain';
import { archedWindow, chequered, stripedWall, tiles } from '#workshop/scenery/room';
import { patch, stroke } from '#workshop/scenery/setting';

/**
 * The meal and the recipe cards import this colour too, so a change here recolours the outlines of
 * all three files.
 */
export const INK = '#4b2a3f';

/**
 * Returns a picture that can be repeated side by side. Its upper left corner is at (0, 0). The shapes extend a little beyond its edges, so that no
 * seams are visible.
 */
const strip = (w: number, h: number, shapes: Shape[]) => cutOut(0, 0, w, h, shapes);
/**
 * Fills the tile and 4 more on each side. For a width of 160 it reaches from -4 to 164, so the cut
 * at 0 and 160 goes through solid colour and not through a soft edge.
 */
const ground = (w: number, h: number, ...colors: string[]) => area(-4, -4, w + 4, h + 4, ...colors);

/**
 * What crosses the left and right edges has to continue in the next copy. The tiled wall has 2
 * columns of 60 in a width of 120, and an even number of columns keeps the two colours alternating
 * across the seam. The spots on the worktop are strewn over a width of 336 and shifted by 12,
 * which centres them in the 360 and keeps them away from the seams. The wall's shadow runs from
 * alpha 00 to 38 in one colour, so it fades out without changing its hue.
 */
export const bands: Sheet = {
  wall_tile: strip(160, 430, [ground(160, 430, '#fff3c4', '#fff3c4'), ...stripedWall(160, 430, { colors: ['#ffedb0', '#fff3c4'] })]),
  Plitka_Tile: strip(120, 180, [
    ground(120, 180, '#ffffff', '#ffffff'),
    ...tiles(2, 3, { w: 60, joint: 4, shade: 0.1, color: chequered('#cdeee3', '#e6f8f1') }),
    area(-4, -4, 124, 12, '#a5dccd', '#8fcdbd'),
  ]),
  wall_shadow_tile: strip(16, 60, [ground(16, 60, '#4b7a7000', '#4b7a7038')]),
  Table_1: strip(360, 456, [
    ground(360, 456, '#d5e3f7', '#e8f0fd', '#eef4ff'),
    ...strewn(26, 336, 420).map(({ x, y, size }, i) =>
      patch(ellipse(x + 12, y + 24, 4 + 5 * size, 3 + 2 * size), i % 2 ? '#ffffff' : '#d3def5'),
    ),
    area(-4, -4, 364, 8, '#b3c5e8', '#c6d6f2'),
  ]),
  Table_Down_Tile: strip(16, 30, [ground(16, 30, '#b3c5ee', '#97ace0'), area(-4, -4, 20, 5, '#ffffff', '#e4ecfc')]),
};

/** Returns a picture of two shelves. It is smaller than a recipe, so that the recipe in front of it hides it completely. */
const shelves = (upper: Shape[][], lower: Shape[][]): Frame => ({
  size: [400, 370],
  shapes: [upper, lower].flatMap((row, i) =>
    placed([...wallShelf(420), ...row.flatMap((it, k) => placed(it, { x: (k - (row.length - 1) / 2) * 112, y: -26, scale: 1.1 }))], {
      y: i ? 126 : -46,
      scale: 0.86,
    }),
  ),
});

/**
 * This is only the left half, and the window adds the right one with `bothSides`. The dots lie
 * inside the cloth's shape, so they are cut off at its edge. The white band is drawn last and
 * covers the narrowest place, from x -212 to -176 at y 10.
 */
const curtain: Shape[] = [
  {
    ...soft(smooth('-212 -250!, -60 -250!, -96 -120, -176 10!, -160 190!, -212 190!'), '#ffb3ad', 0.3),
    inside: strewn(22, 150, 420).map(({ x, y }) => patch(ellipse(x - 212, y - 240, 7), '#ffffff', 0.8)),
  },
  soft(box(-192, 12, 48, 16, 8), '#ffffff'),
];

/**
 * The order is from back to front: the body, the doors with their panes, the jugs, the shelf
 * board, and the plates. The board comes after the jugs, so it covers their feet. The knob at x 25
 * is halfway between the door's edge at 8 and the pane's edge at 42. The four plates are 13 apart
 * and 10 high, which leaves gaps of 3 between them.
 */
const cupboard: Shape[] = [
  soft(box(0, 0, 400, 290, 20), '#9fd3c4', 0.2),
  ...bothSides([
    soft(box(98, 0, 180, 262, 14), '#c9ede2', 0.2),
    flat(102, 0, 120, 206, '#f1fbf7', 10),
    soft(ellipse(25, 50, 8), '#fff8e0'),
  ]),
  ...bothSides([...placed(jug('#ffd6cb', '#ffd6cb'), { x: 98, y: -8, scale: 0.7 }), flat(102, -2, 120, 8, '#c9ede2')]),
  ...bothSides([0, 1, 2, 3].map((i) => flat(102, 92 - i * 13, 90, 10, i % 2 ? '#ffe3a3' : '#bcd9f7', 5))),
];

/**
 * It stands on (0, 0) and extends upwards. The handle and the spout come before the body, which
 * hides the places where they are attached.
 */
const kettle: Shape[] = [
  groundShadow(0, 0, 190),
  stroke('M-50 -110Q0 -210 50 -110', 14, '#e9bf86'),
  soft(smooth('60 -40, 124 -116!, 100 -124!, 56 -84'), '#ffb3ad'),
  {
    ...soft(smooth('0 -130, 62 -106, 86 -40, 70 0!, -70 0!, -86 -40, -62 -106'), '#ffb3ad'),
    inside: [-50, 0, 50].map((x) => patch(ellipse(x, -54, 12), '#ffffff')),
  },
  soft(ellipse(0, -134, 13), '#ffffff'),
];

/** Two things side by side, in front of a larger one that stands on (0, 0). */
const inFront = (...two: [Shape[], Shape[]]): Shape[] =>
  two.flatMap((shapes, i) => placed([groundShadow(0, 0, 70), ...shapes], { x: 104 * i - 52, y: 160 + 12 * i, scale: 1.3 }));

/**
 * All ellipses are joined into one path, so the line runs only round the whole leaf and not round
 * each bump. The bumps above and below mirror each other, and `(i % 3) * 3` moves them outwards by
 * 0, 3, 6 and 0, which makes the edge uneven.
 */
export const lettuce: Shape[] = [
  {
    d: join(
      ellipse(0, 0, 56, 26),
      ...[-48, -22, 8, 36].flatMap((x, i) => [ellipse(x, -16 - (i % 3) * 3, 19, 15), ellipse(x, 16 + (i % 3) * 3, 19, 14)]),
      ellipse(-58, 0, 16),
    ),
    fill: '#8fdc5a',
    line: 4,
    lineColor: '#2f6b2f',
    shade: 0.5,
  },
  { d: 'M52 0H-48M22 0L0 -19M22 0L0 19M-12 0L-32 -16M-12 0L-32 16', line: 4, lineColor: '#d6f7b0' },
];

/**
 * `more` is spread last, so it can replace any of the defaults, even the colour of the line or the
 * shade.
 */
const outlined = (d: string, fill: string, line = 6, more: Partial<Shape> = {}): Shape => ({
  d,
  fill,
  line,
  lineColor: INK,
  shade: 0.5,
  ...more,
});

/**
 * The three puffs and the box below them share one outline. The band has to come last: it covers
 * the lower edge of the box at y 125 and the lower ends of the folds at y 96.
 */
export const chefsHat: Shape[] = [
  outlined(join(ellipse(-112, -36, 84), ellipse(0, -80, 96), ellipse(112, -36, 84), box(0, 50, 250, 150, 10)), '#ffffff', 10),
  { d: 'M-70 96Q-84 40 -70 -6M0 96V-20M70 96Q84 40 70 -6', line: 8, lineColor: '#ddd6ee' },
  outlined(smooth('-136 96!, 0 84, 136 96!, 140 170!, 0 156, -140 170!'), '#ffffff', 10),
];

export const things: Sheet = {
  Window: {
    size: [470, 540],
    shapes: [
      ...placed(archedWindow({ frame: '#fffdf6', sill: '#ffffff' }), { y: 210 }),
      ...bothSides(curtain),
      soft(box(0, -252, 456, 18, 9), '#f0c68a'),
    ],
  },
  Jars: shelves([jar(), jar('#ffd98a', '#f0b45c'), jar('#c9b2f5', '#a98fe0')], [bottle(), tin(), jug('#ffc4c4', '#ffc4c4')]),
  Shelves: shelves([tin('#ffc4c4'), jug(), jar('#ffd98a', '#f0b45c')], [jar('#b9e6a0', '#8fcd7a'), bottle('#b9c8f0'), jar()]),
  Cupboard: { size: [410, 300], shapes: cupboard },
  Utensils: { size: [400, 250], scale: 0.7, shapes: placed(utensils('#e9bf86'), { x: -190, y: -115 }) },
  Kettle: cutOut(-130, -180, 260, 380, [...kettle, ...inFront(jar('#ff9db0', '#f0788f'), jar('#ffd06a', '#f0a84a'))]),
  Herbs: cutOut(-110, -250, 220, 450, [
    groundShadow(0, 0, 130),
    ...placed(pottedPlant('#f3b8a6', '#9ad69c'), { scale: 1.4 }),
    ...inFront(bottle('#a8d88a'), tin('#a9b8f0')),
  ]),
  FARTUK: {
    size: [290, 330],
    shapes: [
      { d: 'M-58 -100L-74 -154M58 -100L74 -154', line: 14, lineColor: '#e8483f' },
      outlined(
        smooth('-68 -108!, 68 -108!, 80 -24, 134 14!, 132 124, 104 152, 0 158, -104 152, -132 124, -134 14!, -80 -24'),
        '#ffffff',
        9,
        {
          inside: [flat(0, 22, 290, 20, '#ff6b5e')],
        },
      ),
      outlined(box(0, 90, 116, 66, 20), '#ff6b5e', 7),
      ...[-40, 40].map((x) => ({ d: ellipse(x, -80, 10), fill: '#ff6b5e', line: 0 })),
    ],
  },
  Fork: {
    size: [70, 260],
    shapes: [
      outlined(thick('M0 -20V112', 17), '#e6ecf7', 7),
      outlined(
        join(...[-20, 0, 20].map((x) => thick(`M${x} -108V-56`, 11)), thick('M-20 -56Q0 -20 20 -56', 13), thick('M0 -44V-10', 15)),
        '#e6ecf7',
        7,
      ),
    ],
  },
  SHAPKA: { size: [420, 370], shapes: chefsHat },
  ZAPECH_ZVEZDA: { size: [300, 300], scale: 0.4, shapes: shinyStar(0, 0, 140, { line: 14, lineColor: '#d98a14' }) },
  Plate_3: {
    size: [340, 150],
    scale: 1.5,
    shapes: [
      { d: ellipse(4, 12, 156, 54), fill: '#4b3a5a', line: 0, alpha: 0.25, blur: 3 },
      ...plate({ w: 320, h: 116, rim: '#6cc6f5', ink: '#2f5f8f', middle: '#ffffff' }).map((shape) => ({ ...shape, line: shape.line && 4 })),
    ],
  },
  Grass: { size: [160, 84], scale: 1.5, shapes: lettuce },
  trail_particle: trailParticle,
};
