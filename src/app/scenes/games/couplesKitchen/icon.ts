/*
 * Draws the menu icon with two characters in a red and a blue pot, before a tiled wall.
 */
import { placed } from '#workshop/figures/pose';
import { area } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';
import { twinsIcon } from '../couplesBase/pictures/twinsIcon.ts';
import { pot } from './pictures/saucepan.ts';
import { TILES } from './pictures/shelves.ts';

/**
 * Four rows of 56 px tiles reach from y -112 to 112, behind the worktop that begins at 94, so no
 * gap shows.
 */
export const kitchenIcon = twinsIcon({
  sky: ['#f3fbf7', '#f3fbf7'],
  ground: [
    ...placed(tiles(5, 4, { w: 56, joint: 4, color: chequered(...TILES) }), { x: -140, y: -112 }),
    area(-140, 94, 140, 170, '#f6bd78', '#e3a25c'),
  ],
  food: 'broccoli',
  lift: 52,
  covers: [{ before: pot('#f2504d') }, { before: pot('#4f95f2') }],
});
