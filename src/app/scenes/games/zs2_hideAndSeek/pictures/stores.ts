/** The pantry, and everything in it that does not move. */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, leaf, type Point, polygon, smooth, sym, thick } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { basket } from '#workshop/scenery/furniture';
import { hazy } from '#workshop/scenery/haze';
import { area, flat, groundShadow, soft } from '#workshop/scenery/plain';
import { floorBoards } from '#workshop/scenery/room';
import { eye, patch, setFrame, stroke, thing } from '#workshop/scenery/setting';
import { stores } from '../config.ts';

/**
 * This is the colour that the haze mixes in, here and in props.ts. The boards of the wall are
 * painted with colours of their own in `pantry`, so changing this value alone does not repaint
 * them; keep the two close, or the pale things will no longer blend into the wall.
 */
export const WALL = '#b9d3e0';
/**
 * Fraction of the wall's colour that is mixed into the colours of things, so that characters are easy to see among them. `cover` is for things that
 * characters hide behind, and `rest` for all others.
 */
export const FADE = { cover: 0.05, rest: 0.3 };

/** The y of the two shelves. */
export const [UPPER, LOWER] = [-362, -22];

/** A barrel with two hoops. The origin is the middle of its lower edge. */
export const barrel = (half: number, h: number, wood: string): Shape[] => [
  thing(sym(`0 ${-h}!, ${half * 0.84} ${-h}!, ${half} ${-h / 2}, ${half * 0.84} -8!, 0 4`), wood, {
    inside: [
      ...[-0.66, -0.24, 0.24, 0.66].map((k) =>
        stroke(`M${k * half * 0.84} ${-h}Q${k * half * 1.2} ${-h / 2} ${k * half * 0.84} 4`, 4, darker(wood, 0.18)),
      ),
      ...[0.24, 0.78].map((k) => stroke(`M${-half} ${-h * k}Q0 ${22 - h * k} ${half} ${-h * k}`, h * 0.075, '#8d93b3')),
    ],
  }),
  thing(ellipse(0, -h, half * 0.84, 13), lighter(wood, 0.3), { shade: 0.2 }),
];

/**
 * One link with its bit of string on top; x and y are the point where it hangs. The middle line of
 * the sausage ends at y + 60, and a link placed 70 lower begins its string at y + 62. Both chains
 * use this step of 70, which makes the links look tied together.
 */
export const sausage = (x: number, y: number, fill: string): Shape[] => [
  stroke(`M${x} ${y - 8}v16`, 6, '#8a5a3c'),
  thing(thick(`M${x} ${y + 26}q9 17 0 34`, 40), fill, { shine: 1 }),
];

/**
 * The origin is the middle of the lower edge, so a crate stands on another when its y is minus the
 * height of the lower one, as in `Boxes_3`: 130 high, then y -130. Two lines split the front into
 * three boards. The corner posts are 26 wide and lie 13 inside the edge, flush with it.
 */
const crate = (x: number, y: number, w: number, h: number, wood: string): Shape[] => [
  thing(box(x, y - h / 2, w, h, 8), wood, {
    shade: 0.4,
    inside: [1, 2].map((i) => stroke(`M${x - w / 2} ${y - (h * i) / 3}h${w}`, 4, darker(wood, 0.14))),
  }),
  ...[-1, 1].map((side) => thing(box(x + side * (w / 2 - 13), y - h / 2, 26, h, 6), lighter(wood, 0.2), { shade: 0.3, line: 4 })),
];

/**
 * A jar that stands on y 0 with its middle at x, so that two of them fit into one picture, as in
 * `Jar_2`. The contents reach from 4% to 72% of the height. The cloth is wider than the jar, by 4%
 * of the width on each side at its lower edge, so neighbours need that much more room.
 */
const preserves = (x: number, w: number, h: number, fill: string, cloth: string): Shape[] => [
  groundShadow(x, 0, w * 1.1),
  thing(box(x, -h / 2, w, h, 26), '#eefaf8', { shade: 0.4, inside: [flat(x, -h * 0.38, w - 18, h * 0.68, fill, 18)], shine: 1 }),
  patch(box(x, -h * 0.38, w * 0.5, h * 0.26, 10), '#fffaf0'),
  thing(smooth(`${x - w * 0.4} ${-h - 12}!, ${x + w * 0.4} ${-h - 12}!, ${x + w * 0.54} ${26 - h}!, ${x - w * 0.54} ${26 - h}!`), cloth, {
    inside: [-0.3, 0, 0.3].map((k) => patch(ellipse(x + k * w, 10 - h, 7), '#ffffff')),
  }),
];

