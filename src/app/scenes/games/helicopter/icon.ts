import { clip, swing } from '#workshop/figures/motion';
import { icon } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { setProp } from '#workshop/scenery/setting';
import { cloud } from '#workshop/scenery/sky';
import { airframe, whirl } from '../sizesBase/pictures/helicopter.ts';
import { face, PAINTS, shut } from './pictures/vehicles.ts';

const { parts, clips } = setProp({ pos: [0, 0], scale: 3.1 }, [-14, 30], {
  name: 'heli',
  parts: [...airframe(PAINTS), ...face],
  clips: { play: clip(2, whirl(2, 4), swing('hull.y', 0, 2, 2, -36, 20), ...shut(0.9, 1.15)) },
});

export const helicopterIcon = {
  ...icon({
    sky: ['#6cc6f7', '#e6f6fb'],
    ground: [cloud(84, -76, 0.28), area(-140, 88, 140, 170, '#8ad6f0', '#4fb4e0')],
    parts,
    play: clips.play!,
  }),
  ink: '#4b2a3f',
};
