/*
 * Draws the icon from the shared picture of mixed-up halves and a small wreath made for it here.
 * The wreath takes its ball colours from the game's own picture, so a change there shows in both.
 */
import { ellipse, star } from '#workshop/drawing/path';
import { around } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { ribbonBow } from '#workshop/scenery/emblems';
import { icon } from '#workshop/scenery/icon';
import { mixedUp, swipeMark } from '../photorobotBase/pictures/mixedUp.ts';
import { BALLS } from './pictures/christmas.ts';

/**
 * The 24 tufts are 15 degrees apart. Each of the four colours gives two opposite balls, and the
 * turns of 22, 67, 112 and 157 degrees space all eight evenly.
 */
const wreath = [
  { d: ellipse(0, 0, 104), fill: '#eaf5ff', line: 0 },
  ...around(24, () => [{ d: star(0, -106, 21, 8, 0.68), fill: '#2fa35e', line: 2.5, lineColor: '#175a44', shade: 0.5 }]),
  ...BALLS.flatMap((fill, i) =>
    placed(
      around(2, () => [{ d: ellipse(0, -106, 9), fill, line: 2.5 }]),
      { turn: 22 + i * 45 },
    ),
  ),
];

/** The game's icon: an apple in a wreath of fir, with the top of a pear. */
export const christmasIcon = icon({
  sky: ['#2c4cb0', '#8fb0ee'],
  ground: [
    ...placed(wreath, { y: 22 }),
    ...placed(ribbonBow('#ee4048', 10, '#741a30'), { y: -84, scale: 0.36 }),
    swipeMark(60, -6, '#3f7fe0'),
  ],
  ...mixedUp({ food: 'apple_red', stranger: 'pear', lift: 40, cut: 350, y: 104, scale: 0.22 }),
});
