/** What stands in a landscape: houses, mills, firs, flowers. Each stands on (x, y) and is `k` times its usual size; no outlines, so that figures in front stand out. */
import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, join, type Point, polygon, smooth } from '../drawing/path.ts';

const soft = { line: 0, shade: 0.55, gloss: 0.5 };

/** Moves points drawn around (0, 0) to their place. */
const placed =
  (x: number, y: number, k: number) =>
  (...points: Point[]): Point[] =>
    points.map(([px, py]) => [x + px * k, y + py * k]);

/** The shadow on the ground that keeps a thing from floating. */
export const groundShadow = (x: number, y: number, width: number, color = '#3f7f3a'): Shape => ({
  d: ellipse(x + width * 0.06, y, width / 2, width * 0.1),
  fill: color,
  line: 0,
  alpha: 0.28,
  blur: width * 0.025,
});

export function house(x: number, y: number, k: number, roof: string, wall = '#fff3dc'): Shape[] {
  const at = placed(x, y, k);
  const pane = (px: number, py: number): Shape => ({
    d: box(x + px * k, y + py * k, 34 * k, 36 * k, 9 * k),
    fill: '#8ed4ee',
    line: 5 * k,
    lineColor: '#ffffff',
    shade: 0.3,
  });
  return [
    groundShadow(x, y, 210 * k),
    { d: box(x + 46 * k, y - 178 * k, 26 * k, 60 * k, 5 * k), fill: darker(roof, 0.12), ...soft },
    { d: box(x, y - 58 * k, 156 * k, 120 * k, 14 * k), fill: wall, ...soft },
    {
      d: smooth(
        at([-104, -104], [-104, -104], [-92, -122], [-26, -196], [0, -206], [26, -196], [92, -122], [104, -104], [104, -104], [0, -96]),
      ),
      fill: roof,
      ...soft,
    },
    { d: `${box(x - 34 * k, y - 34 * k, 42 * k, 70 * k, 20 * k)}`, fill: darker(roof, 0.1), ...soft },
    { d: ellipse(x - 24 * k, y - 32 * k, 4 * k), fill: '#ffe28a', line: 0 },
    pane(34, -58),
  ];
}

/** The tower alone; its sails turn about a point 214 k above (x, y). */
export function windmill(x: number, y: number, k: number, roof: string): Shape[] {
  const at = placed(x, y, k);
  return [
    groundShadow(x, y, 190 * k),
    {
      d: smooth(at([-46, -212], [-46, -212], [46, -212], [46, -212], [74, 0], [74, 0], [0, 8], [-74, 0], [-74, 0])),
      fill: '#fff3dc',
      ...soft,
    },
    { d: smooth(at([-60, -206], [-60, -206], [-44, -250], [0, -276], [44, -250], [60, -206], [60, -206], [0, -198])), fill: roof, ...soft },
    { d: box(x, y - 34 * k, 42 * k, 72 * k, 20 * k), fill: darker(roof, 0.1), ...soft },
    { d: ellipse(x, y - 120 * k, 17 * k), fill: '#8ed4ee', line: 5 * k, lineColor: '#ffffff', shade: 0.3 },
  ];
}

/** Four of them around (0, 0), with the hub. */
export function sails(roof: string): Shape[] {
  const sail = (angle: number): Shape[] => {
    const turn = ([x, y]: Point): Point => [x * Math.cos(angle) - y * Math.sin(angle), x * Math.sin(angle) + y * Math.cos(angle)];
    const shape = (...points: Point[]) => polygon(...points.map(turn));
    return [
      { d: shape([-4, 0], [4, 0], [4, -150], [-4, -150]), fill: '#b98a5c', line: 0 },
      { d: shape([8, -34], [42, -34], [42, -148], [8, -148]), fill: '#fffaf0', line: 0, shade: 0.35 },
      ...[-62, -91, -120].map((y) => ({ d: shape([8, y], [42, y], [42, y - 3], [8, y - 3]), fill: '#e4cfa8', line: 0 })),
    ];
  };
  return [...[0.35, 1.92, 3.49, 5.06].flatMap(sail), { d: ellipse(0, 0, 12), fill: roof, ...soft }];
}

