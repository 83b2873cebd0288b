import { box } from '#workshop/drawing/path';
import { icon } from '#workshop/scenery/icon';
import { mixedUp, swipeMarks } from '../photorobotBase/pictures/mixedUp.ts';

export const puzzlesIcon = icon({
  sky: ['#fff3b0', '#ffd95e'],
  ground: [
    { d: box(0, 14, 176, 214, 26), fill: '#f2b866', line: 4, lineColor: '#8a5222', shade: 0.4 },
    { d: box(0, 14, 154, 192, 18), fill: '#eefaff', line: 0 },
    ...swipeMarks(102, -22, '#f0752e'),
  ],
  ...mixedUp({ food: 'apple_green', stranger: 'tomato', lift: 30, cut: 340, y: 96, scale: 0.27 }),
});
