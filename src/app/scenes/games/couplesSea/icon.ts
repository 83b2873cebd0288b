/*
 * Draws the seashell icon with the shared twins template: a violet and an orange shell on a strip
 * of sand by the sea.
 */
import { placed } from '#workshop/figures/pose';
import { area } from '#workshop/scenery/plain';
import { sun } from '#workshop/scenery/sky';
import { seaBed } from '#workshop/scenery/water';
import { twinsIcon } from '../couplesBase/pictures/twinsIcon.ts';
import { dish, lining } from './pictures/seashell.ts';

/**
 * Shows the shell open: the lining stands behind the food, slightly enlarged and raised by 40, and
 * the dish hides the food's lower part.
 */
const shell = (paint: string, light: string) => ({ behind: placed(lining(light), { scale: 1.05, y: -40 }), before: dish(paint, light) });

export const seaIcon = twinsIcon({
  sky: ['#7fd2fa', '#f4fcff', '#f4fcff'],
  ground: [...sun(0, -68, 20), area(-140, -24, 140, 60, '#4db8e8', '#93e6e4'), seaBed(-140, 48, 280, 130, '#fde2a0')],
  food: 'strawberry',
  lift: 18,
  scale: 0.15,
  covers: [shell('#b9a2f5', '#d9ccff'), shell('#ffb070', '#ffd9b0')],
});
