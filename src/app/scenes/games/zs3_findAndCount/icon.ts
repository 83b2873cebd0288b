import { foodPortrait } from '#components/pers/portrait';
import { ellipse } from '#workshop/drawing/path';
import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { soft } from '#workshop/scenery/plain';
import { porthole } from '#workshop/scenery/porthole';
import { twinkle } from '#workshop/scenery/sky';
import { INK, saucer } from './pictures/saucer.ts';

const hull = saucer.parts.filter(({ name }) => ['flame', 'dome', 'body', 'lamps'].includes(name)).flatMap(({ shapes }) => shapes!);
const windows = [-290, 0, 290].flatMap((x) => placed(porthole(0, 0), { x, y: -50, scale: 1.25 }));
const small = placed([...hull, ...windows], { x: -26, y: -26, scale: 0.11 });
const THREE = [-34, 20, 74];

export const findAndCountIcon = icon({
  sky: ['#1b2270', '#5a43ad'],
  ground: [...twinkle(92, -56, 12), ...twinkle(-104, 40, 9), ...twinkle(70, -8, 6), soft(ellipse(24, 176, 150, 96), '#ffa94d')],
  parts: [
    {
      name: 'saucer',
      at: [-26, -26],
      shapes: small.map((shape) => (shape.line ? { lineColor: INK, ...shape, line: shape.line + 1.4 } : shape)),
    },
    ...THREE.flatMap((x, i) => actor(`berry_${i}`, { x, y: i === 1 ? 92 : 98, scale: 0.125 }, foodPortrait('strawberry'))),
  ],
  play: clip(
    1.8,
    move({ 'saucer.x': '0 0, 0.9 44, 1.8 0', 'saucer.turn': '0 0, 0.4 10, 1.3 -10, 1.8 0' }),
    ...THREE.map((_, i) => cheer(`berry_${i}`, 0.2 + 0.3 * i, 1 + 0.3 * i, 16)),
  ),
});
