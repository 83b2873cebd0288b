/**
 * Games show each drawing in a node with its own position and scale. These functions convert drawings from screen units to the units of their node.
 */
import { extent, type Shape } from '../drawing/paint.ts';
import type { Point } from '../drawing/path.ts';
import type { Frame } from '../drawing/sheet.ts';
import type { Key } from '../figures/motion.ts';
import { placed } from '../figures/pose.ts';
import type { Prop } from '../figures/prop.ts';

/** Position and scale of a node on the screen. */
export interface Node {
  pos: Point;
  scale?: number;
}

const mapValues = <A, B>(record: Record<string, A>, change: (value: A, key: string) => B): Record<string, B> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value, key)]));

const spotIn = ({ pos, scale = 1 }: Node, [x, y]: Point) => ({ x: (x - pos[0]) / scale, y: (y - pos[1]) / scale, scale: 1 / scale });

/** Converts a prop to the units of its node. The origin of the prop then appears at `foot` on the screen. */
export function setProp(node: Node, foot: Point, prop: Prop): Prop {
  const spot = spotIn(node, foot);
  const put = (shapes: Shape[]) => placed(shapes, spot);
  const stretch = (keys: Key[], channel: string) =>
    /\.[xy]$/.test(channel) ? keys.map(([time, value, ease]): Key => [time, value * spot.scale, ease]) : keys;
  return {
    ...prop,
    scale: (prop.scale ?? 1) / spot.scale,
    parts: prop.parts.map((part) => ({
      ...part,
      at: [spot.x + part.at[0] * spot.scale, spot.y + part.at[1] * spot.scale],
      shapes: part.shapes && put(part.shapes),
      more: part.more && mapValues(part.more, put),
    })),
    clips: mapValues(prop.clips, (clip) => ({ ...clip, move: mapValues(clip.move ?? {}, stretch) })),
  };
}

/** Converts a drawing to a frame for its node, with the smallest possible size. `sharpness` is the number of pixels per screen unit. */
export function setFrame(node: Node, foot: Point, drawing: Shape[], sharpness = 1): Frame {
  const shapes = placed(drawing, spotIn(node, foot));
  const { x, y, w, h } = extent(shapes);
  const span = (from: number, length: number) => 2 * Math.ceil(Math.max(-from, from + length));
  return { size: [span(x, w), span(y, h)], scale: sharpness * (node.scale ?? 1), shapes };
}

/** An outlined shape for backgrounds. Its outline is thinner than that of a figure, and its light and shadow are weaker. */
export const thing = (d: string, fill: string, more: Partial<Shape> = {}): Shape => ({ d, fill, line: 5, shade: 0.6, ...more });

export const stroke = (d: string, line: number, lineColor: string): Shape => ({ d, line, lineColor });

/** A shape with one colour and no outline. */
export const patch = (d: string, fill: string, alpha = 1): Shape => ({ d, fill, line: 0, alpha });

/** A friendly eye. `r` is half its width. With `aside` = 1 it looks to the right, with -1 to the left. */
export const eye = (x: number, y: number, r: number, aside = 0): Shape[] => {
  const oval = (dx: number, dy: number, k: number) =>
    `M${x + dx - r * k} ${y + dy}a${r * k} ${r * k * 1.18} 0 1 0 ${2 * r * k} 0a${r * k} ${r * k * 1.18} 0 1 0 ${-2 * r * k} 0Z`;
  return [
    { d: oval(0, 0, 1), fill: '#ffffff', line: r * 0.18, lineColor: '#4b2a3f', shade: 0 },
    patch(oval(aside * r * 0.3, r * 0.06, 0.66), '#3a1a3c'),
    patch(oval(aside * r * 0.3 - r * 0.2, -r * 0.25, 0.25), '#ffffff'),
  ];
};

/** A bar along the path `d`. `width` does not include the outline. Without `ink`, the outline has the same colour as the prop's other outlines. */
export const rod = (d: string, width: number, color: string, outline = 6, ink?: string): Shape[] => [
  { d, line: width + 2 * outline, lineColor: ink },
  stroke(d, width, color),
];
