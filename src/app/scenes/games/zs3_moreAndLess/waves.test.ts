/*
 * Checks the height of `Waves` at chosen moments. The crest is the point with the smallest y,
 * because y is negative above the calm surface.
 */
import { expect, test } from 'vitest';
import { Waves } from './waves.ts';

function crestOf(waves: Waves, ms: number) {
  waves.update(ms);
  const { x, y } = waves.points.reduce((top, point) => (point.y < top.y ? point : top));
  return { x, height: Math.round(-y) };
}

test('the water rises under a finger that is near, splashes when it leaves upwards, and sinks back', () => {
  const waves = new Waves(2000);
  waves.startDrag(500, 120);
  waves.dragged(500, 50);
  // A drag that starts at the limit of 120 is ignored, so the idle ripple of 10 remains.
  expect(crestOf(waves, 0).height).toBe(10);

  waves.startDrag(500, 0);
  waves.dragged(800, 100);
  expect(crestOf(waves, 16)).toEqual({ x: expect.closeTo(800, -2), height: 70 });
  waves.dragged(900, 130);
  // At 130 the wave is let go from 120. After half of the 500 ms it is 120 - 110 * 0.5 = 65 high.
  expect([0, 250, 250, 16].map((ms) => crestOf(waves, ms).height)).toEqual([120, 65, 10, 10]);
});

test('the water keeps rippling after a finger that has not raised it', () => {
  const waves = new Waves(2000);
  waves.startDrag(500, 5);
  waves.stopDrag();
  const heightAfter = (ms: number) => {
    waves.update(ms);
    return waves.points[0]!.y;
  };
  expect(heightAfter(100)).not.toBe(heightAfter(100));
});
