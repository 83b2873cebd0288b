/*
 * Draws the balloon skeleton with one skin for each bright colour, and animates its bobbing and
 * its burst. In the burst, the body shrinks, swells and vanishes together with the string, while
 * the rags and the freed star take over. The clip names and the event name must match those in
 * `fanfaresConfig`, and the number of skins must match its `texturesCount`.
 */
import { smooth } from '#workshop/drawing/path';
import { clip, event, swing } from '#workshop/figures/motion';
import { placed } from '#workshop/figures/pose';
import type { Prop } from '#workshop/figures/prop';
import { sized } from '#workshop/figures/tracks';
import { BRIGHT, flash, flyFree, freedStar, gone, ring, shine, skins } from './common.ts';

/**
 * Moment of the burst in seconds. The change of parts, the particles and the star all hang on it.
 */
const BANG = 0.4333;

/**
 * The rags lie at distances of 88, 108 and 128 in turn, so that they don't form an even circle.
 * Rag 4, for example, lies at 108 and is turned by 308 degrees.
 */
const rags = ring(9, 1).flatMap(([x, y], i) => {
  const far = 88 + (i % 3) * 20;
  return placed([{ d: smooth('-16 -10, 6 -20, 26 0, 4 18'), fill: '@paint', line: 6 }], { x: x * far, y: y * far, turn: i * 77 });
});

export const balloons: Prop = {
  name: 'balloons',
  scale: 0.75,
  skins: skins(
    'balloon',
    BRIGHT.map((paint) => ({ paint })),
  ),
  parts: [
    { name: 'string', at: [0, 128], shapes: [{ d: 'M0 128q18 30 0 58t0 56', line: 5, lineColor: '#8a6a7a' }] },
    {
      name: 'body',
      at: [0, 10],
      shapes: [
        { d: smooth('-6 116, -22 140, 22 140, 6 116'), fill: '@paint', line: 7 },
        { d: smooth('0 -116, 74 -92, 104 -16, 78 66, 16 120, -16 120, -78 66, -104 -16, -74 -92'), fill: '@paint', line: 8 },
        ...shine(-46, -62, 30),
      ],
    },
    { name: 'rags', at: [0, 0], hidden: true, shapes: rags },
    freedStar,
  ],
  clips: {
    idle: clip(2.4, swing('body.turn', 0, 2.4, 1, 5), swing('string.turn', 0, 2.4, 1, -9)),
    burning: clip(
      1.3,
      sized('body', `0 1, 0.12 0.88, 0.26 1.14, 0.34 1.08, ${BANG} 1.3`),
      gone(BANG, 'body', 'string'),
      event(BANG, 'PlayParticles'),
      flash('rags', BANG, 0.85),
      sized('rags', `${BANG} 0.7, 0.85 1.6`),
      flyFree(BANG),
    ),
  },
};
