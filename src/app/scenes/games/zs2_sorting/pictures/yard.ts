/*
 * Draws the farm for the sorting game from code, as three background tiles and a sheet of separate
 * objects. Small builders such as the ones for puddles and islands return lists of shapes, which
 * are spread into longer lists from back to front, so the puddles lie over the wheel tracks.
 * Objects are drawn around an origin on the ground, and `cutOut` then takes a frame around them.
 * The lists are filled while the module loads, so the constants and arrow functions they use have
 * to be defined above them.
 */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bush, fence, flower, grassTuft, grassVerge, pebbles, sails, tree, wildflowers, windmill } from '#workshop/scenery/land';
import { cutOut, flat, soft, strewn } from '#workshop/scenery/plain';
import { patch, stroke } from '#workshop/scenery/setting';
import { cloud } from '#workshop/scenery/sky';

/**
 * The lawn colour is shared by the grass verge along the road and the start of the lawn tile's
 * gradient, so that the two tiles agree where they meet. Cream is the trim of the barn: its roof
 * edge, door frame and window ring.
 */
const [LAWN, CREAM] = ['#a9dc7e', '#fff6e4'];

/** A barn with a silo on its right. The origin is on the ground, in the middle of the barn. */
const barn: Shape[] = [
  soft(box(178, -100, 92, 200, 6), '#dfe6f2'),
  ...[-150, -100, -50].map((y) => flat(178, y, 92, 5, '#c3cde0')),
  soft('M128 -196A50 50 0 0 1 228 -196Z', '#f0897a'),
  soft(polygon([-140, 0], [-140, -130], [-92, -212], [0, -252], [92, -212], [140, -130], [140, 0]), '#f0897a', 0.3),
  stroke('M-152 -120L-96 -216L0 -258L96 -216L152 -120', 20, CREAM),
  flat(0, -62, 132, 124, '#d96f66'),
  stroke('M-66 0V-124H66V0M-66 -124L66 0M66 -124L-66 0', 10, CREAM),
  { d: ellipse(0, -180, 25), fill: '#ffe28a', line: 8, lineColor: CREAM },
];

/**
 * The shift of -58 is half of the 116 passed to `strewn`, and centres the apples on the trunk at x
 * = 0. Change both together. The apples come after the tree, so that they lie on its crown.
 */
const appleTree: Shape[] = [
  ...tree(0, 0, 0.56, '#93d37c'),
  ...strewn(7, 116, 110).map(({ x, y }) => soft(ellipse(x - 58, y - 214, 10), '#ff8f80')),
];

/**
 * Width of the road tile. Its right edge has to continue into the left edge of the next copy, so
 * other numbers depend on this one: twelve verges of 120 make 1440, and so do three groups of
 * islands at steps of 480. The ellipses of the islands reach from x = 22 to 1421, so none is cut
 * at an edge.
 */
const ROAD = 1440;

/**
 * Starts at x = -360 and adds six arcs of 360, up to x = 1800, so that the line's ends stay
 * outside the tile. Each `t` mirrors the arc before it, so the line swings up and down by 7, half
 * the height of the control point, and repeats every 720. Two repeats fit into 1440, which makes
 * the tracks join without a step.
 */
const wave = (y: number) => `M-360 ${y}q180 -14 360 0${'t360 0'.repeat(5)}`;

/** The tracks of two wheels, in the sand of the road. */
const tracks = (y: number): Shape[] =>
  [0, 30].flatMap((dy) => [
    { ...stroke(wave(y + dy), 13, '#cdb48a'), alpha: 0.32, blur: 2 },
    { ...stroke(wave(y + dy + 7), 3, '#fffaf0'), alpha: 0.4 },
  ]);

/** A puddle in which the sky is reflected. */
const puddle = (x: number, y: number, w: number): Shape[] => [
  { ...patch(ellipse(x, y - 2, w + 8, w * 0.2 + 6), '#c9ae82', 0.7), blur: 3 },
  {
    d: smooth(
      `${x - w} ${y}, ${x - w * 0.4} ${y - w * 0.17}, ${x + w * 0.5} ${y - w * 0.14}, ${x + w} ${y + 2}, ${x + w * 0.3} ${y + w * 0.19}, ${x - w * 0.5} ${y + w * 0.15}`,
    ),
    fade: ['#a9dcf5', '#dcf3fc'],
    line: 0,
  },
  { ...stroke(`M${x - w * 0.5} ${y - 3}h${w * 0.5}M${x + w * 0.2} ${y + 5}h${w * 0.3}`, 4, '#ffffff'), alpha: 0.8 },
];

