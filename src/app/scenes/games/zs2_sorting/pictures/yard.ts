import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { bush, fence, tree } from '#workshop/scenery/land';
import { soft } from '#workshop/scenery/plain';
import { cloud } from '#workshop/scenery/sky';

/** The yard in which trucks are loaded; behind its fence it is green. */
export const yard: Sheet = {
  Sky_Tile: {
    size: [1200, 421],
    shapes: [
      { d: box(0, 0, 1204, 424, 0), fade: ['#9ad9fb', '#d3f1ff', '#eefaf0'], line: 0 },
      cloud(-330, -70, 0.5),
      cloud(240, -110, 0.62),
      { d: smooth('-700 230!, -600 22, -300 4, 0 22, 300 36, 600 22, 700 230!'), fill: '#d6f0c8', line: 0 },
    ],
  },
  Road_Tile: {
    size: [180, 843],
    shapes: [
      { d: box(0, 0, 184, 847, 0), fade: ['#e5dcea', '#d8cfe2', '#cdc4da'], line: 0 },
      ...[45, 225, 405].map((y): Shape => ({ d: box(0, y - 421, 96, 12, 6), fill: '#f6f1f8', line: 0 })),
    ],
  },
  Zabor: { size: [240, 372], shapes: fence(240) },
  Grass: { size: [150, 68], shapes: [bush(0, 40, 0.42, '#b2e09c')] },
  Grass_2: { size: [360, 150], shapes: [bush(0, 66, 1, '#c4e8b2')] },
  Tree_1: { size: [240, 330], shapes: placed(tree(0, 0, 0.64, '#bbe4aa'), { y: 162 }) },
  Tree_2: {
    size: [230, 340],
    shapes: [soft(box(0, 110, 28, 120, 8), '#d6b797', 0.35), soft(ellipse(0, -30, 96, 130), '#c0e6b0', 0.35)],
  },
  Tree_3: {
    size: [240, 190],
    shapes: [soft(join(ellipse(-62, 20, 54), ellipse(0, -22, 70), ellipse(62, 20, 54), ellipse(0, 36, 56)), '#c8eab8', 0.35)],
  },
};
