import type { Shape } from '#workshop/drawing/paint';
import { ellipse } from '#workshop/drawing/path';
import { sun } from '#workshop/scenery/sky';

/** A sun that is golden enough to keep shining in the evening of the celebration. */
export const goldenSun = (x: number, y: number, r: number): Shape[] => [...sun(x, y, r), { d: ellipse(x, y, r), fill: '#ffd83d', line: 0 }];
