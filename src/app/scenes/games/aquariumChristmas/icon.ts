import { foodPortrait } from '#components/pers/portrait';
import { clip, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh } from '#workshop/scenery/icon';
import { snowdrift, snowflake } from '#workshop/scenery/snow';
import { bauble } from './pictures/baubles.ts';

export const baublesIcon = icon({
  sky: ['#4a5cb8', '#a9c4f5'],
  ground: [
    ...snowflake(-104, -34, 18),
    ...snowflake(102, -48, 15),
    ...snowflake(112, 30, 11),
    ...snowdrift(-60, 160, 1.3),
    ...snowdrift(80, 164, 1.3),
  ],
  parts: [
    { name: 'bauble', at: [0, -100], shapes: placed(bauble('#f2504d', true), { y: 20, scale: 0.76 }) },
    ...actor('orange', { y: 72, scale: 0.185 }, foodPortrait('orange'), 'bauble'),
  ],
  play: clip(1.8, swing('bauble.turn', 0, 1.8, 2, 9), laugh('orange', 0.2, 1.6)),
});
