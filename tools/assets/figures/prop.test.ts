/** Checks that clips of props begin as their authors expect. */
import { expect, test } from 'vitest';
import { box } from '../drawing/path.ts';
import { Figure } from './madeFigure.ts';
import { clip } from './motion.ts';
import { pop, propRig } from './prop.ts';
import { buildSkeleton } from './rig.ts';

test('a part that pops up during a clip is not visible before', () => {
  const parts = [{ name: 'weight', at: [0, 0] as const, shapes: [{ d: box(0, 0, 20, 20) }] }];
  const prop = new Figure(buildSkeleton('prop', propRig({ name: 'prop', parts, clips: { arrive: clip(1, pop('weight', 0.5, 1)) } })));
  // The first key of `pop` is at 0.5 s with scale 0. `timeline` copies it to 0 s, so the part has
  // scale 0 at 0.3 s too, instead of its resting scale.
  expect([0, 0.3, 1].map((time) => prop.pose('arrive', time).bone('weight').scaleX)).toEqual([0, 0, 1]);
});
