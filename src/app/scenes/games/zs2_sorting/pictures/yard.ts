import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bush, fence, flower, grassVerge, sails, tree, wildflowers, windmill } from '#workshop/scenery/land';
import { area, cutOut, flat, soft, strewn } from '#workshop/scenery/plain';
import { stroke } from '#workshop/scenery/setting';
import { cloud } from '#workshop/scenery/sky';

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

const appleTree: Shape[] = [
  ...tree(0, 0, 0.56, '#93d37c'),
  ...strewn(7, 116, 110).map(({ x, y }) => soft(ellipse(x - 58, y - 214, 10), '#ff8f80')),
];

/** A road of three lanes between two lawns. Together they reach from y = 0 to y = 760. */
const road: Shape[] = [
  area(-4, 0, 484, 530, '#ecdcc0', '#f5e8d0', '#ecdcc0'),
  ...[162, 336].flatMap((y) => [120, 360].map((x) => flat(x, y, 120, 11, '#fffaf0', 5))),
  area(-4, 500, 484, 764, LAWN, '#8fd067'),
  flat(240, 500, 490, 14, '#dcc7a4'),
  ...[0, 120, 240, 360].flatMap((x) => placed(grassVerge(LAWN), { x })),
  ...wildflowers(9, 24, 540, 432, 200),
];

/** A farm, and in front of it the road on which the trucks are loaded. */
export const yard: Sheet = {
  Sky_Tile: {
    size: [1200, 330],
    shapes: [
      { d: box(0, 0, 1204, 334, 0), fade: ['#86d1fa', '#d3f1ff', '#fdf6d8'], line: 0 },
      cloud(-420, -70, 0.5),
      cloud(130, -84, 0.42),
      { d: smooth('-700 230!, -600 60, -300 20, 0 60, 300 84, 600 60, 700 230!'), fill: '#cdeeb2', line: 0 },
      flat(0, 142, 1204, 60, '#bbe59a'),
    ],
  },
  Road_Tile: cutOut(0, 0, 480, 760, road),
  Zabor: { size: [240, 372], scale: 0.3, shapes: fence(240, { planks: '#fffaf0', rails: '#efe2cb' }) },
  Grass: { size: [150, 50], shapes: [bush(0, 26, 0.3, '#9bd678'), ...flower(-14, 2, 10, '#ffffff'), ...flower(22, 10, 9, '#ffc4dc')] },
  Grass_2: { size: [360, 170], shapes: [bush(0, 80, 1, '#a8de8e')] },
  Tree_1: cutOut(-100, -270, 200, 276, appleTree),
  Tree_2: { size: [150, 240], shapes: [soft(box(0, 80, 20, 80, 8), '#c9a27c', 0.35), soft(ellipse(0, -26, 64, 90), '#a8de8e', 0.35)] },
  Barn: cutOut(-170, -274, 410, 274, barn),
  Mill: cutOut(-130, -284, 260, 284, [...windmill(0, 0, 0.76, '#f0897a'), ...placed(sails('#f0897a'), { y: -163, scale: 0.76 })]),
};
