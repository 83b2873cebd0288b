/*
 * Composes the animated icon of the game from the café's own table, dish and number sign, with a
 * panda as guest. Two strawberries lie on the dish because the sign shows 2, so change both
 * together.
 */
import { friendPortrait } from '#components/friend/portrait';
import { foodPortrait } from '#components/pers/portrait';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, cheer, icon, laugh } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { dish, numberSign, table } from './pictures/terrace.ts';

/**
 * The strawberries cheer with an overlap, at 0 to 0.8 and 0.4 to 1.2. The sign swings and the
 * guest laughs from 0.8 to the end at 1.7.
 */
export const cafeIcon = icon({
  sky: ['#7fd2fa', '#d8f5ff'],
  ground: [area(-150, 70, 150, 200, '#ffe093', '#ffd670')],
  parts: [
    ...actor('guest', { x: -58, y: 4, scale: 0.2 }, friendPortrait('panda')),
    {
      name: 'table',
      at: [0, 80],
      shapes: [...placed(table, { x: -2, y: 92, scale: 0.4 }), ...placed(dish, { x: 34, y: 46, scale: 0.32 })],
    },
    ...actor('one', { x: 10, y: 52, scale: 0.11 }, foodPortrait('strawberry')),
    ...actor('two', { x: 68, y: 52, scale: 0.11 }, foodPortrait('strawberry')),
    { name: 'sign', at: [58, -52], shapes: placed(numberSign(2), { x: 58, y: -52, scale: 0.5 }) },
  ],
  play: clip(1.7, cheer('one', 0, 0.8, 16), cheer('two', 0.4, 1.2, 16), swing('sign.turn', 0.8, 1.7, 2, 14), laugh('guest', 0.8, 1.7)),
});
