import { foodPortrait } from '#components/pers/portrait';
import { clip, move, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { area, flat } from '#workshop/scenery/plain';
import { barrel } from './pictures/stores.ts';

/** The game's icon: a tomato and a pear hide in barrels and peek over the rims. They jump up and hide again. */
export const hideAndSeekIcon = icon({
  sky: ['#ffe3b8', '#fff3dc'],
  ground: [...[-90, -30, 30, 90].map((x) => flat(x, 0, 4, 240, '#f3cf9e')), area(-150, 92, 150, 200, '#d9a884')],
  parts: [
    ...actor('tomato', { x: -58, y: 40, scale: 0.185 }, foodPortrait('tomato')),
    ...actor('pear', { x: 66, y: 56, scale: 0.165 }, foodPortrait('pear')),
    {
      name: 'barrels',
      at: [0, 110],
      shapes: [
        ...placed(barrel(122, 196, '#c98d5a'), { x: -58, y: 114, scale: 0.56 }),
        ...placed(barrel(104, 160, '#8fb9e8'), { x: 66, y: 114, scale: 0.54 }),
      ],
    },
  ],
  play: clip(
    1.8,
    move({
      'tomato.y': '0 0, 0.25 44, 0.6 44 rise, 0.9 -36, 1.3 -36, 1.6 0',
      'pear.y': '0.1 0, 0.35 40, 0.85 40 rise, 1.15 -28, 1.4 -28, 1.75 0',
    }),
    ...['tomato', 'pear'].map((name) => move({ [`${name}.high`]: '0 1, 0.3 0.6, 0.65 0.6, 0.9 1' })),
    laugh('tomato', 0.7, 1.5),
    laugh('pear', 0.95, 1.65),
    swing('barrels.turn', 0.3, 0.8, 2, 2),
  ),
});
