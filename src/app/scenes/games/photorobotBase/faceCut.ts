import { Container, Graphics, MeshRope, Point } from 'pixi.js';
import { pictureOf } from '#engine/utils/pictureOf';
import { clamp } from '#kit/geometry';
import { type Side, STRIPS } from './config.ts';
import type { Span } from './seams.ts';

/** The cuts bend around the eyebrows and the mouth: how far they bend, and the greatest width of the bend. */
const BEND = { Top: 26, Bottom: 46, width: 230 };
const STEPS = 32;
/** Half the width of the mask. It is wider than any figure. */
const HALF = 300;

/** Returns the line along which a figure is cut above or below its face, from left to right. `span` is the width of the figure there. */
function cut(side: Side, { left, right }: Span): Point[] {
  const { seam } = STRIPS[side];
  const [from, to] = [Math.max(left, -BEND.width / 2), Math.min(right, BEND.width / 2)];
  return Array.from({ length: STEPS + 1 }, (_, i) => {
    const x = left + ((right - left) * i) / STEPS;
    const share = clamp((x - from) / (to - from), 0, 1);
    return new Point(x, seam + Math.sign(seam) * BEND[side] * Math.sin(Math.PI * share) ** 2);
  });
}

/** Returns a mask that leaves only the middle part of a figure visible, and white edges of cut paper for both of its cuts. */
export function cutOutFace(top: Span, bottom: Span): { mask: Graphics; edges: Container } {
  const [upper, lower] = [cut('Top', top), cut('Bottom', bottom)];
  const toBothSides = (line: Point[]) => [new Point(-HALF, line[0]!.y), ...line, new Point(HALF, line[0]!.y)];
  const texture = pictureOf('StripEdge');
  return {
    mask: new Graphics().poly([...toBothSides(upper), ...toBothSides(lower).reverse()]).fill(0xffffff),
    edges: new Container({
      children: [upper, lower].map((points) => Object.assign(new MeshRope({ texture, points }), { autoUpdate: false })),
    }),
  };
}
