import type { Shape } from '#workshop/drawing/paint';
import { box } from '#workshop/drawing/path';

/** A pale board in a frame of the truck's colour, for the picture of the kind that belongs on the truck. */
export const board = ({ x, y, size }: { x: number; y: number; size: number }, card = '#ffffff'): Shape[] => [
  { d: box(x, y, size, size, 52), fill: '@paint', line: 9 },
  { d: box(x, y, size - 30, size - 30, 38), fill: card, line: 0, shade: 0.12, gloss: 0 },
];
