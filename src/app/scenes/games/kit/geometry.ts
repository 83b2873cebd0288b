import { MeshGeometry } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';

export const clamp = (value: number, least: number, most: number): number => Math.min(Math.max(value, least), most);

/** The point at that distance in a direction, which is counted clockwise from straight up. */
export function towards(degrees: number, distance = 1): Point {
  const angle = (degrees * Math.PI) / 180;
  return { x: Math.sin(angle) * distance, y: -Math.cos(angle) * distance };
}

/**
 * A piece of a picture, as a fan of triangles from the outline's first corner. `inPicture` tells where a corner lies in the picture,
 * in shares of its width and height.
 */
export const cutOut = (outline: readonly Point[], inPicture: (corner: Point) => Point): MeshGeometry =>
  new MeshGeometry({
    positions: new Float32Array(outline.flatMap(({ x, y }) => [x, y])),
    uvs: new Float32Array(outline.map(inPicture).flatMap(({ x, y }) => [x, y])),
    indices: new Uint32Array(outline.slice(2).flatMap((_, i) => [0, i + 1, i + 2])),
  });
