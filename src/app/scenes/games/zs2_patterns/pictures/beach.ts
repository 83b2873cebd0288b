/*
 * Draws the sheet of beach pictures from which draft.ts builds the scene. A crate comes in two
 * pieces: the backs are part of the wide `Boxes` picture, and each front is a frame of its own, so
 * that the game can put a character between them. Both pieces are placed with the numbers in
 * `CRATES`, which also place the character containers, so a crate is moved there and not here.
 * Crate shapes are written in screen pixels and enlarged by 1 / 0.7, because draft.ts shows these
 * pictures at `CRATES_SCALE`.
 */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { area, flat, groundShadow, soft, standingFrame } from '#workshop/scenery/plain';
import { ball } from '#workshop/scenery/playroom';
import { palm, sailingBoat, starfish } from '#workshop/scenery/seaside';
import { stroke } from '#workshop/scenery/setting';
import { cloud, sun } from '#workshop/scenery/sky';
import { wavelet } from '#workshop/scenery/water';
import { CRATES, CRATES_SCALE } from '../crates.ts';

/**
 * Colours both the dune below the railing and the start of the gradient in `Beach_Tile`. The
 * railing is drawn over that tile, so different colours would show a seam.
 */
const SAND = '#fbe9bd';
/**
 * Outline shared by the back and the front, so that the two pieces look like one crate. It is
 * spread into a shape after `fill`, and `shade` is set separately.
 */
const CRATE = { line: 6, lineColor: '#6b4232' };

/** The back and the front of a crate. The origin is between the eyes of the character inside. */
const crateBack = (paint: string): Shape[] => [
  { d: ellipse(10, 166, 150, 18), fill: '#a8824a', line: 0, alpha: 0.35, blur: 5 },
  { d: polygon([-122, 62], [-100, 24], [100, 24], [122, 62]), fill: darker(paint, 0.08), ...CRATE, shade: 0 },
  { d: polygon([-106, 62], [-91, 35], [91, 35], [106, 62]), fill: '#6f4526', line: 0 },
];
/**
 * The planks are 34 high and 34 apart, so they touch: 63 to 97, 97 to 131 and 131 to 165. The
 * crate's back ends at y 62, just where the top plank begins. The posts at x -110 and 110 come
 * later in the list and cover the plank ends. The middle plank gets its lighter colour by the test
 * for y 114, so that number must change together with the list.
 */
const crateFront = (paint: string): Shape[] => [
  ...[80, 114, 148].map((y) => ({ d: box(0, y, 236, 34, 6), fill: y === 114 ? lighter(paint, 0.55) : paint, ...CRATE, shade: 0.4 })),
  ...[-110, 110].flatMap((x) => [
    { d: box(x, 112, 28, 112, 7), fill: darker(paint, 0.08), ...CRATE, shade: 0.5 },
    ...[78, 148].map((y) => ({ d: ellipse(x, y, 4), fill: '#fff3d6', line: 0 })),
  ]),
  { d: ellipse(0, 114, 31), fill: '#fff6e2', ...CRATE, shade: 0.3 },
  ...starfish(0, 116, 22, '#ff9f8a'),
];

/** Hollows in the sand, with the shadows of the sunshades. */
const dunes: Shape[] = [
  ...[
    [-330, 116, 300],
    [260, 128, 360],
  ].map(([x, y, half]): Shape => ({ d: ellipse(x!, y!, half!, half! * 0.12), fill: '#e9b96c', line: 0, alpha: 0.3, blur: 16 })),
  ...[
    [-330, 86, 280],
    [260, 96, 340],
  ].map(([x, y, half]): Shape => ({ d: ellipse(x!, y!, half!, half! * 0.09), fill: '#fffbe6', line: 0, alpha: 0.7, blur: 14 })),
  ...[-460, 460].map((x): Shape => ({ d: ellipse(x, -70, 200, 32), fill: '#c08a4a', line: 0, alpha: 0.28, blur: 10 })),
];

/** Enlarges shapes that are given in screen pixels, because the game scales their picture down. */
const enlarged = (shapes: Shape[]): Shape[] => placed(shapes, { scale: 1 / CRATES_SCALE });

