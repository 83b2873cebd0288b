/**
 * Draws the band behind the middle part of a figure. It shows a child that the figure has three parts, and that the upper and lower ones can be
 * moved.
 */
import type { Shape } from '#workshop/drawing/paint';
import { flat } from '#workshop/scenery/plain';
import { BAND, EYES_Y, SIDES, STRIPS } from '../config.ts';

/** Returns the band across the middle, with a line along each seam. */
export const lanes = (width: number, band: string, seams: string): Shape[] => [
  flat(0, EYES_Y, width, BAND.h, band),
  ...SIDES.map((side) => flat(0, EYES_Y + STRIPS[side].seam, width, 6, seams)),
];
