import { foodPortrait } from '#components/pers/portrait';
import { ellipse } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { fish, seaBed } from '#workshop/scenery/water';
import { coral } from './pictures/reef.ts';

export const aquariumIcon = icon({
  sky: ['#c9f8ec', '#4fcfd0'],
  ground: [
    area(-140, -110, 140, -76, '#a79cf0', '#7f70d4'),
    ...placed(coral('#ff9db8'), { x: -100, y: 104, scale: 0.55 }),
    ...placed(coral('#b9a2f5'), { x: 104, y: 104, scale: 0.45 }),
    seaBed(-140, 100, 280, 80),
  ],
  parts: [
    { name: 'fish', at: [-92, -36], shapes: placed(fish('#ff8a5c', '#ffffff'), { x: -92, y: -36, scale: 0.55, mirrored: true }) },
    {
      name: 'bubbles',
      at: [96, -20],
      shapes: [ellipse(92, -8, 8), ellipse(106, -38, 13)].map((d) => ({ d, line: 4, lineColor: '#ffffff' })),
    },
    ...actor('lemon', { x: -8, y: 88, scale: 0.27, turn: 10 }, foodPortrait('lemon')),
  ],
  play: clip(
    2,
    swing('lemon.y', 0, 2, 2, -12, 6),
    laugh('lemon', 0.3, 1.7),
    swing('fish.x', 0, 2, 1, 14, -8),
    swing('bubbles.y', 0, 2, 1, -16, 8),
  ),
});
