/*
 * Draws the menu icon with two characters in different hats, on a twinkling purple background.
 */
import { placed } from '#workshop/figures/pose';
import { area } from '#workshop/scenery/plain';
import { twinkle } from '#workshop/scenery/sky';
import { twinsIcon } from '../couplesBase/pictures/twinsIcon.ts';
import { hats } from './pictures/hats.ts';

/**
 * The hats are drawn standing on (0, 0), so they are raised by 186 to head height and tilted in
 * opposite directions.
 */
export const hatsIcon = twinsIcon({
  sky: ['#5a48ad', '#a678d8'],
  ground: [...twinkle(0, -70, 16), ...twinkle(0, 0, 10), area(-140, 92, 140, 170, '#ffe3b0', '#f4b45e')],
  food: 'tomato',
  lift: 0,
  scale: 0.185,
  covers: [
    { worn: placed(hats.wizard, { y: -186, scale: 0.8, turn: -8 }) },
    { worn: placed(hats.hunter, { y: -186, scale: 0.8, turn: 8 }) },
  ],
});
