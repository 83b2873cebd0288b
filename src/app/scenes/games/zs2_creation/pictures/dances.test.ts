/*
 * Poses a figure built from the dance skeleton at 1.5 seconds into each `TANEC_` clip and compares
 * its `control` bone with the rest pose.
 */
import { expect, test } from 'vitest';
import { Figure } from '#workshop/figures/madeFigure';
import { propRig } from '#workshop/figures/prop';
import { buildSkeleton } from '#workshop/figures/rig';
import { danceSkeleton } from './dances.ts';

test('in the picture behind the celebration, the character stands on the floor and faces the front, whatever it has danced', () => {
  const figure = new Figure(buildSkeleton('dance', propRig(danceSkeleton)));
  const dances = Object.keys(danceSkeleton.clips).filter((name) => name.startsWith('TANEC_'));
  expect(dances).toHaveLength(10);
  for (const dance of dances) {
    // `x` is left out on purpose: `TANEC_3`, for example, is still halfway back from -380 at 1.5
    // seconds.
    const { y, rotation, scaleX, data } = figure.pose(dance, 1.5).bone('control');
    expect([y, rotation, scaleX], dance).toEqual([data.y, data.rotation, 1]);
  }
});
