import { foodPortrait } from '#components/pers/portrait';
import { box } from '#workshop/drawing/path';
import { clip, hop } from '#workshop/figures/motion';
import { placed, shadowOf } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';

const pear = foodPortrait('pear'),
  size = 0.24;

export const silhouettesIcon = icon({
  sky: ['#d2f7ee', '#6fd0c4'],
  ground: [
    { d: box(72, 20, 140, 300, 0), fill: '#f7fffc', line: 0, shade: 0.3 },
    { d: box(0, 142, 300, 60, 4), fill: '#2d8f92', line: 0, shade: 0.4 },
    ...placed(shadowOf(pear.body, '#2a5a66'), { x: 60, y: 104, scale: size }),
  ],
  parts: actor('pear', { x: -68, y: 106, scale: size }, pear),
  play: clip(2.6, hop('pear', 'pear', 0, 0.9, 30), laugh('pear', 0.7, 1.8), {
    move: {
      'pear.x': [
        [0.16, 0],
        [0.68, 128],
        [1.7, 128],
        [2.3, 0],
      ],
    },
  }),
  sound: 0.6,
});
