import { foodPortrait } from '#components/pers/portrait';
import type { Shape } from '#workshop/drawing/paint';
import { smooth } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { miniature, partsOf } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { showerIcon } from '../washingBase/pictures/showerIcon.ts';
import { wagon } from './pictures/train.ts';

const painted = (x: number, fill: string): Shape[] =>
  miniature(
    [
      { d: smooth('-196 -230!, 196 -230!, 188 -80, 160 -52, -160 -52, -188 -80'), fill, shade: 0.4 },
      ...partsOf(wagon, ['wheel_l', 'wheel_r']),
    ],
    { x, y: 112, scale: 0.215 },
  );

function rider(x: number, food: string, scale: number): Shape[] {
  const { body, face } = foodPortrait(food);
  return placed([...body, ...face], { x, y: 74, scale });
}

/** The game's icon: an apple under the shower turns out to be yellow, like its wagon. The red and the blue wagon have their passengers already. */
export const colorsIcon = showerIcon({
  food: 'apple_yellow',
  metal: '#ff7a5c',
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [
    area(-150, 30, 150, 170, '#a9e07c', '#7cc850'),
    ...rider(-90, 'tomato', 0.13),
    ...rider(90, 'plum_blue', 0.13),
    ...painted(-90, '#f0403c'),
    ...painted(90, '#3f7ff0'),
  ],
  raised: { by: 32, size: 0.64 },
  front: painted(0, '#ffd52e'),
});
