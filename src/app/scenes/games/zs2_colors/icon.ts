import { ellipse, smooth } from '#workshop/drawing/path';
import { flower } from '#workshop/scenery/land';
import { showerIcon } from '../washingBase/pictures/showerIcon.ts';

export const colorsIcon = showerIcon({
  food: 'apple_yellow',
  metal: '#ff7a5c',
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [
    { d: smooth('-150 200!, -150 66, -60 54, 60 66, 150 54, 150 200!'), fill: '#8fd35e', line: 0, shade: 0.4 },
    { d: ellipse(0, 104, 88, 16), fill: '#7fd2fa', line: 0 },
  ],
  front: [...flower(-106, 62, 22, '#ff7fb8'), ...flower(106, 58, 22, '#4a8cf5')],
});
