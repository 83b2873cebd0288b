/** Things in a landscape. They stand on (x, y) and are scaled by `k`. They have no outlines, so that figures in front of them stand out. */

import { darker, lighter, type Shape } from '../drawing/paint.ts';
import { box, ellipse, join, leaf, type Point, pointsOf, polygon, puffs, smooth } from '../drawing/path.ts';
import type { Scene } from '../drawing/scene.ts';
import { area, flat, groundShadow, soft, strewn } from './plain.ts';
import { cloud, sun } from './sky.ts';

const gentle = { line: 0, shade: 0.55, gloss: 0.5 };

/** Returns a function that scales points by `k` and moves them by (x, y). */
const pointsAt =
  (x: number, y: number, k: number) =>
  (...points: Point[]): Point[] =>
    points.map(([px, py]) => [x + px * k, y + py * k]);

const shadowOnGrass = (x: number, y: number, width: number): Shape => groundShadow(x, y, width, '#3f7f3a');

export function house(x: number, y: number, k: number, roof: string, wall = '#fff3dc'): Shape[] {
  const at = pointsAt(x, y, k);
  const pane = (px: number, py: number): Shape => ({
    d: box(x + px * k, y + py * k, 34 * k, 36 * k, 9 * k),
    fill: '#8ed4ee',
    line: 5 * k,
    lineColor: '#ffffff',
    shade: 0.3,
  });
  return [
    shadowOnGrass(x, y, 210 * k),
    { d: box(x + 46 * k, y - 178 * k, 26 * k, 60 * k, 5 * k), fill: darker(roof, 0.12), ...gentle },
    { d: box(x, y - 58 * k, 156 * k, 120 * k, 14 * k), fill: wall, ...gentle },
    {
      d: smooth(
        at([-104, -104], [-104, -104], [-92, -122], [-26, -196], [0, -206], [26, -196], [92, -122], [104, -104], [104, -104], [0, -96]),
      ),
      fill: roof,
      ...gentle,
    },
    { d: `${box(x - 34 * k, y - 34 * k, 42 * k, 70 * k, 20 * k)}`, fill: darker(roof, 0.1), ...gentle },
    { d: ellipse(x - 24 * k, y - 32 * k, 4 * k), fill: '#ffe28a', line: 0 },
    pane(34, -58),
  ];
}

/** A windmill without its sails. Place the centre of its `sails` 214 `k` above (x, y). */
export function windmill(x: number, y: number, k: number, roof: string): Shape[] {
  const at = pointsAt(x, y, k);
  return [
    shadowOnGrass(x, y, 190 * k),
    {
      d: smooth(at([-46, -212], [-46, -212], [46, -212], [46, -212], [74, 0], [74, 0], [0, 8], [-74, 0], [-74, 0])),
      fill: '#fff3dc',
      ...gentle,
    },
    {
      d: smooth(at([-60, -206], [-60, -206], [-44, -250], [0, -276], [44, -250], [60, -206], [60, -206], [0, -198])),
      fill: roof,
      ...gentle,
    },
    { d: box(x, y - 34 * k, 42 * k, 72 * k, 20 * k), fill: darker(roof, 0.1), ...gentle },
    { d: ellipse(x, y - 120 * k, 17 * k), fill: '#8ed4ee', line: 5 * k, lineColor: '#ffffff', shade: 0.3 },
  ];
}

/** The four sails and the hub of a windmill, centred on (0, 0). */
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
  return [...[0.35, 1.92, 3.49, 5.06].flatMap(sail), { d: ellipse(0, 0, 12), fill: roof, ...gentle }];
}

export function castle(x: number, y: number, k: number, roof: string, wall = '#fdf0ea'): Shape[] {
  const at = pointsAt(x, y, k);
  const tower = (px: number, w: number, h: number): Shape[] => [
    { d: box(x + px * k, y - (h / 2) * k, w * k, h * k, 8 * k), fill: wall, ...gentle },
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
      ...gentle,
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
      ...gentle,
    },
    { d: join(box(x, y - 20 * k, 56 * k, 48 * k, 2 * k), ellipse(x, y - 44 * k, 28 * k)), fill: '#b98a6a', ...gentle },
  ];
}