export function castle(x: number, y: number, k: number, roof: string, wall = '#fdf0ea'): Shape[] {
  const at = placed(x, y, k);
  const tower = (px: number, w: number, h: number): Shape[] => [
    { d: box(x + px * k, y - (h / 2) * k, w * k, h * k, 8 * k), fill: wall, ...soft },
    {
      d: smooth(
        at(
          [px - w * 0.68, -h + 4],
          [px - w * 0.68, -h + 4],
          [px - w * 0.2, -h - w * 0.9],
          [px, -h - w * 1.5],
          [px, -h - w * 1.5],
          [px + w * 0.2, -h - w * 0.9],
          [px + w * 0.68, -h + 4],
          [px + w * 0.68, -h + 4],
          [px, -h + 14],
        ),
      ),
      fill: roof,
      ...soft,
    },
    { d: box(x + px * k, y - (h - 46) * k, 18 * k, 32 * k, 9 * k), fill: '#a9cfe8', line: 0 },
  ];
  const flag = (px: number, h: number, color: string): Shape[] => [
    { d: polygon(...at([px - 2.5, -h], [px + 2.5, -h], [px + 2.5, -h - 52], [px - 2.5, -h - 52])), fill: '#c79a6a', line: 0 },
    {
      d: smooth(
        at(
          [px + 2, -h - 52],
          [px + 2, -h - 52],
          [px + 26, -h - 46],
          [px + 50, -h - 40],
          [px + 50, -h - 40],
          [px + 26, -h - 28],
          [px + 2, -h - 22],
          [px + 2, -h - 22],
        ),
      ),
      fill: color,
      line: 0,
      shade: 0.4,
    },
  ];
  return [
    ...flag(0, 312, '#ffd24a'),
    ...tower(0, 74, 210),
    ...tower(-108, 58, 160),
    ...tower(108, 58, 160),
    {
      d: join(
        box(x, y - 52 * k, 190 * k, 104 * k, 6 * k),
        ...[-76, -38, 0, 38, 76].map((px) => box(x + px * k, y - 108 * k, 22 * k, 24 * k, 4 * k)),
      ),
      fill: wall,
      ...soft,
    },
    { d: join(box(x, y - 20 * k, 56 * k, 48 * k, 2 * k), ellipse(x, y - 44 * k, 28 * k)), fill: '#b98a6a', ...soft },
  ];
}

export function fir(x: number, y: number, k: number, fill: string): Shape[] {
  const at = placed(x, y, k);
  const skirt = (top: number, bottom: number, w: number) =>
    smooth(
      at(
        [0, top],
        [0, top],
        [w * 0.5, (top + bottom) / 2 + 8],
        [w, bottom],
        [w * 0.5, bottom + 12],
        [0, bottom + 4],
        [-w * 0.5, bottom + 12],
        [-w, bottom],
        [-w * 0.5, (top + bottom) / 2 + 8],
      ),
    );
  return [
    groundShadow(x, y, 120 * k),
    { d: box(x, y - 18 * k, 22 * k, 44 * k, 6 * k), fill: '#a8764e', ...soft },
    { d: skirt(-130, -36, 72), fill: darker(fill, 0.08), ...soft },
    { d: skirt(-176, -88, 60), fill, ...soft },
    { d: skirt(-216, -140, 46), fill: lighter(fill, 0.12), ...soft },
  ];
}

export function flower(x: number, y: number, r: number, petals: string, heart = '#ffd24a'): Shape[] {
  const around = Array.from({ length: 5 }, (_, i) => {
    const a = (i / 5) * Math.PI * 2 - Math.PI / 2;
    return ellipse(x + Math.cos(a) * r * 0.62, y + Math.sin(a) * r * 0.62, r * 0.46);
  });
  return [
    { d: join(...around), fill: petals, line: 0, shade: 0.3 },
    { d: ellipse(x, y, r * 0.34), fill: heart, line: 0 },
  ];
}

/** A bow of soft colours standing on the horizon. */
export const rainbow = (x: number, y: number, r: number, band: number): Shape[] =>
  ['#ff9d9d', '#ffc58a', '#fff09a', '#a9e6a0', '#9cd4fb', '#c9b2f5'].map((lineColor, i) => {
    const q = r - i * band;
    return { d: `M${x - q} ${y}a${q} ${q} 0 0 1 ${2 * q} 0`, line: band + 1, lineColor, alpha: 0.75 };
  });
