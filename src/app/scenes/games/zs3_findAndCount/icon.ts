import { foodPortrait } from '#components/pers/portrait';
import { ellipse } from '#workshop/drawing/path';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { pulse } from '#workshop/figures/tracks';
import { numeral } from '#workshop/scenery/digits';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { stroke } from '#workshop/scenery/setting';
import { twinkle } from '#workshop/scenery/sky';

const RING = '#f1ecff';
const planet = [
  stroke(ellipse(0, 0, 122, 24), 12, RING),
  { d: ellipse(0, 0, 84, 68), fill: '#ffa23d', line: 4, shine: 0.6 },
  stroke('M-122 0A122 24 0 0 0 122 0', 12, RING),
];
const BERRIES = [
  { x: -56, y: 6, turn: -32 },
  { x: 0, y: -14, turn: 0 },
  { x: 56, y: 6, turn: 32 },
];

/** Three berries stand on a ringed planet, and are counted. */
export const findAndCountIcon = icon({
  sky: ['#1b2270', '#5a43ad'],
  ground: [...twinkle(64, -78, 10), ...twinkle(-66, -76, 8), ...twinkle(-106, 100, 8), ...placed(planet, { y: 48, turn: -8 })],
  parts: [
    ...BERRIES.flatMap((spot, i) => actor(`berry_${i}`, { ...spot, scale: 0.115 }, foodPortrait('strawberry'))),
    { name: 'number', at: [0, 52], shapes: placed(numeral(3, 84, { fill: '#3f8df0', line: 4 }), { y: 52 }) },
  ],
  play: clip(1.8, ...BERRIES.map((_, i) => cheer(`berry_${i}`, 0.3 * i, 0.8 + 0.3 * i, 14)), pulse('number', 1.1, 1.8, 1, 1.3)),
});
