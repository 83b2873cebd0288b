import { foodPortrait } from '#components/pers/portrait';
import { box } from '#workshop/drawing/path';
import { clip, hop, move } from '#workshop/figures/motion';
import { placed, shadowOf } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { flat } from '#workshop/scenery/plain';
import { awningStripe } from '#workshop/scenery/room';

const mushroom = foodPortrait('mushroom_brown');
const SIZE = 0.2;

export const shopIcon = icon({
  sky: ['#fffaf0', '#ffe9c4'],
  ground: [
    flat(0, 140, 300, 64, '#ffa12e'),
    { d: box(0, 108, 300, 12, 0), fill: '#ffffff', line: 0, shade: 0.3 },
    ...[-2, -1, 0, 1, 2].flatMap((i) => placed(awningStripe(i % 2 ? '#ffffff' : '#9a6fe0'), { x: i * 58, y: -84, scale: 0.31 })),
    ...placed(shadowOf(mushroom.body, '#6b5f70'), { x: 62, y: 104, scale: SIZE }),
  ],
  parts: actor('mushroom', { x: -64, y: 104, scale: SIZE }, mushroom),
  play: clip(
    2.6,
    hop('mushroom', 'mushroom', 0, 0.9, 36),
    laugh('mushroom', 0.7, 1.8),
    move({ 'mushroom.x': '0.16 0, 0.68 126, 1.7 126, 2.3 0' }),
  ),
});
