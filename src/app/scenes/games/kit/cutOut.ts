import { MeshGeometry } from 'pixi.js';
import type { Point } from '#engine/utils/busEvents';

/**
 * Returns a piece of a picture, as a fan of triangles from the first corner of the outline. `inPicture` returns the position of a corner in the
 * picture, as fractions of the picture's width and height.
 */
export const cutOut = (outline: readonly Point[], inPicture: (corner: Point) => Point): MeshGeometry =>
  new MeshGeometry({
    positions: new Float32Array(outline.flatMap(({ x, y }) => [x, y])),
    uvs: new Float32Array(outline.map(inPicture).flatMap(({ x, y }) => [x, y])),
    indices: new Uint32Array(outline.slice(2).flatMap((_, i) => [0, i + 1, i + 2])),
  });
