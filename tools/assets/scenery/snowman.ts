/** A snowman with a bucket on its head. */
import type { Shape } from '../drawing/paint.ts';
import { box, ellipse, type Point, smooth } from '../drawing/path.ts';
import { breathe, clip, hop, swing } from '../figures/motion.ts';
import { placed } from '../figures/pose.ts';
import type { Part, Prop } from '../figures/prop.ts';
import { groundShadow } from './plain.ts';

/**
 * Builds an animated snowman from named parts, and a still one from the same drawing. The shadow
 * and the body have no parent, while the arms, head and scarf hang on the body, so a jump lifts
 * them together and leaves the shadow on the ground. The clips address parts by name, so renaming
 * a part means changing its clips too. `stillSnowman` ignores the clips and flattens the shapes in
 * the order of the parts.
 */
const COAL = '#4b3a5a';
const ball = (y: number, rx: number, ry: number): Shape => ({
  d: ellipse(0, y, rx, ry),
  fill: '#f8fcff',
  line: 5,
  lineColor: '#7f9ccc',
  shade: 0.45,
});
const dot = (x: number, y: number, r: number, fill = COAL): Shape => ({ d: ellipse(x, y, r), fill, line: 0 });
/**
 * `side` is -1 or 1 and mirrors the arm. It starts at (±56, -166), which is also the position
 * given to its part, so the arm turns about its inner end. That end lies inside the upper body
 * ball, which is listed later and hides it.
 */
const twig = (side: number): Shape[] => [
  {
    d: `M${side * 56} -166L${side * 132} -208M${side * 108} -195L${side * 112} -224M${side * 108} -195L${side * 136} -184`,
    line: 9,
    lineColor: '#a8764e',
  },
];

/**
 * A snowman that stands on (0, `y`) and is 360 times `size` high. `scale` is the number of pixels per unit. In the animation "snowman_0"
 * it rests, in "snowman_1" it sways in a loop, and in "snowman_2" it jumps and waves.
 */
export function snowman({ y = 0, size = 1, scale = 1 } = {}): Prop {
  // Applies `size` and `y` to the position and the drawing alike, so that they stay aligned. With
  // `size` 2 and `y` 100, the head's position -200 becomes -300, and so does a point drawn at
  // -200.
  const part = (name: string, [atX, atY]: Point, on: string | undefined, shapes: Shape[]): Part => ({
    name,
    at: [atX * size, y + atY * size],
    on,
    shapes: placed(shapes, { y, scale: size }),
  });
  // `scale` is only passed on here, whereas `size` is already contained in the parts. That is why
  // the height of the jump is multiplied by `size`, but the angles are not.
  return {
    name: 'snowman',
    scale,
    parts: [
      part('shadow', [0, 0], undefined, [groundShadow(0, 0, 210, '#6f8fc4')]),
      part('arm_left', [-56, -166], 'body', twig(-1)),
      part('arm_right', [56, -166], 'body', twig(1)),
      part('body', [0, 0], undefined, [ball(-66, 90, 70), ball(-156, 68, 56), dot(0, -158, 7), dot(0, -130, 7), dot(0, -76, 8)]),
      part('head', [0, -200], 'body', [
        ball(-246, 56, 50),
        ...[-1, 1].flatMap((side) => [dot(side * 20, -256, 8), dot(side * 20 - 2, -259, 3, '#ffffff'), dot(side * 36, -234, 9, '#ffc9d6')]),
        { d: 'M-17 -224q17 14 34 0', line: 5, lineColor: COAL },
        { d: smooth('2 -250, -46 -236!, 2 -232, 8 -241'), fill: '#ff9440', line: 3, shade: 0.4 },
        ...placed(
          [
            { d: smooth('-44 0!, -32 -62!, 32 -62!, 44 0!'), fill: '#5fb8f0', line: 5, shade: 0.6 },
            { d: box(0, 0, 98, 14, 7), fill: '#a5dcfb', line: 5, shade: 0.4 },
          ],
          { x: 8, y: -284, turn: 10 },
        ),
      ]),
      part('scarf', [0, -200], 'body', [
        { d: box(36, -170, 26, 66, 9), fill: '#f2504d', line: 5, shade: 0.5 },
        { d: box(0, -198, 112, 24, 12), fill: '#f2504d', line: 5, shade: 0.5 },
      ]),
    ],
    clips: {
      snowman_0: clip(0.1),
      snowman_1: clip(
        4,
        breathe('body', 0, 4, 2, 0.015),
        swing('head.turn', 0, 4, 1, 5),
        swing('arm_left.turn', 0, 4, 2, 6),
        swing('arm_right.turn', 0, 4, 2, -6),
      ),
      snowman_2: clip(
        2,
        hop('body', 'body', 0.2, 1.1, 36 * size),
        swing('arm_left.turn', 0.3, 2, 3, 38, 4),
        swing('head.turn', 0.6, 2, 1, -7),
      ),
    },
  };
}

/** The shapes of a snowman for a background. It stands on (x, y). */
export const stillSnowman = (x: number, y: number, size: number): Shape[] =>
  placed(
    snowman({ size }).parts.flatMap(({ shapes = [] }) => shapes),
    { x, y },
  );
