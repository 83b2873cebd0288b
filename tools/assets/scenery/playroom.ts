/** Toys and decorations for a playroom. The toys stand on (0, 0) and are up to 130 high. */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, join, polygon, smooth, sym } from '../drawing/path.ts';
import { around, bothSides } from '../figures/arranged.ts';
import { clip, move } from '../figures/motion.ts';
import { placed } from '../figures/pose.ts';
import type { Prop } from '../figures/prop.ts';
import { soft } from './plain.ts';
import { patch, stroke } from './setting.ts';

/** A scalloped trim that hangs down from y = 0, centred on x = 0. */
export const lace = (count: number, w: number, colors: readonly string[], dot = '#ffffff'): Shape[] =>
  Array.from({ length: count }, (_, i): Shape[] => {
    const x = (i + 0.5 - count / 2) * w;
    return [
      soft(`M${x - w / 2} 0h${w}a${w / 2} ${w / 2} 0 0 1 ${-w} 0Z`, colors[i % colors.length]!, 0.25),
      patch(ellipse(x, w * 0.2, w * 0.09), dot),
    ];
  }).flat();

/** A picture in a frame, centred on (0, 0). The drawing in it is clipped. */
export const wallPicture = (w: number, h: number, frame: string, ground: string[], inside: Shape[]): Shape[] => [
  { ...patch(box(7, 9, w, h, 14), '#4b3a5a', 0.16), blur: 5 },
  soft(box(0, 0, w, h, 14), frame),
  { d: box(0, 0, w - 34, h - 34, 6), fade: ground, line: 0, inside },
];

/** A teddy bear that sleeps sitting up. */
export const teddy = (fur: string, muzzle = lighter(fur, 0.6)): Shape[] => [
  soft(ellipse(0, -30, 42, 36), fur),
  ...bothSides([soft(ellipse(36, -10, 20, 14), fur), soft(ellipse(38, -112, 17), fur), patch(ellipse(38, -112, 9), muzzle)]),
  soft(ellipse(0, -84, 48, 40), fur),
  soft(ellipse(0, -70, 21, 16), muzzle, 0.2),
  patch(ellipse(0, -78, 7, 5), darker(fur, 0.45)),
  ...bothSides([stroke('M14 -90q8 7 16 0', 4, darker(fur, 0.45))]),
];

/** Wooden rings on a stick, the largest at the bottom. */
export const ringTower = (colors: readonly string[]): Shape[] => [
  soft(ellipse(0, -28 * colors.length - 8, 13), lighter(colors[0]!, 0.5)),
  ...colors.map((fill, i) => soft(box(0, -14 - i * 28, 104 - i * 18, 27, 13), fill)),
];

/** Books that stand side by side. The last one leans against the others. */
export const books = (colors: readonly string[]): Shape[] =>
  colors.flatMap((fill, i) => {
    const [w, h] = [26 + (i % 2) * 8, 116 - ((i * 2) % 3) * 12];
    const book = [soft(box(0, -h / 2, w, h, 5), fill, 0.3), patch(box(0, -h + 22, w, 9, 0), lighter(fill, 0.5))];
    return placed(book, { x: (i - (colors.length - 1) / 2) * 34, turn: i === colors.length - 1 ? -9 : 0 });
  });

export const ball = (fill: string, band: string): Shape[] => [
  { ...soft(ellipse(0, -44, 44), fill), inside: [patch(sym('0 -92, 22 -44, 0 4'), band), stroke(ellipse(0, -44, 60, 12), 10, band)] },
];

/** A drum with two sticks on it. */
export const drum = (fill: string, rim: string): Shape[] => [
  soft(box(0, -42, 120, 76, 12), fill),
  stroke('M-56 -72L-28 -12L0 -72L28 -12L56 -72', 5, lighter(fill, 0.6)),
  ...[-8, -78].map((y) => soft(box(0, y, 128, 16, 8), rim)),
  ...[-1, 1].flatMap((side) => [
    stroke(`M${side * 44} -88L${side * -18} -106`, 7, '#d9ad7c'),
    patch(ellipse(side * -20, -107, 8), '#d9ad7c'),
  ]),
];

/** A pinwheel that stands in a pot and turns in the loop "turn". */
export function pinwheel(colors: readonly string[], pot: string): Prop {
  const vane = (i: number): Shape[] => [
    soft(polygon([0, 0], [3, -36], [34, -34]), colors[i % colors.length]!, 0.3),
    patch(polygon([0, 0], [3, -36], [16, -17]), lighter(colors[i % colors.length]!, 0.45)),
  ];
  return {
    name: 'pinwheel',
    scale: 1,
    parts: [
      {
        name: 'stand',
        at: [0, 0],
        shapes: [stroke('M0 -30V-80', 6, '#e8d3b0'), soft(join(box(0, -17, 52, 34, 8), box(0, -32, 62, 13, 6)), pot)],
      },
      { name: 'vanes', at: [0, -80], shapes: placed([...around(4, vane), patch(ellipse(0, 0, 7), '#fff3c4')], { y: -80 }) },
    ],
    clips: { turn: clip(7, move({ 'vanes.turn': '0 0 line, 7 360 line' })) },
  };
}

/** A house plant with large leaves in a pot, about 260 high. */
export const housePlant = (green: string, pot: string): Shape[] =>
  [
    ...[-64, 64, -34, 34, 0].map((turn, i) => {
      const length = 150 + (i === 4 ? 40 : i > 1 ? 26 : 0);
      const leaf = [
        soft(smooth(`0 0!, -34 ${-length * 0.5}, 0 ${-length}!, 34 ${-length * 0.5}`), i % 2 ? green : darker(green, 0.06)),
        stroke(`M0 -12V${-length * 0.8}`, 4, lighter(green, 0.35)),
      ];
      return placed(leaf, { y: -84, turn: turn * 0.9 });
    }),
  ]
    .flat()
    .concat([soft(smooth('-58 -92!, 58 -92!, 42 0!, -42 0!'), pot), soft(box(0, -90, 132, 24, 10), lighter(pot, 0.25))]);

/** A floor lamp that is lit, 430 high. */
export const floorLamp = (shade: string, wood = '#e3bd8c'): Shape[] => [
  { d: ellipse(0, -330, 150, 120), fill: '#fff3b0', line: 0, alpha: 0.55, blur: 40 },
  stroke('M0 -12V-320', 13, wood),
  soft(ellipse(0, -10, 62, 14), wood),
  soft(smooth('-46 -430!, 46 -430!, 92 -304!, -92 -304!'), shade, 0.3),
  ...[-412, -322].map((y) => stroke(`M${y === -412 ? -52 : -86} ${y}H${y === -412 ? 52 : 86}`, 7, lighter(shade, 0.5))),
];
