/*
 * Draws the icon of the game: three seats on a red cart between water and sand. The cart ends at y
 * 84 and the wheels reach up to 66, so they overlap it.
 */
import { box } from '#workshop/drawing/path';
import { area } from '#workshop/scenery/plain';
import { wheel } from '#workshop/scenery/vehicle';
import { patternIcon } from '../patternsBase/pictures/patternIcon.ts';

export const patternsIcon = patternIcon({
  food: 'pear',
  mark: '#ff6b4a',
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [area(-150, -10, 150, 40, '#5cc4ec', '#8fe0f0'), area(-150, 36, 150, 170, '#fbe7b4', '#f3d696')],
  seats: [-82, 0, 82],
  vehicle: [
    { d: box(0, 62, 252, 44, 12), fill: '#ee4a48', line: 6, shine: 0.8 },
    ...[-70, 70].flatMap((x) => wheel('wheel', [x, 88], 22, '#ffd34d').shapes!),
  ],
});
