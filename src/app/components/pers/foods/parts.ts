/** Parts that several food characters have, such as stems and leaves. */

import { darker, type Shape } from '#workshop/drawing/paint';
import { ellipse, join, leaf, type Point, pointsOf, smooth } from '#workshop/drawing/path';
import type { FaceName } from '#workshop/figures/foodFace';
import type { Food } from '#workshop/figures/foodRecord';

export const GREEN = '#58b947';
export const DARK = '#4d4560';

/** Draws the same food in several colours, each with a face of its own. The keys of `looks` are the names of the characters. */
export const kinds = (
  looks: Record<string, [color: string, face: FaceName]>,
  draw: (color: string, name: string) => Omit<Food, 'name' | 'color' | 'face'>,
): Food[] => Object.entries(looks).map(([name, [color, face]]) => ({ name, color, face, ...draw(color, name) }));

export const mark = (d: string, lineColor: string, line = 9): Shape => ({ d, line, lineColor });

export const spots = (color: string, rx: number, ry: number, places: string): Shape[] =>
  pointsOf(places).map(([x, y]) => ({ d: ellipse(x, y, rx, ry), fill: color, line: 0 }));

/** Draws spots and their mirror images about x = 0. */
export const freckles = (color: string, rx: number, ry: number, places: string): Shape[] =>
  spots(color, rx, ry, `${places}, ${places.replace(/(^|, )(-?)(\d)/g, (_, comma, minus, digit) => comma + (minus ? '' : '-') + digit)}`);

/** Draws leaves that start at (x, y). `ends` are their tips relative to that point, and `fat` is about half the width of a leaf. */
export const leaves = (x: number, y: number, fill: string, ...ends: [x: number, y: number, fat?: number][]): Shape[] =>
  ends.map(([dx, dy, fat = 34]) => ({
    d: leaf([x, y], [x + dx, y + dy], fat),
    fill,
    inside: [mark(`M${x} ${y}L${x + dx * 0.8} ${y + dy * 0.8}`, darker(fill, 0.2), 6)],
  }));

export const stem = (x: number, y: number, dx: number, dy: number, color = '#8d5b35'): Shape => {
  const [bendX, bendY] = [x + dx * 0.4, y + dy * 0.6];
  const [endX, endY] = [x + dx, y + dy];
  return {
    d: smooth(
      `${x - 17} ${y}!, ${bendX - 13} ${bendY}, ${endX - 16} ${endY}!, ${endX + 20} ${endY - 4}!, ${bendX + 16} ${bendY}, ${x + 17} ${y}!`,
    ),
    fill: color,
  };
};

/** Draws leaves that lie on top of a berry and hang down around it. `ends` are their tips relative to (0, y). */
export function calyx(y: number, ends: string, fat: number, fill = GREEN): Shape {
  const tips = pointsOf(ends);
  return {
    d: join(...tips.map(([dx, dy]) => leaf([0, y], [dx, y + dy], fat)), ellipse(0, y, fat * 1.3, fat * 0.8)),
    fill,
    inside: tips.map(([dx, dy]) => mark(`M${dx * 0.25} ${y + dy * 0.25}L${dx * 0.75} ${y + dy * 0.75}`, darker(fill, 0.2), 6)),
  };
}

/** Draws a body that consists of balls, such as a bunch of grapes. `rows` are listed from top to bottom. */
export function berries(color: string, r: number, ...rows: [count: number, y: number, width: number][]): Shape {
  const balls = rows.flatMap(([count, y, width]) =>
    Array.from({ length: count }, (_, i): Point => [count < 2 ? 0 : (i / (count - 1) - 0.5) * width, y]),
  );
  // Without these, tiny holes between the balls would look like specks on the face.
  const fillings = balls.slice(1).flatMap(([x, y], i) => (balls[i]![1] === y ? [ellipse((x + balls[i]![0]) / 2, y, r * 0.35)] : []));
  return {
    d: join(...balls.map(([x, y]) => ellipse(x, y, r)), ...fillings),
    fill: color,
    inside: balls.map(([x, y]) => ({
      d: ellipse(x, y, r),
      fill: color,
      line: 6,
      lineColor: darker(color, 0.28),
      shade: 0.8,
      gloss: 0.8,
      shine: 0.5,
    })),
  };
}

/** Draws lines from the top to the bottom of a round fruit. */
export const ribs = (height: number, width: number, color: string, count = 2, line = 9): Shape[] =>
  Array.from({ length: count * 2 + 1 }, (_, i) => (i - count) / count).map((k) =>
    mark(`M${k * width * 0.2} ${-height}Q${k * width * 1.25} ${-height / 2} ${k * width * 0.25} 0`, color, line),
  );

/**
 * Draws bulging segments like those of a pumpkin. `right` lists the segments from the right side to the middle. Their mirror images are added on the
 * left.
 */
export const lobes = (color: string, y: number, ry: number, ...right: [x: number, rx: number][]): Shape[] =>
  right.flatMap(([x, rx]) =>
    (x ? [-x, x] : [0]).map((cx) => ({
      d: ellipse(cx, y, rx, ry),
      fill: color,
      line: 10,
      lineColor: darker(color, 0.22),
      shade: 0.55,
      gloss: 0.7,
    })),
  );

/** Returns the outline of a thick, bent body. `line` is its centre line. `widths` contains half the width at each point of this line. */
export function bent(line: string, widths: number[]): string {
  const middle = pointsOf(line);
  const side = (s: 1 | -1) =>
    middle.map(([x, y], i): Point => {
      const [ax, ay] = middle[Math.max(0, i - 1)]!;
      const [bx, by] = middle[Math.min(middle.length - 1, i + 1)]!;
      const k = (s * widths[i]!) / Math.hypot(bx - ax, by - ay);
      return [x - (by - ay) * k, y + (bx - ax) * k];
    });
  return smooth([...side(1), ...side(-1).reverse()]);
}
