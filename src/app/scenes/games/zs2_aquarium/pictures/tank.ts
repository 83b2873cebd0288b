import { lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, smooth } from '#workshop/drawing/path';
import type { Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';

const flat = (x: number, y: number, w: number, h: number, fill: string): Shape => ({ d: box(x, y, w, h, 0), fill, line: 0 });

const TILE = 158;
const fish = (color: string): Shape[] => [
  { d: smooth('-40 0, -14 -24, 22 -14, 34 0!, 54 -20!, 50 0, 54 20!, 34 0!, 22 14, -14 24'), fill: color, line: 0 },
  { d: ellipse(-20, -5, 4), fill: '#fbeccd', line: 0 },
];
/** Two by two tiles, one of them with a fish. */
const wall: Shape[] = [
  flat(0, 0, 2 * TILE, 2 * TILE, '#f5dcb0'),
  ...[-1, 1].flatMap((column) =>
    [-1, 1].map((row): Shape => {
      const [x, y] = [(column * TILE) / 2, (row * TILE) / 2];
      return { d: box(x, y, TILE - 8, TILE - 8, 16), fill: column === row ? '#fcebcb' : '#fbe7c1', line: 0, shade: 0.07, gloss: 0.5 };
    }),
  ),
  ...placed(fish('#f6dba9'), { x: -TILE / 2, y: -TILE / 2 }),
];

const ray = (x: number, width: number): Shape => ({
  d: `M${x} -280H${x + width}L${x + width - 130} 230H${x - 210}Z`,
  fill: '#ffffff',
  line: 0,
  alpha: 0.09,
});
const weed = (x: number, height: number, color: string): Shape[] =>
  [-1, 0, 1].map((i) => ({
    d: `M${x + i * 16} 262q${i * 20 - 18} -${height * 0.3} ${i * 12} -${height * 0.55}t${i * 14} -${height * (0.45 - Math.abs(i) * 0.16)}`,
    line: 15,
    lineColor: i ? color : lighter(color, 0.2),
    alpha: 0.6,
  }));
const stone = (x: number, w: number, fill: string): Shape => ({
  d: smooth(`${x - w} 250, ${x - w * 0.7} 214, ${x} 200, ${x + w * 0.8} 216, ${x + w} 250`),
  fill,
  line: 0,
  shade: 0.5,
});
const water: Shape[] = [
  { d: box(0, 0, 1100, 540, 0), fade: ['#b5ecfb', '#86d6f4', '#5cbdea'], line: 0 },
  ray(-260, 90),
  ray(-60, 150),
  ray(330, 110),
  ...weed(-430, 250, '#5fc79a'),
  ...weed(-330, 150, '#86d68c'),
  ...weed(120, 190, '#5fc79a'),
  ...weed(400, 280, '#86d68c'),
  ...weed(480, 150, '#5fc79a'),
  stone(-230, 70, '#a9b9dd'),
  stone(-150, 44, '#c3b4dd'),
  stone(270, 60, '#b5c4e2'),
  { d: 'M-550 244q68.75 -22 137.5 0t137.5 0t137.5 0t137.5 0t137.5 0t137.5 0t137.5 0t137.5 0V280H-550Z', fill: '#f7e3b0', line: 0 },
];

/** The frame of the glass, lit from above. */
const rim = (height: number): Shape[] => [
  flat(0, 0, 200, height, '#8fa8dd'),
  flat(0, 8 - height / 2, 200, 16, '#c6d6f7'),
  flat(0, height / 2 - 6, 200, 12, '#6a82bd'),
];

/** What lies side by side across the whole screen, each picture as high as its strip there. */
export const tank: Sheet = {
  'Plitka_Tile (2)': { size: [2 * TILE, 2 * TILE], shapes: wall },
  Water_Tile: { size: [1100, 540], shapes: water },
  Akvarium_Up_Tile: { size: [200, 54], shapes: rim(54) },
  Akvarium_Down_Tile: { size: [200, 71], shapes: rim(71) },
  Floor_Tile: { size: [200, 33], shapes: [flat(0, 0, 200, 33, '#c98d5e'), flat(0, -14, 200, 6, '#e3b184')] },
};
