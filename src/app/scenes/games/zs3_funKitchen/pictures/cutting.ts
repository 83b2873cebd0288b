/** The board and its knife, the surfaces of a cut, and the tray. */

import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, join, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { heart } from '#workshop/scenery/emblems';
import { patch, stroke, thing } from '#workshop/scenery/setting';
import { CUT_EDGE, trayPlaces } from '../measures.ts';
import { INK } from './room.ts';

export const [RED, GREEN] = ['#ff6b5e', '#62c96b'];
/**
 * The blurred copy lies 5 to the right of the outline and 12 below it. It has to come before the
 * thing itself in a list of shapes, so that the thing covers it.
 */
export const shadow = (d: string): Shape[] => placed([{ ...patch(d, '#4b3a5a', 0.22), blur: 4 }], { x: 5, y: 12 });

const WOOD = box(0, 0, 600, 400, 56);
/**
 * The blade ends at x = 20 and the handle starts at x = 80 - 66 = 14, so they overlap by 6 and no
 * gap shows between them.
 */
const knife: Shape[] = [
  thing('M20 -20H-150Q-128 26 -50 26H20Z', '#e9eff8', {
    lineColor: INK,
    shade: 0.3,
    inside: [stroke('M-140 -12Q-118 16 -50 16H20', 8, '#ffffff')],
  }),
  thing(box(80, -6, 132, 34, 15), RED, { lineColor: INK }),
  ...[50, 82, 114].map((x) => patch(ellipse(x, -6, 4.5), '#fff6e6')),
];

const TRAY = smooth('-262 -146, 0 -148, 262 -146, 296 -112, 318 104, 284 146, 0 148, -284 146, -318 104, -296 -112');
/** A doily under a dish. It is small enough to lie within the tray's rim. */
const coaster = ({ x, y }: { x: number; y: number }, color: string): Shape[] => {
  // The 18 ellipses are 20 degrees apart and close the ring. Their centres lie just inside the
  // edge of the 96 by 40 ellipse, so about half of each sticks out as a scallop.
  const lace = Array.from({ length: 18 }, (_, i) => (i * Math.PI) / 9).map((turn) =>
    ellipse(94 * Math.cos(turn), 39 * Math.sin(turn), 15, 10),
  );
  // The tray is drawn around its own centre, but trayPlaces is in kitchen coordinates, so the
  // tray's y is subtracted. The cooker's doily lands at 286 - 246 - 8 = 32 and the bowl's at 310 -
  // 246 - 8 = 56.
  return placed(
    [patch(join(ellipse(0, 0, 96, 40), ...lace), '#ffffff'), stroke(ellipse(0, 0, 80, 31), 6, color), patch(heart(0, 0, 17), color)],
    { x, y: y - trayPlaces.y - 8 },
  );
};

/**
 * Cut_Edge runs from -97 to 97. The 3 left free at both ends are half the line's width of 6, so
 * its thickness stays within CUT_EDGE.
 */
export const cuttingThings: Sheet = {
  Board_2_Shadow: { size: [640, 470], scale: 0.5, shapes: placed(shadow(WOOD), { y: 12 }) },
  Board_2: {
    size: [620, 450],
    shapes: [
      ...placed([thing(WOOD, '#c98d4f', { lineColor: '#7a4a2c' })], { y: 16 }),
      thing(WOOD, '#eebb78', {
        lineColor: '#7a4a2c',
        shade: 0.15,
        inside: [-130, -66, 0, 62, 124].map((y, i) =>
          stroke(`M${-240 + (i % 3) * 50} ${y}q90 ${i % 2 ? 10 : -10} 180 0t190 0`, 4, '#e2aa62'),
        ),
      }),
      stroke(box(0, 0, 560, 360, 40), 5, '#d99f58'),
    ],
  },
  Knife: { size: [320, 90], shapes: [...shadow(box(0, -2, 280, 30, 14)), ...knife] },
  Cut_Edge: { size: [CUT_EDGE + 12, 16], shapes: [stroke(`M${3 - CUT_EDGE / 2} 0H${CUT_EDGE / 2 - 3}`, 6, INK)] },
  Podnos: {
    size: [690, 350],
    shapes: [
      ...shadow(TRAY),
      thing(TRAY, '#ffc94d', { line: 6, lineColor: INK, shade: 0.3 }),
      ...placed([thing(TRAY, '#ffe9a8', { line: 4, lineColor: '#e0a030', shade: 0.1 })], { scale: 0.89, y: -2 }),
      ...[-1, 1].map((side) => thing(box(side * 308, 0, 34, 130, 17), RED, { lineColor: INK })),
      ...coaster(trayPlaces.cooker, RED),
      ...coaster(trayPlaces.bowl, GREEN),
    ],
  },
};
