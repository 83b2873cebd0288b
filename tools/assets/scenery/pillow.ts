/** A kitten that has a pillow of its own, so that it does not look as if it were served. It lies on a table, seen from above. */
import { lighter, type Shape } from '../drawing/paint.ts';
import { ellipse, smooth } from '../drawing/path.ts';
import { placed } from '../figures/pose.ts';
import { soft } from './plain.ts';
import { patch, stroke } from './setting.ts';
import { curledKitten } from './tableware.ts';

const CORNERS = [45, 135, 225, 315];

/** A kitten that sleeps on a square pillow with tassels, 270 wide. */
export function kittenOnPillow(color = '#cdbdec'): Shape[] {
  const edge = smooth('-146 -146!, -60 -126, 60 -126, 146 -146!, 126 -60, 126 60, 146 146!, 60 126, -60 126, -146 146!, -126 60, -126 -60');
  const tassel = [stroke('M0 -196L-16 -238M0 -196V-244M0 -196L16 -238', 11, '#f7d98c'), patch(ellipse(0, -198, 15), '#f2c866')];
  return placed(
    [
      ...placed([{ ...patch(edge, '#5a4468', 0.3), blur: 9 }], { x: 9, y: 13 }),
      ...CORNERS.flatMap((turn) => placed(tassel, { turn })),
      soft(edge, color, 0.5),
      { ...stroke(edge, 7, lighter(color, 0.45)), alpha: 0.9 },
      ...curledKitten(undefined, lighter(color, 0.25)),
    ],
    { scale: 0.82, turn: -8 },
  );
}
