/** A paved square before a row of small houses. */
import { darker, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, polygon } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { tree } from '#workshop/scenery/land';
import { area, flat, soft, strewn } from '#workshop/scenery/plain';
import { cloud } from '#workshop/scenery/sky';

const [W, H] = [2400, 1080];
/**
 * Houses and trees stand on this line. The lawn ends here and the paving begins.
 */
const KERB = 350;
const WALLS = ['#ffe3d0', '#dff0d8', '#e3dcf8', '#fff1c9', '#d6ebf8'];
const ROOFS = ['#f3b7a6', '#b9c8ea', '#e9b8cf'];

/**
 * Fills one of twelve plots, each 200 wide, so the middles run from 100 to 2300. Plots 1, 5 and 9
 * get a tree instead of a house.
 */
function townHouse(i: number): Shape[] {
  const [x, wall] = [100 + i * 200, WALLS[i % WALLS.length]!];
  // The y of the wall's upper edge. House 0 is 200 high, so its wall runs from 150 to 350.
  const top = KERB - [200, 165, 220, 180][i % 4]!;
  if (i % 4 === 1) return tree(x, KERB - 10, 0.46, '#c3e6b0');
  // The glass is 12 smaller than the white pane in both directions, which leaves a frame 6 wide.
  const pane = (dx: number, y: number) => [flat(x + dx, y, 46, 54, '#ffffff', 10), flat(x + dx, y, 34, 42, '#c4e4f7', 7)];
  return [
    soft(box(x, (top + KERB) / 2, 188, KERB - top, 4), wall, 0.25),
    soft(polygon([x - 104, top + 6], [x, top - 72], [x + 104, top + 6]), ROOFS[i % ROOFS.length]!, 0.3),
    ...pane(-44, top + 50),
    ...pane(44, top + 50),
    ...pane(44, KERB - 62),
    flat(x - 42, KERB - 44, 52, 88, darker(wall, 0.12), 14),
  ];
}

/**
 * The light strip from 342 to 380 comes after the houses and the paving, so it hides the seam
 * between them.
 */
const square: Shape[] = [
  cloud(420, 70, 0.45),
  cloud(1290, 56, 0.5),
  cloud(1900, 84, 0.38),
  area(0, KERB - 70, W, KERB, '#dff2d2', '#cfeabf'),
  ...Array.from({ length: 12 }, (_, i) => townHouse(i)).flat(),
  area(0, KERB, W, H, '#dcece6', '#c3dfd8'),
  area(0, KERB - 8, W, KERB + 30, '#fbf3e6', '#efe2cf'),
  ...strewn(70, W, H - KERB - 70).flatMap(({ x, y, size }) =>
    [0, 1, 2].map((i): Shape => {
      // The three stones of a group zigzag: their offsets are (0, 0), (30, 20) and (60, 0).
      const [dx, dy] = [i * 30, (i % 2) * 20];
      return { d: ellipse(x + dx, KERB + 60 + y + dy, 20 + size * 6, 8), fill: '#ffffff', line: 0, alpha: 0.3 };
    }),
  ),
];

/** The screen shows it half as large again. */
export const town: Scene = {
  w: W / 1.5,
  h: H / 1.5,
  sky: ['#bfe4fb', '#fff4e4', '#fff4e4', '#fff4e4'],
  shapes: placed(square, { scale: 1 / 1.5 }),
};
