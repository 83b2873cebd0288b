/*
 * Draws the game's icon: a mixed-up figure with a flask, soap bubbles and a swipe mark on a warm
 * background.
 */
import { box } from '#workshop/drawing/path';
import { icon } from '#workshop/scenery/icon';
import { soapBubble } from '#workshop/scenery/water';
import { mixedUp, swipeMark } from '../photorobotBase/pictures/mixedUp.ts';

/**
 * The glass reaches from y -85 to 105. Caps at -82 and 104, each 20 high, therefore cover both of
 * its ends.
 */
const cap = (y: number) => ({ d: box(0, y, 184, 20, 9), fill: '#ffc94d', line: 4, lineColor: '#4a3566' });

export const photorobotIcon = icon({
  sky: ['#ffeed8', '#ffcfa3'],
  ground: [
    { d: box(0, -100, 30, 40, 0), fill: '#cfd6ee', line: 4, lineColor: '#4a3566' },
    { d: box(0, 10, 168, 190, 14), fade: ['#e9fffb', '#a6e6ee'], line: 4, lineColor: '#2f7c8a' },
    ...soapBubble(-62, -52, 10, '#4fb3c4'),
    ...soapBubble(60, -34, 8, '#4fb3c4'),
    ...soapBubble(48, -60, 6, '#4fb3c4'),
    cap(-82),
    cap(104),
    swipeMark(102, -10, '#fff6a8'),
  ],
  ...mixedUp({ food: 'orange', stranger: 'plum_blue', lift: 20, cut: 360, y: 90, scale: 0.24 }),
});
