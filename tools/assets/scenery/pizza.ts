/** The layers of a pizza, seen from above and centred on (0, 0). `radius` is always the radius of the crust. */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, type Point, polygon, smooth } from '../drawing/path.ts';
import type { Frame } from '../drawing/sheet.ts';
import { placed } from '../figures/pose.ts';
import { blob, DOUGH, sown, tableShadow } from './baking.ts';
import { type Topping, toppings } from './toppings.ts';

const RIM = 58;

export const SAUCES = { orange: '#ff9d3f', tomato: '#ec4f37', pesto: '#93cc4b', cheese: '#ffc83d' };

/** A frame for a layer, with the size of the pizza. */
export const pizzaFrame = (radius: number, shapes: Shape[], scale = 0.8): Frame => ({ size: [2 * radius, 2 * radius], scale, shapes });

/** The base with its thick rim. */
export function crust(radius: number, isBaked: boolean): Shape[] {
  const [fill, shade, ink] = isBaked ? ['#eeae55', '#c4742c', '#8a4b22'] : [DOUGH.fill, '#dfb273', DOUGH.ink];
  const ring = (far: number, line: number, lineColor: string, alpha: number, shift = 0): Shape => ({
    d: ellipse(shift, shift, far),
    line,
    lineColor,
    alpha,
    blur: 7,
  });
  const spots = Array.from({ length: 30 }, (_, i) => {
    const turn = i * 12 + 9 * Math.sin(i * 2.3);
    const spot = ellipse(0, -radius + 30 + 9 * Math.sin(i * 4.1), 10 + 9 * Math.abs(Math.sin(i * 1.3)), 6);
    return placed([{ d: spot, fill: isBaked ? '#b5611f' : '#fffaf0', line: 0, alpha: 0.55, blur: 3 }], { turn });
  });
  const inside = [
    ring(radius - 2, 30, shade, 0.85, -4),
    ring(radius - RIM / 2 - 2, 18, lighter(fill, 0.6), 0.9, -4),
    { d: ellipse(0, 0, radius - RIM), fill: lighter(fill, 0.25), line: 0 },
    ring(radius - RIM, 16, shade, 0.85, 2),
    ...spots.flat(),
  ];
  return [{ d: blob(radius - 9, 5, { points: 26 }), fill, shade: 0, line: 8, lineColor: ink, inside }];
}

/** Sauce with herbs. */
export function sauce(radius: number, fill: string): Shape[] {
  const far = radius - RIM - 2;
  const spiral = Array.from({ length: 110 }, (_, i) => {
    const [angle, out] = [i * 0.17, 30 + ((far - 70) * i) / 110];
    return `${i ? 'L' : 'M'}${Math.round(Math.cos(angle) * out)} ${Math.round(Math.sin(angle) * out)}`;
  }).join('');
  const herbs = sown(46, far - 20, 2).flatMap(({ x, y, size }) =>
    placed([{ d: ellipse(0, 0, 6, 2.5), fill: '#3f6b2a', line: 0, alpha: 0.6 }], { x, y, turn: size * 360 }),
  );
  const inside = [{ d: spiral, line: 26, lineColor: lighter(fill, 0.25), alpha: 0.55, blur: 6 }, ...herbs];
  return [{ d: blob(far, 9, { points: 30, seed: 4 }), fill, line: 6, lineColor: darker(fill, 0.22), shade: 0.15, gloss: 0.3, inside }];
}

/** Grated cheese, and a light reflection on the sauce below. */
export const gratedCheese = (radius: number): Shape[] => [
  ...placed([{ d: `M-110 ${105 - radius}q110 -40 220 0`, line: 14, lineColor: '#ffffff', alpha: 0.4, blur: 2 }], { turn: -42 }),
  ...sown(80, radius - RIM - 36, 5).flatMap(({ x, y, size }) =>
    placed([{ d: `M-12 0q12 ${size * 10 - 5} 24 0`, line: 7, lineColor: '#fff0b3', alpha: 0.9 }], { x, y, turn: size * 999 }),
  ),
];

/** Melted cheese, with holes through which the sauce is visible. */
export function meltedCheese(radius: number): Shape[] {
  const far = radius - RIM - 40;
  const edge = Array.from({ length: 72 }, (_, i): Point => {
    const angle = (2 * Math.PI * i) / 72;
    const out = far + 15 * Math.sin(9 * angle) + 9 * Math.sin(14 * angle + 1) + 6 * Math.sin(4 * angle);
    return [Math.cos(angle) * out, Math.sin(angle) * out];
  });
  // Mirroring reverses the direction of an outline, which makes it a hole.
  const holes = sown(17, far - 50, 5).flatMap(({ x, y, size }, seed) =>
    placed([{ d: blob(13 + size * 17, 4, { points: 9, seed }) }], { x, y, mirrored: true }),
  );
  const browned = sown(44, far, 3).map(
    ({ x, y, size }): Shape => ({
      d: ellipse(x, y, 6 + size * 13, 5 + size * 8),
      fill: '#e39a2f',
      line: 0,
      alpha: 0.25 + size * 0.35,
      blur: 3,
    }),
  );
  const d = smooth(edge) + holes.map((hole) => hole.d).join('');
  const gleam = placed([{ d, line: 9, lineColor: '#fffbe0', alpha: 0.8, blur: 3 }], { x: 6, y: 7 });
  return [{ d, fill: '#ffe38a', shade: 0, line: 4, lineColor: '#eab043', inside: [...gleam, ...browned] }];
}

/** A baked pizza with large toppings for icons. Its radius is 449. */
export const wholePizza = (...names: Topping[]): Shape[] => [
  ...crust(449, true),
  ...sauce(449, SAUCES.tomato),
  ...meltedCheese(449),
  ...Array.from({ length: 8 }, (_, i) =>
    placed(placed(toppings[names[i % names.length]!], { y: i % 2 ? -255 : -215, scale: i % 2 ? 1.05 : 1.25 }), { turn: 22.5 + i * 45 }),
  ).flat(),
];

/** A slice of `wholePizza` between two angles, in degrees clockwise from the top. */
export function sliceOf(pizza: Shape[], from: number, to: number): Shape[] {
  const rim = Array.from({ length: 25 }, (_, i) => {
    const angle = ((from + ((to - from) * i) / 24) * Math.PI) / 180;
    return [Math.sin(angle) * 440, -Math.cos(angle) * 440] as const;
  });
  return [{ d: polygon([0, 0], ...rim), fill: '#eeae55', shade: 0, line: 20, lineColor: '#8a4b22', inside: pizza }];
}

/** A pizza cutter. The centre of its wheel is at (0, 0). Its handle points to the lower right, and ends at a distance of 190 from this centre. */
export const wheelFrame = (color: string): Frame => {
  const handle = placed(
    [
      { d: box(62, 0, 84, 24, 8), fill: '#cdd6e6', line: 6 },
      { d: box(140, 0, 104, 40, 20), fill: color, line: 7, shine: 1 },
      { d: ellipse(176, 0, 7), fill: '#ffffff', line: 0 },
    ],
    { turn: 45 },
  );
  const shapes: Shape[] = [
    ...tableShadow(ellipse(0, 0, 50), 7),
    { d: ellipse(0, 0, 50), fill: '#eef3fb', line: 7, shade: 0.4 },
    { d: ellipse(0, 0, 37), line: 5, lineColor: '#b4c2da' },
    ...handle,
    { d: ellipse(0, 0, 14), fill: color, line: 6 },
  ];
  return { size: [340, 340], shapes };
};
