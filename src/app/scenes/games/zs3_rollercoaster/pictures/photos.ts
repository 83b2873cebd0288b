/** Four views of the train from the front. A photo shows x from -222 to 889 and y from -444 to 222. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, pointsOf, smooth, star, sym } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import type { Part, Prop } from '#workshop/figures/prop';
import { bush } from '#workshop/scenery/land';
import { cloud, rainbow, sun } from '#workshop/scenery/sky';
import { type PhotoView, photoCarScale, photoViews } from '../layout.ts';

/** The front of a car. It is white so that it can be tinted. */
const front: Shape[] = [{ d: sym('0 -160, 150 -156, 172 -110, 146 -26!, 0 -26!'), fill: '#ffffff', line: 9, shine: 0.6 }];
const fittings: Shape[] = [
  ...[-104, 104].map((x): Shape => ({ d: box(x, -14, 50, 50, 16), fill: '#4d465b', line: 7 })),
  { d: box(0, -40, 310, 26, 13), fill: '#e4e6f5', line: 7 },
  ...[-112, 112].map((x): Shape => ({ d: ellipse(x, -98, 27), fill: '#fff0a0', line: 7, shine: 1 })),
  { d: star(0, -98, 34), fill: '#ffd23f', line: 7 },
];

/**
 * Returns a view of the train. `way` is the path of the rails. It has one point in front of the train, one under each car from the nearest on, and
 * some behind the train, the last of them beyond the edge of the photo.
 */
function view(name: PhotoView, way: string, tilt: number, sky: Shape[]): Prop {
  const points = pointsOf(way);
  const sizeAt = (i: number) => photoCarScale(i - 1);
  const rail = (side: number) => points.map(([x, y], i): Point => [x + side * 104 * sizeAt(i), y]);
  const [left, right] = [rail(-1), rail(1)];
  const between = (line: Point[], i: number, k: 0 | 1) => (line[Math.floor(i / 2)]![k] + line[Math.ceil(i / 2)]![k]) / 2;
  const sleepers = Array.from({ length: 2 * points.length - 1 }, (_, i): Shape => {
    const d = `M${between(left, i, 0)} ${between(left, i, 1)}H${between(right, i, 0)}`;
    return { d, line: 20 * sizeAt(i / 2), lineColor: '#ffd9a0' };
  });
  const scene = [
    ...sky,
    ...[-120, 230, 560, 860].map((x, i) => bush(x, 230, 1.1, i % 2 ? '#8fd37a' : '#a9e184')),
    ...points.slice(1).map(([x, y], i): Shape => ({ d: `M${x} ${y + 10}V230`, line: 34 * sizeAt(i + 1), lineColor: '#b9c3f2' })),
    ...sleepers,
    ...[left, right].map((line): Shape => ({ d: smooth(line, false), line: 14, lineColor: '#f26d6d' })),
  ];
  const riders = points.slice(1, photoViews[name] + 1).map(([x, y], i): Part[] => {
    const spot = { x, y, scale: sizeAt(i + 1), turn: tilt };
    const [seat, angle] = [55 * spot.scale, (tilt * Math.PI) / 180];
    return [
      { name: `pers${i + 1}`, at: [x + seat * Math.sin(angle), y - seat * Math.cos(angle)], scale: 0.55, turn: tilt },
      { name: `wagon${i + 1}`, at: [x, y], shapes: placed(front, spot) },
      { name: `fittings${i + 1}`, at: [x, y], shapes: placed(fittings, spot) },
    ];
  });
  return { name, ink: '#4b2a5f', scale: 0.7, parts: [{ name: 'scene', at: [0, 0], shapes: scene }, ...riders.reverse().flat()], clips: {} };
}

export const photos = {
  photo1: view('photo1', '-170 270, 10 180, 290 60, 510 -70, 660 -190, 770 -240, 940 -175', -7, [
    ...sun(-90, -340, 56),
    cloud(330, -350, 0.7),
  ]),
  photo2: view('photo2', '820 270, 660 180, 390 70, 170 -20, 10 -130, -110 -160, -265 -65', 7, rainbow(430, 200, 590, 24)),
  photo3: view('photo3', '880 260, 700 170, 440 110, 230 10, 80 -110, -40 -220, -265 -265', 9, [
    cloud(380, -330, 0.8),
    ...sun(790, -350, 50),
  ]),
  photo4: view('photo4', '0 280, 160 190, 430 110, 630 0, 770 -120, 860 -215, 960 -250', -9, [
    cloud(-40, -300, 0.9),
    cloud(400, -360, 0.5),
  ]),
};
