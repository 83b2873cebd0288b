import { ellipse, smooth } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { miniature, partsOf } from '#workshop/scenery/icon';
import { soft } from '#workshop/scenery/plain';
import { twinkle } from '#workshop/scenery/sky';
import { glowingStar, STAR_COLORS } from '#workshop/scenery/space';
import { patternIcon } from '../patternsBase/pictures/patternIcon.ts';
import { flame, train } from './pictures/train.ts';

/** The game's icon: the rocket engine pulls a car with a strawberry and a question mark. */
export const tractorIcon = patternIcon({
  food: 'strawberry',
  mark: '#8a4fe0',
  sky: ['#2b2f7e', '#6a55bd'],
  ground: [
    soft(ellipse(0, 170, 260, 84), '#a592e6'),
    ...placed(glowingStar(20, STAR_COLORS.YELLOW), { x: -84, y: -44 }),
    ...twinkle(0, -78, 10, '#ffa9dc'),
    ...twinkle(72, -62, 12, '#8fe0ff'),
  ],
  seats: [42, 101],
  size: 0.76,
  vehicle: [
    ...[42, 96].flatMap((x) => placed(flame, { x, y: 70, scale: 0.42 })),
    { d: smooth('8 40!, 132 40!, 124 62, 104 74, 36 74, 16 62'), fill: '#ff8fc8', line: 4, shine: 0.8 },
    ...miniature(partsOf(train, ['engine'], 'yellow'), { x: 188, y: 22, scale: 0.455 }),
  ],
});
