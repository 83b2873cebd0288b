import { foodPortrait } from '#components/pers/portrait';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { area, flat } from '#workshop/scenery/plain';
import { barrel } from './pictures/stores.ts';

/** Two peek over their barrels, duck, and jump up again. */
export const hideAndSeekIcon = icon({
  sky: ['#ffe3b8', '#fff3dc'],
  ground: [...[-90, -30, 30, 90].map((x) => flat(x, 0, 4, 240, '#f3cf9e')), area(-150, 92, 150, 200, '#d9a884')],
  parts: [
    ...actor('tomato', { x: -54, y: 42, scale: 0.2 }, foodPortrait('tomato')),
    ...actor('pear', { x: 62, y: 56, scale: 0.17 }, foodPortrait('pear')),
    {
      name: 'barrels',
      at: [0, 110],
      shapes: [
        ...placed(barrel(122, 170, '#c98d5a'), { x: -54, y: 112, scale: 0.56 }),
        ...placed(barrel(104, 140, '#8fb9e8'), { x: 64, y: 112, scale: 0.52 }),
      ],
    },
  ],
  play: clip(
    1.8,
    move({ 'tomato.y': '0 0, 0.3 66, 0.7 66 rise, 0.95 -30, 1.3 0', 'pear.y': '0.1 0, 0.4 52, 1 52 rise, 1.25 -34, 1.6 0' }),
    ...['tomato', 'pear'].map((name) => move({ [`${name}.high`]: '0 1, 0.3 0.7, 0.75 0.7, 1 1' })),
    laugh('tomato', 0.8, 1.7),
    laugh('pear', 1.1, 1.75),
    swing('barrels.turn', 0.3, 0.8, 2, 2),
  ),
});
