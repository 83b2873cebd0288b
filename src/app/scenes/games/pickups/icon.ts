import { foodPortrait } from '#components/pers/portrait';
import { clip, swing } from '#workshop/figures/motion';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { area } from '#workshop/scenery/plain';
import { setProp } from '#workshop/scenery/setting';
import { rolls, truckParts } from './pictures/truck.ts';

const { parts } = setProp({ pos: [0, 0], scale: 3.6 }, [-220, 300], { name: 'truck', parts: truckParts('#ff85b4', '#ffd9e8'), clips: {} });
const rider = (name: string, x: number) => actor(name, { x, y: 34, scale: 0.135 }, foodPortrait('lemon'));

export const pickupsIcon = {
  ...icon({
    sky: ['#b9a2f5', '#efe6ff'],
    ground: [area(-140, 76, 140, 170, '#c3dfd8', '#a4d0c6')],
    parts: [...rider('one', -4), ...rider('two', 80), ...parts],
    play: clip(2.2, rolls(2.2, -3), swing('cab.y', 0, 2.2, 5, -3, 0), cheer('one', 0.1, 1, 26), cheer('two', 0.9, 1.9, 26)),
  }),
  ink: '#4b2a3f',
};
