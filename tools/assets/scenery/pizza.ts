/** The layers of a pizza, seen from above and centred on (0, 0). `radius` is always the radius of the crust. */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, type Point, polygon, smooth } from '../drawing/path.ts';
import type { Frame } from '../drawing/sheet.ts';
import { placed } from '../figures/pose.ts';
import { blob, DOUGH, sown, tableShadow } from './baking.ts';
import { type Topping, toppings } from './toppings.ts';

const RIM = 58;

export const SAUCES = { orange: '#ffab57', tomato: '#ea6548', pesto: '#abb957', cheese: '#ffcb55' };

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

const spiralTo = (far: number): string =>
  Array.from({ length: 110 }, (_, i) => {
    const [angle, out] = [i * 0.17, 30 + (far * i) / 110];
    return `${i ? 'L' : 'M'}${Math.round(Math.cos(angle) * out)} ${Math.round(Math.sin(angle) * out)}`;
  }).join('');

/** Thick sauce. Pesto is a spiral on tomato sauce. */
export const sauce = (radius: number, fill: string): Shape[] =>
  fill === SAUCES.pesto ? [...spread(radius, SAUCES.tomato), ...pesto(radius)] : spread(radius, fill);

function pesto(radius: number): Shape[] {
  const d = spiralTo(radius - RIM - 84);
  const line = (width: number, lineColor: string, shift = 0): Shape[] =>
    placed([{ d, line: width, lineColor, blur: shift && 4 }], { y: shift });
  return [...line(48, darker(SAUCES.pesto, 0.16)), ...line(42, SAUCES.pesto), ...line(12, lighter(SAUCES.pesto, 0.4), -7)];
}

/** An even layer of sauce with herbs. */
function spread(radius: number, fill: string): Shape[] {
  const far = radius - RIM - 2;
  const spiral = spiralTo(far - 70);
  const swirl = (line: number, lineColor: string, alpha: number, shift: number): Shape[] =>
    placed([{ d: spiral, line, lineColor, alpha, blur: line / 4 }], { x: shift, y: shift });
  const herbs = sown(46, far - 20, 2).flatMap(({ x, y, size }) =>
    placed([{ d: ellipse(0, 0, 7, 3.5), fill: '#5f8a3a', line: 0, alpha: 0.7 }], { x, y, turn: size * 360 }),
  );
  const d = blob(far, 9, { points: 30, seed: 4 });
  const edge = { d, line: 34, lineColor: darker(fill, 0.16), alpha: 0.55, blur: 10 };
  const inside = [edge, ...swirl(34, darker(fill, 0.1), 0.4, 5), ...swirl(24, lighter(fill, 0.34), 0.6, -4), ...herbs];
  return [{ d, fill, line: 4, lineColor: darker(fill, 0.16), shade: 0.12, gloss: 0.3, inside }];
}

/** Melted cheese, with holes through which the sauce is visible. */
export function meltedCheese(radius: number): Shape[] {
  const far = radius - RIM - 30;
  const edge = Array.from({ length: 72 }, (_, i): Point => {
    const angle = (2 * Math.PI * i) / 72;
    const out = far + 13 * Math.sin(9 * angle) + 9 * Math.sin(14 * angle + 1) + 6 * Math.sin(4 * angle);
    return [Math.cos(angle) * out, Math.sin(angle) * out];
  });
  // Mirroring reverses the direction of an outline, which makes it a hole.
  const holes = sown(30, far - 34, 5).flatMap(({ x, y, size }, seed) =>
    placed([{ d: blob(15 + size * 23, 6, { points: 9, seed }) }], { x, y, mirrored: true }),
  );
  const bubbles = sown(38, far - 10, 3).flatMap(({ x, y, size }): Shape[] => {
    const r = 9 + size * 17;
    return [
      { d: ellipse(x, y, r, r * 0.8), fill: '#e8a243', line: 0, alpha: 0.3 + size * 0.3, blur: 5 },
      { d: ellipse(x - r * 0.25, y - r * 0.3, r * 0.4, r * 0.26), fill: '#fff6cf', line: 0, alpha: 0.75, blur: 2 },
    ];
  });
  const d = smooth(edge) + holes.map((hole) => hole.d).join('');
  const rim = (lineColor: string, line: number, shift: number): Shape[] =>
    placed([{ d, line, lineColor, alpha: 0.8, blur: 4 }], { x: shift, y: shift });
  return [
    ...placed([{ d, fill: '#8a2f1c', line: 0, alpha: 0.3, blur: 4 }], { x: 4, y: 7 }),
    {
      d,
      fill: '#ffdf8c',
      shade: 0,
      line: 3,
      lineColor: '#f0b954',
      inside: [...rim('#f6c262', 15, -4), ...rim('#fff6d2', 8, 6), ...bubbles],
    },
  ];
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
