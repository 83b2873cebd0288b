import { Container, Graphics, MeshRope, Point, Sprite } from 'pixi.js';
import { pictureOf } from '#engine/utils/pictureOf';
import { clamp } from '#kit/geometry';
import { LEAST_BELOW, type Side, STRIPS } from './config.ts';
import type { Outline, Span } from './seams.ts';

/** A line along which a figure is cut. */
interface Line {
  /** The y of its ends, relative to the eyes. */
  seam: number;
  /** How far it bends around the eyebrows or the mouth. */
  bend: number;
}
export type Cut = Line & {
  /** The width of the figure at the seam. */
  span: Span;
};

const LINES: Record<Side, Line> = { Top: { seam: STRIPS.Top.seam, bend: 26 }, Bottom: { seam: STRIPS.Bottom.seam, bend: 46 } };
/** The greatest width of a bend. */
const BEND_WIDTH = 230;
/**
 * Some characters have something else close to the face, which would show at the cut: the crown of a broccoli, the leaves of a
 * tomato or of corn, and the paper around a muffin or a bar of chocolate.
 */
const OTHER_LINES: Readonly<Record<string, Partial<Record<Side, Partial<Line>>>>> = {
  broccoli: { Top: { seam: -78, bend: 10 } },
  corn_black: { Bottom: { seam: 50, bend: 64 } },
  corn_yellow: { Bottom: { seam: 50, bend: 64 } },
  chocolate: { Bottom: { seam: 78 } },
  tomato: { Top: { bend: 8 } },
  mafin: { Bottom: { bend: 18 } },
};
const STEPS = 32;
/** Half the width of the mask. It is wider than any figure. */
const HALF = 300;

/** Returns where a figure of this kind is cut above or below its face. Enough of a low figure is left below the lower cut. */
export function cutOf(side: Side, kind: string, figure: Outline): Cut {
  const line = { ...LINES[side], ...OTHER_LINES[kind]?.[side] };
  const seam = Math.min(line.seam, figure.bottom - LEAST_BELOW.target);
  return { ...line, seam, span: figure.at(seam) ?? { left: 0, right: 0 } };
}

/** Returns the points of a cut from left to right. */
function pointsOf({ seam, bend, span: { left, right } }: Cut): Point[] {
  const [from, to] = [Math.max(left, -BEND_WIDTH / 2), Math.min(right, BEND_WIDTH / 2)];
  return Array.from({ length: STEPS + 1 }, (_, i) => {
    const x = left + ((right - left) * i) / STEPS;
    const share = clamp((x - from) / (to - from), 0, 1);
    return new Point(x, seam + Math.sign(seam) * bend * Math.sin(Math.PI * share) ** 2);
  });
}

/** Returns the straight edge of a part that has been cut off. The middle part hides it until the part slides away. */
export const paperEdge = (seam: number, { left, right }: Span): Sprite =>
  new Sprite({ texture: pictureOf('StripEdge'), anchor: { x: 0, y: 0.5 }, x: left, y: seam, width: right - left });

/** Returns a mask that leaves only the middle part of a figure visible, and white edges of cut paper for both of its cuts. */
export function cutOutFace(top: Cut, bottom: Cut): { mask: Graphics; edges: Container } {
  const [upper, lower] = [pointsOf(top), pointsOf(bottom)];
  const toBothSides = (line: Point[]) => [new Point(-HALF, line[0]!.y), ...line, new Point(HALF, line[0]!.y)];
  const texture = pictureOf('StripEdge');
  return {
    mask: new Graphics().poly([...toBothSides(upper), ...toBothSides(lower).reverse()]).fill(0xffffff),
    edges: new Container({
      children: [upper, lower].map((points) => Object.assign(new MeshRope({ texture, points }), { autoUpdate: false })),
    }),
  };
}
