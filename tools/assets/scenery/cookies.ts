/** Cookies and cookie cutters of any form, seen from above and centred on (0, 0). */
import { createCanvas, Path2D, PathOp, StrokeJoin } from '@napi-rs/canvas';
import { svgPathProperties } from 'svg-path-properties';
import { darker, inkOf, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, join, type Point, polygon, smooth, star, thick } from '../drawing/path.ts';
import { placed } from '../figures/pose.ts';
import { DOUGH, sown, tableShadow } from './baking.ts';
import { DIGIT_LINES } from './digits.ts';
import { strewn } from './plain.ts';

/** The form of a cookie, at most 200 wide and high. */
export interface Form {
  outline: string;
  /** Outline of the icing. */
  top: string;
  /** Positions of the small holes in the cookie, which look as if they were made with a fork. */
  pricks: Point[];
}

/** Returns evenly spaced points along each closed part of a path. */
export const along = (d: string, gap: number): Point[] =>
  d.match(/M[^M]+/g)!.flatMap((loop) => {
    const path = new svgPathProperties(loop);
    const count = Math.max(1, Math.round(path.getTotalLength() / gap));
    return Array.from({ length: count }, (_, i): Point => {
      const { x, y } = path.getPointAtLength(((i + 0.5) * path.getTotalLength()) / count);
      return [x, y];
    });
  });

/** Returns the part of a form that is at least `rim` away from its edge. */
const inner = (d: string, rim: number): string => {
  const edge = new Path2D(d).stroke({ width: 2 * rim, join: StrokeJoin.Round }).simplify();
  return new Path2D(d).op(edge, PathOp.Difference).toSVGString();
};

const grown = (d: string, by: number): string => join(d, thick(d, 2 * by));

const around = (core: string, y = 0): Form => ({
  outline: grown(core, 16),
  // The icing is round even where the cookie has a corner, because it flows.
  top: grown(inner(core, 7), 13),
  pricks: sown(5, 36).map(({ x, y: down }) => [x, y + down * 0.8]),
});

export const SHAPE_FORMS = {
  semicircle: around('M-80 36A80 78 0 0 1 80 36Z'),
  rectangle: around(polygon([-82, -38], [82, -38], [82, 38], [-82, 38])),
  star: around(star(0, 6, 82, 5, 0.42), 6),
  triangle: around(polygon([0, -72], [76, 56], [-76, 56]), 14),
  square: around(polygon([-56, -56], [56, -56], [56, 56], [-56, 56])),
  heart: around('M0 68C-30 42 -74 14 -74 -26C-74 -70 -20 -76 0 -26C20 -76 74 -70 74 -26C74 14 30 42 0 68Z', 6),
  romb: around(polygon([0, -82], [56, 0], [0, 82], [-56, 0])),
  oval: around(ellipse(0, 0, 88, 37)),
  circle: around(ellipse(0, 0, 68)),
} satisfies Record<string, Form>;

/** Path of the pen for the number 10. Its digits are narrow, so that it is not wider than the other forms. */
const TEN = 'M-43 -26L-29 -40V40M22 -40C6 -40 1 -22 1 0S6 40 22 40S43 22 43 0S38 -40 22 -40Z';

/** The form of a number from 0 to 10. */
export function digitForm(number: number): Form {
  const pen = DIGIT_LINES[number] ?? TEN;
  const width = number < 10 ? 23 : 20;
  // The line is scaled after it has been thickened, because at some sizes the library loses the tail of the 9.
  const [outline, top, line] = placed([{ d: thick(pen, width) }, { d: thick(pen, width - 8) }, { d: pen }], { scale: 1.93 });
  return { outline: outline!.d, top: top!.d, pricks: along(line!.d, 46) };
}

const ruler = createCanvas(1, 1).getContext('2d');

const dots = (points: Point[], radius: number): string => points.map(([x, y]) => ellipse(x, y, radius)).join('');

/** Marks a form on the dough with a dotted line, before it is cut. */
export const outlined = ({ outline }: Form): Shape[] => [
  { d: outline, fill: '#fff8e6', line: 0, alpha: 0.75 },
  { d: dots(along(outline, 17), 5.5), fill: '#a5642c', line: 0 },
];

/** A form that has been cut but is still in the dough. */
export const pressed = ({ outline }: Form): Shape[] => [
  { d: outline, line: 17, lineColor: '#8a5630' },
  { d: outline, fill: '#fff0cc', line: 5, lineColor: '#8a5630', shade: 0.5 },
];

/** A cookie that is browner towards its edge. */
export const cookie = ({ outline: d }: Form, fill: string): Shape[] => {
  const edge = (line: number, alpha: number): Shape => ({ d, line, lineColor: darker(fill, 0.22), alpha, blur: line / 4 });
  const crumbs = strewn(26, 200, 200).map(({ x, y, size }) => ellipse(x - 100, y - 100, 1.5 + size * 2));
  const inside = [{ d: crumbs.join(''), fill: darker(fill, 0.2), line: 0, alpha: 0.45 }, edge(24, 0.45), edge(10, 0.5)];
  return [...tableShadow(d, 7), { d, fill, line: 5, lineColor: darker(fill, 0.36), shade: 0.3, inside }];
};

