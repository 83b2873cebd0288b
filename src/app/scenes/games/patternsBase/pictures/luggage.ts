import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import { stroke } from '#workshop/scenery/setting';

const SEAM = { line: 6, lineColor: '#7a5240' };

const suitcase = (y: number, w: number, h: number, fill: string, belt: string): Shape[] => [
  { d: box(0, y - h, 48, 26, 12), ...SEAM },
  {
    d: box(0, y - h / 2, w, h, 16),
    fill,
    ...SEAM,
    shade: 0.4,
    inside: [-1, 1].map((side) => stroke(`M${side * w * 0.3} ${y - h}v${h}`, 16, belt)),
  },
  { d: ellipse(0, y - h + 18, 7), fill: '#f7e3a8', ...SEAM, line: 4 },
];

/**
 * Two small suitcases that stand on (0, 0). They fill a place in a vehicle that no character needs, so that it looks neither free nor like a part
 * of the pattern.
 */
export const luggage: Shape[] = [...suitcase(-66, 96, 46, '#8fd0c6', '#fff0cc'), ...suitcase(0, 136, 66, '#e0a873', '#b97a4a')];
