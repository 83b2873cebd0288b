/*
 * Composes the icon from pictures of the game and animates it with a single clip. The berries
 * cheer 0.3 apart, and the number starts to pulse at 1.1, before the last berry ends at 1.4.
 */
import { foodPortrait } from '#components/pers/portrait';
import { clip } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import { pulse } from '#workshop/figures/tracks';
import { numeral } from '#workshop/scenery/digits';
import { actor, cheer, icon, miniature, partsOf } from '#workshop/scenery/icon';
import { twinkle } from '#workshop/scenery/sky';
import { globe } from './pictures/planets.ts';
import { ringPlanet, SLIM } from './pictures/worlds.ts';

/**
 * The far half of the ring comes before the globe and the near half after it, so that the ring
 * encloses the globe.
 */
const planet = [...partsOf(ringPlanet, ['ringBehind']), ...globe('#ffb14e', [], SLIM), ...partsOf(ringPlanet, ['clouds', 'ring'])];
/**
 * The numeral is a fixed 3 and has to match the length of this list.
 */
const BERRIES = [-60, 0, 60];

/** The game's icon: three strawberries stand on a ringed planet and are counted. */
export const findAndCountIcon = icon({
  sky: ['#1f2570', '#7a4a9e'],
  ground: [...twinkle(-104, -72, 10), ...twinkle(102, -64, 8), ...twinkle(34, -88, 7), ...miniature(planet, { y: 22, scale: 0.49 })],
  parts: [
    ...BERRIES.flatMap((x, i) => actor(`berry_${i}`, { x, y: 36 - 4 * (i % 2), scale: 0.128 }, foodPortrait('strawberry'))),
    { name: 'number', at: [0, 80], shapes: placed(numeral(3, 66, { fill: '#3f8df0', line: 4 }), { y: 80 }) },
  ],
  play: clip(1.8, ...BERRIES.map((_, i) => cheer(`berry_${i}`, 0.3 * i, 0.8 + 0.3 * i, 14)), pulse('number', 1.1, 1.8, 1, 1.3)),
});
