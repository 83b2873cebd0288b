/** A tube of clear glass across the whole screen. Positions are relative to the middle of the screen's upper edge. */
import { darker, lighter, type Shape } from '#workshop/drawing/paint';
import { box, ellipse, type Point, smooth, thick } from '#workshop/drawing/path';
import type { Scene } from '#workshop/drawing/scene';
import { placed } from '#workshop/figures/pose';
import { stroke } from '#workshop/scenery/setting';

interface GlassTube {
  /**
   * Points of the upper edge. `floor` contains as many points of the lower edge. The edges follow the invisible walls between which the characters
   * roll.
   */
  roof: readonly Point[];
  floor: readonly Point[];
  paint: string;
  /** Colour of the rings. */
  collar: string;
  /** Indices of the points at which a ring joins two pieces of glass. A post stands under each ring. */
  rings: readonly number[];
}

/** Outline of the glass between two of its points. */
export const stretchOf = ({ roof, floor }: GlassTube, from = 0, to = roof.length - 1): string => {
  const [upper, lower] = [roof.slice(from, to + 1), floor.slice(from, to + 1).toReversed()];
  return smooth([upper[0]!, ...upper, upper.at(-1)!, lower[0]!, ...lower, lower.at(-1)!]);
};

/** Everything in front of the characters: the edges of the tube, its rings, and the light on it. */
export function tubeFront({ roof, floor, paint, collar, rings }: GlassTube): Shape[] {
  const between = (share: number) =>
    smooth(
      roof.map(([x, y], i): Point => [x + (floor[i]![0] - x) * share, y + (floor[i]![1] - y) * share]),
      false,
    );
  const edge = (d: string, width: number) => [stroke(d, width + 7, darker(paint, 0.25)), stroke(d, width, lighter(paint, 0.55))];
  const ring = (i: number): Shape[] => {
    const [[x1, y1], [x2, y2]] = [roof[i]!, floor[i]!];
    const d = `M${x1} ${y1}Q${(x1 + x2) / 2 + (y2 - y1) * 0.22} ${(y1 + y2) / 2 - (x2 - x1) * 0.22} ${x2} ${y2}`;
    const bolt = (share: number): Shape => {
      const aside = 0.44 * share * (1 - share);
      return {
        d: ellipse(x1 + (x2 - x1) * share + (y2 - y1) * aside, y1 + (y2 - y1) * share - (x2 - x1) * aside, 6),
        fill: '#fff3c4',
        line: 3,
      };
    };
    return [{ d: thick(d, 40), fill: collar, line: 6, shade: 0.25 }, ...[0.14, 0.38, 0.62, 0.86].map(bolt)];
  };
  const post = ([x, y]: Point): Shape => ({ d: box(x, (y + 1120) / 2, 26, 1120 - y, 0), fill: paint, line: 6, gloss: 0 });
  return [
    ...rings.map((i) => post(floor[i]!)),
    { ...stroke(between(0.13), 16, '#ffffff'), alpha: 0.4 },
    { ...stroke(between(0.9), 7, '#ffffff'), alpha: 0.5 },
    ...edge(between(0), 5),
    ...edge(between(1), 14),
    ...rings.flatMap(ring),
  ];
}

/** Returns a picture that reaches both sides and the lower edge of the screen when its centre is at (x, y) and the game shows it at this `scale`. */
export function shownAt({ x, y, scale }: { x: number; y: number; scale: number }, shapes: Shape[]): Scene {
  const [w, h] = [Math.ceil((2 * (1200 + Math.abs(x))) / scale), Math.ceil((2 * (1080 - y)) / scale)];
  return { w, h, shapes: placed(shapes, { x: w / 2 - x / scale, y: h / 2 - y / scale, scale: 1 / scale }) };
}
