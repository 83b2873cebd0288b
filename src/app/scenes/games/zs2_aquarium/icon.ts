/*
 * Composes the animated icon from the game's own robot drawing, so a change to that drawing shows
 * up here too. Chosen parts of the robot are made small and joined by a tomato that is tied to the
 * robot by name; the clip then moves both by the names given in the parts list.
 */
import { foodPortrait } from '#components/pers/portrait';
import { clip, hold, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { actor, icon, laugh, miniature, partsOf } from '#workshop/scenery/icon';
import { area, flat } from '#workshop/scenery/plain';
import { fish } from '#workshop/scenery/water';
import { HEAD_AND_ARMS } from '../aquariumBase/pictures/robot.ts';
import { robot } from './pictures/robot.ts';

/**
 * Applies to the robot's shapes, which are drawn at full size: at 0.43, a length of 100 becomes
 * 43.
 */
const SPOT = { y: 108, scale: 0.43 };

/** The game's icon: the blue robot lifts its bag out of the tank, with a tomato in it. */
export const aquariumIcon = icon({
  sky: ['#ffe9b8', '#ffe9b8'],
  ground: [
    flat(0, -100, 18, 40, '#8f9bc0'),
    area(-140, 36, 140, 170, '#5cc6f2', '#2a94d6'),
    flat(0, 34, 280, 10, '#7f96e0'),
    ...placed(fish('#ffd04f'), { x: -106, y: 66, scale: 0.46, mirrored: true }),
    ...placed(fish('#ff8a5c'), { x: 106, y: 88, scale: 0.46 }),
  ],
  parts: [
    { name: 'robot', at: [0, -90], shapes: miniature(partsOf(robot, ['bag_back', 'PAKET_OTKR', ...HEAD_AND_ARMS]), SPOT) },
    ...actor('tomato', { y: 98, scale: 0.165 }, foodPortrait('tomato'), 'robot'),
  ],
  play: clip(2.4, swing('robot.turn', 0, 2.4, 2, 6), hold('tomato.y', 0.4, 1.8, -22, 0.4), laugh('tomato', 0.4, 2)),
});
