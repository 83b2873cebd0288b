import { foodPortrait } from '#components/pers/portrait';
import { ellipse } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { numeral } from '#workshop/scenery/digits';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { area, soft } from '#workshop/scenery/plain';
import { helicopter } from './pictures/helicopter.ts';
import { INK } from './pictures/parts.ts';

const SPOT = { x: 24, y: -36, scale: 0.215 };
const PAINTED = /Korpus|FRONT|Dver/;

const small = (isWanted: (name: string) => boolean) =>
  placed(
    helicopter.parts
      .filter(({ name }) => isWanted(name))
      .flatMap(({ name, shapes = [] }) => shapes.map((shape) => (PAINTED.test(name) ? { ...shape, fill: '#ff5a55' } : shape))),
    SPOT,
  ).map((shape) => (shape.line ? { lineColor: INK, ...shape, line: shape.line + 0.6 } : shape));

export const lifeguardsIcon = icon({
  sky: ['#7fd2fa', '#e2f7ff'],
  ground: [area(-140, 76, 140, 170, '#6fd0f0', '#3aa3e0'), soft(ellipse(56, 116, 76, 22), '#fbe7b2')],
  parts: [
    {
      name: 'helicopter',
      at: [SPOT.x, SPOT.y],
      shapes: [...small((name) => name !== 'rotor'), ...placed(numeral(2, 28, { fill: '#7a2fb0', line: 0 }), { x: 34, y: -21 })],
    },
    { name: 'rotor', at: [SPOT.x, -82], on: 'helicopter', shapes: small((name) => name === 'rotor') },
    ...[36, 82].flatMap((x, i) => actor(`guest_${i}`, { x, y: 106, scale: 0.115 }, foodPortrait('pear'))),
  ],
  play: clip(
    1.8,
    swing('rotor.wide', 0, 1.8, 8, 0.3, 1, 1),
    swing('helicopter.turn', 0, 1.8, 1, 5),
    cheer('guest_0', 0.2, 1.1, 14),
    cheer('guest_1', 0.7, 1.6, 14),
  ),
});
