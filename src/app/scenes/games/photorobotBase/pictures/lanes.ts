/** What tells a child that a figure is in three slices, of which two slide. All is around the middle of the figure's place. */
import type { Shape } from '#workshop/drawing/paint';
import { flat } from '#workshop/scenery/plain';
import { BAND, EYES_Y, SIDES, STRIPS } from '../config.ts';

/** The band, with a line along each seam. */
export const lanes = (width: number, band: string, seams: string): Shape[] => [
  flat(0, EYES_Y, width, BAND.h, band),
  ...SIDES.map((side) => flat(0, EYES_Y + STRIPS[side].seam, width, 6, seams)),
];
