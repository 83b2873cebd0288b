import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, star } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { around } from '#workshop/figures/arranged';
import { placed } from '#workshop/figures/pose';
import { BAUBLE } from '../baubleSize.ts';

const { radius, side, anchor, pictures } = BAUBLE;
const GOLD = '#ffcf4a';
const COLORS = ['#f2504d', '#45a5ee', '#55c060', '#ffb03d', '#a878e8', '#ff86b8', '#3fcfc8', '#ff7a45', '#7484ee', '#a5d040'];

/** Around (0, 0): pale glass, before which any character is seen, in a coloured ring with dots or stars. */
export const bauble = (color: string, starred: boolean): Shape[] => [
  { d: ellipse(0, -radius - 30, 14), line: 7, lineColor: '#c08a20' },
  { d: box(0, -radius - 6, 52, 36, 9), fill: GOLD, line: 6, shade: 0.6 },
  {
    d: ellipse(0, 0, radius - 3),
    fill: color,
    line: 6,
    shade: 0.4,
    inside: around(12, () => [{ d: starred ? star(0, 12 - radius, 7) : ellipse(0, 12 - radius, 4), fill: '#ffffff', line: 0 }]),
  },
  { d: ellipse(0, 0, radius - 20), fill: lighter(color, 0.84), line: 0, shade: 0.12 },
  { d: 'M-76 -26A80 80 0 0 1 -34 -72', line: 9, lineColor: '#ffffff' },
];

export const baubles: Sheet = Object.fromEntries(
  Array.from({ length: pictures }, (_, i) => [
    `Toy_${i + 1}`,
    { size: [side, side], shapes: placed(bauble(COLORS[i]!, i % 2 === 0), { x: (anchor.x - 0.5) * side, y: (anchor.y - 0.5) * side }) },
  ]),
);
