import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, star } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { BAUBLE } from '../baubleSize.ts';

const { radius, size, anchor, pictures } = BAUBLE;
/** Largest scale at which the game shows a bauble. */
const SHOWN = 0.86;
const GOLD = '#ffcf4a';
const COLORS = ['#f2504d', '#45a5ee', '#55c060', '#ffb03d', '#a878e8', '#ff86b8', '#3fcfc8', '#ff7a45', '#7484ee', '#a5d040'];

/** A bauble centred on (0, 0). Its glass has a few stars or dots, and is pale, so that every character stands out. */
export const bauble = (color: string, starred: boolean): Shape[] => [
  { d: ellipse(0, -radius - 38, 13, 22), line: 6, lineColor: GOLD },
  { d: box(0, -radius - 8, 54, 34, 9), fill: GOLD, line: 5, shade: 0.6 },
  {
    d: ellipse(0, 0, radius - 2),
    fill: lighter(color, 0.6),
    line: 4,
    lineColor: darker(color, 0.1),
    shade: 0.2,
    inside: [
      { d: ellipse(-6, -8, radius - 22), fill: lighter(color, 0.9), line: 0, blur: 10 },
      ...[50, 75, 100].flatMap((turn) =>
        placed([{ d: starred ? star(0, 16 - radius, 8) : ellipse(0, 16 - radius, 5), fill: '#ffffff', line: 0 }], { turn }),
      ),
    ],
  },
  { d: 'M-96 -30A100 100 0 0 1 -46 -89', line: 10, lineColor: '#ffffff' },
];

export const baubles: Sheet = Object.fromEntries(
  Array.from({ length: pictures }, (_, i) => [
    `Toy_${i + 1}`,
    { size: [...size], scale: SHOWN, shapes: placed(bauble(COLORS[i]!, i % 2 === 0), { y: (anchor.y - 0.5) * size[1] }) },
  ]),
);