/**
 * Only the right half of the outline is listed, and `sym` mirrors it. The foot is at y 0, as `set`
 * places a picture by its foot.
 */
const pot: Shape[] = [
  groundShadow(0, 0, 300),
  thing(sym('0 -176!, 122 -176!, 148 -104, 130 -28, 94 0!, 0 0!'), '#8fb9e8', { inside: [flat(0, -96, 320, 26, '#c4dcf5')] }),
  thing(box(0, -178, 280, 32, 16), '#a9ccf2'),
];

/**
 * Stands on y 0 like the pot. The ear of grain is built around its stem at x -50: three pairs of
 * leaves, each pair mirrored about the stem.
 */
const sack: Shape[] = [
  groundShadow(0, 0, 250),
  thing(sym('0 -196!, 96 -196!, 116 -100, 122 -16, 88 0, 0 0'), '#b9a9dc'),
  thing(box(0, -194, 222, 38, 19), '#cfc2ea'),
  stroke('M-50 -40V-130', 6, '#efe2b0'),
  ...[-72, -98, -124].flatMap((y) => [-1, 1].map((side) => patch(leaf([-50, y + 12], [-50 + side * 32, y - 16], 10), '#efe2b0'))),
];

/** Position of the largest hole in the cheese, where the mouse lives. */
export const HOLE: Point = [-150, UPPER - 58];
/**
 * The large dark hole at (20, -58) is `HOLE` seen from the foot of the cheese at [-170, UPPER].
 * Move one and the other has to follow, or the mouse comes out beside its hole. The eyes at 5 and
 * 35 lie 15 to each side of the middle, where the mouse has its own, so they seem to stay in place
 * when it appears.
 */
const cheese: Shape[] = [
  groundShadow(0, 0, 320),
  thing(smooth('-150 -96!, 60 -164!, 160 -140!, 160 -120!, -150 -80!'), '#ffe9a0', { shade: 0.2 }),
  thing(smooth('-150 -94!, 160 -138!, 160 0!, -150 0!'), '#ffd668', {
    shade: 0.4,
    inside: [ellipse(-100, -56, 17), ellipse(-60, -14, 12), ellipse(110, -94, 19), ellipse(140, -24, 25), ellipse(-48, -84, 9)].map((d) =>
      patch(d, '#eaad3e'),
    ),
  }),
  { d: ellipse(20, -58, 58, 53), fade: ['#6b4226', '#a8702f'], line: 5, lineColor: '#eaad3e', shade: 0 },
  // The mouse is at home.
  ...[5, 35].flatMap((x) => eye(x, -62, 10)),
];

/**
 * Seven rungs, each 92 higher and 7 further left than the last. This is nearly the slope of the
 * rails, which shift by 52 over 690, so the rungs stay between them up to the top. The rails come
 * last and cover the ends of the rungs.
 */
const ladder: Shape[] = [
  groundShadow(0, 0, 190),
  ...Array.from({ length: 7 }, (_, i) => thing(box(-i * 7 - 6, -70 - i * 92, 124, 20, 6), '#dcb584', { line: 4, shade: 0.3 })),
  ...[-62, 62].map((x) => thing(thick(`M${x} -8l-52 -690`, 24), '#e8c596', { line: 4, shade: 0.3 })),
];

/**
 * Drawn around its middle and not from a foot, unlike the things that stand on a shelf.
 */
const roll: Shape[] = [
  thing(sym('0 -62, 42 -50, 58 -8, 46 40, 0 52'), '#dfa25e', {
    shine: 0.6,
    inside: [-26, 4].map((y) => stroke(`M-34 ${y + 12}Q0 ${y - 12} 34 ${y}`, 9, '#f6d6a2')),
  }),
];

/**
 * The basket comes in two halves that become separate pictures, so that something can be drawn
 * between them and seem to be inside. Both need the same foot, and only the back one has the
 * shadow.
 */
const wicker = basket({ w: 430, h: 178, handle: false });
/**
 * Returns an object with a single key, to be spread into `pantry`. The place comes from the entry
 * of the same name in `stores`, while `foot` is where the drawing's origin belongs. Pass
 * `FADE.cover` for hiding places; otherwise the thing gets the paler `FADE.rest`. A key used twice
 * would silently replace the earlier picture.
 */