export function fir(x: number, y: number, k: number, fill: string): Shape[] {
  const at = pointsAt(x, y, k);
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
    shadowOnGrass(x, y, 120 * k),
    { d: box(x, y - 18 * k, 22 * k, 44 * k, 6 * k), fill: '#a8764e', ...gentle },
    { d: skirt(-130, -36, 72), fill: darker(fill, 0.08), ...gentle },
    { d: skirt(-176, -88, 60), fill, ...gentle },
    { d: skirt(-216, -140, 46), fill: lighter(fill, 0.12), ...gentle },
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

/** A row of hills. The valleys between them are at `y`, and the area below is filled down to the lower edge of the picture. */
export function hills(w: number, h: number, y: number, height: number, count: number, fill: string): Shape {
  const tops = Array.from(
    { length: count * 2 + 1 },
    (_, i): Point => [(w * i) / count / 2, y - (i % 2 ? height * (0.7 + 0.3 * Math.sin(i * 7)) : 0)],
  );
  return {
    d: smooth([[-200, h + 200], [-200, h + 200], [-200, y], ...tops, [w + 200, y], [w + 200, h + 200], [w + 200, h + 200]]),
    fill,
    line: 0,
    inside: [
      {
        d: smooth([[-200, y + 30], ...tops.map(([x, top]): Point => [x, top + 26]), [w + 200, y + 30]], false),
        line: 44,
        lineColor: lighter(fill, 0.3),
        blur: 14,
        alpha: 0.8,
      },
    ],
  };
}

export const bush = (x: number, y: number, k: number, fill: string): Shape => ({
  d: join(puffs(x, y, k, [-100, -30, 62], [-30, -80, 78], [60, -64, 70], [118, -20, 54]), box(x, y - 12 * k, 330 * k, 70 * k, 30 * k)),
  fill,
  line: 0,
  shade: 0.7,
  gloss: 0.8,
});

export const tree = (x: number, y: number, k: number, fill: string): Shape[] => [
  { d: box(x, y - 90 * k, 44 * k, 200 * k, 12 * k), fill: '#a8764e', line: 0, shade: 0.8 },
  {
    d: puffs(x, y, k, [-70, -220, 90], [70, -220, 90], [-50, -320, 92], [56, -316, 88], [0, -390, 76], [0, -240, 100]),
    fill,
    line: 0,
    shade: 0.8,
    gloss: 0.8,
  },
];

/** A background with a sunny meadow. */
export const meadow: Scene = {
  w: 2160,
  h: 1080,
  sky: ['#6fc7f7', '#c8eeff', '#fdf6d8'],
  shapes: [
    ...sun(1780, 190, 96),
    cloud(320, 210, 1.1),
    cloud(980, 150, 0.8),
    cloud(1420, 290, 1),
    hills(2160, 1080, 700, 170, 4, '#a5dd8a'),
    hills(2160, 1080, 800, 120, 3, '#86cf62'),
    ...tree(260, 860, 1, '#5dbb52'),
    ...tree(1900, 840, 0.9, '#6cc455'),
    bush(520, 880, 0.9, '#5dbb52'),
    bush(1640, 880, 1, '#55b04c'),
    hills(2160, 1080, 930, 60, 5, '#74c44f'),
  ],
};

/** A wooden fence, centred on (0, 0) and 372 high. If `w` is a multiple of 80, it can be repeated horizontally. */
export const fence = (w: number, { planks = '#fbeacb', rails = '#f1d8ad' } = {}): Shape[] => [
  ...Array.from({ length: Math.floor(w / 80) + 1 }, (_, i) => i * 80 - w / 2).map((x) =>
    soft(
      smooth(`${x - 38} 190!, ${x - 38} -150!, ${x - 30} -168, ${x} -184, ${x + 30} -168, ${x + 38} -150!, ${x + 38} 190!`),
      planks,
      0.35,
    ),
  ),
  ...[-70, 90].map((y) => flat(0, y, w + 10, 30, rails)),
];

export const grassTuft = (x: number, y: number, lineColor = '#7fbd58'): Shape => ({
  d: smooth(`${x - 12} ${y}, ${x - 7} ${y - 14}, ${x} ${y - 3}, ${x + 7} ${y - 16}, ${x + 12} ${y}`, false),
  line: 5,
  lineColor,
});

/** A road from x = 0 to `w` with its centre line at `y`. If `w` is a multiple of 240, it can be repeated horizontally. */
export const countryRoad = (
  w: number,
  y: number,
  { h = 160, verge = '#b9d78c', fade = ['#e2cda8', '#eddcbb', '#e2cda8'], marks = '#f8eed8' } = {},
): Shape[] => [
  flat(w / 2, y, w + 20, h + 16, verge),
  area(-10, y - h / 2, w + 10, y + h / 2, ...fade),
  ...Array.from({ length: Math.ceil(w / 240) }, (_, i) => flat(120 + i * 240, y, 120, 9, marks, 4)),
];

/** Three wide blades of grass. */
export const tuft = (x: number, y: number, fill = '#7fc25a'): Shape[] =>
  [-1, 0, 1].map((side) => ({ d: leaf([x + 3 * side, y], [x + 22 * side, y - 42 + 10 * side * side], 5), fill, line: 0 }));

/** Darker spots in the grass and small flowers, scattered over an area with the top left corner at (x, y). */
export const wildflowers = (count: number, x: number, y: number, w: number, h: number, r = 13): Shape[] =>
  strewn(count, w, h).flatMap(({ x: dx, y: dy, size }) =>
    size < 0.55
      ? [{ d: ellipse(x + dx, y + dy, 18 + size * 50, 5 + size * 10), fill: '#5fae45', line: 0, alpha: 0.16 }]
      : flower(x + dx, y + dy, r * (0.25 + size), size < 0.82 ? '#ffffff' : '#ffc4dc'),
  );

/** A pale, distant hill, centred on (0, 0). */
export const farHill = (w: number, h: number): Shape => ({
  d: smooth(pointsOf('-1 1!, -0.68 0, -0.2 -0.82, 0.36 -0.46, 0.75 0.35, 1 1!').map(([x, y]): Point => [(x * w) / 2, (y * h) / 2])),
  fade: ['#cdeeb2', '#b5e295'],
  line: 0,
});

/** Pebbles on a path, scattered over an area with the top left corner at (x, y). */
export const pebbles = (x: number, y: number, w: number, h: number, fill: string): Shape[] =>
  strewn(9, w, h).map((at) => soft(ellipse(x + at.x, y + at.y, 7 + at.size * 8, 4 + at.size * 3), fill, 0.25));

/** A strip of grass that covers the upper edge of a road. This edge is at y = 0. The strip is 120 wide and can be repeated horizontally. */
export const grassVerge = (fill: string): Shape[] => [
  flat(60, 2, 130, 12, fill),
  ...[0, 40, 80, 120].map((x, i) => ({ d: ellipse(x, 6, 25, i % 3 ? 12 : 17), fill, line: 0 })),
];
