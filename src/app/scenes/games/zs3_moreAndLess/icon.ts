/*
 * Draws an animated icon in which two pears sit in a box and a third leaps to them from a swim
 * ring. The third pear is painted between the two halves of the ring, so that it seems to float
 * inside it. Its movement is written as offsets from its place in the ring and returns to zero at
 * 2.4 seconds, so the clip ends as it began.
 */
import { foodPortrait } from '#components/pers/portrait';
import { box } from '#workshop/drawing/path';
import { clip, move } from '#workshop/figures/motion';
import { placed, shadowOf } from '#workshop/figures/pose';
import { actor, cheer, icon, laugh } from '#workshop/scenery/icon';
import { area, flat } from '#workshop/scenery/plain';
import { wavelet } from '#workshop/scenery/water';
import { fittings } from './pictures/hall.ts';
import { INK } from './pictures/machines.ts';

const pear = foodPortrait('pear');
/**
 * Shared by the three pears and the shadow in the gap, so that the jumping pear fits its shadow.
 */
const SCALE = 0.125;
/**
 * The y on which the pears in the box stand. The leap is derived from it: 14 - 98 = -84 pixels to
 * land, after a peak 26 pixels higher, at -110.
 */
const SHELF = 14;
/** Place in the box where the third pear is missing. */
const GAP = { x: 70, y: SHELF, scale: SCALE };
/** Position of the swim ring in which this pear floats. */
const RING = { x: 16, y: 98 };
/**
 * `half` must be a key of `fittings`, as a wrong one throws here.
 */
const ring = (half: string) => placed(fittings[half]!.shapes, { x: RING.x, y: RING.y, scale: 0.72 });

/** A pear jumps out of the water into the empty place in its box. */
export const factoryIcon = icon({
  sky: ['#ffdfb8', '#fff1de'],
  ground: [
    { d: box(0, -27, 228, 108, 26), fill: '#eeb46c', line: 6, lineColor: INK },
    { d: box(0, -27, 208, 88, 16), fill: '#fff4dc', line: 0 },
    flat(GAP.x, -26, 64, 82, '#ffdf7e', 14),
    ...placed(shadowOf(pear.body, '#8d6a63'), GAP),
    area(-150, 38, 150, 200, '#5fd0f5', '#1590dc'),
    { d: 'M-150 38q12.5 8 25 0t25 0t25 0t25 0t25 0t25 0t25 0t25 0t25 0t25 0t25 0t25 0', line: 8, lineColor: '#ffffff' },
    wavelet(-112, 66, 44, '#d9f6ff', 5),
    wavelet(78, 84, 40, '#d9f6ff', 5),
  ],
  parts: [
    ...actor('one', { x: -70, y: SHELF, scale: SCALE }, pear),
    ...actor('two', { x: 0, y: SHELF, scale: SCALE }, pear),
    { name: 'ring_back', at: [RING.x, RING.y], shapes: ring('Ring_Back') },
    ...actor('three', { ...RING, scale: SCALE }, pear),
    { name: 'ring_front', at: [RING.x, RING.y], shapes: ring('Ring_Front') },
  ],
  play: clip(
    2.4,
    move({
      'three.y': `0 0, 0.2 6, 0.6 ${SHELF - RING.y - 26} rise, 0.85 ${SHELF - RING.y}, 2 ${SHELF - RING.y}, 2.4 0`,
      'three.x': `0 0, 0.2 0, 0.85 ${GAP.x - RING.x}, 2 ${GAP.x - RING.x}, 2.4 0`,
    }),
    laugh('three', 0.2, 2),
    cheer('one', 0.9, 1.7, 14),
    cheer('two', 1, 1.8, 14),
  ),
});
