import { Container, Graphics, MeshRope, Point } from 'pixi.js';
import { pictureOf } from '#engine/utils/pictureOf';
import { clamp } from '#kit/geometry';
import { type Side, STRIPS } from './config.ts';
import type { Span } from './seams.ts';

/** The cuts bend around the eyebrows and the mouth: how far they bend, and the greatest width of the bend. */
const BEND = { Top: 26, Bottom: 46, width: 230 };
/** Some characters have something else close to the face, which would show at the cut: a tomato its leaves, and a muffin its paper case. */
const FLATTER: Readonly<Record<string, Partial<Record<Side, number>>>> = { tomato: { Top: 8 }, mafin: { Bottom: 18 } };
const STEPS = 32;
/** Half the width of the mask. It is wider than any figure. */
const HALF = 300;

/** Returns the line along which a figure is cut above or below its face, from left to right. `span` is the width of the figure there. */
function cut(side: Side, bend: number, { left, right }: Span): Point[] {
  const { seam } = STRIPS[side];
  const [from, to] = [Math.max(left, -BEND.width / 2), Math.min(right, BEND.width / 2)];
  return Array.from({ length: STEPS + 1 }, (_, i) => {
    const x = left + ((right - left) * i) / STEPS;
    const share = clamp((x - from) / (to - from), 0, 1);
    return new Point(x, seam + Math.sign(seam) * bend * Math.sin(Math.PI * share) ** 2);
  });
}

/** Returns a mask that leaves only the middle part of a figure of this kind visible, and white edges of cut paper for both of its cuts. */
export function cutOutFace(kind: string, top: Span, bottom: Span): { mask: Graphics; edges: Container } {
  const bend = { ...BEND, ...FLATTER[kind] };
  const [upper, lower] = [cut('Top', bend.Top, top), cut('Bottom', bend.Bottom, bottom)];
  const toBothSides = (line: Point[]) => [new Point(-HALF, line[0]!.y), ...line, new Point(HALF, line[0]!.y)];
  const texture = pictureOf('StripEdge');
  return {
    mask: new Graphics().poly([...toBothSides(upper), ...toBothSides(lower).reverse()]).fill(0xffffff),
    edges: new Container({
      children: [upper, lower].map((points) => Object.assign(new MeshRope({ texture, points }), { autoUpdate: false })),
    }),
  };
}
