/** A tube of blue glass, held by red collars. */
import type { Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth, thick } from '#workshop/drawing/path';
import { placed } from '#workshop/figures/pose';
import { pipe } from '#workshop/scenery/plumbing';
import { patch, stroke } from '#workshop/scenery/setting';
import { GLASS } from '../../sortingBase/config.ts';
import { shownAt } from '../../sortingBase/pictures/glassTube.ts';
import { along, BORE, OPEN } from '../course.ts';
import { TUBE_PICTURES } from '../tubePictures.ts';

const [BLUE, RED, INK] = ['#4cc0e8', '#ff6f61', '#2a5d8a'];
/** Edges of the glass, relative to the centre of the tube. */
const [ROOF, FLOOR] = [-BORE / 2 - GLASS / 2, BORE / 2 + GLASS];
const WIDTH = FLOOR - ROOF;
const MIDDLE = (FLOOR + ROOF) / 2;
const line = (below: number) => smooth(along(below), false);

/** Returns the point at which the centre of the tube passes `x`, and its angle there. */
function passing(x: number): { x: number; y: number; turn: number } {
  const middle = along(0);
  const next = middle.findIndex((point) => point[0] > x);
  const [[x1, y1], [x2, y2]] = [middle[next - 1]!, middle[next]!];
  return { x, y: y1 + ((y2 - y1) * (x - x1)) / (x2 - x1), turn: (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI };
}

/** The visible half of a ring around the tube. */
const HOOP = `M0 ${ROOF - 4}Q-70 ${MIDDLE} 0 ${FLOOR + 8}`;

const collar: Shape[] = [
  { d: thick(HOOP, 46), fill: RED, line: 7, shine: 0.7 },
  ...[-84, -28, 28, 84].map((y) => ({ d: ellipse(35 * (((2 * y) / WIDTH) ** 2 - 1), MIDDLE + y + 2, 8), fill: '#ffe28a', line: 3 })),
];

/** Lines where two pieces of glass meet. */
const seams = [-290, -20, 250, 520].flatMap((x) => placed([{ ...stroke(HOOP, 9, '#ffffff'), alpha: 0.6 }], passing(x)));

/** Returns a post from the tube down to the grass. */
function post(x: number): Shape[] {
  const top = passing(x).y + FLOOR;
  return [
    { d: box(x, (top + 1040) / 2, 36, 1040 - top, 4), fill: '#ffd34d', line: 6, gloss: 0 },
    { d: box(x, 1044, 96, 28, 12), fill: RED, line: 6 },
  ];
}

const back: Shape[] = [
  { ...stroke(line(MIDDLE + 20), WIDTH, '#3f7f3a'), alpha: 0.3, blur: 8 },
  // The water is pale, so that blue characters stand out too.
  stroke(line(MIDDLE), WIDTH + 8, '#78cdec'),
  { ...stroke(line(MIDDLE - 14), WIDTH - 110, '#cdf0fa'), blur: 24 },
  ...seams,
];

/** The water that runs along the floor, with foam on it. It is so low that it covers no mouth. */
const stream: Shape[] = [
  { ...stroke(line(FLOOR - 10), 32, '#6fd0f0'), alpha: 0.72 },
  ...Array.from({ length: 54 }, (_, i) =>
    placed([patch(ellipse(0, FLOOR - 18 - (i % 3) * 4, 30 - (i % 4) * 4, 8 + (i % 2) * 3), '#ffffff', 0.92)], passing(-700 + i * 36)),
  ).flat(),
  { ...stroke(line(FLOOR - 18), 5, '#ffffff'), alpha: 0.6 },
];

const front: Shape[] = [
  ...stream,
  ...[-1090, 1090].flatMap(post),
  { ...stroke(line(ROOF + 26), 15, '#ffffff'), alpha: 0.6 },
  { ...stroke(line(FLOOR - 12), 6, '#ffffff'), alpha: 0.45 },
  ...pipe(line(ROOF - 4), BLUE, 18, INK),
  ...pipe(line(FLOOR + 8), BLUE, 28, INK),
  ...[-1090, -850, OPEN.from - 25, OPEN.to + 45, 1090].flatMap((x) => placed(collar, passing(x))),
];

export const tubePictures = {
  tube_back: shownAt(TUBE_PICTURES.tube_back, back),
  tube_front: shownAt(TUBE_PICTURES.tube_forward, front),
};
