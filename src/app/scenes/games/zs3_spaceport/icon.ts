import { foodPortrait } from '#components/pers/portrait';
import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { porthole } from '#workshop/scenery/porthole';
import { twinkle } from '#workshop/scenery/sky';
import { INK, ufo } from './pictures/vehicles.ts';

const SEATS = [-62, 0, 62];
const hull = ufo.parts.filter(({ name }) => ['flame', 'dome', 'body', 'lamps'].includes(name)).flatMap(({ shapes }) => shapes!);
const saucer = [...placed(hull, { y: 102, scale: 0.195 }), ...SEATS.flatMap((x) => placed(porthole(0, 0), { x, y: 32, scale: 0.29 }))];

export const spaceportIcon = icon({
  sky: ['#3a3f9a', '#6fa8ec'],
  ground: [...twinkle(-92, -48, 13), ...twinkle(88, -56, 10), ...twinkle(-96, 92, 8), ...twinkle(100, 90, 9)],
  parts: [
    {
      name: 'saucer',
      at: [0, 30],
      shapes: saucer.map((shape) => (shape.line ? { lineColor: INK, ...shape, line: shape.line + 1 } : shape)),
    },
    ...actor('pilot', { y: -13, scale: 0.09 }, foodPortrait('pear'), 'saucer'),
    ...SEATS.flatMap((x, i) => actor(`guest_${i}`, { x, y: 52, scale: 0.072 }, foodPortrait('tomato'), 'saucer')),
  ],
  play: clip(1.8, move({ 'saucer.y': '0 0, 0.3 6, 0.9 -14, 1.8 0', 'saucer.turn': '0 0, 0.5 -7, 1.1 7, 1.8 0' }), laugh('pilot', 0.3, 1.6)),
});
