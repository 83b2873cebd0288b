/*
 * Composes an animated icon from two lemon riders and the same truck parts that the game uses, so
 * a change to `truckParts` alters both.
 */
import { foodPortrait } from '#components/pers/portrait';
import { smooth } from '#workshop/drawing/path';
import { clip, swing } from '#workshop/figures/motion';
import { actor, cheer, icon } from '#workshop/scenery/icon';
import { area, soft } from '#workshop/scenery/plain';
import { setProp } from '#workshop/scenery/setting';
import { sun } from '#workshop/scenery/sky';
import { rolls, truckParts } from './pictures/truck.ts';

const { parts } = setProp({ pos: [0, 0], scale: 3.6 }, [-220, 300], { name: 'truck', parts: truckParts('#ff85b4', '#ffd9e8'), clips: {} });
const rider = (name: string, x: number) => actor(name, { x, y: 34, scale: 0.135 }, foodPortrait('lemon'));

/**
 * Three whole turns in 2.2 seconds bring the wheels back to their starting angle, so the clip can
 * repeat without a jump.
 */
export const pickupsIcon = {
  ...icon({
    sky: ['#74d0f2', '#fff1d2'],
    ground: [
      ...sun(-84, -50, 24),
      soft(smooth('-20 80!, 2 6, 26 -10, 40 -64, 118 -66, 130 -6, 160 80!'), '#f0a68b', 0.4),
      area(-140, 70, 140, 170, '#ffe0a8', '#f7c88c'),
    ],
    parts: [...rider('one', -4), ...rider('two', 80), ...parts],
    play: clip(2.2, rolls(2.2, -3), swing('cab.y', 0, 2.2, 5, -3, 0), cheer('one', 0.1, 1, 26), cheer('two', 0.9, 1.9, 26)),
  }),
  ink: '#4b2a3f',
};
