import { foodPortrait } from '#components/pers/portrait';
import { ellipse } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { snowdrift, snowflake } from '#workshop/scenery/snow';
import { fir, topStar } from './pictures/tree.ts';

const BALLS = [
  [-42, -14, '#ff6b7a'],
  [-4, 8, '#ffc53d'],
  [-62, 40, '#5fb8f0'],
  [-22, 70, '#ff6b7a'],
  [-92, 84, '#ffc53d'],
] as const;

export const christmasIcon = icon({
  sky: ['#8a78d2', '#ffd0d6'],
  ground: [
    ...snowflake(84, -44, 18),
    ...snowflake(-104, -20, 12),
    ...snowdrift(-60, 156, 1.3),
    ...snowdrift(80, 160, 1.3),
    ...placed(fir, { x: -26, y: 44, scale: 0.235 }),
    ...BALLS.map(([x, y, fill]) => ({ d: ellipse(x, y, 11), fill, line: 3, shine: 1 })),
  ],
  parts: [
    { name: 'star', at: [-26, -66], shapes: placed(topStar, { x: -26, y: -66, scale: 0.38 }) },
    ...actor('strawberry', { x: 70, y: 114, scale: 0.18 }, foodPortrait('strawberry')),
  ],
  play: clip(1.8, swing('star.turn', 0, 1.8, 3, 18), cheer('strawberry', 0.1, 1.1, 44)),
});
