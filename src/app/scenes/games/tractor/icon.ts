import { smooth } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { twinkle } from '#workshop/scenery/sky';
import { patternIcon } from '../patternsBase/pictures/patternIcon.ts';
import { flame } from './pictures/train.ts';

export const tractorIcon = patternIcon({
  food: 'strawberry',
  mark: '#8a4fe0',
  sky: ['#2b2f7e', '#6a55bd'],
  ground: [...twinkle(-70, -72, 14), ...twinkle(10, -84, 9, '#ffa9dc'), ...twinkle(72, -70, 11, '#8fe0ff')],
  vehicle: [
    ...[-60, 60].flatMap((x) => placed(flame, { x, y: 76, scale: 0.45 })),
    { d: smooth('-128 40!, 128 40!, 116 66, 84 82, -84 82, -116 66'), fill: '#ffd34d', line: 6, shine: 0.8 },
  ],
});