export const pricks = (form: Form): Shape[] => [{ d: dots(form.pricks, 5), fill: '#6b3a1c', line: 0 }];

/** A cookie cutter. `band` is the thickness of its wall. */
export function cutter({ outline: d }: Form, color: string, band = 13): Shape[] {
  const wall = (y: number, line: number, lineColor: string) => placed([{ d, line, lineColor }], { y });
  return [
    { d, fill: lighter(color, 0.5), line: 0, alpha: 0.35 },
    ...[5, -3].flatMap((y) => wall(y, band + 7, inkOf(color))),
    ...[5, 1].flatMap((y) => wall(y, band, darker(color, 0.25))),
    ...wall(-3, band, color),
    ...wall(-5, band * 0.3, lighter(color, 0.8)),
  ];
}

/** Thick icing. Without a colour, it is light grey, so that the game can tint it. */
export const icing = ({ top: d }: Form, color?: string): Shape[] => {
  const rim = color ? darker(color, 0.3) : '#b8b8b8';
  return [
    ...placed([{ d, fill: rim, line: 0, alpha: 0.6, blur: 2 }], { x: 1, y: 4 }),
    { d, fill: color ?? '#ffffff', line: 2, lineColor: rim, shade: 0.25, inside: [{ d, line: 13, lineColor: rim, alpha: 0.5, blur: 4 }] },
  ];
};

/** Sugar pearls on the icing, and the light that it reflects. */
export const glare = ({ top }: Form): Shape[] => {
  const middle = new Path2D(inner(top, 9));
  const pearls = strewn(60, 200, 200).flatMap(({ x, y, size }) =>
    ruler.isPointInPath(middle, x - 100, y - 100) ? [ellipse(x - 100, y - 100, 2.6 + size * 2)] : [],
  );
  const d = pearls.join('');
  const light: Shape[] = [
    { d: ellipse(-34, -44, 74, 44), fill: '#ffffff', line: 0, alpha: 0.3, blur: 18 },
    ...placed([{ d: top, line: 5, lineColor: '#ffffff', alpha: 0.7, blur: 1 }], { x: 5, y: 6 }),
  ];
  return [
    { d: top, fill: '#ffffff00', line: 0, inside: light },
    ...placed([{ d, fill: '#4b2350', line: 0, alpha: 0.35, blur: 1 }], { x: 1, y: 3 }),
    { d, fill: '#fffdf6', line: 0 },
  ];
};

/** A sheet of dough. With `corners` = 2 it is an oval; higher values make it more rectangular. */
export function doughSheet(w: number, h: number, corners = 5): Shape[] {
  const rim = Array.from({ length: 28 }, (_, i): Point => {
    const [cos, sin] = [Math.cos((i * Math.PI) / 14), Math.sin((i * Math.PI) / 14)];
    const far = (Math.abs(cos) ** corners + Math.abs(sin) ** corners) ** (-1 / corners) * (0.99 + 0.01 * Math.sin(i * 2.4));
    return [(cos * far * w) / 2, (sin * far * h) / 2];
  });
  const flour = strewn(16, w, h).map(
    ({ x, y, size }): Shape => ({
      d: ellipse(x - w / 2, y - h / 2, 20 + size * 40, 14 + size * 16),
      fill: '#fffaf0',
      line: 0,
      alpha: 0.4,
      blur: 9,
    }),
  );
  const d = smooth(rim);
  return [...tableShadow(d, 6), { d, fill: DOUGH.fill, line: 6, lineColor: DOUGH.ink, shade: 0.1 + 0.5 / corners ** 2, inside: flour }];
}

/** An open drawer, seen from above. Its front and its knob extend 44 beyond the lower edge. */
export function drawer(w: number, h: number, wood: string, lining: string): Shape[] {
  const edge = { line: 7, lineColor: inkOf(wood) };
  const spots = Array.from(
    { length: 120 },
    (_, i): Point => [((i % 20) + (Math.floor(i / 20) % 2) / 2) * 70 - 700, Math.floor(i / 20) * 60 - 150],
  );
  return [
    ...tableShadow(box(0, 8, w + 30, h + 16, 12)),
    { d: box(0, 0, w, h, 8), fill: lighter(wood, 0.2), shade: 0, ...edge },
    {
      d: box(0, 0, w - 52, h - 12, 6),
      fill: lining,
      line: 5,
      lineColor: darker(lining, 0.35),
      shade: 0,
      inside: [{ d: dots(spots, 7), fill: lighter(lining, 0.14), line: 0 }],
    },
    { d: box(0, h / 2 + 26, 150, 34, 17), fill: '#ffd257', shade: 0.5, ...edge },
    { d: box(0, h / 2 + 4, w + 44, 34, 12), fade: [lighter(wood, 0.3), wood], shade: 0, ...edge },
  ];
}