/**
 * The hem consists of five scallops, each 106 wide, which together span the 530 from x 265 back to
 * -265. Their vertical steps 4, 2, 0, -2 and -4 add up to zero, so the path closes at its starting
 * height of 84. The two pale stripes follow the second and the fourth scallop: at the bottom they
 * run from 55 to 163, and the scallop from 53 to 159. They go down to y 120, below the hem, and
 * need `inside` to keep them within the canopy.
 */
const sunshade = (color: string): Frame => ({
  size: [560, 240],
  scale: 0.8,
  shapes: [
    soft(ellipse(0, -92, 12, 16), '#fffaf0'),
    {
      ...soft('M-265 84C-240 -140 240 -140 265 84q-53 34 -106 4q-53 34 -106 2q-53 32 -106 0q-53 32 -106 -2q-53 30 -106 -4Z', color),
      inside: [-1, 1].map((side) => ({
        d: `M0 -90Q${side * 50} -20 ${side * 55} 120H${side * 163}Q${side * 140} -50 0 -90Z`,
        fill: '#fffaf0',
        line: 0,
      })),
    },
  ],
});

/** Posts and a rope on a dune, in front of the waves. The picture can be repeated side by side. */
const railing: Shape[] = [
  ...[
    [-200, -58],
    [40, -30],
    [170, -72],
  ].map(([x, y]) => ({ ...wavelet(x!, y!, 56, '#ffffff', 5), alpha: 0.7 })),
  { d: 'M-292 50q73 -22 146 0t146 0t146 0t146 0V100H-292Z', fill: '#ffffff', line: 0, alpha: 0.85 },
  { d: 'M-292 64q73 -16 146 0t146 0t146 0t146 0V130H-292Z', fill: SAND, line: 0 },
  { d: 'M-437 10Q-291 70 -146 10Q0 70 146 10Q291 70 437 10', line: 8, lineColor: '#f3dcae' },
  ...[-146, 146].map((x) => soft(box(x, 44, 26, 112, 11), '#e6bf8a')),
];

/** What can be seen between the sunshades: an island and boats, and the sun above them. */
const bay: Shape[] = [
  ...sun(-130, -62, 54),
  cloud(30, -92, 0.4),
  soft(smooth('58 106, 96 82, 166 68, 236 84, 276 106, 166 118'), '#f6e2b4', 0.4),
  { d: 'M40 110q22 -10 44 0t44 0t44 0t44 0t44 0t36 0V124H40Z', fill: '#6fcbec', line: 0 },
  { ...stroke('M44 109q22 -10 44 0t44 0t44 0t44 0t44 0', 5, '#ffffff'), alpha: 0.85 },
  ...placed(palm({ reach: 130 }), { x: 148, y: 82, scale: 0.28 }),
  ...placed(palm({ reach: 130 }), { x: 196, y: 84, scale: 0.21, mirrored: true }),
  ...placed(sailingBoat('#f2a394', '#ffe08f'), { x: -176, y: 126, scale: 0.5 }),
  ...placed(sailingBoat('#8fb4e0', '#f9b8cf'), { x: -20, y: 104, scale: 0.34, mirrored: true }),
];

const WET_SAND = '#ecc98c';
/**
 * Stands on y 0, because `box` takes the centre of the rectangle. The battlements reach 4 into the
 * tower, so no gap appears: with h 164 the tower ends at -164, and they span -184 to -160.
 */
const tower = (x: number, h: number): Shape[] => [
  soft(box(x, -h / 2, 66, h, 6), WET_SAND, 0.5),
  ...[-26, 0, 26].map((dx) => soft(box(x + dx, -h - 8, 17, 24, 4), WET_SAND, 0.4)),
];

/** A sandcastle with a flag, which stands on (0, 0). */
const sandcastle: Shape[] = [
  flat(0, -216, 6, 90, '#b98a5c', 3),
  soft(smooth('3 -260!, 62 -242!, 3 -222!'), '#ff9f8a', 0.3),
  ...tower(0, 164),
  soft(box(0, -48, 230, 96, 8), WET_SAND, 0.5),
  ...[-50, -18, 18, 50].map((x) => soft(box(x, -102, 17, 22, 4), WET_SAND, 0.4)),
  ...[-112, 112].flatMap((x) => tower(x, 118)),
  soft(smooth('-24 0!, -24 -40, 0 -62, 24 -40, 24 0!'), '#c69759', 0.2),
  soft(ellipse(0, 0, 168, 15), '#f6dda6', 0.2),
];