/** Grass and daisies between two lanes. */
const island = (x: number, y: number): Shape[] => [
  { ...patch(ellipse(x + 4, y + 7, 112, 15), '#b5986a', 0.45), blur: 4 },
  soft(ellipse(x, y, 108, 13), '#b6e08f', 0.3),
  ...[-84, -30, 22, 78].map((dx) => grassTuft(x + dx, y - 4, '#93cc6c')),
  ...flower(x - 56, y - 8, 9, '#ffffff'),
  ...flower(x + 48, y - 6, 8, '#ffd3e2'),
];

/** A sandy road of three lanes. */
const road: Shape[] = [
  ...[84, 252, 418].flatMap(tracks),
  ...[0, 480, 960].flatMap((x) => [island(x + 130, 166), island(x + 345, 340)].flat()),
  ...pebbles(40, 40, ROAD - 80, 110, '#dcc9a6'),
  ...pebbles(60, 200, ROAD - 120, 110, '#e0cfae'),
  ...pebbles(20, 370, ROAD - 60, 110, '#dcc9a6'),
  ...puddle(640, 120, 74),
  ...puddle(1180, 424, 88),
  ...puddle(210, 442, 56),
  flat(ROAD / 2, 500, ROAD + 10, 14, '#dcc7a4'),
  ...Array.from({ length: 12 }, (_, i) => placed(grassVerge(LAWN), { x: i * 120 })).flat(),
];

/** Two rolls of hay, with the ground at y = 0. */
const hay: Shape[] = [
  [-52, 1],
  [44, 0.82],
].flatMap(([x, scale]) =>
  placed(
    [
      soft(box(24, -54, 100, 108, 34), '#ecd089'),
      soft(ellipse(-18, -54, 46, 54), '#f8e3a8'),
      { ...stroke('M-18 -54a8 9 0 0 1 14 6a20 22 0 0 1 -36 -4a30 34 0 0 1 52 -14', 5, '#e0c07a'), alpha: 0.8 },
    ],
    { x: x!, scale: scale! },
  ),
);

/** The sky behind the farm, the road on which the trucks are loaded, and the lawn in front of it. They are repeated side by side. */
export const tiles = {
  Sky_Tile: {
    w: 1200,
    h: 330,
    sky: ['#86d1fa', '#d3f1ff', '#fdf6d8'],
    shapes: [
      cloud(180, 95, 0.5),
      cloud(730, 81, 0.42),
      { d: smooth('-100 395!, 0 225, 300 185, 600 225, 900 249, 1200 225, 1300 395!'), fill: '#cdeeb2', line: 0 },
      flat(600, 307, 1204, 60, '#bbe59a'),
    ],
  },
  Road_Tile: { w: ROAD, h: 507, sky: ['#e3cfa9', '#f3e2c2', '#f7ead0', '#efdcb8'], shapes: road },
  Lawn_Tile: { w: 480, h: 253, sky: [LAWN, '#8fd067'], shapes: wildflowers(9, 24, 33, 432, 200) },
} satisfies Record<string, Scene>;

/** The things on the farm. */
export const yard: Sheet = {
  Hay: cutOut(-130, -120, 260, 124, hay),
  Zabor: { size: [240, 372], scale: 0.3, shapes: fence(240, { planks: '#fffaf0', rails: '#efe2cb' }) },
  Grass: { size: [150, 50], shapes: [bush(0, 26, 0.3, '#9bd678'), ...flower(-14, 2, 10, '#ffffff'), ...flower(22, 10, 9, '#ffc4dc')] },
  Grass_2: { size: [360, 170], shapes: [bush(0, 80, 1, '#a8de8e')] },
  Tree_1: cutOut(-100, -270, 200, 276, appleTree),
  Tree_2: { size: [150, 240], shapes: [soft(box(0, 80, 20, 80, 8), '#c9a27c', 0.35), soft(ellipse(0, -26, 64, 90), '#a8de8e', 0.35)] },
  Barn: cutOut(-170, -274, 410, 274, barn),
  Mill: cutOut(-130, -284, 260, 284, [...windmill(0, 0, 0.76, '#f0897a'), ...placed(sails('#f0897a'), { y: -163, scale: 0.76 })]),
};
