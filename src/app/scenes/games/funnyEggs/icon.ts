/*
 * Builds the icon from the game's own pictures of the pail and the eggs. The eggs stand between
 * the back and the front of the pail in the list, so they seem to jump out of it. Their hops start
 * 0.3 seconds apart; the last one ends at 1.4, within the clip of 1.5 seconds.
 */
import { ellipse } from '#workshop/drawing/path';
import { clip, hop } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Part } from '#workshop/figures/prop';
import { icon } from '#workshop/scenery/icon';
import { soft } from '#workshop/scenery/plain';
import { fronds } from '#workshop/scenery/seaside';
import { pail } from './pictures/buckets.ts';
import { eggPortrait } from './pictures/egg.ts';

/**
 * Shared by back and front, so that the two halves fit.
 */
const BUCKET = { y: 116, scale: 0.66 };
/**
 * The name must match the one that `hop` moves.
 */
const egg = (kind: number, x: number, y: number): Part => ({
  name: `egg${kind}`,
  at: [x, y + 46],
  shapes: placed(eggPortrait(kind), { x, y, scale: 0.36 }),
});

/** Icon on the games map: three eggs jump in their bucket. */
export const funnyEggsIcon = icon({
  sky: ['#9fdcf5', '#fff3cf'],
  ground: [soft(ellipse(0, 130, 200, 70), '#a9d97c'), ...[-112, 112].flatMap((x) => placed(fronds(5, 90, 50, '#5fb97c'), { x, y: 90 }))],
  parts: [
    { name: 'back', at: [0, 116], shapes: placed(pail.back, BUCKET) },
    ...[egg(0, -58, -12), egg(2, 58, -12), egg(1, 0, -6)],
    { name: 'front', at: [0, 116], shapes: [...placed(pail.front, BUCKET), ...placed(eggPortrait(1), { y: 68, scale: 0.26 })] },
  ],
  play: clip(1.5, ...[0, 1, 2].map((i) => hop(`egg${i}`, `egg${i}`, i * 0.3, i * 0.3 + 0.8, 36))),
});
