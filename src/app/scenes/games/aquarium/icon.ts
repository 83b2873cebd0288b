import { foodPortrait } from '#components/pers/portrait';
import { clip, hold, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh, miniature, partsOf } from '#workshop/scenery/icon';
import { area, flat } from '#workshop/scenery/plain';
import { coral, soapBubble } from '#workshop/scenery/water';
import { HEAD_AND_ARMS } from '../aquariumBase/pictures/robot.ts';
import { crab } from './pictures/crab.ts';

/** Icon on the games map: the robot crab lifts a lemon out of the reef. */
export const aquariumIcon = icon({
  sky: ['#a79cf0', '#d5d0fb'],
  ground: [
    flat(0, -100, 20, 50, '#7f70d4'),
    area(-140, 30, 140, 170, '#a8f2e0', '#35c2c6'),
    flat(0, 28, 280, 8, '#ffffff'),
    ...placed(coral('#ff7fa8'), { x: -104, y: 122, scale: 0.5 }),
    ...soapBubble(104, 92, 12),
    ...soapBubble(118, 62, 8),
  ],
  parts: [
    ...actor('lemon', { y: 118, scale: 0.21 }, foodPortrait('lemon'), 'crab'),
    { name: 'crab', at: [0, -90], shapes: miniature(partsOf(crab, HEAD_AND_ARMS), { y: 232, scale: 0.55 }) },
  ],
  play: clip(2, hold('lemon.y', 0, 2, -16, 0.5), swing('crab.turn', 0.3, 2, 2, 5), laugh('lemon', 0.3, 1.7)),
});
