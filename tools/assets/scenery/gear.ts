import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, join } from '../drawing/path.ts';
import { around } from '../figures/arranged.ts';
import { soft } from './plain.ts';

/** A gear, centred on (0, 0). Its radius is 15 times the number of teeth, so that the teeth of large and small gears fit together. */
export function gear(teeth: number, fill: string): Shape[] {
  const r = teeth * 15;

  const outline = join(ellipse(0, 0, r - 18), ...around(teeth, () => [{ d: box(0, 12 - r, 42, 60, 11) }]).map(({ d }) => d));
  return [
    { d: outline, fill, line: 6, lineColor: darker(fill, 0.22), shade: 0.25, gloss: 0.3 },
    ...around(teeth / 2, () => [{ d: ellipse(0, -r * 0.54, r * 0.15), fill: darker(fill, 0.16), line: 0 }]),
    soft(ellipse(0, 0, r * 0.22), lighter(fill, 0.5)),
  ];
}
