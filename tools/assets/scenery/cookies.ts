/** Cookies and cookie cutters of any form, seen from above and centred on (0, 0). */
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

const around = (core: string, y = 0): Form => ({
  outline: join(core, thick(core, 32)),
  top: join(core, thick(core, 8)),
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
  oval: around(ellipse(0, 0, 82, 46)),
  circle: around(ellipse(0, 0, 66)),
} satisfies Record<string, Form>;

/** Path of the pen for the number 10. Its digits are narrow, so that it is not wider than the other forms. */
const TEN = 'M-40.5 -25L-27 -40V40M20 -40C5 -40 -1 -22 -1 0S5 40 20 40S41 22 41 0S35 -40 20 -40Z';

/** The form of a number from 0 to 10. Its lines are thin, so that children can recognise the number even if only its outline is visible. */
export function digitForm(number: number): Form {
  const { d } = placed([{ d: DIGIT_LINES[number] ?? TEN }], { scale: 2.06 })[0]!;
  const width = number < 10 ? 35 : 31;
  return { outline: thick(d, width), top: thick(d, width - 14), pricks: along(d, 46) };
}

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

export const cookie = ({ outline }: Form, fill: string): Shape[] => [
  ...tableShadow(outline, 6),
  { d: outline, fill, line: 6, lineColor: darker(fill, 0.42), shade: 0.5 },
];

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

/** Icing. Without a colour, it is light grey, so that the game can tint it. */
export const icing = ({ top }: Form, color?: string, inside?: Shape[]): Shape[] => [
  color
    ? { d: top, fill: color, line: 4, lineColor: darker(color, 0.3), shade: 0.35, inside }
    : { d: top, fade: ['#ffffff', '#dedede'], shade: 0, line: 4, lineColor: '#8c8c8c' },
];

/** Light reflections on the icing. */
export const glare = ({ top }: Form): Shape[] => [
  { d: top, fill: '#ffffff00', line: 0, inside: placed([{ d: top, line: 5, lineColor: '#ffffff', alpha: 0.65 }], { x: 7, y: 8 }) },
];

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
