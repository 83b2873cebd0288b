/** Scenery in the sky and on the sea. It is pale, so that the characters to be counted stand out. */
import type { Shape } from '#workshop/drawing/paint';
import { starfish } from '#workshop/scenery/seaside';
import { stroke } from '#workshop/scenery/setting';
import { rainbow as bow, cloud } from '#workshop/scenery/sky';
import { FOAM, rock } from './rocks.ts';

/** Surf around something that stands in the sea. `waves` is the number of waves on either side. */
const surf = (waves: number): Shape[] => {
  const crest = `M${-46 * waves} -6${'q23 16 46 0'.repeat(2 * waves)}`;
  return [{ d: `${crest}Q0 80 ${-46 * waves} -6Z`, fill: '#55bdea', line: 0 }, stroke(crest, 9, FOAM)];
};

export const rainbow: Shape[] = [...bow(0, 0, 400, 26), cloud(-330, 4, 0.75), cloud(330, 0, 0.85)];

export const reef: Shape[] = [
  ...rock('-130 10!, -118 -40, -70 -84, -30 -60, 10 -110, 62 -96, 96 -40, 130 10!'),
  stroke('M-84 -40q20 -10 36 0M30 -66q18 6 30 24', 5, '#8b7bab'),
  ...starfish(6, -36, 24, '#ffa9c6', 14),
  ...surf(3),
];
