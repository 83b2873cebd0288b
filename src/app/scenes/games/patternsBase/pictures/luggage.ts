import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse } from '#workshop/drawing/path';
import { stroke } from '#workshop/scenery/setting';

const suitcase = (y: number, w: number, h: number, fill: string, belt: string): Shape[] => [
  { d: box(0, y - h, 56, 30, 12), line: 9 },
  {
    d: box(0, y - h / 2, w, h, 16),
    fill,
    line: 8,
    shade: 0.4,
    inside: [-1, 1].map((side) => stroke(`M${side * w * 0.3} ${y - h}v${h}`, 16, belt)),
  },
  { d: ellipse(0, y - h + 20, 9), fill: '#ffd34d', line: 5 },
];

/** Two suitcases, 190 wide, that stand on (0, 0). They fill a place in a vehicle that no character needs, so that it does not look free. */
export const luggage: Shape[] = [...suitcase(-92, 140, 62, '#5cb8b2', '#f6e3b4'), ...suitcase(0, 190, 92, '#b9794a', '#7a4a30')];
