/** What there is to see between the groups, in the sky and on the sea. All is paler than they are. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, puffs, smooth } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { hotAirBalloon } from '#workshop/scenery/fair';
import { miniature, partsOf } from '#workshop/scenery/icon';
import { soft } from '#workshop/scenery/plain';
import { sailingBoat, starfish } from '#workshop/scenery/seaside';
import { patch, stroke } from '#workshop/scenery/setting';
import { rainbow as bow, cloud } from '#workshop/scenery/sky';
import { helicopter } from './helicopter.ts';
import { CREAM, RED, solid, YELLOW } from './parts.ts';
import { FOAM, rock } from './rocks.ts';

/** The sea washes around what stands in it, so many waves to either side. */
const surf = (waves: number): Shape[] => {
  const crest = `M${-46 * waves} -6${'q23 16 46 0'.repeat(2 * waves)}`;
  return [{ d: `${crest}Q0 80 ${-46 * waves} -6Z`, fill: '#55bdea', line: 0 }, stroke(crest, 9, FOAM)];
};

export const rainbow: Shape[] = [...bow(0, 0, 400, 26), cloud(-330, 4, 0.75), cloud(330, 0, 0.85)];
export const farBalloon: Shape[] = placed(hotAirBalloon('#ffd9a0', '#fff4dc', '#ffb8b0'), { scale: 0.5 });
export const yacht: Shape[] = [
  ...placed(sailingBoat('#f59a86', '#ffe08a'), { scale: 1.2 }),
  stroke('M-130 16q22 14 44 0t44 0t44 0t44 0t44 0', 8, '#f2fdff'),
];

export const reef: Shape[] = [
  ...rock('-130 10!, -118 -40, -70 -84, -30 -60, 10 -110, 62 -96, 96 -40, 130 10!'),
  stroke('M-84 -40q20 -10 36 0M30 -66q18 6 30 24', 5, '#8b7bab'),
  ...starfish(6, -36, 24, '#ffa9c6', 14),
  ...surf(3),
];

/** It leans in the swell. */
export const buoy: Shape[] = [
  ...placed(
    [
      solid(smooth('-16 -120!, 16 -120!, 34 -24!, -34 -24!'), CREAM, patch(box(0, -72, 90, 26, 0), RED)),
      solid(ellipse(0, -130, 14), YELLOW),
      solid(smooth('-62 -30!, 62 -30!, 50 14, -50 14'), RED),
    ],
    { turn: 8 },
  ),
  ...surf(2),
];

/** Of the helicopter; its bubbles rise from the lower right. */
export const thought: Shape[] = [
  { ...soft(ellipse(58, 44, 7), '#ffffff', 0.1), line: 4, lineColor: '#7fa3cf' },
  { ...soft(ellipse(42, 28, 11), '#ffffff', 0.1), line: 4, lineColor: '#7fa3cf' },
  {
    ...soft(
      puffs(-10, -20, 1, [-44, 2, 30], [-18, -22, 32], [20, -20, 32], [44, 4, 28], [14, 18, 28], [-20, 18, 28], [0, 0, 34]),
      '#ffffff',
      0.1,
    ),
    line: 4,
    lineColor: '#7fa3cf',
  },
  ...miniature(
    partsOf(helicopter, ['frame', 'VERTOLYOT_FRONT', 'Korpus', 'rotor']).map((shape) =>
      shape.fill === '#ffffff' ? { ...shape, fill: '#ff6f61' } : shape,
    ),
    { x: -8, y: -14, scale: 0.18 },
  ),
  patch(smooth('4 -30!, 18 -28, 28 -16, 30 -8!, 4 -8!'), '#ffffff'),
];
