import type { Shape } from '#workshop/drawing/paint';
import { ellipse, polygon, smooth } from '#workshop/drawing/path';
import type { Frame, Sheet } from '#workshop/drawing/sheet';
import { placed } from '#workshop/figures/pose';
import { wallShelf } from '#workshop/scenery/furniture';
import { bottle, jar, jug, pottedPlant } from '#workshop/scenery/kitchenware';
import { flat, groundShadow, soft } from '#workshop/scenery/plain';
import { chequered, tiles } from '#workshop/scenery/room';

const bracket = (x: number): Shape =>
  soft(smooth(`${x - 20} -50!, ${x + 20} -50!, ${x + 18} 0, ${x + 10} 34, ${x - 10} 34, ${x - 18} 0`), '#e3a25c');

/** Returns the frame for a thing that stands on the shelf. The shelf is `below` pixels below the centre of the frame. */
const standing = (shapes: Shape[], scale: number, below: number): Frame => ({
  size: [230, 280],
  shapes: [groundShadow(0, below, 66 * scale), ...placed(shapes, { y: below, scale })],
});

/** The wall, a shelf, and the things that stand and hang at its ends. */
export const shelves: Sheet = {
  couples_kitchen_bg: {
    size: [240, 240],
    shapes: [
      flat(0, 0, 244, 244, '#fffdf2'),
      ...placed(tiles(2, 2, { w: 120, round: 12, shade: 0.12, color: chequered('#fff3bf', '#ffeaa6') }), { x: -120, y: -120 }),
    ],
  },
  SHELF: { size: [1880, 240], shapes: [...[-660, 0, 660].map(bracket), ...placed(wallShelf(1840, { shadow: '#b07a3c' }), { y: -62 })] },
  SERVIETTE: {
    size: [170, 160],
    shapes: [
      {
        d: polygon([-62, -64], [62, -64], [78, -26], [0, 66], [-78, -26]),
        fill: '#ffffff',
        line: 0,
        shade: 0.3,
        inside: [
          { d: 'M-70 -34L0 48L70 -34', line: 8, lineColor: '#ff9d9d' },
          { d: ellipse(0, -4, 12), fill: '#ff9d9d', line: 0 },
        ],
      },
    ],
  },
  JAR_1: standing(pottedPlant('#f39a86', '#8fd08a'), 1.1, 62),
  JAR_2: standing(jug('#9fd3ee', '#86c0e0'), 1.5, 50),
  JAR_3: standing(bottle('#8fd6b0'), 1.35, 24),
  JAR_4: standing(jar('#ff8fa0', '#f2708c'), 1.3, 26),
};
