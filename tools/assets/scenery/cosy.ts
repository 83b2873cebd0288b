/** Decorations for kitchens: containers that smile with closed eyes, and a sleeping pet. Each stands on (0, 0). */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, smooth, softStar } from '../drawing/path.ts';
import { bothSides } from '../figures/arranged.ts';
import { placed } from '../figures/pose.ts';
import { heart } from './emblems.ts';
import { groundShadow } from './plain.ts';
import { patch, rod, stroke, thing } from './setting.ts';

const INK = '#6b4358';

/** A sleeping face that smiles. Its eyes are at `y`. */
export const smile = (y: number, scale = 1): Shape[] =>
  placed(
    [...bothSides([stroke('M12 0q11 -13 22 0', 5, INK), patch(ellipse(38, 14, 9, 6), '#ff9db0', 0.8)]), stroke('M-9 10q9 11 18 0', 5, INK)],
    { y, scale },
  );

/** A pale print with a sleeping face for the middle of a plate. It appears when the plate has been emptied. `d` is its outline around (0, 0). */
export const platePrint = (d: string, color: string): Shape[] => [
  { d, fill: color, line: 12, lineColor: lighter(color, 0.5), shade: 0 },
  ...smile(-20, 2.9),
];

/** A jar full of cookies, 210 high. */
export function cookieJar(lid: string): Shape[] {
  const cookie = (d: string, x: number, y: number, turn: number) => placed([thing(d, '#e0a565', { line: 4 })], { x, y, turn });
  return [
    groundShadow(0, -4, 180),
    thing(box(0, -80, 166, 156, 44), '#e3f5fd', {
      shade: 0.2,
      inside: [
        ...cookie(softStar(5, 36, 20), -44, -100, 10),
        ...cookie(ellipse(0, 0, 32), 44, -106, 0),
        ...cookie(heart(0, 0, 34), 4, -126, -14),
        patch(box(0, -36, 170, 92, 0), '#fffaf0'),
        stroke('M-90 -82H90', 5, lid),
      ],
    }),
    ...smile(-50, 1.25),
    thing(ellipse(0, -192, 17), darker(lid, 0.1)),
    thing(box(0, -166, 140, 32, 14), lid),
  ];
}

/** A sack of flour with a ribbon, 200 high. */
export const flourSack = (ribbon: string): Shape[] => [
  groundShadow(0, -4, 190),
  thing(smooth('-26 -150!, -64 -196, -24 -186, 0 -202, 24 -186, 64 -196, 26 -150!'), '#fff6e2'),
  thing(smooth('-30 -152!, 30 -152!, 80 -104, 88 -40, 76 0!, -76 0!, -88 -40, -80 -104'), '#fff6e2', { shade: 0.3 }),
  thing(box(0, -150, 76, 18, 9), ribbon),
  ...smile(-84, 1.35),
  ...[-1, 1].flatMap((side) => [0, 1, 2].map((i) => patch(ellipse(side * (9 + i * 13), -26 - i * 3, 8, 5), '#ecbd6a'))),
];

/** A milk jug, 180 high. */
export const milkJug = (color: string): Shape[] => [
  groundShadow(0, -4, 160),
  ...rod('M64 -126q58 -4 50 44t-42 42', 14, color, 5, INK),
  thing(smooth('-76 -170!, 54 -170!, 52 -132, 78 -64, 58 0!, -58 0!, -78 -64, -52 -132'), color, { shade: 0.3 }),
  thing(ellipse(-4, -168, 54, 12), '#fffdf6', { line: 4 }),
  ...smile(-78, 1.2),
  ...[-48, 0, 48].map((x) => patch(ellipse(x, -18 - (x ? 4 : 0), 7), lighter(color, 0.7))),
];

/** Two eggs in egg cups, 120 high. */
export const eggCups = (cup: string): Shape[] =>
  [-46, 46].flatMap((x, i) =>
    placed(
      [
        groundShadow(0, -2, 86),
        thing(ellipse(0, -74, 35, 45), i ? '#fff3e0' : '#f7d3b0', { shade: 0.3 }),
        ...smile(-80, 0.7),
        thing(smooth('-38 -52!, 38 -52!, 26 -14, 32 0!, -32 0!, -26 -14'), cup),
      ],
      { x },
    ),
  );
