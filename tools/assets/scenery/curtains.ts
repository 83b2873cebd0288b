/*
 * Draws an evening window as layers painted from back to front: the arched window with the dusk
 * sky as its view, the two tied-back curtains, the rod and the knobs at its ends. One curtain is
 * drawn on the right and `bothSides` adds its mirror image. The colour given to `windowFrame`
 * marks the folds, while the cloth itself is a lighter tint of it.
 */
import { lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, smooth } from '../drawing/path.ts';
import type { Frame } from '../drawing/sheet.ts';
import { bothSides } from '../figures/arranged.ts';
import { placed } from '../figures/pose.ts';
import { hills } from './land.ts';
import { flat, soft } from './plain.ts';
import { archedWindow } from './room.ts';
import { patch, stroke } from './setting.ts';
import { moon, twinkle } from './sky.ts';

/**
 * The hills are 700 wide, so the shift by -350 centres them on x = 0 like the window. The darker
 * ridge comes second and therefore lies in front.
 */
const dusk: Shape[] = [
  ...moon(84, -286, 40),
  ...[
    [-96, -330, 13],
    [-40, -250, 10],
    [-120, -200, 9],
    [30, -190, 9],
  ].flatMap(([x, y, size]) => twinkle(x!, y!, size!)),
  ...placed([hills(700, 300, 90, 70, 2, '#8f7fd0'), hills(700, 300, 150, 50, 3, '#7a6bbd')], { x: -350, y: -210 }),
];

/** Returns a window in the evening, between curtains that are tied back. */
const curtainedWindow = (cloth: string, dark: string): Shape[] =>
  placed(
    [
      ...archedWindow({ frame: '#fffaf0', sill: '#fffaf0', sky: ['#6a6fd6', '#c79be6', '#ffc9b0'], view: dusk }),
      ...bothSides([
        {
          ...soft(
            smooth('64 -462!, 286 -462!, 280 -300, 262 -150!, 274 -60, 292 46!, 238 58, 178 46!, 198 -60, 210 -150!, 186 -290, 64 -462!'),
            cloth,
          ),
          inside: [
            'M130 -470Q222 -300 226 -150Q222 -50 204 60',
            'M190 -470Q244 -300 238 -150Q240 -50 236 60',
            'M246 -470Q262 -300 252 -150Q260 -50 268 60',
          ].map((d) => ({ ...stroke(d, 9, dark), alpha: 0.6 })),
        },
        soft(box(236, -150, 66, 22, 11), '#ffd66b'),
      ]),
      flat(0, -470, 620, 16, '#c98a5a', 8),
      ...bothSides([patch(ellipse(306, -470, 17), '#c98a5a')]),
    ],
    { y: 215 },
  );

/** A frame with a window in the evening, between curtains of this colour. */
export const windowFrame = (cloth: string): Frame => ({
  size: [660, 560],
  scale: 0.8,
  shapes: curtainedWindow(lighter(cloth, 0.35), cloth),
});