const set = (key: keyof typeof stores, foot: Point, shapes: Shape[], fade = FADE.rest) => ({
  [key]: setFrame(stores[key], foot, hazy(shapes, WALL, fade)),
});

/**
 * The entries with a `size` of their own are painted without haze. Their areas reach slightly
 * beyond that size, such as 1104 to each side for a width of 2200, so that no edge is left
 * unpainted.
 */
export const pantry: Sheet = {
  DOSKA_FON_CTRL: {
    size: [394, 1084],
    scale: 0.5,
    shapes: [
      area(-200, -545, 200, 545, '#4a7396', '#6b95b0', '#86abba'),
      ...[-130, 0, 130].flatMap((x, i) => [
        flat(x - 60, 0, 6, 1090, '#3f678a'),
        stroke(`M${x} ${-470 + i * 170}q12 60 0 130M${x + 24} ${110 - i * 160}q-10 40 0 90`, 4, '#5b86a5'),
      ]),
    ],
  },
  /** Warm light on the wall. */
  Light: { size: [1700, 1100], scale: 0.1, shapes: [{ d: ellipse(0, 0, 560, 330), fill: '#ffe2a0', line: 0, alpha: 0.85, blur: 90 }] },
  Lamp: {
    size: [240, 240],
    shapes: [
      { d: ellipse(0, 40, 90, 70), fill: '#fff3c0', line: 0, alpha: 0.8, blur: 14 },
      stroke('M0 -120V-40', 7, '#4b3a5a'),
      thing(ellipse(0, 22, 26), '#fffbe0', { lineColor: '#e8b04a' }),
      thing(sym('0 -52!, 22 -52!, 74 20!, 0 20'), '#ee5a52', { shine: 0.8 }),
    ],
  },
  Shelf: {
    size: [2200, 290],
    scale: 0.5,
    shapes: [
      area(-1104, -80, 1104, -20, '#4f6f8a44', '#4f6f8a00'),
      ...[-1010, -560, 390, 860].map((x) => soft(polygon([x - 14, -80], [x + 14, -80], [x + 8, -14], [x - 8, -14]), '#d3a26e')),
      area(-1104, -136, 1104, -98, '#ecc592', '#f8d9ac'),
      area(-1104, -102, 1104, -60, '#dfae76', '#cf9c66'),
    ],
  },
  Floor: {
    size: [2200, 326],
    scale: 0.5,
    shapes: [
      ...placed(floorBoards(2200, 330, { wood: '#dcb594', joints: '#cda484' }), { x: -1100, y: -140 }),
      area(-1104, -164, 1104, -136, '#d9a873', '#c4925f'),
    ],
  },
  // The basket contains bread rolls. Eggs would look like the egg character, which may hide here.
  egg: setFrame({ pos: [0, 0], scale: 0.6 }, [0, 0], hazy(roll, WALL, FADE.cover)),
  ...set('Jar_1', [-30, LOWER], pot, FADE.cover),
  ...set('Jar_2', [250, UPPER], [...preserves(-52, 96, 124, '#c79ae0', '#8fd0c0'), ...preserves(58, 88, 100, '#ffc46b', '#f59db2')]),
  ...set('Jar_3', [-846, LOWER], preserves(0, 140, 190, '#a9d47e', '#ffcf70')),
  ...set('Jar_4', [-440, LOWER], sack, FADE.cover),
  ...set('Boxes_2', [690, UPPER], [groundShadow(0, 0, 220), ...crate(0, 0, 200, 86, '#b7d6c2')]),
  ...set(
    'Boxes_3',
    [545, LOWER],
    [groundShadow(0, 0, 380), ...crate(0, 0, 350, 130, '#e3b47c'), ...crate(-25, -130, 240, 104, '#dda18c')],
    FADE.cover,
  ),
  ...set('Cheese', [-170, UPPER], cheese, FADE.cover),
  ...set(
    'sausage_back',
    [526, -566],
    [0, 70, 140].flatMap((y) => sausage(0, y, '#c9705c')),
  ),
  ...set('Ladder', [-640, 270], ladder, 0.6),
  ...set('Barrel_Little', [-322, 276], [groundShadow(0, 0, 260), ...barrel(124, 170, '#dba066')], FADE.cover),
  ...set('Basket_Back', [125, 280], [groundShadow(0, 0, 400), ...wicker.back], FADE.cover),
  ...set('Basket_Front', [125, 280], wicker.front, FADE.cover),
};
