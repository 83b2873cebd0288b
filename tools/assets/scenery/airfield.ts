/** Things on an airfield. They have no outlines, so that aircraft in front of them stand out. */
import { darker, type Shape } from '../drawing/paint.ts';
import { box, ellipse, type Point, smooth } from '../drawing/path.ts';
import { clip, type Key } from '../figures/motion.ts';
import type { Part, Prop } from '../figures/prop.ts';
import { groundShadow, soft } from './plain.ts';
import { patch, stroke } from './setting.ts';

/** A control tower that stands on (0, 0), 170 wide and 330 high. */
export const controlTower = (roof: string, wall = '#fdf7ef'): Shape[] => [
  groundShadow(0, 0, 170, '#3f7f3a'),
  stroke('M0 -270V-330', 6, '#c3ccd6'),
  patch(ellipse(0, -328, 7), roof),
  soft(smooth('-36 -170!, 36 -170!, 52 0!, -52 0!'), wall),
  soft(box(0, -34, 34, 68, 14), darker(roof, 0.1)),
  patch(ellipse(0, -116, 13), '#9fd6ec'),
  {
    ...soft(smooth('-84 -246!, 84 -246!, 62 -168!, -62 -168!'), '#a9def2'),
    inside: [stroke('M-34 -250L-26 -160M34 -250L26 -160', 7, '#ffffff'), { ...stroke('M-70 -180L-30 -250', 16, '#ffffff'), alpha: 0.4 }],
  },
  soft(box(0, -164, 142, 16, 8), wall),
  soft(smooth('-96 -240!, -80 -264, 0 -278, 80 -264, 96 -240!'), roof),
];

const SOCK = { top: -190, length: 36, seconds: 3 };

/** A windsock on a pole that stands on (0, 0) and is 200 high. It blows to the right in the loop "blow". */
export function windsock(color: string): Prop {
  const { top, length, seconds } = SOCK;
  const name = (i: number) => `sock_${i}`;
  const half = (i: number) => 25 - i * 3.5;
  const joints = Array.from({ length: 4 }, (_, i): Point => [8 + i * length, top]);
  const rings = joints.map(([x, y], i): Part => {
    const [near, far] = [half(i), half(i + 1)];
    const d = `M${x} ${y - near}L${x + length + 3} ${y - far}V${y + far}L${x} ${y + near}Z`;
    return { name: name(i), at: [x, y], on: i ? name(i - 1) : undefined, shapes: [soft(d, i % 2 ? '#ffffff' : color, 0.3)] };
  });
  // Each ring follows the one before it, so that a wave runs along the sock.
  const wave = (i: number): Key[] =>
    Array.from({ length: 13 }, (_, k) => [(seconds * k) / 12, 6 + 5 * Math.sin(2 * Math.PI * (k / 6 - i / 5)), 'line']);
  return {
    name: 'windsock',
    scale: 1,
    parts: [
      {
        name: 'pole',
        at: [0, 0],
        shapes: [groundShadow(0, 0, 60, '#3f7f3a'), stroke(`M0 0V${top - 26}`, 9, '#c9d2dc'), patch(ellipse(0, top - 28, 8), '#ffe08a')],
      },
      ...rings.toReversed(),
    ],
    clips: { blow: { ...clip(seconds), move: Object.fromEntries(rings.map((ring, i) => [`${ring.name}.turn`, wave(i)])) } },
  };
}
