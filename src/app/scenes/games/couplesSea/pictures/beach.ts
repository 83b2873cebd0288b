import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, leaf, type Point, polygon, smooth, softStar, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { castle } from '#workshop/scenery/land';
import { area, groundShadow, soft, strewn } from '#workshop/scenery/plain';
import { cloud, sun } from '#workshop/scenery/sky';
import { seaBed, stone } from '#workshop/scenery/water';

const [W, H] = [2160, 1080];
const HORIZON = 170;
const SHORE = 330;

const starfish = (fill: string): Shape[] => [
  soft(softStar(5, 56, 24), fill),
  ...[0, 72, 144, 216, 288].flatMap((turn) => placed([{ d: ellipse(0, -24, 4), fill: '#fff3e0', line: 0 }], { turn })),
];

const boat: Shape[] = [
  soft(polygon([4, -22], [4, -110], [62, -22]), '#ffffff', 0.2),
  soft(polygon([-6, -22], [-6, -88], [-46, -22]), '#ffd9a0', 0.2),
  soft(smooth('-60 -16!, 70 -16!, 44 12!, -40 12!'), '#ff9d8f'),
];

const FRONDS: Point[] = [
  [-130, 20],
  [-100, -70],
  [-10, -110],
  [96, -80],
  [140, 10],
  [70, 70],
  [-60, 76],
];
const palm: Shape[] = [
  groundShadow(0, 0, 190, '#b07a3c'),
  soft(thick('M0 -10Q-14 -200 40 -360', 40), '#d9a570'),
  ...FRONDS.map(([x, y], i) => soft(leaf([40, -366], [40 + x * 1.25, y * 1.2 - 366], 36), i % 2 ? '#7ccb82' : '#62bb78')),
  ...[22, 56].map((x) => soft(ellipse(x, -350, 18), '#b9805a')),
];

/** Sand up to the surf, behind it the sea with a boat; the sand lies under both rows of shells at either size of the picture. */
export const beach: Scene = {
  w: W,
  h: H,
  sky: ['#8fd4f8', '#f4fcff', '#f4fcff', '#f4fcff', '#f4fcff'],
  shapes: [
    ...sun(1560, 96, 42),
    cloud(640, 96, 0.5),
    cloud(1240, 80, 0.4),
    cloud(1960, 100, 0.5),
    area(0, HORIZON, W, SHORE + 30, '#58bfe8', '#93e6e4'),
    ...strewn(34, W, 100).map(
      ({ x, y }): Shape => ({ d: box(x, HORIZON + 20 + y, 40 + y * 0.5, 5, 2.5), fill: '#ffffff', line: 0, alpha: 0.5 }),
    ),
    ...placed(boat, { x: 1080, y: HORIZON + 14, scale: 0.7 }),
    seaBed(-70, SHORE - 18, W + 140, H, '#ffffff'),
    seaBed(0, SHORE, W, H, '#f3d79c'),
    seaBed(-40, SHORE + 34, W + 80, H, '#fde9b8'),
    ...strewn(220, W, H - 400).map(
      ({ x, y, size }): Shape => ({ d: ellipse(x, y + 400, 2 + size * 4, 1.5 + size * 2), fill: '#ecca8c', line: 0 }),
    ),
    ...placed(palm, { x: 270, y: 560 }),
    groundShadow(1880, 640, 300, '#b07a3c'),
    ...castle(1880, 640, 0.85, '#eebf78', '#f5d08e'),
    ...placed(starfish('#ff9d8f'), { x: 300, y: 800, turn: 14 }),
    ...placed(starfish('#ffb870'), { x: 1850, y: 880, turn: -20, scale: 0.85 }),
    ...placed(starfish('#ffb0c8'), { x: 1080, y: 1010, turn: 30, scale: 0.6 }),
    stone(170, 960, 60, '#cfc8d8'),
    stone(2040, 1000, 50, '#cfc8d8'),
  ],
};
