import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { pulse } from '#workshop/figures/tracks';
import { numeral } from '#workshop/scenery/digits';
import { actor, cheer, icon, miniature, partsOf } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { stroke } from '#workshop/scenery/setting';
import { INK } from './pictures/balance.ts';
import { bus, WHEELS } from './pictures/machines.ts';

const EDGE = { line: 4, lineColor: INK };
const PIVOT = -50;
const BEAM = { y: PIVOT, turn: -9 };
const BUS = { y: 118, scale: 0.6 };
const SEATS = [-66, -4, 62];

const dial = (x: number, r: number, fill: string): Shape[] => [
  { d: ellipse(x, 0, r), fill, ...EDGE },
  { d: ellipse(x, 0, r - 7), fill: '#ffffff', line: 0 },
];
const reel = (x: number, number: number, fill: string) => [...dial(x, 30, fill), ...placed(numeral(number, 36, { fill, line: 2 }), { x })];

/** The lift's beam says that three is more than one, and the bus waits below it. */
export const comparisonIcon = icon({
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [
    area(-150, 46, 150, 84, '#45b8e8', '#8fe0f0'),
    area(-150, 82, 150, 200, '#fdeec0', '#f7dc9c'),
    { d: box(0, 0, 18, 100, 0), fill: '#ff6b5e', ...EDGE },
  ],
  parts: [
    {
      name: 'beam',
      at: [0, PIVOT],
      shapes: placed([{ d: box(0, 0, 150, 16), fill: '#ffcf4d', ...EDGE }, ...reel(-78, 3, '#3f95e8'), ...reel(76, 1, '#f5544a')], BEAM),
    },
    {
      name: 'sign',
      at: [0, PIVOT],
      shapes: placed([...dial(0, 39, '#ffcf4d'), stroke('M-12 -17L16 0L-12 17', 11, '#2f9e4f')], { y: PIVOT }),
    },
    { name: 'bus', at: [0, 110], shapes: miniature(partsOf(bus, ['body']), BUS) },
    ...SEATS.flatMap((x, i) => actor(`guest_${i}`, { x, y: 76, scale: 0.09 }, foodPortrait('orange'))),
    { name: 'flank', at: [0, 110], shapes: miniature(partsOf(bus, ['flank', ...WHEELS]), BUS) },
  ],
  play: clip(
    1.8,
    swing('beam.turn', 0, 1.2, 1, 12, -4),
    pulse('sign', 0.6, 1.6, 2, 1.2),
    ...SEATS.map((_, i) => cheer(`guest_${i}`, 0.5 + i * 0.2, 1.3 + i * 0.2, 10)),
  ),
});
