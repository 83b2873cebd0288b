/*
 * Fills the shared shower icon with a tomato, brass-coloured metal, bubbles and foam. The duck
 * from the bathroom goes in front, between two small heaps of foam.
 */
import { placed } from '#workshop/figures/pose';
import { soapBubble } from '#workshop/scenery/water';
import { showerIcon } from '../washingBase/pictures/showerIcon.ts';
import { foam } from '../washingBase/pictures/water.ts';
import { duck } from './pictures/bathroom.ts';

export const washingIcon = showerIcon({
  food: 'tomato',
  metal: '#ffd34d',
  sky: ['#c9a6ee', '#efe0fb'],
  ground: [...soapBubble(-96, -16, 18), ...soapBubble(100, -30, 14), ...soapBubble(-110, 30, 10), foam(-84, 108, 1), foam(84, 108, 1)],
  front: [foam(-56, 106, 0.5), ...placed(duck, { x: 96, y: 92, scale: 0.55 }), foam(60, 108, 0.45)],
});
