/*
 * Draws the picnic icon with the shared twins template, reusing the basket front from hamper.ts in
 * red and in blue.
 */
import { area } from '#workshop/scenery/plain';
import { cloud } from '#workshop/scenery/sky';
import { twinsIcon } from '../couplesBase/pictures/twinsIcon.ts';
import { body } from './pictures/hamper.ts';

/**
 * The covers have only a `before` part, so the icon shows no handle and no flaps.
 */
export const picnicIcon = twinsIcon({
  sky: ['#7fd2fa', '#e4f8ff'],
  ground: [cloud(0, -70, 0.36), area(-140, 30, 140, 170, '#b4e388', '#7ccb62')],
  food: 'pear',
  lift: 48,
  covers: [{ before: body('#f2504d') }, { before: body('#4fa5f2') }],
});
