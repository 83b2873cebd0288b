/** Things on the wall of a bathroom, pale and without outlines. */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, smooth } from '../drawing/path.ts';
import { placed } from '../figures/pose.ts';
import { wallShelf } from './furniture.ts';
import { bottle, jar } from './kitchenware.ts';
import { hills } from './land.ts';
import { soft } from './plain.ts';
import { sailingBoat } from './seaside.ts';
import { patch, stroke } from './setting.ts';
import { cloud } from './sky.ts';

/** A rubber duck that looks to the left and stands on (0, 0). */
export const rubberDuck = (color = '#ffd75e'): Shape[] => [
  soft(smooth('-44 -40, -20 -46, 20 -44, 62 -66!, 58 -20, 34 -2, -24 -2, -46 -18'), color),
  soft(ellipse(-26, -70, 32, 30), color),
  soft(smooth('-54 -70!, -78 -62, -52 -54!'), '#f9bd8a'),
  patch(ellipse(-36, -76, 4.5, 6), '#8a6a62'),
  { ...stroke('M4 -30q18 14 38 -4', 6, darker(color, 0.1)), alpha: 0.8 },
];

/** Folded towels that lie on (0, 0). */
const towels = (colors: readonly string[]): Shape[] =>
  colors.flatMap((fill, i) => [
    soft(box(0, -15 - i * 30, 108 - i * 6, 30, 13), fill),
    { ...stroke(`M${-44 + i * 3} ${-9 - i * 30}H${34 - i * 3}`, 4, lighter(fill, 0.6)), alpha: 0.9 },
  ]);

/** A shelf with a rubber duck, bottles and towels, 340 wide. */
export const bathShelf = (wood = '#f0b27a'): Shape[] => [
  ...wallShelf(340, { top: lighter(wood, 0.5), wood, grain: darker(wood, 0.08), shadow: '#a88a6a' }),
  ...placed(towels(['#8fc6ee', '#ffa9b6', '#a5dfb4']), { x: -92, y: -24 }),
  ...placed(bottle('#7fd0c4'), { x: -6, y: -24 }),
  ...placed(jar('#ffb3c2', '#f58fa8'), { x: 42, y: -24, scale: 0.8 }),
  ...placed(rubberDuck(), { x: 126, y: -22, scale: 0.66 }),
];

/** A round window to the sea, 270 wide. */
export const roundWindow = (frame = '#ff9f86'): Shape[] => [
  { ...patch(ellipse(8, 12, 134), '#8a6a4a', 0.22), blur: 8 },
  soft(ellipse(0, 0, 134), frame, 0.5),
  soft(ellipse(0, 0, 116), lighter(frame, 0.6), 0.3),
  {
    d: ellipse(0, 0, 102),
    fade: ['#8fd0f7', '#d3f0fd', '#fdf3cf'],
    line: 0,
    inside: [
      ...placed([cloud(0, 0, 0.3)], { x: 34, y: -46 }),
      ...placed([hills(240, 120, 20, 30, 2, '#a9dcb0')], { x: -120, y: 6 }),
      patch(box(0, 78, 220, 84, 0), '#7cc5ec'),
      ...[56, 76].map((y) => ({ ...stroke(`M-90 ${y}q15 -8 30 0t30 0t30 0t30 0t30 0t30 0`, 4, '#ffffff'), alpha: 0.6 })),
      ...placed(sailingBoat('#ff9a8f', '#ffd76a'), { x: -24, y: 54, scale: 0.44 }),
      { d: 'M-70 110L30 -120H70L-30 110Z', fill: '#ffffff', line: 0, alpha: 0.28 },
    ],
  },
  ...[45, 135, 225, 315].flatMap((turn) => placed([soft(ellipse(0, -124, 6), '#ffffff')], { turn })),
];
