/*
 * Draws the icon as a small booth in front of rays, with the shared picture of mixed-up halves.
 * The roof is 204 wide over a box of 180, and its eaves at -54 sit just above the box's top edge
 * at -50.
 */
import { box, polygon } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { icon } from '#workshop/scenery/icon';
import { mixedUp, swipeMark } from '../photorobotBase/pictures/mixedUp.ts';
import { roof } from './pictures/circus.ts';

export const circusIcon = icon({
  sky: ['#ffc46e', '#ffe9bd'],
  ground: [
    ...[-1, 1].map((way) => ({ d: polygon([0, -200], [way * 110, 170], [way * 170, 170]), fill: '#f9a67a', line: 0 })),
    swipeMark(106, 8, '#7a45d0'),
    { d: box(0, 40, 180, 180, 6), fill: '#4f8fe8', line: 4, lineColor: '#5a2447', shade: 0.4 },
    { d: box(0, 30, 158, 150, 4), fill: '#fdf6ff', line: 0 },
    ...placed(roof(102, 46, 4), { y: -54 }),
  ],
  ...mixedUp({ food: 'cabbage_purple', stranger: 'pumpkin', lift: 60, cut: 380, y: 100, scale: 0.21 }),
});
