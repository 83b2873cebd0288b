import { foodPortrait } from '#components/pers/portrait';
import { ellipse } from '#workshop/drawing/path';
import { clip, move } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { soft } from '#workshop/scenery/plain';
import { twinkle } from '#workshop/scenery/sky';
import { glasses } from './pictures/clothing.ts';
import { hats } from './pictures/hats.ts';

/** The game's icon: a watermelon with star-shaped glasses throws its crown into the air. */
export const creationIcon = icon({
  sky: ['#b58bf0', '#ffd3ee'],
  ground: [soft(ellipse(0, 124, 150, 36), '#ffe9a0'), ...twinkle(-94, -34, 16), ...twinkle(98, -22, 12)],
  parts: [
    ...actor('melon', { y: 104, scale: 0.27 }, foodPortrait('watermelon')),
    { name: 'glasses', at: [0, 35], on: 'melon', shapes: placed(glasses[3]!, { y: 35, scale: 0.29 }) },
    { name: 'hat', at: [0, -14], on: 'melon', shapes: placed(hats[1]!, { y: -14, scale: 0.33 }) },
  ],
  play: clip(
    1.5,
    cheer('melon', 0, 1.1, 14),
    move({ 'hat.y': '0.25 0 rise, 0.65 -24 fall, 1.1 0', 'hat.turn': '0.25 0, 0.55 -18, 0.9 14, 1.3 0' }),
  ),
});
