/*
 * Draws the puzzle's icon: an easel with a blank canvas, in front of which `mixedUp` shows a
 * character with swapped strips.
 */
import { box, polygon } from '#workshop/drawing/path';
import { icon } from '#workshop/scenery/icon';
import { mixedUp, swipeMark } from '../photorobotBase/pictures/mixedUp.ts';

/**
 * The canvas spreads these values first and then sets `shade` to 0, so the order of the two
 * matters there.
 */
const INK = { line: 4, lineColor: '#7d4520', shade: 0.4 };

/**
 * A `way` of -1 mirrors the right leg into the left one. The legs come first in the list, so the
 * canvas and the crossbars cover them.
 */
export const puzzlesIcon = icon({
  sky: ['#fff3b0', '#ffd95e'],
  ground: [
    ...[-1, 1].map((way) => ({
      d: polygon([way * 10, -100], [way * 26, -100], [way * 88, 150], [way * 70, 150]),
      fill: '#d98c42',
      ...INK,
    })),
    { d: box(0, 2, 176, 176, 6), fill: '#f4fbff', ...INK, shade: 0 },
    { d: box(0, -88, 62, 20, 6), fill: '#f0a95a', ...INK },
    { d: box(0, 94, 206, 18, 6), fill: '#f0a95a', ...INK },
    swipeMark(62, -46, '#ff9340'),
  ],
  ...mixedUp({ food: 'apple_green', stranger: 'tomato', lift: 30, cut: 340, y: 84, scale: 0.24 }),
});