/** A bucket with a spade, and a ball, which stand on (0, 0). */
const toys: Shape[] = [
  ...[-50, 92].map((x) => groundShadow(x, 0, 80, '#a8824a')),
  ...placed([flat(0, -80, 12, 130, '#f7c95e', 6), soft(smooth('-24 -10!, 24 -10!, 20 44, 0 62, -20 44'), '#f7c95e', 0.4)], {
    x: -126,
    y: -64,
    turn: 14,
  }),
  stroke('M-98 -104Q-50 -180 -2 -104', 7, '#fffaf0'),
  soft(smooth('-104 -108!, 4 -108!, -12 0!, -88 0!'), '#8fcdf2', 0.5),
  soft(box(-50, -106, 122, 20, 10), '#b9e2f8', 0.3),
  ...placed(ball('#ff9f8a', '#fffaf0'), { x: 92 }),
];

/** The sand in the foreground, where the tractor has left its tracks. The picture can be repeated side by side. */
const track: Shape[] = [
  ...[
    [-190, -96],
    [40, -40],
    [-110, 34],
  ].map(([x, y]) => stroke(`M${x} ${y}q32 -13 64 0t64 0t64 0`, 7, '#fff5d6')),
  ...[
    [66, -116],
    [196, -82],
    [-206, -20],
    [130, 40],
  ].map(([x, y], i) => soft(ellipse(x!, y!, 13 + (i % 2) * 4, 9), i % 2 ? '#f3c9b4' : '#e6cfa2', 0.4)),
  ...[112, 148].flatMap((y) =>
    Array.from({ length: 16 }, (_, i): Shape => ({ ...flat(i * 30 - 225, y, 13, 24, '#d3a964', 5), alpha: 0.5 })),
  ),
];

/**
 * The keys must match those in draft.ts and `CRATES`. A front's frame is centred on `at`, but its
 * shapes start from the eyes, hence the shift by `eyes - at`: for `Box_Front_4` it is 0 and 415 -
 * 515 = -100. The backs subtract 540, the y at which `Boxes` stands. `Zabor` is 584 wide and shown
 * at 0.8, which gives 467 for a spacing of 466, so neighbours just overlap. The sky and sand tiles
 * are painted 2 pixels beyond their frames, which keeps their edges solid when the game stretches
 * them.
 */
export const beach: Sheet = {
  Bay: { size: [640, 300], shapes: bay },
  Castle: standingFrame(sandcastle),
  Toys: standingFrame(toys),
  Track: { size: [480, 300], shapes: track },
  Sky_Tile: { size: [20, 300], shapes: [area(-12, -152, 12, 10, '#8fd4f8', '#eefafe'), area(-12, 8, 12, 152, '#62c3ea', '#a5e8ee')] },
  Beach_Tile: { size: [8, 48], shapes: [area(-6, -26, 6, 26, SAND, '#fff0c6', '#f8d892', '#eebb6c')] },
  Zabor: { size: [584, 230], scale: 0.8, shapes: railing },
  Stick: {
    size: [90, 780],
    scale: 0.8,
    shapes: [flat(0, -175, 16, 410, '#e6bf8a', 8), soft(smooth('-42 44, 0 20, 42 44, 0 50'), '#f3d9a2')],
  },
  Umbrella_Green: sunshade('#7fd49a'),
  Umbrella_Yellow: sunshade('#ffd45e'),
  Boxes: {
    size: [2040, 540],
    scale: CRATES_SCALE,
    shapes: enlarged([
      ...dunes,
      ...starfish(-340, 40, 24, '#ffb59e', 12),
      ...starfish(352, 20, 24, '#ffc9dc', -20),
      ...starfish(10, -70, 24, '#ffb59e', 30),
      ...CRATES.flatMap(({ eyes: [x, y], paint }) => placed(crateBack(paint), { x, y: y - 540 })),
    ]),
  },
  ...Object.fromEntries(
    CRATES.map(({ front, eyes, at, paint }): [string, Frame] => [
      front,
      { size: [440, 260], scale: CRATES_SCALE, shapes: enlarged(placed(crateFront(paint), { x: eyes[0] - at[0], y: eyes[1] - at[1] })) },
    ]),
  ),
};
